/*
 * Translates between OSC packets and the app's own messages, with `osc-min` doing the reading and
 * writing of single messages. Bundles are taken apart here instead, so that size, depth and number
 * of messages stay limited. Nothing is thrown for a damaged packet: it just yields fewer messages
 * or none.
 */
import { fromBuffer, type OscArgOutputOrArray, toBuffer } from 'osc-min'
import type { OscArgument, OscMessage } from '../model/oscMessage.ts'

/** Whoever is on the network can send anything. */
export const longestPacket = 64 * 1024
/**
 * The outermost packet has depth 0; what lies at depth 9 is left out.
 */
const deepestBundle = 8

/**
 * The name takes 8 bytes and the time tag another 8. The time is not looked at.
 */
const isBundle = (packet: Uint8Array) =>
  packet.length >= 16 && String.fromCharCode(...packet.subarray(0, 8)) === '#bundle\0'

/** How many messages may still be read: one packet can hold thousands, and each takes time. */
export interface ReadingBudget {
  left: number
}

/** The messages of one packet, those of bundles in their order. What is damaged is left out. */
export function decodeOscPacket(packet: Uint8Array, budget: ReadingBudget, depth = 0): readonly OscMessage[] {
  if (packet.length > longestPacket || depth > deepestBundle || budget.left <= 0) return []
  if (!isBundle(packet)) {
    // Spent before decoding, so a damaged message costs as much as a good one.
    budget.left--
    return decodeMessage(packet)
  }
  const messages: OscMessage[] = []
  const view = new DataView(packet.buffer, packet.byteOffset, packet.byteLength)
  for (let place = 16; place + 4 <= packet.length && budget.left > 0; ) {
    const start = place + 4
    const size = view.getInt32(place)
    // A length that is not positive or reaches past the end leaves no way to find the next part.
    // The rest is given up, and what was read before it is kept.
    if (size <= 0 || start + size > packet.length) break
    messages.push(...decodeOscPacket(packet.subarray(start, start + size), budget, depth + 1))
    place = start + size
  }
  return messages
}

function decodeMessage(packet: Uint8Array): readonly OscMessage[] {
  try {
    const decoded = fromBuffer(withTypes(packet))
    return decoded.oscType === 'message'
      ? [{ address: decoded.address, args: decoded.args.map(argumentOf) }]
      : []
  } catch {
    return []
  }
}

/** Older senders name no types: their message has no arguments. */
function withTypes(packet: Uint8Array): Uint8Array {
  const end = packet.indexOf(0)
  // The address ends with a zero and is filled up to a multiple of four: with `/next` the zero is
  // at 5, and (5 + 4) & ~3 gives 8.
  const typesAt = end < 0 ? packet.length : (end + 4) & ~3
  return packet[typesAt] === ','.charCodeAt(0) ? packet : packet.subarray(0, typesAt)
}

const tags = {
  integer: 'i',
  float: 'f',
  double: 'f',
  string: 's',
  symbol: 's',
  blob: 'b',
  true: 'T',
  false: 'F',
  null: 'N',
  bang: 'I',
} as const

function argumentOf(argument: OscArgOutputOrArray): OscArgument {
  const { type, value } = argument
  // Of a blob only its length is passed on.
  if (type === 'blob') return { type: 'b', value: value.byteLength }
  // A type that the table lacks becomes '?', and keeps its value only if that is a number.
  const tag = type in tags ? tags[type as keyof typeof tags] : '?'
  return typeof value === 'number' || (typeof value === 'string' && tag === 's')
    ? { type: tag, value }
    : { type: tag }
}

export function encodeOscMessage({ address, args }: OscMessage): Uint8Array {
  const { buffer, byteOffset, byteLength } = toBuffer({ address, args: args.map(writtenArgument) })
  return new Uint8Array(buffer, byteOffset, byteLength)
}

function writtenArgument({ type, value }: OscArgument) {
  if (type === 'i') return { type: 'integer', value: Number(value) } as const
  if (type === 'f') return { type: 'float', value: Number(value) } as const
  // A zero would end the string early for the receiver.
  if (type === 's') return { type: 'string', value: String(value).replaceAll('\0', '') } as const
  // These types carry no value. Others that get here, such as 'b' and '?', are written as null.
  return { T: true, F: false, N: null, I: 'bang' as const }[type] ?? null
}
