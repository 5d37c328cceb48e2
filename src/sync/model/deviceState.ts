import type { DeviceRosterEntry } from '../../account/model/deviceRosterEntry.ts'

const month = 30 * 24 * 3_600_000

/** It may lie in a drawer. */
export const isInactive = ({ lastSeen }: Pick<DeviceRosterEntry, 'lastSeen'>, now: number): boolean =>
  now - lastSeen > month

/** Each repair raises the number of the library; a device names the last one that it has taken over. */
export function latestGeneration(devices: readonly DeviceRosterEntry[]): number {
  return Math.max(1, ...devices.map(({ acknowledgedGeneration }) => acknowledgedGeneration))
}

/** Tells apart two devices of one name: "3F2A·99B0". */
export function shortDeviceId(id: string): string {
  const hexadecimal = id.replace(/[^0-9a-f]/gi, '')
  const shown = (hexadecimal.length < 8 ? id.replaceAll('-', '') : hexadecimal).toUpperCase().padEnd(8, '0')
  return `${shown.slice(0, 4)}·${shown.slice(4, 8)}`
}
