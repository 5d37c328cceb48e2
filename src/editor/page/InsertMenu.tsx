import ListPlus from 'lucide-react/icons/list-plus'
import Pin from 'lucide-react/icons/pin'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { usePagePreferences } from '../../state/page/usePreference.ts'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { Menu } from '../../ui/page/Menu.tsx'
import { MenuGroup } from '../../ui/page/MenuGroup.tsx'
import { MenuItem } from '../../ui/page/MenuItem.tsx'
import { useTransposition } from '../../viewer/page/useTransposition.ts'
import { useInsertMenu } from './useInsertMenu.ts'
import { useSongEditor } from './useSongEditor.ts'

type Props = {
  /** There is room to keep the menu open beside the text. */
  canPin: boolean
}

/** Writes chords and directives for those who don't know them by heart, or have no room to type. */
export function InsertMenu({ canPin }: Props) {
  const t = useMessages()
  const { textElement } = useSongEditor()
  const { transposeObstacle, applyTransposition } = useTransposition()
  const obstacle = useValue(transposeObstacle)
  const { changePreferences } = usePagePreferences()
  return (
    <Menu trigger={<IconButton icon={ListPlus} label={t('Insert ChordPro')} />} focusAfterwards={textElement}>
      <InsertGroups />
      <MenuGroup label={t('Transpose')}>
        <MenuItem
          disabled={obstacle !== undefined}
          help={obstacle}
          onSelect={() => void applyTransposition()}
        >
          {t('Apply transposition to the song…')}
        </MenuItem>
      </MenuGroup>
      {canPin && (
        <MenuGroup>
          <MenuItem icon={Pin} onSelect={() => void changePreferences({ chordProInsertSidebarPinned: true })}>
            {t('Pin to sidebar')}
          </MenuItem>
        </MenuGroup>
      )}
    </Menu>
  )
}

/** By itself, so that nobody looks for the song's chords with each key while the menu is closed. */
function InsertGroups() {
  const { insert } = useSongEditor()
  return useInsertMenu().map(({ title, entries }) => (
    <MenuGroup key={title} label={title}>
      {entries.map(({ label, insertion, shortcut }) => (
        <MenuItem key={label} shortcut={shortcut} onSelect={() => insert(insertion)}>
          {label}
        </MenuItem>
      ))}
    </MenuGroup>
  ))
}
