/*
 * Lets songs be dragged between two setlists, to a certain place or to the end, or out of both.
 * The lists live together in the state of Dragging, and columns and rows change them only through
 * move and remove. A row is both a source and a target, a column is a target for what should go to
 * its end.
 */
import { useRef, useState } from 'react'
import { payloadWith } from '../../src/ui/page/drag/payloadWith.ts'
import { useDragSource } from '../../src/ui/page/drag/useDragSource.ts'
import { useDropTarget } from '../../src/ui/page/drag/useDropTarget.ts'
import { ListRow } from '../../src/ui/page/ListRow.tsx'
import css from './Dragging.module.css'

type Song = { readonly song: string }
type Setlist = {
  songs: readonly string[]
  /** To the end, unless there is a song to stand before. */
  move(song: string, before?: string): void
  remove(song: string): void
}

const isSong = payloadWith<Song>('song')

const first = Array.from({ length: 12 }, (_, index) => `Song ${index + 1}`)

/** Songs go from one setlist to the other and back; what falls beside both is taken out. */
export function Dragging() {
  const [lists, setLists] = useState([first, ['Encore 1', 'Encore 2']])
  // Takes the column first and returns the function which that column hands down to its rows.
  const move = (to: number) => (song: string, before?: string) =>
    setLists((lists) =>
      lists.map((list, index) => {
        // A song dropped on itself stays put. Without this line it would be missing from rest,
        // indexOf would give -1, and the song would land before the last entry.
        if (song === before) return list
        // Taken out of every list first, so a song never stands in two places.
        const rest = list.filter((other) => other !== song)
        // Counted after the removal. Song 1 dropped on Song 3 finds it at 1 and gives Song 2, Song
        // 1, Song 3.
        const at = before === undefined ? rest.length : rest.indexOf(before)
        return index === to ? rest.toSpliced(at, 0, song) : rest
      }),
    )
  const remove = (song: string) =>
    setLists((lists) => lists.map((list) => list.filter((other) => other !== song)))
  return (
    <div className={css.columns}>
      {lists.map((songs, index) => (
        <Column key={String(index)} songs={songs} move={move(index)} remove={remove} />
      ))}
    </div>
  )
}

function Column({ songs, move, remove }: Setlist) {
  const list = useRef<HTMLDivElement>(null)
  useDropTarget(list, { accepts: isSong, onDrop: ({ song }) => move(song) })
  return (
    <div ref={list} className={css.list}>
      {songs.map((song) => (
        <SongRow key={song} song={song} move={move} remove={remove} />
      ))}
    </div>
  )
}

function SongRow({ song, move, remove }: { song: string } & Omit<Setlist, 'songs'>) {
  const row = useRef<HTMLDivElement>(null)
  // Belongs to the row, so the count starts again when the song moves to the other column.
  const [presses, setPresses] = useState(0)
  // Only a refused drop removes the song; a drag that ends otherwise leaves it in its list.
  useDragSource(row, { payload: { song }, onEnd: (end) => end === 'refused' && remove(song) })
  useDropTarget(row, { accepts: isSong, onDrop: (dragged) => move(dragged.song, song) })
  return (
    <div ref={row} className={css.row}>
      <ListRow
        title={song}
        detail={presses > 0 && `Pressed ${presses}`}
        onPress={() => setPresses(presses + 1)}
      />
    </div>
  )
}
