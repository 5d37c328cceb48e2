import { Tabs } from '@base-ui/react/tabs'
import PanelLeftClose from 'lucide-react/icons/panel-left-close'
import { Activity } from 'react'
import { useMessages } from '../../l10n/page/useMessages.ts'
import type { TabType } from '../../state/model/tabType.ts'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { Tooltip } from '../../ui/page/Tooltip.tsx'
import type { Area } from './areas.tsx'
import css from './HomeSidebar.module.css'
import { bringCentreToFront, showArea, toggleSidebar } from './place.ts'

/** The areas as tabs, and the list that belongs to the one in front. */
export function HomeSidebar({ areas, shown }: { areas: readonly Area[]; shown: Area }) {
  const t = useMessages()
  return (
    <Tabs.Root
      className={css.sidebar}
      value={shown.tab}
      onValueChange={(tab: TabType) => showArea(tab)}
      render={<nav />}
    >
      <div className={css.bar}>
        <Tabs.List className={css.tabs}>
          {areas.map(({ tab, icon: Icon, label }) => (
            <Tooltip key={tab} text={tab === shown.tab ? undefined : label(t)}>
              <Tabs.Tab className={css.tab} value={tab} aria-label={label(t)}>
                <Icon />
                <span className={css.label}>{label(t)}</span>
              </Tabs.Tab>
            </Tooltip>
          ))}
        </Tabs.List>
        <IconButton
          icon={PanelLeftClose}
          label={t('Hide sidebar')}
          shortcut={{ key: 'l', control: true }}
          onClick={toggleSidebar}
        />
      </div>
      {areas.map(({ tab, SidebarPanel }) => (
        <Tabs.Panel key={tab} className={css.panel} value={tab} keepMounted tabIndex={-1}>
          <Activity mode={tab === shown.tab ? 'visible' : 'hidden'}>
            {SidebarPanel && <SidebarPanel onChosen={bringCentreToFront} />}
          </Activity>
        </Tabs.Panel>
      ))}
    </Tabs.Root>
  )
}
