/*
 * Reads stored OSC rows, decides whether a received message triggers one, and builds the message
 * that a row sends. Arguments stay as written text in the mapping and become numbers only when
 * they are matched or sent. The same written form is parsed from and formatted to a single line of
 * text, with bare tags for types that carry no value.
 */
import { type AppAction, type AppEvent, appActionNames, appEvents } from './appAction.ts'
import type { OscArgument, OscMessage } from './oscMessage.ts'
import { type Direction, isObject, memberOf, type StoredRow, textOf } from './storedRows.ts'

/** As the musician wrote it. */
interface WrittenArgument {
  readonly type: string
  readonly value: string
}

export interface OscMapping {
  readonly id: string
  readonly direction: Direction
  /** A received row without one takes over the next message that arrives. */
  readonly address: string
  /** What the first argument must be; any does without one. */
  readonly argMatch: string | undefined
  readonly outboundArgs: readonly WrittenArgument[]
  readonly action: AppAction | undefined
  readonly event: AppEvent | undefined
  /** The input or the target; any without one. */
  readonly deviceId: string | undefined
}

export function parseOscMapping(row: unknown): OscMapping | undefined {
  if (!isObject(row)) return undefined
  const id = textOf(row.id)
  const direction = memberOf(['inbound', 'outbound'], row.direction)
  const address = textOf(row.address)
  // An empty address passes, because a row that waits to learn its address has none yet.
  if (id === undefined || !direction || address === undefined) return undefined
  // Damaged arguments are dropped one by one, without losing the row.
  const written = Array.isArray(row.outboundArgs) ? row.outboundArgs.filter(isObject) : []
  return {
    id,
    direction,
    address,
    argMatch: textOf(row.argMatch),
    outboundArgs: written.flatMap(({ type, value }) =>
      typeof type === 'string' ? { type, value: textOf(value) ?? '' } : [],
    ),
    action: memberOf(appActionNames, row.action),
    event: memberOf(appEvents, row.event),
    deviceId: textOf(row.deviceId),
  }
}

export function answersOsc(mapping: OscMapping, { address, args, source }: OscMessage): boolean {
  const { direction, argMatch, deviceId } = mapping
  // The address must be equal to the letter; patterns are not expanded.
  if (direction !== 'inbound' || mapping.address !== address) return false
  if (deviceId !== undefined && deviceId !== source) return false
  if (argMatch === undefined) return true
  const [first] = args
  if (!first) return false
  const wanted = readNumber(argMatch)
  // Text that is no number is compared with string arguments only, so 'intro' never matches a
  // number.
  if (wanted === undefined) return first.type === 's' && first.value === argMatch
  const number = numberOf(first)
  // The tolerance is needed because OSC floats have 32 bits: 0.1 arrives as about 0.10000000149.
  return number !== undefined && Math.abs(number - wanted) < 0.001
}

/** A button sends 1 when it is pressed and 0 when it is let go: only the press counts. */
export function learnedOsc({ address, args, source }: OscMessage, { argMatch }: OscMapping): StoredRow {
  const isPress = args[0] !== undefined && numberOf(args[0]) === 1
  // A match that the row already has is kept. Otherwise a first argument of 1 gives '1', and one
  // of 0.3 leaves the row open to any value.
  return { address, deviceId: source, argMatch: argMatch ?? (isPress ? '1' : undefined) }
}

function numberOf({ type, value }: OscArgument): number | undefined {
  if (type === 'T' || type === 'F') return type === 'T' ? 1 : 0
  // The value of a blob is its byte count, which must not be matched as a number.
  return typeof value === 'number' && type !== 'b' ? value : undefined
}

const readNumber = (text: string): number | undefined => {
  const number = Number(text)
  // Number('') is 0, so blank text has to be ruled out separately.
  return text.trim() && Number.isFinite(number) ? number : undefined
}

/**
 * Types whose tag says everything; they are written and sent without a value.
 */
const bare = ['T', 'F', 'N', 'I']

export const oscMessageOf = ({ address, outboundArgs }: OscMapping): OscMessage => ({
  address,
  args: outboundArgs.map(({ type, value }) => {
    if (bare.includes(type)) return { type }
    // '2.7' is sent as 2, and text that is no number as 0.
    if (type === 'i') return { type, value: Math.trunc(readNumber(value) ?? 0) }
    // Every tag not handled so far goes out as a string.
    return type === 'f' ? { type, value: readNumber(value) ?? 0 } : { type: 's', value }
  }),
})

/** "i:1, s:hello, T" */
export const formatOscArguments = (args: readonly WrittenArgument[]): string =>
  args.map(({ type, value }) => (bare.includes(type) ? type : `${type}:${value}`)).join(', ')

/**
 * Commas split before types are read, so a value cannot contain one: 's:a,b' gives two strings, a
 * and b.
 */
export const parseOscArguments = (text: string): readonly WrittenArgument[] =>
  text
    .split(',')
    .map((part) => part.trim())
    .filter(Boolean)
    .map((part) => {
      if (bare.includes(part)) return { type: part, value: '' }
      const colon = part.indexOf(':')
      // Splits at the first colon only, so 's:a:b' keeps the value 'a:b'.
      if (colon > 0) return { type: part.slice(0, colon).trim(), value: part.slice(colon + 1) }
      const number = readNumber(part)
      // '1' and '+5' become integers, '1.0' and '1e3' floats, and the rest strings.
      return { type: number === undefined ? 's' : /^[-+]?\d+$/.test(part) ? 'i' : 'f', value: part }
    })
