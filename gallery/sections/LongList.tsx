/*
 * Shows ten thousand songs in a VirtualList, with buttons that insert a song above and take the
 * list off the page and back. The songs are held outside the list, so they outlast its removal,
 * and the remember name stays the same when it returns. Rows can be dragged onto each other to
 * change the order.
 */
import EllipsisVertical from 'lucide-react/icons/ellipsis-vertical'
import { useCallback, useRef, useState } from 'react'
import { Button } from '../../src/ui/page/Button.tsx'
import { payloadWith } from '../../src/ui/page/drag/payloadWith.ts'
import { useDragSource } from '../../src/ui/page/drag/useDragSource.ts'
import { useDropTarget } from '../../src/ui/page/drag/useDropTarget.ts'
import { IconButton } from '../../src/ui/page/IconButton.tsx'
import { ListRow } from '../../src/ui/page/ListRow.tsx'
import { VirtualList } from '../../src/ui/page/VirtualList.tsx'
import { Row } from '../Row.tsx'
import dragging from './Dragging.module.css'
import css from './LongList.module.css'

type Song = { readonly id: string; readonly title: string; readonly artist: string }

/**
 * Ids count from 0 and titles from 1, so song-4 is "Song 5". Every seventh artist is empty,
 * beginning with the first.
 */
const tenThousand: readonly Song[] = Array.from({ length: 10_000 }, (_, index) => ({
  id: `song-${index}`,
  title: `Song ${index + 1}`,
  artist: index % 7 === 0 ? '' : `Artist ${index % 40}`,
}))

const isSong = payloadWith<Song>('artist')

export function LongList() {
  const [songs, setSongs] = useState(tenThousand)
  const [shown, setShown] = useState(true)
  // Both positions come from the order before the removal, so the song takes the index of its
  // target. From 2 to 5 it ends up just after the target, from 5 to 2 just before it. Songs are
  // found by identity, so the payload must be the very object in the list.
  const move = useCallback((song: Song, to: Song) => {
    setSongs((songs) => songs.toSpliced(songs.indexOf(song), 1).toSpliced(songs.indexOf(to), 0, song))
  }, [])
  // Stays the same function at every render, because move never changes.
  const draw = useCallback((song: Song) => <SongRow song={song} onMove={move} />, [move])
  // The length grows with each insertion and nothing is removed, so the ids new-10000, new-10001
  // and so on never repeat.
  const insert = () =>
    setSongs((songs) => [{ id: `new-${songs.length}`, title: 'New song', artist: '' }, ...songs])
  return (
    <>
      <Row>
        <Button onClick={insert}>Insert above</Button>
        <Button onClick={() => setShown(!shown)}>Leave and return</Button>
      </Row>
      <div className={css.frame}>
        {shown && (
          <VirtualList label="Songs" items={songs} remember="gallery">
            {draw}
          </VirtualList>
        )}
      </div>
    </>
  )
}

function SongRow({ song, onMove }: { song: Song; onMove(song: Song, to: Song): void }) {
  const row = useRef<HTMLDivElement>(null)
  // Has no onEnd, so a song dropped beside the list simply stays.
  useDragSource(row, { payload: song })
  useDropTarget(row, { accepts: isSong, onDrop: (dragged) => onMove(dragged, song) })
  return (
    <div ref={row} className={dragging.row}>
      <ListRow
        title={song.title}
        detail={song.artist}
        onPress={() => {}}
        trailing={<IconButton icon={EllipsisVertical} label="More actions" />}
      />
    </div>
  )
}
