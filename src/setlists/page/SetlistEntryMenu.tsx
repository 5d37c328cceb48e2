import ArchiveRestore from 'lucide-react/icons/archive-restore'
import ArrowDown from 'lucide-react/icons/arrow-down'
import ArrowUp from 'lucide-react/icons/arrow-up'
import Music from 'lucide-react/icons/music'
import NotebookPen from 'lucide-react/icons/notebook-pen'
import Pencil from 'lucide-react/icons/pencil'
import X from 'lucide-react/icons/x'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Menu } from '../../ui/page/Menu.tsx'
import { MenuItem } from '../../ui/page/MenuItem.tsx'
import type { SetlistRow } from '../model/setlistRow.ts'
import { useSetlists } from './useSetlists.ts'

/** The entry whose menu is open, and its button. */
export interface OpenEntryMenu {
  readonly entryId: string
  readonly button: Element
}

type Props = {
  setlist: SetlistRow
  open: OpenEntryMenu | undefined
  onClose(): void
  onToggleDetails(entryId: string): void
}

/** What can be done with one song of a setlist. There is one menu for all rows: they scroll the quicker. */
export function SetlistEntryMenu({ setlist, open, onClose, onToggleDetails }: Props) {
  const t = useMessages()
  const setlists = useSetlists()
  const list = useValue(setlists.entries) ?? []
  const index = list.findIndex(({ id }) => id === open?.entryId)
  const entry = list[index]
  return (
    <Menu at={(entry && open?.button) ?? null} onClose={onClose}>
      {entry?.songState === 'there' && (
        <>
          <MenuItem icon={Music} onSelect={() => setlists.openEntry(entry)}>
            {t('Open song')}
          </MenuItem>
          <MenuItem icon={Pencil} onSelect={() => setlists.editSongOfEntry(entry)}>
            {t('Edit this song in the editor')}
          </MenuItem>
        </>
      )}
      {entry && (
        <MenuItem icon={NotebookPen} onSelect={() => onToggleDetails(entry.id)}>
          {t('Edit key / notes')}
        </MenuItem>
      )}
      {entry && setlist.mayEdit && (
        <>
          {entry.songState === 'trashed' && (
            <MenuItem icon={ArchiveRestore} onSelect={() => setlists.restoreSongOfEntry(entry)}>
              {t('Restore this song to your library')}
            </MenuItem>
          )}
          <MenuItem
            icon={ArrowUp}
            disabled={index === 0}
            onSelect={() => setlists.moveEntry(entry.id, index - 1)}
          >
            {t('Move up')}
          </MenuItem>
          <MenuItem
            icon={ArrowDown}
            disabled={index === list.length - 1}
            onSelect={() => setlists.moveEntry(entry.id, index + 1)}
          >
            {t('Move down')}
          </MenuItem>
          <MenuItem icon={X} destructive onSelect={() => setlists.removeEntries(setlist.id, [entry.id])}>
            {t('Remove from setlist')}
          </MenuItem>
        </>
      )}
    </Menu>
  )
}
