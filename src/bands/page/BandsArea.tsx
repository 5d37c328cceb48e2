import { Tabs } from '@base-ui/react/tabs'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import type { AreaPage } from '../../shell/page/pageFeature.ts'
import css from './BandsArea.module.css'
import { useBandsArea } from './useBandsArea.ts'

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

type TabProps = { value: string; page: AreaPage }

function PageTab({ value, page }: TabProps) {
  return page.news ? (
    <PageTabWithNews value={value} page={page} news={page.news} />
  ) : (
    <PlainPageTab value={value} page={page} />
  )
}

function PageTabWithNews({ news, ...tab }: TabProps & { news: NonNullable<AreaPage['news']> }) {
  const t = useMessages()
  return <PlainPageTab {...tab} news={useValue(news.waits) && news.label(t)} />
}

function PlainPageTab({ value, page: { icon: Icon, label }, news }: TabProps & { news?: string | false }) {
  const t = useMessages()
  return (
    <Tabs.Tab
      className={css.tab}
      value={value}
      aria-label={news ? `${label(t)}: ${news}` : undefined}
      data-news={Boolean(news) || undefined}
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
