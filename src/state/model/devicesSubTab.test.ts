/*
 * Checks which page is chosen for a set of flags, varying midi and dmx over the defaults.
 */
import { expect, test } from 'vitest'
import { type DevicesSubTab, nextDevicesSubTab } from './devicesSubTab.ts'
import { defaultUiPreferences } from './uiPreferences.ts'

test('the devices area leaves a page only when its feature is hidden', () => {
  const next = (current: DevicesSubTab, midi: boolean, dmx: boolean) =>
    nextDevicesSubTab(current, {
      ...defaultUiPreferences(),
      midiFeatureEnabled: midi,
      dmxFeatureEnabled: dmx,
    })
  expect(next('dmx', true, true)).toBe('dmx')
  expect(next('dmx', true, false)).toBe('midi')
  // Controls comes before dmx in the search, so its flag has to be off by default.
  expect(next('midi', false, true)).toBe('dmx')
  expect(next('dmx', false, false)).toBe('midi')
})
