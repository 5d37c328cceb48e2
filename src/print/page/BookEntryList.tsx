import X from 'lucide-react/icons/x'
import { type CSSProperties, useCallback, useRef } from 'react'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import type { SetlistEntry } from '../../setlists/model/setlistEntry.ts'
import type { SetlistRow } from '../../setlists/model/setlistRow.ts'
import { type DraggedEntry, isDraggedEntry } from '../../setlists/page/dragPayloads.ts'
import { useSetlists } from '../../setlists/page/useSetlists.ts'
import { useDragSource } from '../../ui/page/drag/useDragSource.ts'
import { useDropTarget } from '../../ui/page/drag/useDropTarget.ts'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { ListRow } from '../../ui/page/ListRow.tsx'
import { VirtualList } from '../../ui/page/VirtualList.tsx'
import css from './BookEntryList.module.css'
import type { Book } from './createBook.ts'

type Props = {
  book: Book
  setlist: SetlistRow
  entries: readonly SetlistEntry[]
  onPick(id: string): void
}

/** The songs of the book, in the order of the setlist. Where the focus goes, the preview follows. */
export function BookEntryList({ book, setlist, entries, onPick }: Props) {
  const t = useMessages()
  const draw = useCallback(
    (entry: SetlistEntry, index: number) => <BookEntry {...{ book, setlist, entry, index, onPick }} />,
    [book, setlist, onPick],
  )
  return (
    <div className={css.list} style={{ '--count': entries.length } as CSSProperties}>
      <VirtualList label={t('Setlist entries', 'general')} items={entries} rowHeight={2.75}>
        {draw}
      </VirtualList>
    </div>
  )
}

type EntryProps = Omit<Props, 'entries'> & { entry: SetlistEntry; index: number }

function BookEntry({ book, setlist, entry: { id, title }, index, onPick }: EntryProps) {
  const t = useMessages()
  const { entries, moveEntry, removeEntries } = useSetlists()
  const hasOwnOptions = useValue(book.layout)?.perSong.has(id)
  const isCurrent = useValue(book.pickedEntryId) === id
  const row = useRef<HTMLDivElement>(null)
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
  const remove = () => void removeEntries(setlist.id, [id])
  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: it listens for its buttons
    <div
      ref={row}
      className={css.entry}
      onFocus={({ target }) => !target.closest('[data-remove]') && onPick(id)}
      onKeyDown={({ key }) => {
        if (setlist.mayEdit && (key === 'Delete' || key === 'Backspace')) remove()
      }}
    >
      <ListRow
        leading={<span className={css.number}>{index + 1}</span>}
        title={<bdi>{title || '(untitled)'}</bdi>}
        selected={isCurrent}
        onPress={() => onPick(id)}
        trailing={
          <>
            {hasOwnOptions && <span className={css.mark} role="img" aria-label={t('Customised')} />}
            {setlist.mayEdit && (
              <IconButton data-remove icon={X} label={t('Remove from setlist')} onClick={remove} />
            )}
          </>
        }
      />
    </div>
  )
}
