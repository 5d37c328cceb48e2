/*
 * Makes a separate page signal on each call and lets the bands feature preference set it.
 */
import { signal } from '@preact/signals-core'
import type { PagePreferences } from './pagePreferences.ts'

type BandsSubTab = 'bands' | 'people'

type Needs = Pick<PagePreferences, 'preference'> & { readonly onClose: (release: () => void) => void }

/** The open page of the bands area. */
export function createBandsSubTab({ preference, onClose }: Needs) {
  const bandsSubTab = signal<BandsSubTab>('bands')
  // The release function goes to onClose, so that the owner can end the subscription.
  onClose(
    preference('bandsFeatureEnabled').subscribe((enabled) => {
      bandsSubTab.value = enabled ? 'bands' : 'people'
    }),
  )
  return bandsSubTab
}
