/*
 * Times the song parser on 2,000 generated songs as a multiple of `JSON.parse` on the same
 * documents, and counts the parses that a second pass over 100 of them causes. The texts and their
 * JSON are made before the clock runs, so making them costs neither side.
 */
import { onChordProParsed, parseChordProCached } from '../src/song/model/parseChordProCached.ts'
import { parseChordProDocument } from '../src/song/model/parseChordProDocument.ts'
import { makeSong } from '../tests/fixtures/makeSong.ts'
import { timeOf } from './figure.ts'

export async function songText() {
  const texts = Array.from({ length: 2000 }, (_, number) => makeSong(number).chordproText)
  const documents = texts.map((text) => JSON.stringify(plainDocument(text)))

  // Both sides warm up, and take turns, so that neither profits from the other's heat.
  const times = Array.from({ length: 15 }, () => ({
    parse: timeOf(() => texts.map((text) => parseChordProDocument(text))),
    json: timeOf(() => documents.map((document) => JSON.parse(document))),
  }))
  // The fastest round of each side counts, since disturbances only add time.
  const parse = Math.min(...times.map((time) => time.parse))
  const json = Math.min(...times.map((time) => time.json))

  return [
    {
      name: 'Read 2,000 songs',
      value: parse / json,
      unit: 'times',
      comparedTo: `JSON.parse of the same documents (${json.toFixed(1)} ms; songs ${parse.toFixed(1)} ms)`,
      limit: 4,
    },
    {
      name: 'Parses when 100 songs open a second time',
      value: parsesOnReopening(texts.slice(0, 100)),
      unit: 'parses',
      comparedTo: 'none needed',
      limit: 0,
    },
  ]
}

function plainDocument(text: string) {
  const document = parseChordProDocument(text)
  // `JSON.stringify` would write a Map as `{}`, so the entries become a plain object first.
  return { ...document, metadata: Object.fromEntries(document.metadata) }
}

function parsesOnReopening(texts: readonly string[]): number {
  for (const text of texts) parseChordProCached(text)
  let parses = 0
  // Listening starts after the first pass, whose parses are expected and must not count.
  onChordProParsed(() => parses++)
  for (const text of texts) parseChordProCached(text)
  onChordProParsed(undefined)
  return parses
}
