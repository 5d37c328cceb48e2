import { makeSong } from '../tests/fixtures/makeSong.ts'
import { type Figure, frame, median } from './figure.ts'
import { openSongPage } from './openSongPage.ts'
import type { Measures } from './songViewPage/main.tsx'

declare const measures: Measures

const songCount = 200
const longSongLines = 400

/** What a musician waits for, in a real browser with a real core: a song that opens, and one that is transposed. */
export async function songView(): Promise<Figure[]> {
  const songs = [longSong(), ...Array.from({ length: songCount + 20 }, (_, number) => makeSong(number))]
  const {
    window,
    ids: [longId, ...ids],
    close,
  } = await openSongPage(songs)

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

  const resized: number[] = []
  await window.evaluate((id) => measures.open(id), longId!)
  await window.waitForTimeout(500)
  // The first steps warm the browser up.
  for (let step = -10; step < 60; step++) {
    const scale = 1 + Math.abs(step) / 100
    const time = await window.evaluate((scale) => measures.pullSize(scale), scale)
    if (step >= 0) resized.push(time)
  }
  const letGo = await window.evaluate(() => measures.letGoOfSize(1.6))

  await close()

  const comparedTo = `one frame (${frame.toFixed(1)} ms); an answer and an empty frame: ${median(nothing).toFixed(1)} ms`
  const figures = (name: string, times: readonly number[]): Figure[] => [
    {
      name: `${name}, median of ${times.length}`,
      value: median(times),
      unit: 'ms',
      comparedTo,
      limit: frame,
    },
    { name: `${name}, worst of ${times.length}`, value: Math.max(...times), unit: 'ms', comparedTo },
  ]
  return [
    ...figures('from a tap to the painted song', opened),
    ...figures('transposing it', transposed),
    ...figures(`a step of the size slider over ${longSongLines} lines`, resized),
    { name: 'letting go of it', value: letGo, unit: 'ms', comparedTo },
  ]
}

/** Made of the verses and choruses of many songs. */
function longSong() {
  const lines = Array.from({ length: 40 }, (_, number) =>
    makeSong(number).chordproText.split('\n').slice(4),
  ).flat()
  return { title: 'Long song', chordproText: lines.slice(0, longSongLines).join('\n') }
}
