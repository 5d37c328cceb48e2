import { clamp } from '../../ui/model/clamp.ts'
import { textOf, wholeNumber } from './storedRows.ts'

/** Where the levels of the lights go. */
export interface DmxOutputSettings {
  /** An IPv4 address, as text. */
  readonly destinationIp: string
  readonly port: number
  readonly outputEnabled: boolean
  /** For scenes without a fade of their own. */
  readonly defaultFadeMs: number
}

/** Reaches all devices of a small network. */
export const broadcastAddress = '255.255.255.255'

export const defaultDmxOutput: DmxOutputSettings = {
  destinationIp: broadcastAddress,
  port: 6454,
  outputEnabled: true,
  defaultFadeMs: 0,
}

/** In milliseconds. */
export const longestFade = 60_000

export const isIpAddress = (text: string): boolean =>
  /^(\d{1,3}\.){3}\d{1,3}$/.test(text) && text.split('.').every((part) => Number(part) <= 255)

/** What cannot be read takes its default, and nothing else does. */
export function readDmxOutput(stored: object): DmxOutputSettings {
  const { destinationIp, port, outputEnabled, defaultFadeMs } = stored as Record<string, unknown>
  const address = textOf(destinationIp)?.trim() ?? ''
  return {
    destinationIp: isIpAddress(address) ? address : defaultDmxOutput.destinationIp,
    port: clamp(wholeNumber(port) ?? defaultDmxOutput.port, 1, 65_535),
    outputEnabled: outputEnabled !== false,
    defaultFadeMs: clamp(wholeNumber(defaultFadeMs) ?? 0, 0, longestFade),
  }
}
