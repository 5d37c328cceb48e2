/*
 * Keeps the usage counts as immutable values and turns them into JSON text and back. Parsing is
 * lenient: a missing or mistyped date becomes null and an unusable count becomes 0. The counting
 * functions return a changed copy, except that a day already counted gives back the same object,
 * so a caller has to keep the result.
 */
import { isJsonObject, type JsonObject, type JsonValue, jsonNumber } from '../../state/model/json.ts'
import { parseJson } from '../../state/model/parseJson.ts'

/** What of the app is counted, each time it is used. */
export const countedFeatures = ['setlist', 'band_live', 'print_export', 'metronome'] as const
export type CountedFeature = (typeof countedFeatures)[number]

/** How much the app is used on this device. Days are local dates: "2026-03-05". */
export interface UsageCounters {
  /**
   * Null until countDay has run for the first time; after that countDay never changes it.
   */
  readonly firstSeen: string | null
  readonly lastActiveDate: string | null
  readonly launches: number
  /**
   * Rises once when the day differs from lastActiveDate: with "2026-03-05" stored and 4 days,
   * "2026-03-06" makes it 5, and a second call that day leaves it at 5.
   */
  readonly activeDays: number
  readonly songsImported: number
  readonly songsRendered: number
  /**
   * Keyed by any string rather than by CountedFeature, so stored names outside countedFeatures
   * survive reading and writing.
   */
  readonly features: Readonly<Record<string, number>>
}

export function parseUsageCounters(text: string): UsageCounters {
  const json = parseJson(text)
  const stored: JsonObject = isJsonObject(json) ? json : new Map()
  const features = stored.get('features')
  return {
    firstSeen: textOf(stored.get('first_seen')),
    lastActiveDate: textOf(stored.get('last_active_date')),
    launches: countOf(stored.get('launches')),
    activeDays: countOf(stored.get('active_days')),
    songsImported: countOf(stored.get('songs_imported')),
    songsRendered: countOf(stored.get('songs_rendered')),
    features: Object.fromEntries(
      isJsonObject(features) ? [...features].map(([name, count]) => [name, countOf(count)]) : [],
    ),
  }
}

const textOf = (value: JsonValue | undefined) => (typeof value === 'string' ? value : null)
/**
 * Cuts off fractions, so 2.9 is read as 2.
 */
const countOf = (value: JsonValue | undefined) => Math.trunc(jsonNumber(value) ?? 0)

/**
 * The keys must match those that parseUsageCounters reads. A null date becomes undefined, which
 * JSON.stringify leaves out, and reading gives null again.
 */
export const encodeUsageCounters = (counters: UsageCounters): string =>
  JSON.stringify({
    first_seen: counters.firstSeen ?? undefined,
    last_active_date: counters.lastActiveDate ?? undefined,
    launches: counters.launches,
    active_days: counters.activeDays,
    songs_imported: counters.songsImported,
    songs_rendered: counters.songsRendered,
    features: counters.features,
  })

/** The app is used on this day. */
export const countDay = (counters: UsageCounters, today: string): UsageCounters =>
  counters.lastActiveDate === today
    ? counters
    : {
        ...counters,
        firstSeen: counters.firstSeen ?? today,
        lastActiveDate: today,
        activeDays: counters.activeDays + 1,
      }

/**
 * A feature without an entry starts from 0, so its first use stores 1; the other entries are
 * copied unchanged.
 */
export const countFeature = (counters: UsageCounters, feature: CountedFeature): UsageCounters => ({
  ...counters,
  features: { ...counters.features, [feature]: (counters.features[feature] ?? 0) + 1 },
})
