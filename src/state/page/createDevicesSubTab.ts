import { signal } from '@preact/signals-core'
import { type DevicesSubTab, nextDevicesSubTab } from '../model/devicesSubTab.ts'
import type { PagePreferences } from './pagePreferences.ts'

type Needs = Pick<PagePreferences, 'uiPreferences'> & { readonly onClose: (release: () => void) => void }

/** The open page of the devices area. It changes by itself when its feature is hidden. */
export function createDevicesSubTab({ uiPreferences, onClose }: Needs) {
  const devicesSubTab = signal<DevicesSubTab>('midi')
  onClose(
    uiPreferences.subscribe((preferences) => {
      devicesSubTab.value = nextDevicesSubTab(devicesSubTab.peek(), preferences)
    }),
  )
  return devicesSubTab
}
