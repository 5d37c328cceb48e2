/*
 * Draws the entries of a setlist in a virtual list, below either a plain toolbar or a selection
 * bar. The `selection` state of the list component decides the mode: undefined means that one song
 * is worked on at a time, anything else that songs are being ticked. Each row gets its tick state
 * and the press handler that fits the mode, and reports picks and removals back up by entry id.
 * Rows can also be dropped on each other, which moves a song within the same setlist.
 */
import ListChecks from 'lucide-react/icons/list-checks'
import Square from 'lucide-react/icons/square'
import SquareCheckBig from 'lucide-react/icons/square-check-big'
import X from 'lucide-react/icons/x'
import { type CSSProperties, useCallback, useRef, useState } from 'react'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { emptySelection, type SongSelection, toggleSongSelection } from '../../library/model/songSelection.ts'
import type { SetlistEntry } from '../../setlists/model/setlistEntry.ts'
import type { SetlistRow } from '../../setlists/model/setlistRow.ts'
import { type DraggedEntry, isDraggedEntry } from '../../setlists/page/dragPayloads.ts'
import { EntrySelectionBar } from '../../setlists/page/EntrySelectionBar.tsx'
import { useSetlists } from '../../setlists/page/useSetlists.ts'
import { useDragSource } from '../../ui/page/drag/useDragSource.ts'
import { useDropTarget } from '../../ui/page/drag/useDropTarget.ts'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { ListRow } from '../../ui/page/ListRow.tsx'
import { Toolbar } from '../../ui/page/Toolbar.tsx'
import { VirtualList } from '../../ui/page/VirtualList.tsx'
import css from './BookEntryList.module.css'
import type { Book } from './createBook.ts'

type Props = {
  book: Book
  setlist: SetlistRow
  entries: readonly SetlistEntry[]
  /**
   * Called with an entry id, and only outside the selection mode; while songs are being ticked,
   * the rows get `tick` in its place.
   */
  onPick(id: string): void
}

/** The songs of the book, in the order of the setlist. Where the focus goes, the preview follows. */
export function BookEntryList({ book, setlist, entries, onPick }: Props) {
  const t = useMessages()
  const { removeSetlistEntriesWithUndo } = useSetlists()
  // Undefined and an empty selection are not the same: the toolbar button sets the empty one,
  // which shows the bar and unticked boxes, while undefined brings the plain toolbar back.
  const [selection, setSelection] = useState<SongSelection>()
  const tick = useCallback(
    (id: string) => setSelection((before = emptySelection) => toggleSongSelection(before, id)),
    [],
  )
  const remove = useCallback(
    async (id: string) => {
      // While songs are ticked, the id of the row no longer counts: with b and c ticked, Delete on
      // row a removes b and c.
      const ids = selection ? [...selection.ids] : [id]
      // With nothing ticked there is nothing to remove, and the call is skipped. The selection
      // ends only if the removal reports success, so otherwise the ticks stay.
      if (ids.length > 0 && (await removeSetlistEntriesWithUndo(setlist.id, ids))) setSelection(undefined)
    },
    [removeSetlistEntriesWithUndo, setlist.id, selection],
  )
  // `selection` has to be among the dependencies, as the rows take both their ticks and their
  // press handler from it.
  const draw = useCallback(
    (entry: SetlistEntry, index: number) => (
      <BookEntry
        book={book}
        setlist={setlist}
        entry={entry}
        index={index}
        isTicked={selection?.ids.has(entry.id)}
        onPick={selection ? tick : onPick}
        onRemove={remove}
      />
    ),
    [book, setlist, selection, tick, onPick, remove],
  )
  return (
    <div>
      {selection ? (
        <EntrySelectionBar
          setlistId={setlist.id}
          selection={selection}
          listed={entries}
          onSelect={setSelection}
        />
      ) : (
        <Toolbar start={t('{count} songs', 'layout', { count: entries.length })}>
          {setlist.mayEdit && (
            <IconButton
              icon={ListChecks}
              label={t('Select multiple songs')}
              onClick={() => setSelection(emptySelection)}
            />
          )}
        </Toolbar>
      )}
      <div className={css.list} style={{ '--count': entries.length } as CSSProperties}>
        <VirtualList label={t('Setlist entries', 'general')} items={entries} rowHeight={2.75}>
          {draw}
        </VirtualList>
      </div>
    </div>
  )
}

/**
 * `onPick` is inherited from the list, but here it may be `tick`, so a row must not assume that
 * calling it shows the song.
 */
type EntryProps = Omit<Props, 'entries'> & {
  entry: SetlistEntry
  index: number
  /** Undefined while one song is worked on at a time. */
  isTicked: boolean | undefined
  onRemove(id: string): void
}

/**
 * Focus picks a song only outside the selection mode: there `onPick` toggles, and a click that
 * both focuses and presses would tick the row and untick it again. Focus on the remove button is
 * left out too, so reaching it does not change the picked song.
 */
function BookEntry(props: EntryProps) {
  const { book, setlist, entry, index, isTicked, onPick, onRemove } = props
  const { id, title } = entry
  const isSelecting = isTicked !== undefined
  const t = useMessages()
  const { entries, moveSetlistSong } = useSetlists()
  // Undefined until the layout has a value, and then the row simply has no mark.
  const hasOwnOptions = useValue(book.layout)?.perSong.has(id)
  const isCurrent = useValue(book.pickedEntryId) === id
  const row = useRef<HTMLDivElement>(null)
  useDragSource(
    row,
    setlist.mayEdit && !isSelecting
      ? { payload: { entryId: id, setlistId: setlist.id } satisfies DraggedEntry }
      : null,
  )
  // Only entries of this very setlist are accepted, because the place of the drop is looked up
  // among its entries.
  useDropTarget(row, {
    accepts: (payload): payload is DraggedEntry =>
      isDraggedEntry(payload) && payload.setlistId === setlist.id,
    onDrop: ({ entryId }) => {
      // A song dropped on its own row stays where it is, and the order of the book is left alone
      // too.
      if (entryId === id) return
      void book.followSetlistOrder()
      // The place is counted in the whole setlist, as the rows may show only part of it: with one
      // entry left out further up, the row with index 2 stands at place 3. `index` steps in only
      // while the entries have no value.
      const place = entries.peek()?.findIndex((entry) => entry.id === id) ?? index
      void moveSetlistSong(entryId, place)
    },
  })
  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: it listens for its buttons
    <div
      ref={row}
      className={css.entry}
      onFocus={({ target }) => !isSelecting && !target.closest('[data-remove]') && onPick(id)}
      onKeyDown={({ key }) => {
        // Keys pressed on the buttons inside the row bubble up to here. The right to edit is
        // tested again, since the keys work without the remove button being drawn.
        if (setlist.mayEdit && (key === 'Delete' || key === 'Backspace')) onRemove(id)
      }}
    >
      <ListRow
        leading={
          <>
            {isTicked === true && <SquareCheckBig />}
            {isTicked === false && <Square />}
            <span className={css.number}>{index + 1}</span>
          </>
        }
        title={<bdi>{title || '(untitled)'}</bdi>}
        selected={isCurrent}
        ticked={isTicked}
        onPress={() => onPick(id)}
        trailing={
          <>
            {hasOwnOptions && <span className={css.mark} role="img" aria-label={t('Customised')} />}
            {setlist.mayEdit && !isSelecting && (
              <IconButton
                data-remove
                icon={X}
                label={t('Remove from setlist')}
                onClick={() => onRemove(id)}
              />
            )}
          </>
        }
      />
    </div>
  )
}
