import type { FeatureFlags } from './featureFlags.ts'

/** The pages of the devices area. Each belongs to a feature that can be hidden. */
const flagOfTab = {
  midi: 'midiFeatureEnabled',
  controls: 'footswitchFeatureEnabled',
  dmx: 'dmxFeatureEnabled',
  osc: 'oscFeatureEnabled',
} as const satisfies Record<string, keyof FeatureFlags>

export type DevicesSubTab = keyof typeof flagOfTab

export const devicesSubTabs = Object.keys(flagOfTab) as readonly DevicesSubTab[]

/** The pages whose feature is on. Without any there is nothing to show in the devices area. */
export const enabledDevicesSubTabs = (flags: FeatureFlags): readonly DevicesSubTab[] =>
  devicesSubTabs.filter((tab) => flags[flagOfTab[tab]])

/** Stays where it is while that feature is on. */
export function nextDevicesSubTab(current: DevicesSubTab, flags: FeatureFlags): DevicesSubTab {
  const enabled = enabledDevicesSubTabs(flags)
  return enabled.includes(current) ? current : (enabled[0] ?? 'midi')
}
