import { type AppAction, type AppEvent, appActionNames, appEvents } from './appAction.ts'
import { isForAll, type MidiMessage, type MidiMessageType, midiMessageTypes } from './midiMessage.ts'
import { type Direction, isObject, memberOf, type StoredRow, textOf, wholeNumber } from './storedRows.ts'

export interface MidiMapping {
  readonly id: string
  readonly direction: Direction
  /** A row of the type "other" takes over the next message that arrives. */
  readonly messageType: MidiMessageType
  readonly channel: number
  readonly data1: number
  /** The only velocity or value that counts; any does without one. */
  readonly data2Match: number | undefined
  /** What is sent. */
  readonly data2Value: number
  readonly action: AppAction | undefined
  readonly event: AppEvent | undefined
  /** Any device without one. */
  readonly deviceId: string | undefined
}

export function parseMidiMapping(row: unknown): MidiMapping | undefined {
  if (!isObject(row)) return undefined
  const id = textOf(row.id)
  const direction = memberOf(['inbound', 'outbound'], row.direction)
  const messageType = memberOf(midiMessageTypes, row.messageType)
  if (id === undefined || !direction || !messageType) return undefined
  return {
    id,
    direction,
    messageType,
    channel: wholeNumber(row.channel) ?? 1,
    data1: wholeNumber(row.data1) ?? 0,
    data2Match: wholeNumber(row.data2Match),
    data2Value: wholeNumber(row.data2Value) ?? 127,
    action: memberOf(appActionNames, row.action),
    event: memberOf(appEvents, row.event),
    deviceId: textOf(row.deviceId),
  }
}

export function answersMidi(mapping: MidiMapping, message: MidiMessage): boolean {
  const { direction, messageType, channel, data1, data2Match, deviceId } = mapping
  if (direction !== 'inbound' || messageType !== message.type) return false
  if (deviceId !== undefined && deviceId !== message.deviceId) return false
  if (isForAll(messageType)) return true
  const isSame = channel === message.channel && data1 === message.data1
  return isSame && (data2Match === undefined || data2Match === message.data2)
}

/** What a row takes over from a message. A pad answers however hard it is hit; of a switch, one position counts. */
export const learnedMidi = ({ type, channel, data1, data2, deviceId }: MidiMessage): StoredRow => ({
  messageType: type,
  channel,
  data1,
  data2Match: type === 'controlChange' ? data2 : undefined,
  deviceId,
})

export function midiMessageOf({ messageType: type, channel, data1, data2Value }: MidiMapping): MidiMessage {
  if (isForAll(type)) return { type, channel: 0, data1: 0 }
  return { type, channel, data1, ...(type !== 'programChange' && { data2: data2Value }) }
}
