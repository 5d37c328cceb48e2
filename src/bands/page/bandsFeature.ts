/*
 * Puts the bands feature together for the shell: two screens loaded on demand, the actions for
 * bands and their songs, and the page of the people, which is handed in ready made. `area` decides
 * by the preference whether the tab holds both pages or the people alone. The actions reach the
 * screens through contexts. `createBandActions` has to run before `refreshFocusedBand`, which
 * reads the signals that it returns.
 */
import { computed, type ReadonlySignal } from '@preact/signals-core'
import Users from 'lucide-react/icons/users'
import type { Messages } from '../../l10n/model/messages.ts'
import type { LiveStatus } from '../../live/model/liveSession.ts'
import { MissingSongsContext } from '../../setlists/page/useMissingSongs.ts'
import { lazyScreen } from '../../shell/page/lazyScreen.tsx'
import { type AreaPage, type PageFeature, part } from '../../shell/page/pageFeature.ts'
import { createBandsSubTab } from '../../state/page/createBandsSubTab.ts'
import { BandsAreaCentre, BandsAreaPanel } from './BandsArea.tsx'
import { createBandActions } from './createBandActions.tsx'
import { createBandSongActions } from './createBandSongActions.tsx'
import { refreshFocusedBand } from './refreshFocusedBand.ts'
import { BandsContext } from './useBands.ts'
import { BandsAreaContext } from './useBandsArea.ts'

const BandsPanel = lazyScreen(async () => (await import('./BandsPanel.tsx')).BandsPanel)
const BandScreen = lazyScreen(async () => (await import('./BandScreen.tsx')).BandScreen)

type Needs = Parameters<typeof createBandActions>[0] &
  Parameters<typeof createBandSongActions>[0] &
  Pick<Parameters<typeof refreshFocusedBand>[0], 'setlists'> & {
    /** Registered by the feature of the people. */
    readonly peoplePage: AreaPage
    readonly live: { readonly status: ReadonlySignal<LiveStatus> }
  }

/** Bands, and the area that they share with the people whom a musician knows. */
export function createBandsFeature(needs: Needs) {
  const { peoplePage, preference, live } = needs
  const hasBands = preference('bandsFeatureEnabled')
  /** A band plays, and she is not with them. */
  const isCalled = computed(() => {
    // With sessions a and b and only a in `left`, b still calls; with both in `left`, nothing
    // does. While `sessionId` is set she takes part in one, and no other calls.
    const { sessions, sessionId, left } = live.status.value
    return sessionId === null && sessions.some(({ id }) => !left.includes(id))
  })
  const news = {
    waits: computed(() => isCalled.value || Boolean(peoplePage.news?.waits.value)),
    // When both wait, the live session gives the label and the news of the people stays behind it.
    label: (t: Messages) => (isCalled.value ? t('Live session') : (peoplePage.news?.label(t) ?? '')),
  }
  const bandsPage: AreaPage = {
    news: { waits: isCalled, label: (t) => t('Live session') },
    icon: Users,
    label: (t) => t('Bands', 'general'),
    SidebarPanel: BandsPanel,
    Centre: BandScreen,
  }
  const area = { pages: { bands: bandsPage, people: peoplePage }, bandsSubTab: createBandsSubTab(needs) }
  const bandActions = createBandActions(needs)
  const songActions = createBandSongActions(needs)
  refreshFocusedBand({ ...needs, ...bandActions })
  return {
    parts: [
      part(BandsAreaContext, area),
      part(BandsContext, { ...bandActions, ...songActions }),
      part(MissingSongsContext, songActions),
    ],

    // `hasBands` is read at each call, so a changed preference counts from the next one. `tab`
    // stays 'bands' in both cases, also where the people have the area to themselves.
    area: () =>
      hasBands.value
        ? {
            ...bandsPage,
            tab: 'bands',
            news,
            SidebarPanel: BandsAreaPanel,
            Centre: BandsAreaCentre,
          }
        : { ...peoplePage, tab: 'bands' },
  } satisfies PageFeature & Record<string, unknown>
}
