/*
 * Draws one song of a list and chooses the controls around it. While songs are being ticked, a
 * tick leads the row and the controls at its end are gone; otherwise a song in the trash gets the
 * controls of the trash, and the others get saving and, in edit mode, the further actions. What is
 * drawn may be an altered copy, but the actions receive the song as it came.
 */
import Ban from 'lucide-react/icons/ban'
import Square from 'lucide-react/icons/square'
import SquareCheckBig from 'lucide-react/icons/square-check-big'
import { useReading, useValue } from '../../bridge/page/useValue.ts'
import { ListRow } from '../../ui/page/ListRow.tsx'
import { useSongScreen } from '../../viewer/page/useSongScreen.ts'
import { isCopyOfBand, type SongListRow as Row } from '../model/songListRow.ts'
import { CycleWorkflowStatus } from './CycleWorkflowStatus.tsx'
import { SongActions } from './SongActions.tsx'
import { SongDetail, SongTitle } from './SongFacts.tsx'
import css from './SongListRow.module.css'
import { TrashedSongActions } from './TrashedSongActions.tsx'
import { SaveSong, UnsavedMark } from './UnsavedSong.tsx'
import { useLibrarySetlists } from './useLibrarySetlists.ts'
import { useSongList } from './useSongList.ts'

type Props = {
  song: Row
  /** Opens the song, or ticks it. */
  onPress(id: string): void
}

export function SongListRow({ song, onPress }: Props) {
  const { songSelection, songListEditMode } = useSongList()
  const { selectedSongId } = useSongScreen()
  const isOpen = useReading(selectedSongId, (id) => id === song.id)
  /** Undefined while nothing is being ticked. */
  const isTicked = useReading(songSelection, (selection) => selection?.ids.has(song.id))
  // A selection without ticks still counts as ticking: with the ids {a}, row a reads true and row
  // b false, and both show a box. Testing `isTicked` for truth would drop the box of b.
  const isTicking = isTicked !== undefined
  const isInTrash = song.shelf === 'trash'
  const withActions = useValue(songListEditMode) && !isTicking && !isInTrash
  const played = useReading(useLibrarySetlists().keysInSetlist, (keys) => keys.get(song.id))
  // The key from the setlist replaces the song's own for display only; a song without an entry
  // there stays as it is.
  const inItsKey = played ? { ...song, key: played.key } : song
  // The actions show the rating and the status by themselves.
  const shown = withActions ? { ...inItsKey, rating: 0, workflowStatus: 0 } : inItsKey
  return (
    <div data-song={song.id}>
      <ListRow
        title={
          <SongTitle song={shown}>
            <UnsavedMark songId={song.id} />
          </SongTitle>
        }
        detail={<SongDetail song={shown} steps={played?.steps} />}
        leading={isTicking && <Tick song={song} isTicked={isTicked} />}
        selected={isOpen}
        ticked={isTicked}
        onPress={() => onPress(song.id)}
        trailing={
          !isTicking &&
          (isInTrash ? (
            <TrashedSongActions song={song} />
          ) : (
            <>
              <SaveSong songId={song.id} />
              {withActions && !isCopyOfBand(song) && <CycleWorkflowStatus song={song} />}
            </>
          ))
        }
      />
      {withActions && <SongActions song={song} />}
    </div>
  )
}

function Tick({ song, isTicked }: { song: Row; isTicked: boolean }) {
  // Comes first, so that a copy of a band never looks tickable, whatever `isTicked` says.
  if (isCopyOfBand(song)) return <Ban className={css.unavailable} />
  return isTicked ? <SquareCheckBig className={css.ticked} /> : <Square />
}
