import X from 'lucide-react/icons/x'
import { type KeyboardEvent, useRef } from 'react'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import type { SetlistEntry } from '../../setlists/model/setlistEntry.ts'
import type { SetlistRow } from '../../setlists/model/setlistRow.ts'
import { type DraggedEntry, isDraggedEntry } from '../../setlists/page/dragPayloads.ts'
import { useSetlists } from '../../setlists/page/useSetlists.ts'
import { useDragSource } from '../../ui/page/drag/useDragSource.ts'
import { useDropTarget } from '../../ui/page/drag/useDropTarget.ts'
import { IconButton } from '../../ui/page/IconButton.tsx'
import css from './BookEntryList.module.css'
import type { Book } from './createBook.ts'

type Props = {
  book: Book
  setlist: SetlistRow
  entries: readonly SetlistEntry[]
  current: SetlistEntry
  onPick(id: string): void
}

/** The songs of the book, in the order of the setlist. The arrow keys go from one to the next. */
export function BookEntryList({ book, setlist, entries, current, onPick }: Props) {
  const t = useMessages()
  const { removeEntries } = useSetlists()
  const list = useRef<HTMLOListElement>(null)
  const onKeyDown = (event: KeyboardEvent) => {
    const isRemoval = event.key === 'Delete' || event.key === 'Backspace'
    if (isRemoval && setlist.mayEdit) void removeEntries(setlist.id, [current.id])
    const by = { ArrowDown: 1, ArrowUp: -1 }[event.key]
    if (!by) return
    event.preventDefault()
    const next = entries[entries.indexOf(current) + by]
    if (!next) return
    onPick(next.id)
    list.current?.querySelector<HTMLElement>(`[data-entry="${next.id}"]`)?.focus()
  }
  return (
    <ol ref={list} className={css.list} aria-label={t('Setlist entries', 'general')} onKeyDown={onKeyDown}>
      {entries.map((entry, index) => (
        <BookEntry
          key={entry.id}
          {...{ book, setlist, entry, index, onPick }}
          isCurrent={entry.id === current.id}
        />
      ))}
    </ol>
  )
}

type EntryProps = Pick<Props, 'book' | 'setlist' | 'onPick'> & {
  entry: SetlistEntry
  index: number
  isCurrent: boolean
}

function BookEntry({ book, setlist, entry: { id, title }, index, isCurrent, onPick }: EntryProps) {
  const t = useMessages()
  const { entries, moveEntry, removeEntries } = useSetlists()
  const layout = useValue(book.layout)
  const row = useRef<HTMLLIElement>(null)
  useDragSource(
    row,
    setlist.mayEdit ? { payload: { entryId: id, setlistId: setlist.id } satisfies DraggedEntry } : null,
  )
  useDropTarget(row, {
    accepts: (payload): payload is DraggedEntry =>
      isDraggedEntry(payload) && payload.setlistId === setlist.id,
    onDrop: ({ entryId }) => {
      const place = entries.peek()?.findIndex((entry) => entry.id === id) ?? index
      void moveEntry(entryId, place)
      // Whoever moves songs wants to see them there.
      void book.changeOptions({ songOrder: 'setlist' })
    },
  })
  return (
    <li ref={row} className={css.row} data-current={isCurrent || undefined}>
      <button
        type="button"
        className={css.entry}
        data-entry={id}
        aria-current={isCurrent || undefined}
        tabIndex={isCurrent ? 0 : -1}
        onClick={() => onPick(id)}
      >
        <span className={css.number}>{index + 1}</span>
        <bdi className={css.title}>{title || '(untitled)'}</bdi>
        {layout?.perSong.has(id) && <span className={css.mark} role="img" aria-label={t('Customised')} />}
      </button>
      {setlist.mayEdit && (
        <IconButton
          icon={X}
          label={t('Remove from setlist')}
          onClick={() => removeEntries(setlist.id, [id])}
        />
      )}
    </li>
  )
}
