import { Tabs } from '@base-ui/react/tabs'
import ChevronRight from 'lucide-react/icons/chevron-right'
import Settings from 'lucide-react/icons/settings'
import { Activity } from 'react'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { useDialogs } from '../../ui/page/DialogHost.tsx'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { Tooltip } from '../../ui/page/Tooltip.tsx'
import type { Area } from './areas.tsx'
import css from './HomeSidebar.module.css'
import { bringCentreToFront, selectHomeTab } from './place.ts'
import { ScreenFallback } from './ScreenFallback.tsx'
import { showSettings } from './showSettings.ts'

type Props = {
  areas: readonly Area[]
  shown: Area
  /** Given where the sidebar fills the window and something waits behind it. */
  onLeave?: () => void
}

/** The areas as tabs, and the list that belongs to the one in front. */
export function HomeSidebar({ areas, shown, onLeave }: Props) {
  const t = useMessages()
  const dialogs = useDialogs()
  return (
    <Tabs.Root className={css.sidebar} value={shown.tab} onValueChange={selectHomeTab} render={<nav />}>
      <div className={css.bar}>
        <Tabs.List className={css.tabs}>
          {areas.map(({ tab, icon: Icon, label }) => (
            <Tooltip key={tab} text={areas.length > 1 ? label(t) : undefined}>
              <Tabs.Tab className={css.tab} value={tab} aria-label={label(t)}>
                <Icon />
                <span className={css.label}>{label(t)}</span>
              </Tabs.Tab>
            </Tooltip>
          ))}
        </Tabs.List>
        <IconButton
          icon={Settings}
          label={t('Preferences')}
          shortcut={{ key: ',', control: true }}
          onClick={() => showSettings(dialogs)}
        />
        {onLeave && <IconButton icon={ChevronRight} label={t('Hide sidebar')} onClick={onLeave} />}
      </div>
      {areas.map(({ tab, SidebarPanel }) => (
        <Tabs.Panel key={tab} className={css.panel} value={tab} keepMounted tabIndex={-1}>
          <Activity mode={tab === shown.tab ? 'visible' : 'hidden'}>
            <ScreenFallback>{SidebarPanel && <SidebarPanel onChosen={bringCentreToFront} />}</ScreenFallback>
          </Activity>
        </Tabs.Panel>
      ))}
    </Tabs.Root>
  )
}
