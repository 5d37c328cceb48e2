import FileDown from 'lucide-react/icons/file-down'
import FilePlus from 'lucide-react/icons/file-plus'
import FolderDown from 'lucide-react/icons/folder-down'
import Globe from 'lucide-react/icons/globe'
import Plus from 'lucide-react/icons/plus'
import TextSelect from 'lucide-react/icons/text-select'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { Menu } from '../../ui/page/Menu.tsx'
import { MenuGroup } from '../../ui/page/MenuGroup.tsx'
import { MenuItem } from '../../ui/page/MenuItem.tsx'
import { useSongActions } from './useSongActions.ts'
import { useSongImport } from './useSongImport.ts'

export function AddSongMenu({ onChosen }: { onChosen: (() => void) | undefined }) {
  const t = useMessages()
  const { newSongFromTemplate } = useSongActions()
  const { startSongImport } = useSongImport()
  return (
    <Menu trigger={<IconButton icon={Plus} label={t('Add songs')} />}>
      <MenuItem icon={FilePlus} onSelect={async () => (await newSongFromTemplate()) && onChosen?.()}>
        {t('New Song')}
      </MenuItem>
      <MenuGroup label={t('Import songs', 'general')}>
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
      </MenuGroup>
    </Menu>
  )
}
