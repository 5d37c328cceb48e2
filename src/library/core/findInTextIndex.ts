import type { SqlValue } from '../../platform/sqlite.ts'
import type { JobMachine } from '../../platform/workers.ts'
import { fullScreen } from '../model/searchSongs.ts'
import { flagOf } from './listedTexts.ts'
import { openTextIndex } from './openTextIndex.ts'

export interface FindJob {
  readonly index: string
  /** Lower-cased. */
  readonly words: string
  /** The numbers of the songs that show first: when many texts must be read, these are read until they fill a screen. */
  readonly first: readonly number[]
}

export interface FoundTexts {
  /** Has 1 at `flagOf` the number of each song whose text holds the words. */
  readonly flags: Uint8Array
  /** How many of the `first` songs were looked through; `Infinity` when all songs were. */
  readonly searched: number
}

// They are read in a few milliseconds.
const fewTexts = 2000

export function run({ index: path, words, first }: FindJob, { sqlite }: JobMachine): FoundTexts {
  const index = openTextIndex(sqlite, path)
  try {
    const trigrams = trigramsOf(words)
      .map((letters) => `"${letters.replaceAll('"', '""')}"`)
      .join(' AND ')
    const hasFew = (): boolean => {
      const sql = 'SELECT count(*) AS count FROM (SELECT 1 FROM trigrams WHERE trigrams MATCH ? LIMIT ?)'
      return trigrams !== '' && Number(index.get(sql, [trigrams, fewTexts])!.count) < fewTexts
    }
    if (first.length > 0 && !hasFew()) {
      const found = index.all(
        `SELECT key AS place, number FROM json_each(?) CROSS JOIN texts ON number = value
         WHERE instr(text, CAST(? AS BLOB)) LIMIT ${fullScreen}`,
        [JSON.stringify(first), words],
      )
      const searched = found.length < fullScreen ? first.length : Number(found.at(-1)!.place) + 1
      return { flags: flagsOf(found.map(({ number }) => Number(number))), searched }
    }
    // The trigrams can stand apart in a text, so it is read as well.
    const [among, values]: [string, SqlValue[]] = trigrams
      ? ['number IN (SELECT rowid FROM trigrams WHERE trigrams MATCH ?)', [trigrams]]
      : ['true', []]
    const numbers = index.get(
      `SELECT json_group_array(number) AS found FROM texts WHERE ${among} AND instr(text, CAST(? AS BLOB))`,
      [...values, words],
    )
    return { flags: flagsOf(JSON.parse(String(numbers!.found))), searched: Number.POSITIVE_INFINITY }
  } finally {
    index.close()
  }
}

function flagsOf(numbers: readonly number[]): Uint8Array {
  const places = numbers.map(flagOf)
  const flags = new Uint8Array(places.reduce((most, place) => Math.max(most, place), 0) + 1)
  for (const place of places) flags[place] = 1
  return flags
}

const mostTrigrams = 4

/** Some that are spread over the words: more would cost more than they leave out. None for one or two letters. */
function trigramsOf(words: string): readonly string[] {
  const letters = [...words]
  const all = letters.slice(2).map((last, place) => letters[place]! + letters[place + 1]! + last)
  // The index leaves this sign out of texts.
  const known = [...new Set(all)].filter((three) => !three.includes('\0'))
  const step = Math.max(1, (known.length - 1) / (mostTrigrams - 1))
  const places = Array.from({ length: Math.min(mostTrigrams, known.length) }, (_, number) =>
    Math.round(number * step),
  )
  return places.map((place) => known[place]!)
}
