import Users from 'lucide-react/icons/users'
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
  }

/** Bands, and the area that they share with the people whom a musician knows. */
export function createBandsFeature(needs: Needs) {
  const { peoplePage, preference } = needs
  const hasBands = preference('bandsFeatureEnabled')
  const bandsPage: AreaPage = {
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

    area: () =>
      hasBands.value
        ? {
            ...bandsPage,
            tab: 'bands',
            ...(peoplePage.news && { news: peoplePage.news }),
            SidebarPanel: BandsAreaPanel,
            Centre: BandsAreaCentre,
          }
        : { ...peoplePage, tab: 'bands' },
  } satisfies PageFeature & Record<string, unknown>
}
