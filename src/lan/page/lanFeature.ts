/*
 * Puts the Wi-Fi sync feature together: it creates the actions, starts the notices and returns
 * what the shell is to show. The same lan object fills both contexts, so the Wi-Fi screens and
 * whoever fetches a single file share one set of actions.
 */
import type { ReadonlySignal } from '@preact/signals-core'
import Wifi from 'lucide-react/icons/wifi'
import { lazyScreen } from '../../shell/page/lazyScreen.tsx'
import { type PageFeature, type PageNeeds, part } from '../../shell/page/pageFeature.ts'
import { FileFetchContext } from '../../shell/page/useFileFetch.ts'
import type { Settings } from '../../shell/page/useSettings.ts'
import { createLanActions } from './createLanActions.tsx'
import { createLanNotices } from './createLanNotices.ts'
import { LanOfferBanner } from './LanOfferBanner.tsx'
import { LanContext } from './useLan.ts'

/**
 * The import waits inside the function, so loading this feature does not itself load the settings
 * page.
 */
const LanSyncPage = lazyScreen(async () => (await import('./LanSyncPage.tsx')).LanSyncPage)

type Needs = PageNeeds &
  Settings & {
    readonly isOnStage: ReadonlySignal<boolean>
  }

/** A musician's own devices on one Wi-Fi: what she sees of them, and can ask of them. */
export function createLanFeature(needs: Needs) {
  const lan = createLanActions(needs)
  createLanNotices(needs)
  return {
    parts: [part(LanContext, lan), part(FileFetchContext, lan)],
    settingsPages: [{ name: 'wlanSync', icon: Wifi, label: (t) => t('WLAN sync'), Page: LanSyncPage }],
    TopBanners: LanOfferBanner,
  } satisfies PageFeature
}
