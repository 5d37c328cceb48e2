import type { FeatureFlags } from './featureFlags.ts'

/** The pages of the devices area. Each belongs to a feature that can be hidden. */
const flagOfTab = {
  midi: 'midiFeatureEnabled',
  controls: 'footswitchFeatureEnabled',
  dmx: 'dmxFeatureEnabled',
  osc: 'oscFeatureEnabled',
} as const satisfies Record<string, keyof FeatureFlags>

export type DevicesSubTab = keyof typeof flagOfTab

const devicesSubTabs = Object.keys(flagOfTab) as readonly DevicesSubTab[]

/** Stays where it is while that feature is on. */
export function nextDevicesSubTab(current: DevicesSubTab, flags: FeatureFlags): DevicesSubTab {
  if (flags[flagOfTab[current]]) return current
  return devicesSubTabs.find((tab) => flags[flagOfTab[tab]]) ?? 'midi'
}
