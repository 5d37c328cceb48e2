/*
 * Puts the news feature together for the page. The actions are created once and shared: the
 * critical notices get them directly, the components through `NewsContext`. Until the page closes,
 * an effect also asks the core for fresh news when the window comes back into view.
 */
import { effect, type ReadonlySignal } from '@preact/signals-core'
import RefreshCw from 'lucide-react/icons/refresh-cw'
import { lazyScreen } from '../../shell/page/lazyScreen.tsx'
import { type PageFeature, type PageNeeds, part } from '../../shell/page/pageFeature.ts'
import { AnnouncementsEntry } from './AnnouncementsEntry.tsx'
import { createNewsActions } from './createNewsActions.tsx'
import { NewsBanners } from './NewsBanners.tsx'
import { showCriticalNotices } from './showCriticalNotices.tsx'
import { NewsContext } from './useNews.ts'

const UpdatesPage = lazyScreen(async () => (await import('./UpdatesPage.tsx')).UpdatesPage)

type Needs = PageNeeds & { readonly isOnStage: ReadonlySignal<boolean> }

/** What the makers tell those who use the app. */
export function createNewsFeature(needs: Needs) {
  const { core, browser, onClose } = needs
  const news = createNewsActions(needs)
  showCriticalNotices({ ...needs, news })

  // Starts with the present state, so the effect's first run sees no change and refreshes nothing.
  let wasVisible = browser.isVisible.peek()
  onClose(
    effect(() => {
      const isVisible = browser.isVisible.value
      // Only the step from hidden to visible counts. A failed refresh is dropped; the next return
      // tries again.
      if (isVisible && !wasVisible) core.news.refreshNews().catch(() => {})
      wasVisible = isVisible
    }),
  )

  return {
    openUpdateTarget: news.openUpdateTarget,
    parts: [part(NewsContext, news)],
    TopBanners: NewsBanners,
    SidebarEntry: AnnouncementsEntry,
    settingsPages: [{ name: 'updates', icon: RefreshCw, label: (t) => t('Updates'), Page: UpdatesPage }],
  } satisfies PageFeature & Record<string, unknown>
}
