import { makeSong } from '../tests/fixtures/makeSong.ts'
import { type Figure, frame, median } from './figure.ts'
import { openSongPage } from './openSongPage.ts'
import type { Measures } from './songViewPage/main.tsx'

declare const measures: Measures

const lineCount = 400
const keys = 'and over the [G]hill we [A7]go again, '.repeat(6)

/** What a musician waits for who writes: the editor, and the chart after each key. */
export async function editor(): Promise<Figure[]> {
  const lines = Array.from({ length: 60 }, (_, number) => makeSong(number).chordproText)
    .join('\n')
    .split('\n')
    .filter((line) => !/^\{(?:t|title|artist|key|capo|tempo):?/.test(line))
  const text = lines.slice(0, lineCount).join('\n')
  const { window, ids, close } = await openSongPage([{ title: 'Long', chordproText: text }])
  await window.evaluate((id) => measures.open(id), ids[0]!)

  const first = await window.evaluate(() => measures.openEditor())
  const opened: number[] = []
  for (let time = 0; time < 20; time++) {
    await window.evaluate(() => measures.closeEditor())
    opened.push(await window.evaluate(() => measures.openEditor()))
  }

  // In the middle of the song, so that half of it stands below what changes.
  const line = window.locator('.cm-line').nth(20)
  await line.click()
  await window.keyboard.press('End')
  const typed: number[] = []
  for (const key of keys) {
    // A chord shows when its bracket is closed.
    const isShown = !/[[A-Z\d ]/.test(key)
    if (isShown) await window.evaluate(() => measures.awaitKey())
    await window.keyboard.press(key === ' ' ? 'Space' : key)
    if (isShown) typed.push(await window.evaluate(() => measures.keyTime()))
  }
  await close()

  const comparedTo = `one frame (${frame.toFixed(1)} ms)`
  const inSong = `in a song of ${lineCount} lines`
  return [
    { name: 'opening the editor, the first time', value: first, unit: 'ms', comparedTo, limit: 50 },
    { name: 'opening it again, median', value: median(opened), unit: 'ms', comparedTo, limit: 50 },
    {
      name: `from a key to the painted chart ${inSong}, median of ${typed.length}`,
      value: median(typed),
      unit: 'ms',
      comparedTo,
      limit: frame,
    },
    { name: 'the same, worst', value: Math.max(...typed), unit: 'ms', comparedTo, limit: 2 * frame },
  ]
}
