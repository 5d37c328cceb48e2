import ArchiveRestore from 'lucide-react/icons/archive-restore'
import ArrowDown from 'lucide-react/icons/arrow-down'
import ArrowUp from 'lucide-react/icons/arrow-up'
import ChevronUp from 'lucide-react/icons/chevron-up'
import EllipsisVertical from 'lucide-react/icons/ellipsis-vertical'
import Music from 'lucide-react/icons/music'
import NotebookPen from 'lucide-react/icons/notebook-pen'
import X from 'lucide-react/icons/x'
import { useRef, useState } from 'react'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { useDragSource } from '../../ui/page/drag/useDragSource.ts'
import { useDropTarget } from '../../ui/page/drag/useDropTarget.ts'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { ListRow } from '../../ui/page/ListRow.tsx'
import { Menu } from '../../ui/page/Menu.tsx'
import { MenuItem } from '../../ui/page/MenuItem.tsx'
import type { SetlistEntry } from '../model/setlistEntry.ts'
import { DragCard } from './DragCard.tsx'
import { type DraggedEntry, type DraggedSongs, isDraggedEntry, isDraggedSongs } from './dragPayloads.ts'
import { EntryDetails } from './EntryDetails.tsx'
import { EntryFacts } from './EntryFacts.tsx'
import css from './SetlistEntries.module.css'
import { useSetlists } from './useSetlists.ts'

type Props = { entry: SetlistEntry; index: number; setlistId: string; mayEdit: boolean }

export function SetlistEntryRow({ entry, index, setlistId, mayEdit }: Props) {
  const t = useMessages()
  const { currentEntryId, selectEntry, openEntry, addSongs, moveEntry, removeEntries } = useSetlists()
  const { id, songState } = entry
  const [isOpen, setOpen] = useState(false)
  const toggleDetails = () => setOpen(!isOpen)
  const isCurrent = useValue(currentEntryId) === id
  const row = useRef<HTMLDivElement>(null)
  useDragSource(
    row,
    mayEdit
      ? {
          payload: { entryId: id, setlistId } satisfies DraggedEntry,
          preview: () => <DragCard>{entry.title || '—'}</DragCard>,
          onEnd: (end) => end === 'refused' && removeEntries(setlistId, [id]),
        }
      : null,
  )
  useDropTarget(row, {
    accepts: (payload): payload is DraggedSongs | DraggedEntry =>
      mayEdit && (isDraggedSongs(payload) || (isDraggedEntry(payload) && payload.setlistId === setlistId)),
    onDrop: (payload) => {
      if (isDraggedSongs(payload)) void addSongs(setlistId, payload.songIds, index)
      else if (payload.entryId !== id) void moveEntry(payload.entryId, index)
    },
  })

  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: it listens for its buttons
    <div
      ref={row}
      className={css.entry}
      onKeyDown={({ key, target }) => {
        if (key === 'Delete' && mayEdit && target instanceof HTMLButtonElement)
          void removeEntries(setlistId, [id])
      }}
    >
      <ListRow
        leading={<span className={css.number}>{index + 1}.</span>}
        title={<EntryTitle entry={entry} />}
        detail={<EntryFacts entry={entry} />}
        selected={isCurrent}
        // The first press chooses the song, the next one opens it.
        onPress={() => (isCurrent && songState === 'there' ? openEntry(entry) : selectEntry(entry))}
        trailing={
          <>
            <span className={css.whereWide}>
              <IconButton
                icon={isOpen ? ChevronUp : NotebookPen}
                label={t('Edit key / notes')}
                selected={isOpen}
                onClick={toggleDetails}
              />
            </span>
            <EntryMenu {...{ entry, index, setlistId, mayEdit, isOpen }} onToggleDetails={toggleDetails} />
          </>
        }
      />
      {isOpen && <EntryDetails entry={entry} mayEdit={mayEdit} />}
    </div>
  )
}

function EntryTitle({ entry: { songState, title } }: { entry: SetlistEntry }) {
  const t = useMessages()
  if (songState === 'there') return <bdi>{title}</bdi>
  return songState === 'trashed' ? (
    <span className={css.gone}>{t('In trash: {title}', { title })}</span>
  ) : (
    <span className={css.missing}>{t('Song no longer available')}</span>
  )
}

type MenuProps = Props & { isOpen: boolean; onToggleDetails(): void }

function EntryMenu({ entry, index, setlistId, mayEdit, isOpen, onToggleDetails }: MenuProps) {
  const t = useMessages()
  const { entries, openEntry, moveEntry, removeEntries, restoreSongOfEntry } = useSetlists()
  const count = useValue(entries)?.length ?? 0
  const { id, songState } = entry
  return (
    <Menu trigger={<IconButton icon={EllipsisVertical} label={t('More actions for this song')} />}>
      {songState === 'there' && (
        <MenuItem icon={Music} onSelect={() => openEntry(entry)}>
          {t('Open song')}
        </MenuItem>
      )}
      <MenuItem icon={isOpen ? ChevronUp : NotebookPen} onSelect={onToggleDetails}>
        {t('Edit key / notes')}
      </MenuItem>
      {mayEdit && (
        <>
          {songState === 'trashed' && (
            <MenuItem icon={ArchiveRestore} onSelect={() => restoreSongOfEntry(entry)}>
              {t('Restore this song to your library')}
            </MenuItem>
          )}
          <MenuItem icon={ArrowUp} disabled={index === 0} onSelect={() => moveEntry(id, index - 1)}>
            {t('Move up')}
          </MenuItem>
          <MenuItem icon={ArrowDown} disabled={index >= count - 1} onSelect={() => moveEntry(id, index + 1)}>
            {t('Move down')}
          </MenuItem>
          <MenuItem icon={X} destructive onSelect={() => removeEntries(setlistId, [id])}>
            {t('Remove from setlist')}
          </MenuItem>
        </>
      )}
    </Menu>
  )
}
