/*
 * Draws one setlist entry as a row that can be pressed, ticked, dragged and dropped on, with its
 * details below when open. While several are being chosen, a press ticks the row and its buttons
 * disappear. The row is both a source and a target of drags, and works out positions from the
 * shared list when they are needed. Menu, details and ticks belong to the parent and are reached
 * through callbacks with the entry id.
 */
import ChevronUp from 'lucide-react/icons/chevron-up'
import EllipsisVertical from 'lucide-react/icons/ellipsis-vertical'
import NotebookPen from 'lucide-react/icons/notebook-pen'
import Square from 'lucide-react/icons/square'
import SquareCheckBig from 'lucide-react/icons/square-check-big'
import { memo, useRef } from 'react'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { CycleWorkflowStatus } from '../../library/page/CycleWorkflowStatus.tsx'
import { SongTitle } from '../../library/page/SongFacts.tsx'
import { DragCard } from '../../ui/page/drag/DragCard.tsx'
import { useDragSource } from '../../ui/page/drag/useDragSource.ts'
import { useDropTarget } from '../../ui/page/drag/useDropTarget.ts'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { ListRow } from '../../ui/page/ListRow.tsx'
import type { SetlistEntry } from '../model/setlistEntry.ts'
import { type DraggedEntry, type DraggedSongs, isDraggedEntry, isDraggedSongs } from './dragPayloads.ts'
import { EntryDetails } from './EntryDetails.tsx'
import { EntryFacts } from './EntryFacts.tsx'
import css from './SetlistEntries.module.css'
import type { OpenEntryMenu } from './SetlistEntryMenu.tsx'
import { useSetlists } from './useSetlists.ts'

type Props = {
  entry: SetlistEntry
  setlistId: string
  mayEdit: boolean
  /** The key and the notes show below. */
  isOpen: boolean
  /** Absent unless several songs are chosen at once. */
  isTicked: boolean | undefined
  onTick(entryId: string): void
  onToggleDetails(entryId: string): void
  onOpenMenu(menu: OpenEntryMenu): void
}

/** It does not know its number, so that a song that moves draws no other one again. */
export const SetlistEntryRow = memo(function SetlistEntryRow(props: Props) {
  const { entry, setlistId, mayEdit, isOpen, isTicked, onTick, onToggleDetails, onOpenMenu } = props
  const t = useMessages()
  const {
    entries,
    selectedSetlistEntryId,
    selectEntry,
    openEntry,
    addSongsToSetlist,
    moveSetlistSong,
    removeSetlistEntriesWithUndo,
  } = useSetlists()
  const { id, songState, isCopy } = entry
  // The row follows the chosen entry itself, so a change reaches it although memo sees the same
  // props.
  const isCurrent = useValue(selectedSetlistEntryId) === id
  // An entry whose song is not there can be chosen, but further presses never open it.
  const press = () => {
    if (isTicked !== undefined) onTick(id)
    // The first press chooses the song, the next one opens it.
    else if (isCurrent && songState === 'there') openEntry(entry)
    else selectEntry(entry)
  }
  // A copy gets no status button. Where the button shows, it has the real status and the title is
  // given 0, while other rows keep the status in the title.
  const hasStatusButton = isTicked === undefined && songState === 'there' && !isCopy
  const row = useRef<HTMLDivElement>(null)
  useDragSource(
    row,
    mayEdit
      ? {
          payload: { entryId: id, setlistId } satisfies DraggedEntry,
          preview: () => <DragCard>{entry.title || '—'}</DragCard>,
          // Ending a drag as refused takes the entry out of the setlist, by the same undoable way
          // as the Delete key. Other endings change nothing here.
          onEnd: (end) => end === 'refused' && removeSetlistEntriesWithUndo(setlistId, [id]),
        }
      : null,
  )
  useDropTarget(row, {
    // The move on drop is given an entry and an index but no setlist, so entries of other setlists
    // have to be turned away here.
    accepts: (payload): payload is DraggedSongs | DraggedEntry =>
      mayEdit && (isDraggedSongs(payload) || (isDraggedEntry(payload) && payload.setlistId === setlistId)),
    onHover: (payload) => {
      const list = entries.peek()!
      // Songs from the library have no place in the list yet. They get -1 and so are marked to
      // land before this row.
      const from = isDraggedEntry(payload) ? list.findIndex(({ id }) => id === payload.entryId) : -1
      // An entry from further up lands after this row, because those in between shift up by one.
      // In a, b, c, d, dropping a (0) on c (2) gives b, c, a, d, but dropping d (3) on b (1) gives
      // a, d, b, c. The mark is written straight to the element, so hovering draws nothing again.
      row.current!.dataset.lands = from >= 0 && from < list.indexOf(entry) ? 'after' : 'before'
    },
    onDrop: (payload) => {
      // The index is looked up at the drop because the row is not told its number. Songs are
      // inserted at it, and an entry dropped on itself stays where it is.
      const index = entries.peek()!.indexOf(entry)
      if (isDraggedSongs(payload)) void addSongsToSetlist(setlistId, payload.songIds, index)
      else if (payload.entryId !== id) void moveSetlistSong(payload.entryId, index)
    },
  })

  // The details are drawn inside this element, so their key presses arrive here as well. Asking
  // for a button as the target keeps Delete in a text field from removing the entry.
  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: it listens for its buttons
    <div
      ref={row}
      className={css.entry}
      onKeyDown={({ key, target }) => {
        // While several are chosen, the list removes them together.
        if (key === 'Delete' && mayEdit && isTicked === undefined && target instanceof HTMLButtonElement)
          void removeSetlistEntriesWithUndo(setlistId, [id])
      }}
    >
      <ListRow
        leading={
          <>
            <span className={css.numberRoom} />
            {isTicked === true && <SquareCheckBig className={css.ticked} />}
            {isTicked === false && <Square />}
          </>
        }
        title={<EntryTitle entry={hasStatusButton ? { ...entry, workflowStatus: 0 } : entry} />}
        detail={<EntryFacts entry={entry} />}
        selected={isCurrent}
        ticked={isTicked}
        onPress={press}
        trailing={
          isTicked === undefined && (
            <>
              {hasStatusButton && (
                <CycleWorkflowStatus song={{ id: entry.songId, workflowStatus: entry.workflowStatus }} />
              )}
              <span className={css.whereWide}>
                <IconButton
                  icon={isOpen ? ChevronUp : NotebookPen}
                  label={t('Edit key / notes')}
                  selected={isOpen}
                  onClick={() => onToggleDetails(id)}
                />
              </span>
              <IconButton
                icon={EllipsisVertical}
                label={t('More actions for this song')}
                aria-haspopup="menu"
                onClick={({ currentTarget }) => onOpenMenu({ entryId: id, button: currentTarget })}
              />
            </>
          )
        }
      />
      {isOpen && <EntryDetails entry={entry} setlistId={setlistId} mayEdit={mayEdit} />}
    </div>
  )
})

/**
 * A trashed song still shows its title. Any state other than there or trashed gets the general
 * wording without one.
 */
function EntryTitle({ entry }: { entry: SetlistEntry }) {
  const t = useMessages()
  const { songState, title } = entry
  if (songState === 'there') return <SongTitle song={entry} />
  return songState === 'trashed' ? (
    <span className={css.gone}>{t('In trash: {title}', { title })}</span>
  ) : (
    <span className={css.missing}>{t('Song no longer available')}</span>
  )
}
