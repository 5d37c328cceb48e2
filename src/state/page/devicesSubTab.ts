/*
 * Moves the open page of the devices area along with the preferences.
 */
import { effect, signal } from '@preact/signals-core'
import { type DevicesSubTab, nextDevicesSubTab } from '../model/devicesSubTab.ts'
import { uiPreferences } from './preferences.ts'

/** The open page of the devices area. */
export const devicesSubTab = signal<DevicesSubTab>('midi')

effect(() => {
  // Peeked, since an effect that reads what it writes would wake itself.
  devicesSubTab.value = nextDevicesSubTab(devicesSubTab.peek(), uiPreferences.value)
})
