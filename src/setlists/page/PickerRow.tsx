/*
 * Draws one library song as a row from which it can be put into a setlist. A press adds the song
 * while no selection is running and otherwise changes the shared selection. A drag carries the ids
 * that the parent names for this song. A song in the trash still shows, but its row is disabled
 * and is no drag source.
 */
import Check from 'lucide-react/icons/check'
import Plus from 'lucide-react/icons/plus'
import Square from 'lucide-react/icons/square'
import SquareCheckBig from 'lucide-react/icons/square-check-big'
import { useRef } from 'react'
import { useMessages } from '../../l10n/page/useMessages.ts'
import type { SongListRow } from '../../library/model/songListRow.ts'
import { extendSelection, toggleSongSelection } from '../../library/model/songSelection.ts'
import { CycleWorkflowStatus } from '../../library/page/CycleWorkflowStatus.tsx'
import { songsOf } from '../../library/page/createFilteredSongs.ts'
import { SongDetail, SongTitle } from '../../library/page/SongFacts.tsx'
import { useSongList } from '../../library/page/useSongList.ts'
import { DragCard } from '../../ui/page/drag/DragCard.tsx'
import { useDragSource } from '../../ui/page/drag/useDragSource.ts'
import { ListRow } from '../../ui/page/ListRow.tsx'
import type { DraggedSongs } from './dragPayloads.ts'
import css from './SongPicker.module.css'
import { useSetlists } from './useSetlists.ts'

type Props = {
  song: SongListRow
  setlistId: string
  /** It stands in the setlist already. */
  isAdded: boolean
  /** Absent unless several songs are chosen at once. */
  isTicked: boolean | undefined
  /** What goes along when the song is dragged. */
  dragged(id: string): readonly string[]
}

export function PickerRow({ song, setlistId, isAdded, isTicked, dragged }: Props) {
  const t = useMessages()
  const { songSelection, filteredSongs } = useSongList()
  const { addSongToSetlist } = useSetlists()
  const { id, title, shelf } = song
  const row = useRef<HTMLDivElement>(null)
  // Holds whether Shift was down at the latest click, because press receives no event. As a ref it
  // changes without drawing the row again.
  const withShift = useRef(false)
  const isInTrash = shelf === 'trash'
  useDragSource(
    row,
    isInTrash
      ? null
      : {
          payload: { songIds: dragged(id) } satisfies DraggedSongs,
          // The parent is asked again when the card is drawn: three ids show "3 selected", a
          // single one shows the title.
          preview: () => {
            const count = dragged(id).length
            return <DragCard>{count > 1 ? t('{count} selected', { count }) : title}</DragCard>
          },
        },
  )
  const press = () => {
    // The selection is read at the press, not at the last draw. With Shift, the range follows the
    // filtered songs, so it runs in the order of that list.
    const selection = songSelection.peek()
    if (!selection) void addSongToSetlist(setlistId, song, isAdded)
    else
      songSelection.value = withShift.current
        ? extendSelection(selection, id, songsOf(filteredSongs.peek()))
        : toggleSongSelection(selection, id)
  }
  // The button gives way to the tick boxes. Where it shows, it carries the real status and the
  // title is given 0 instead.
  const hasStatusButton = isTicked === undefined && !isInTrash
  const Tick = isTicked ? SquareCheckBig : Square
  return (
    <div
      ref={row}
      onClickCapture={(event) => {
        // The capture phase gets here before the row's own click handling, so the flag is up to
        // date when press reads it.
        withShift.current = event.shiftKey
      }}
    >
      <ListRow
        title={<SongTitle song={hasStatusButton ? { ...song, workflowStatus: 0 } : song} />}
        detail={<SongDetail song={song} />}
        leading={
          isTicked === undefined ? (
            isAdded ? (
              <Check role="img" aria-label={t('In this setlist')} className={css.added} />
            ) : (
              <Plus role="img" aria-label={t('Add to setlist', 'action')} />
            )
          ) : (
            <Tick className={isTicked ? css.added : undefined} />
          )
        }
        ticked={isTicked}
        disabled={isInTrash}
        onPress={press}
        trailing={hasStatusButton && <CycleWorkflowStatus song={song} />}
      />
    </div>
  )
}
