/*
 * Draws the sidebar of the main window: a bar with the tabs and a few buttons, notices under it,
 * the list of the area in front, and further rows at the end. Which tab is in front is not kept
 * here: it comes in as `shown`, a choice goes out through `selectHomeTab`, and the tab moves once
 * a new `shown` arrives. The panels of the `opened` areas stay mounted side by side, with
 * `Activity` hiding those behind. A tab draws itself by one of two routes, depending on whether
 * its area has news to watch.
 */
import { Tabs } from '@base-ui/react/tabs'
import ChevronRight from 'lucide-react/icons/chevron-right'
import Settings from 'lucide-react/icons/settings'
import { Activity, type ComponentType } from 'react'
import { useValue } from '../../bridge/page/useValue.ts'
import { HelpButton } from '../../help/page/HelpButton.tsx'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { type TourAnchorId, tourAnchor } from '../../shell/model/tourAnchor.ts'
import { AddedParts } from '../../shell/page/AddedParts.tsx'
import type { Area } from '../../shell/page/pageFeature.ts'
import { useSettings } from '../../shell/page/useSettings.ts'
import { useShell } from '../../shell/page/useShell.ts'
import type { TabType } from '../../state/model/tabType.ts'
import { SyncStatusButton } from '../../sync/page/SyncStatusButton.tsx'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { Tooltip } from '../../ui/page/Tooltip.tsx'
import css from './HomeSidebar.module.css'
import { ScreenFallback } from './ScreenFallback.tsx'

type Props = {
  areas: readonly Area[]
  /** Those whose lists are drawn, seen or not. */
  opened: readonly Area[]
  /**
   * Compared by its `tab`, not as an object, so an area that was built anew still counts as the
   * same. It has to be among `opened`, or no list is visible.
   */
  shown: Area
  /** Rows below the list. */
  entries: readonly ComponentType[]
  /**
   * Drawn between the bar and the list, whichever area is in front.
   */
  notices: readonly ComponentType[]
  /** Given where the sidebar fills the window and something waits behind it. */
  onLeave?: () => void
}

/** The areas as tabs, and the list that belongs to the one in front. */
export function HomeSidebar({ areas, opened, shown, notices, entries, onLeave }: Props) {
  const t = useMessages()
  const { selectHomeTab, bringCentreToFront } = useShell()
  const { openSettingsPanel } = useSettings()
  return (
    <Tabs.Root className={css.sidebar} value={shown.tab} onValueChange={selectHomeTab} render={<nav />}>
      <div className={css.bar}>
        <Tabs.List className={css.tabs} {...tourAnchor('tabBar')}>
          {areas.map((area) => (
            <AreaTab key={area.tab} area={area} isAlone={areas.length === 1} />
          ))}
        </Tabs.List>
        <div className={css.tools}>
          <SyncStatusButton />
          <HelpButton />
          <IconButton
            icon={Settings}
            label={t('Preferences')}
            shortcut={{ key: ',', control: true }}
            onClick={() => openSettingsPanel()}
            {...tourAnchor('settingsGear')}
          />
          {onLeave && <IconButton icon={ChevronRight} label={t('Hide sidebar')} onClick={onLeave} />}
        </div>
      </div>
      <div className={css.notices}>
        <AddedParts parts={notices} />
      </div>
      {opened.map(({ tab, SidebarPanel }) => (
        <Tabs.Panel key={tab} className={css.panel} value={tab} keepMounted tabIndex={-1}>
          <Activity mode={tab === shown.tab ? 'visible' : 'hidden'}>
            <ScreenFallback>{SidebarPanel && <SidebarPanel onChosen={bringCentreToFront} />}</ScreenFallback>
          </Activity>
        </Tabs.Panel>
      ))}
      <AddedParts parts={entries} />
    </Tabs.Root>
  )
}

/**
 * Areas without an entry, such as `songs`, fall back to an empty list, and `tourAnchor` is then
 * called without arguments.
 */
const anchors: Partial<Record<TabType, readonly TourAnchorId[]>> = {
  chords: ['tabChords'],
  setlists: ['tabSetlists'],
  bands: ['tabBands'],
  devices: ['tabDevices'],
}

type TabProps = { area: Area; isAlone: boolean }

/**
 * The choice is made between two components because a hook must not be called conditionally, and
 * `useValue` needs a signal that only an area with `news` has. If `news` comes or goes, React
 * mounts the tab anew.
 */
function AreaTab({ area, isAlone }: TabProps) {
  return area.news ? (
    <AreaTabWithNews area={area} news={area.news} isAlone={isAlone} />
  ) : (
    <PlainAreaTab area={area} isAlone={isAlone} />
  )
}

/**
 * While nothing waits, `news` is passed on as `false`, which draws the same tab as no news at all.
 */
function AreaTabWithNews({ area, news, isAlone }: TabProps & { news: NonNullable<Area['news']> }) {
  const t = useMessages()
  return <PlainAreaTab area={area} isAlone={isAlone} news={useValue(news.waits) && news.label(t)} />
}

/**
 * The text of the news goes into the accessible name only: label `Bands` with news `Invitation` is
 * read as `Bands: Invitation`. Without news `data-news` is `undefined`, so the attribute is left
 * out; React would write `false` as text, and a selector for the bare attribute would still match.
 */
function PlainAreaTab({ area, isAlone, news }: TabProps & { news?: string | false }) {
  const t = useMessages()
  const { tab, icon: Icon } = area
  const label = area.label(t)
  return (
    <Tooltip text={isAlone ? undefined : label}>
      <Tabs.Tab
        className={css.tab}
        value={tab}
        aria-label={news ? `${label}: ${news}` : label}
        data-news={Boolean(news) || undefined}
        {...tourAnchor(...(anchors[tab] ?? []))}
      >
        <Icon />
        <span className={css.label}>{label}</span>
      </Tabs.Tab>
    </Tooltip>
  )
}
