// biome-ignore format: a list reads best in one piece
export const midiMessageTypes = [
  'noteOff', 'noteOn', 'controlChange', 'programChange', 'clock', 'start', 'continueMsg', 'stop', 'other',
] as const

export type MidiMessageType = (typeof midiMessageTypes)[number]

export interface MidiMessage {
  readonly type: MidiMessageType
  /** 1 to 16; 0 for what goes to all: clock, start, continue, stop. */
  readonly channel: number
  /** The number of a note, a controller or a program. */
  readonly data1: number
  /** The velocity of a note, or the value of a controller. */
  readonly data2?: number | undefined
  /** The device that a received one came from. */
  readonly deviceId?: string | undefined
}

const statusOfType = { noteOff: 0x80, noteOn: 0x90, controlChange: 0xb0, programChange: 0xc0 } as const
const statusForAll = { clock: 0xf8, start: 0xfa, continueMsg: 0xfb, stop: 0xfc } as const

export const isForAll = (type: MidiMessageType): type is keyof typeof statusForAll => type in statusForAll

const entryWith = <Type extends string>(statuses: Readonly<Record<Type, number>>, status: number) =>
  (Object.keys(statuses) as Type[]).find((type) => statuses[type] === status)

/** Undefined for what nothing can be mapped to, such as pitch bend, and for what is cut short. */
export function parseMidiMessage(bytes: Uint8Array): MidiMessage | undefined {
  const [status = 0, first, second] = bytes
  const forAll = entryWith(statusForAll, status)
  if (forAll) return { type: forAll, channel: 0, data1: 0 }
  const type = entryWith(statusOfType, status & 0xf0)
  if (!type || first === undefined) return undefined
  const message = { type, channel: (status & 0x0f) + 1, data1: first & 0x7f }
  if (type === 'programChange') return message
  if (second === undefined) return undefined
  const data2 = second & 0x7f
  // So many keyboards tell that a key was let go.
  return { ...message, type: type === 'noteOn' && data2 === 0 ? 'noteOff' : type, data2 }
}

export function serializeMidiMessage({ type, channel, data1, data2 = 0 }: MidiMessage): number[] {
  if (isForAll(type)) return [statusForAll[type]]
  if (type === 'other') throw new Error('Cannot serialize MidiMessageType.other')
  const status = statusOfType[type] | ((channel - 1) & 0x0f)
  return type === 'programChange' ? [status, data1 & 0x7f] : [status, data1 & 0x7f, data2 & 0x7f]
}
