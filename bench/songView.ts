import { makeSong } from '../tests/fixtures/makeSong.ts'
import { type Figure, median } from './figure.ts'
import { openSongPage } from './openSongPage.ts'
import type { Measures } from './songViewPage/main.tsx'

declare const measures: Measures

const oneFrame = 1000 / 60
const songCount = 200

/** What a musician waits for, in a real browser with a real core: a song that opens, and one that is transposed. */
export async function songView(): Promise<Figure[]> {
  const songs = Array.from({ length: songCount + 20 }, (_, number) => makeSong(number))
  const { window, ids, close } = await openSongPage(songs)

  const opened: number[] = []
  const transposed: number[] = []
  const nothing: number[] = []
  // The first songs warm the browser up, as the first ones of an evening do.
  for (const id of ids.slice(0, 20)) await window.evaluate((id) => measures.open(id), id)
  for (const id of ids.slice(20)) {
    nothing.push(await window.evaluate(() => measures.nothing()))
    opened.push(await window.evaluate((id) => measures.open(id), id))
    transposed.push(await window.evaluate(() => measures.transpose(2)))
  }

  await close()

  const comparedTo = `one frame (${oneFrame.toFixed(1)} ms); an answer and an empty frame: ${median(nothing).toFixed(1)} ms`
  const figures = (name: string, times: readonly number[]): Figure[] => [
    {
      name: `${name}, median of ${songCount}`,
      value: median(times),
      unit: 'ms',
      comparedTo,
      limit: oneFrame,
    },
    { name: `${name}, worst of ${songCount}`, value: Math.max(...times), unit: 'ms', comparedTo },
  ]
  return [...figures('from a tap to the painted song', opened), ...figures('transposing it', transposed)]
}
