/*
 * Builds the menu behind the plus button of the library's head: a new song, or the import sources
 * as a group below it. The trigger carries two tour anchors, because both ways start from this one
 * button.
 */
import FilePlus from 'lucide-react/icons/file-plus'
import Plus from 'lucide-react/icons/plus'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { tourAnchor } from '../../shell/model/tourAnchor.ts'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { Menu } from '../../ui/page/Menu.tsx'
import { MenuGroup } from '../../ui/page/MenuGroup.tsx'
import { MenuItem } from '../../ui/page/MenuItem.tsx'
import { ImportSources } from './ImportSources.tsx'
import { useSongActions } from './useSongActions.ts'

/**
 * `onChosen` runs only once the new song has come back as something truthy; starting an import
 * does not call it.
 */
export function AddSongMenu({ onChosen }: { onChosen: (() => void) | undefined }) {
  const t = useMessages()
  const { newSongFromTemplate } = useSongActions()
  return (
    <Menu
      trigger={
        <IconButton icon={Plus} label={t('Add songs')} {...tourAnchor('importButton', 'newSongButton')} />
      }
    >
      <MenuItem icon={FilePlus} onSelect={async () => (await newSongFromTemplate()) && onChosen?.()}>
        {t('New Song')}
      </MenuItem>
      <MenuGroup label={t('Import songs', 'general')}>
        <ImportSources />
      </MenuGroup>
    </Menu>
  )
}
