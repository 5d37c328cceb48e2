import { Tabs } from '@base-ui/react/tabs'
import { signal } from '@preact/signals-core'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import type { AreaPage } from '../../shell/page/pageFeature.ts'
import css from './BandsArea.module.css'
import { useBandsArea } from './useBandsArea.ts'

const nothingNew = signal(false)

/** The list of the open page, below the tabs of both. */
export function BandsAreaPanel({ onChosen }: { onChosen: () => void }) {
  const { pages, bandsSubTab } = useBandsArea()
  const subTab = useValue(bandsSubTab)
  const { SidebarPanel } = pages[subTab]
  return (
    <Tabs.Root
      className={css.area}
      value={subTab}
      onValueChange={(next) => {
        bandsSubTab.value = next
      }}
    >
      <Tabs.List className={css.tabs}>
        <PageTab value="bands" page={pages.bands} />
        <PageTab value="people" page={pages.people} />
      </Tabs.List>
      <Tabs.Panel className={css.panel} value={subTab} tabIndex={-1}>
        {SidebarPanel && <SidebarPanel onChosen={onChosen} />}
      </Tabs.Panel>
    </Tabs.Root>
  )
}

function PageTab({ value, page: { icon: Icon, news, label } }: { value: string; page: AreaPage }) {
  const t = useMessages()
  const hasNews = useValue(news?.waits ?? nothingNew)
  return (
    <Tabs.Tab
      className={css.tab}
      value={value}
      aria-label={hasNews ? `${label(t)}: ${news?.label(t)}` : undefined}
      data-news={hasNews || undefined}
    >
      <Icon />
      <span className={css.label}>{label(t)}</span>
    </Tabs.Tab>
  )
}

export function BandsAreaCentre() {
  const { pages, bandsSubTab } = useBandsArea()
  const { Centre } = pages[useValue(bandsSubTab)]
  return Centre && <Centre />
}
