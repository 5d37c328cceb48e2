import type { Page } from 'playwright-core'
import { makeSong } from '../tests/fixtures/makeSong.ts'
import { type Figure, frame, median } from './figure.ts'
import { openSongPage } from './openSongPage.ts'
import type { Measures } from './songViewPage/main.tsx'
import { tracePage } from './tracePage.ts'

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

  // In the middle of the song, where the musician sees both the text and the chart. A chord of the chart leads there.
  const chords = window.locator('article [data-segment]')
  await chords.nth((await chords.count()) >> 1).click()
  await window.keyboard.press('End')
  const typed = await timeKeys(window)
  await close()

  const comparedTo = `one frame (${frame.toFixed(1)} ms)`
  const inSong = `in a song of ${lineCount} lines`
  return [
    { name: 'opening the editor, the first time', value: first, unit: 'ms', comparedTo, limit: 50 },
    { name: 'opening it again, median', value: median(opened), unit: 'ms', comparedTo, limit: 2 * frame },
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

/**
 * In milliseconds, from the moment when the page hears of a key until it has painted the chart that the key changed.
 * Only the browser's own account tells: after a key it keeps the page's other tasks waiting beyond that moment.
 */
async function timeKeys(window: Page): Promise<number[]> {
  await window.evaluate(() =>
    new MutationObserver(() => performance.mark('chart')).observe(document.querySelector('article')!, {
      subtree: true,
      childList: true,
      characterData: true,
    }),
  )
  const events = await tracePage(window, async () => {
    for (const key of keys) await window.keyboard.press(key === ' ' ? 'Space' : key, { delay: 40 })
  })
  const times: number[] = []
  let pressed: number | undefined
  let isChanged = false
  for (const { name, ts, dur = 0, args } of events) {
    if (name === 'EventDispatch' && args.data?.type === 'keydown') {
      pressed = ts
      isChanged = false
    } else if (name === 'chart') isChanged = true
    else if (name === 'Commit' && isChanged && pressed !== undefined) {
      times.push((ts + dur - pressed) / 1000)
      pressed = undefined
    }
  }
  return times
}
