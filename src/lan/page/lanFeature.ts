import { computed } from '@preact/signals-core'
import Wifi from 'lucide-react/icons/wifi'
import { lazyScreen } from '../../shell/page/lazyScreen.tsx'
import { type PageFeature, type PageNeeds, part } from '../../shell/page/pageFeature.ts'
import { FileFetchContext } from '../../shell/page/useFileFetch.ts'
import type { Settings } from '../../shell/page/useSettings.ts'
import type { Theater } from '../../viewer/page/createTheater.ts'
import type { Transport } from '../../viewer/page/createTransport.ts'
import { createLanActions } from './createLanActions.tsx'
import { createLanNotices } from './createLanNotices.ts'
import { LanOfferBanner } from './LanOfferBanner.tsx'
import { LanContext } from './useLan.ts'

const LanSyncPage = lazyScreen(async () => (await import('./LanSyncPage.tsx')).LanSyncPage)

type Needs = PageNeeds &
  Settings & {
    readonly theater: Pick<Theater, 'theaterMode'>
    readonly transport: Pick<Transport, 'transportIsRunning'>
  }

/** A musician's own devices on one Wi-Fi: what she sees of them, and can ask of them. */
export function createLanFeature(needs: Needs) {
  const { theater, transport } = needs
  const isOnStage = computed(() => theater.theaterMode.value || transport.transportIsRunning.value)
  const lan = createLanActions({ ...needs, isOnStage })
  createLanNotices({ ...needs, isOnStage })
  return {
    parts: [part(LanContext, lan), part(FileFetchContext, lan)],
    settingsPages: [{ name: 'wlanSync', icon: Wifi, label: (t) => t('WLAN sync'), Page: LanSyncPage }],
    TopBanners: LanOfferBanner,
  } satisfies PageFeature
}
