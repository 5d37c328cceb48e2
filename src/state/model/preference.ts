import { clamp } from '../../ui/model/clamp.ts'

/** How one preference is kept. Whatever sets it, the musician, the disk, a backup or a peer, goes through `read`. */
export interface Preference<Value> {
  readonly key: string
  readonly fallback: Value
  /** The value in its proper form, or undefined when this is none. */
  readonly read: (value: unknown) => Value | undefined
  /** Kept as JSON in one text. */
  readonly asJsonText?: true
  readonly rules: PreferenceRules<Value>
}

export interface PreferenceRules<Value> {
  /**
   * A value nearer to the current one than this is no change; with 0 only an equal one is none. Without it, what is
   * chosen again is stored and synced again.
   */
  readonly sameWithin?: number
  /** Follows the signed-in musician to other devices. */
  readonly synced?: true
  /** What holds on a device that has never stored it, when that is not the fallback. */
  readonly atFirst?: Value
  /** What earlier builds kept under other keys. */
  readonly former?: (stored: StoredValues) => Value | undefined
}

export type StoredValues = (key: string) => unknown

export type PreferenceValues<Table> = {
  readonly [Name in keyof Table]: Table[Name] extends Preference<infer Value> ? Value : never
}

const define =
  <Value>(read: (value: unknown) => Value | undefined) =>
  (key: string, fallback: Value, rules: PreferenceRules<Value> = {}): Preference<Value> => ({
    key,
    fallback,
    read,
    rules,
  })

const orNone =
  <Value>(read: (value: unknown) => Value | undefined) =>
  (key: string): Preference<Value | null> =>
    define<Value | null>((value) => (value === null ? null : read(value)))(key, null)

const readText = (value: unknown) => (typeof value === 'string' ? value : undefined)
const readColor = (value: unknown) => (Number.isFinite(value) ? (value as number) >>> 0 : undefined)

export const truth = define((value) => (typeof value === 'boolean' ? value : undefined))
export const text = define(readText)
export const optionalText = orNone(readText)
/** 0xAARRGGBB */
export const optionalColor = orNone(readColor)

export const real = (
  key: string,
  fallback: number,
  normalise: (value: number) => number = (value) => value,
  rules?: PreferenceRules<number>,
): Preference<number> =>
  define((value) => (Number.isFinite(value) ? normalise(value as number) : undefined))(key, fallback, rules)

export const integer = (key: string, fallback: number, minimum = -Infinity, maximum = Infinity) =>
  real(key, fallback, (value) => clamp(Math.trunc(value), minimum, maximum))

export const within = (minimum: number, maximum: number) => (value: number) => clamp(value, minimum, maximum)

const readOneOf =
  <const Member extends string>(members: readonly Member[]) =>
  (value: unknown) =>
    members.find((member) => member === value)

export const choice = <const Member extends string>(
  key: string,
  members: readonly Member[],
  fallback: NoInfer<Member>,
  rules?: PreferenceRules<Member>,
): Preference<Member> => define<Member>(readOneOf(members))(key, fallback, rules)

export const optionalChoice = <const Member extends string>(key: string, members: readonly Member[]) =>
  orNone<Member>(readOneOf(members))(key)

/** Each text once, in the order in which they came. */
export const texts = define<readonly string[]>((value) =>
  Array.isArray(value) ? [...new Set(value.map(String))] : undefined,
)

/** Lists and objects of numbers, which are kept as JSON in one text. */
export const jsonOf =
  <Value>(read: (value: object) => Value | undefined) =>
  (key: string, fallback: Value, rules?: PreferenceRules<Value>): Preference<Value> => ({
    ...define((value) => {
      const parsed = typeof value === 'string' ? parseText(value) : value
      return typeof parsed === 'object' && parsed ? read(parsed) : undefined
    })(key, fallback, rules),
    asJsonText: true,
  })

function parseText(text: string): unknown {
  try {
    return JSON.parse(text)
  } catch {
    return undefined
  }
}
