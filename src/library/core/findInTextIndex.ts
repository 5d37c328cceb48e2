import type { JobMachine } from '../../platform/workers.ts'
import { openTextIndex } from './openTextIndex.ts'

export interface FindJob {
  readonly index: string
  /** Lower-cased. */
  readonly words: string
}

/** Returns a list with 1 at the number of each song whose text holds the words. */
export function run({ index: path, words }: FindJob, { sqlite }: JobMachine): Uint8Array {
  const index = openTextIndex(sqlite, path)
  try {
    const trigrams = trigramsOf(words)
    // The trigrams can stand apart in a text, so it is read as well.
    const numbers = trigrams.length
      ? index.get(
          `SELECT json_group_array(number) AS found FROM trigrams JOIN texts ON texts.number = trigrams.rowid
           WHERE trigrams MATCH ? AND instr(texts.text, CAST(? AS BLOB))`,
          [trigrams.map((letters) => `"${letters.replaceAll('"', '""')}"`).join(' AND '), words],
        )
      : index.get('SELECT json_group_array(number) AS found FROM texts WHERE instr(text, CAST(? AS BLOB))', [
          words,
        ])
    const found: number[] = JSON.parse(String(numbers!.found))
    const flags = new Uint8Array(found.reduce((most, number) => Math.max(most, number), 0) + 1)
    for (const number of found) flags[number] = 1
    return flags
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
