/*
 * Opens the app with 10,000 songs and measures two things inside its page: how long the list takes
 * to follow each typed letter, and how much script runs per frame while it scrolls. `figures`
 * compares both with the length of one frame. Typing comes first and ends with an empty search, so
 * the scrolling finds the whole list again.
 */
import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import type { Page } from 'playwright-core'
import { build } from 'vite'
import { fillLibrary } from '../tests/fixtures/fillLibrary.ts'
import { makeSong } from '../tests/fixtures/makeSong.ts'
import { type Figure, median } from './figure.ts'
import { openApp } from './openApp.ts'

const frame = 16.7

/** The real app with 10,000 songs, of which every seventh names no key. */
export async function songList(): Promise<Figure[]> {
  const home = mkdtempSync(join(tmpdir(), 'versaloom-bench-'))
  // A page named in the environment is used as it is; otherwise the app is built into the
  // temporary home and removed with it.
  const page = process.env.VERSALOOM_PAGE ?? join(home, 'page')
  if (!process.env.VERSALOOM_PAGE)
    await build({ logLevel: 'error', build: { outDir: page, emptyOutDir: true } })
  fillLibrary(home, tenThousandSongs())

  const { window, close } = await openApp({ home, page, viewport: { width: 820, height: 1180 } })
  try {
    await window.getByRole('list', { name: 'Song list' }).waitFor()
    return figures(await measureKeystrokes(window), await measureScrolling(window))
  } finally {
    await close()
    rmSync(home, { recursive: true, maxRetries: 3 })
  }
}

/**
 * Only the median is freed of the round trip: 14 ms typed and a trip of 2 ms give 12 ms. The
 * slowest time is shown in full.
 */
const figures = ({ roundTrip, typed }: Keystrokes, scrolling: readonly number[]): Figure[] => [
  {
    name: 'from a keystroke to the filtered list, beyond a bare round trip',
    value: median(typed) - roundTrip,
    unit: 'ms',
    comparedTo: `one frame (${frame} ms); the slowest took ${Math.max(...typed).toFixed(1)} ms`,
    limit: frame,
  },
  {
    name: 'script of a frame while the list scrolls from end to end',
    value: median(scrolling),
    unit: 'ms',
    comparedTo: `one frame (${frame} ms); the slowest took ${Math.max(...scrolling).toFixed(1)} ms`,
    limit: frame,
  },
]

interface Keystrokes {
  readonly roundTrip: number
  readonly typed: readonly number[]
}

const tenThousandSongs = () =>
  Array.from({ length: 10_000 }, (_, number) => {
    // The key is taken out of the song, so songs 0, 7, 14 and so on lack the property altogether:
    // 1429 of them.
    const { songKey, ...song } = makeSong(number)
    return number % 7 === 0 ? song : { ...song, songKey }
  })

/** Types a few searches letter by letter. Each time runs until the new rows are laid out. */
const measureKeystrokes = (window: Page) =>
  window.evaluate(async () => {
    const field = document.querySelector<HTMLInputElement>('input[type=search]')!
    const list = document.querySelector('[role=list]')!
    const setValue = Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, 'value')!.set!
    const timed = async (work: () => Promise<unknown>) => {
      const start = performance.now()
      await work()
      return performance.now() - start
    }
    const type = (text: string) =>
      timed(async () => {
        const changed = new Promise<void>((resolve, reject) => {
          // The timer is not cleared, but a promise that has been resolved ignores the later
          // rejection.
          setTimeout(() => reject(new Error(`The list did not change for "${text}"`)), 3000)
          const observer = new MutationObserver(() => {
            observer.disconnect()
            resolve()
          })
          // Watching has to begin before the input event, or a change made while the event is
          // handled would be missed. The first change of any kind ends the wait.
          observer.observe(list, { childList: true, subtree: true, characterData: true, attributes: true })
        })
        setValue.call(field, text)
        field.dispatchEvent(new Event('input', { bubbles: true }))
        await changed
        // Asking for the box forces the layout of the new rows, so its cost falls within the
        // measured time.
        list.getBoundingClientRect()
      })
    const pause = () => new Promise((resolve) => setTimeout(resolve, 150))

    field.focus()
    await pause()
    const roundTrips: number[] = []
    for (let time = 0; time < 50; time++) roundTrips.push(await timed(() => fetch('/files/none')))
    const typed: number[] = []
    for (const words of ['golden silver', 'hallelujah', 'straße', 'night train', 'waiting river']) {
      for (let length = 1; length <= words.length; length++) {
        // A space at the end finds the same songs again.
        if (words[length - 1] === ' ') continue
        // Without the spaces these are 50 searches. Emptying the field between the words is not
        // counted.
        typed.push(await type(words.slice(0, length)))
        await pause()
      }
      await type('')
      await pause()
    }
    // Of 50 sorted round trips, index 25 is the upper of the two in the middle.
    return { roundTrip: roundTrips.sort((a, b) => a - b)[25]!, typed }
  })

/** The time that the page's own code takes for each step, from the scroll event on. */
const measureScrolling = (window: Page) =>
  window.evaluate(async () => {
    const scroller = document.querySelector('[role=list]')!.parentElement!
    const frames: number[] = []
    let start = 0
    // Scroll events of an element do not bubble, so the document hears them only while capturing.
    // It does so before listeners on the list itself, whose work is then included.
    document.addEventListener(
      'scroll',
      () => {
        start = performance.now()
      },
      { capture: true },
    )
    // 10,000 rows in some 600 steps: as fast as a thumb can throw a list.
    const step = scroller.scrollHeight / 600
    for (let place = step; place < scroller.scrollHeight; place += step) {
      scroller.scrollTop = place
      await new Promise<void>((resolve) =>
        requestAnimationFrame(() => {
          // The browser sends scroll events before it runs animation frame callbacks, so this
          // spans the scroll handlers and the callbacks that were queued earlier.
          frames.push(performance.now() - start)
          resolve()
        }),
      )
    }
    return frames
  })
