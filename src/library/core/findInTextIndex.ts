import type { SqlValue } from '../../platform/sqlite.ts'
import type { JobMachine } from '../../platform/workers.ts'
import { openTextIndex } from './openTextIndex.ts'

export interface FindJob {
  readonly index: string
  /** Lower-cased. */
  readonly words: string
  /** The numbers of the songs that show first: when many texts must be read, these are looked through alone. */
  readonly first: readonly number[]
}

export interface FoundTexts {
  /** Has 1 at the number of each song whose text holds the words. */
  readonly flags: Uint8Array
  /** Whether all texts were looked through. */
  readonly isWhole: boolean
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
    const isWhole = first.length === 0 || hasFew()
    // The trigrams can stand apart in a text, so it is read as well.
    const [among, values]: [string, SqlValue[]] = !isWhole
      ? ['number IN (SELECT value FROM json_each(?))', [JSON.stringify(first)]]
      : trigrams
        ? ['number IN (SELECT rowid FROM trigrams WHERE trigrams MATCH ?)', [trigrams]]
        : ['true', []]
    const numbers = index.get(
      `SELECT json_group_array(number) AS found FROM texts WHERE ${among} AND instr(text, CAST(? AS BLOB))`,
      [...values, words],
    )
    const found: number[] = JSON.parse(String(numbers!.found))
    const flags = new Uint8Array(found.reduce((most, number) => Math.max(most, number), 0) + 1)
    for (const number of found) flags[number] = 1
    return { flags, isWhole }
  } finally {
    index.close()
  }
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
