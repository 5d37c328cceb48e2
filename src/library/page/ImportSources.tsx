/*
 * The four import entries, each starting the same import with another source. `AddSongMenu` puts
 * them in a group and `EmptyLibrary` straight into its menu, so a source added here appears in
 * both.
 */
import FileDown from 'lucide-react/icons/file-down'
import FolderDown from 'lucide-react/icons/folder-down'
import Globe from 'lucide-react/icons/globe'
import TextSelect from 'lucide-react/icons/text-select'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { MenuItem } from '../../ui/page/MenuItem.tsx'
import { useSongImport } from './useSongImport.ts'

/** Entries of a menu: where songs come from. */
export function ImportSources() {
  const t = useMessages()
  const { startSongImport } = useSongImport()
  // A fragment, because the menu or group around the entries belongs to the caller.
  return (
    <>
      <MenuItem icon={FileDown} onSelect={() => startSongImport('file')}>
        {t('From file')}
      </MenuItem>
      <MenuItem icon={FolderDown} onSelect={() => startSongImport('folder')}>
        {t('From folder')}
      </MenuItem>
      <MenuItem icon={Globe} onSelect={() => startSongImport('web')}>
        {t('From web')}
      </MenuItem>
      <MenuItem icon={TextSelect} onSelect={() => startSongImport('text')}>
        {t('From text')}
      </MenuItem>
    </>
  )
}
