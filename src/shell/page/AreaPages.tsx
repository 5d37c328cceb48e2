/*
 * Shows an area that has several pages: one component draws the tabs with the open page's sidebar
 * list, the other that page's centre. Both read the same `shown` signal, and choosing a tab only
 * writes it, so list and centre change together without knowing of each other.
 */
import { Tabs } from '@base-ui/react/tabs'
import type { Signal } from '@preact/signals-core'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import css from './AreaPages.module.css'
import type { AreaPage } from './pageFeature.ts'

/**
 * An id may lack a page, so every lookup by the shown id has to allow for nothing being there.
 */
type Pages<Id extends string> = Readonly<Partial<Record<Id, AreaPage>>>

type Props<Id extends string> = { pages: Pages<Id>; shown: Signal<Id>; onChosen: () => void }

/** The list of the open page of an area that has several, below their tabs. */
export function AreaPagesPanel<Id extends string>({ pages, shown, onChosen }: Props<Id>) {
  const open = useValue(shown)
  const SidebarPanel = pages[open]?.SidebarPanel
  const tabs = Object.entries(pages) as [Id, AreaPage][]
  return (
    <Tabs.Root
      className={css.area}
      value={open}
      onValueChange={(next) => {
        shown.value = next
      }}
    >
      <Tabs.List className={css.tabs}>
        {tabs.map(([id, page]) => (
          <PageTab key={id} value={id} page={page} />
        ))}
      </Tabs.List>
      <Tabs.Panel className={css.panel} value={open} tabIndex={-1}>
        {SidebarPanel && <SidebarPanel onChosen={onChosen} />}
      </Tabs.Panel>
    </Tabs.Root>
  )
}

type TabProps = { value: string; page: AreaPage }

/**
 * The choice lies between two components because a hook must not be called conditionally: only a
 * tab with news subscribes to its signal.
 */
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

/**
 * The spoken label replaces the visible one, so it repeats it before the news. Without news both
 * attributes are left out.
 */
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

export function AreaPagesCentre<Id extends string>({ pages, shown }: Omit<Props<Id>, 'onChosen'>) {
  const Centre = pages[useValue(shown)]?.Centre
  return Centre && <Centre />
}
