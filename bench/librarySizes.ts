/*
 * Measures what a user waits for with libraries of several sizes: starting, searching, changing a
 * song and scrolling, and the memory of the core. For each size a library is written to its own
 * home and started once to settle. Then come several timed starts with the files out of the memory
 * of the machine, and one more start in which the rest is measured. Keystrokes, changes and
 * scrolling are timed inside the page; the longest task comes from a browser trace.
 */
import { execFileSync } from 'node:child_process'
import { rmSync } from 'node:fs'
import { mkdtemp } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import type { Page } from 'playwright-core'
import { insertSongRow } from '../src/db/core/songRows.ts'
import { makeSong } from '../tests/fixtures/makeSong.ts'
import { openLibraryIn } from '../tests/fixtures/openLibraryIn.ts'
import { type Figure, frame, median } from './figure.ts'
import { megabytesOf } from './megabytesOf.ts'
import { openApp } from './openApp.ts'
import { tracePage } from './tracePage.ts'

const sizes = (process.env.SONGS ?? '1000 10000 50000').split(' ').map(Number)
const starts = 5

/** What a musician waits for, with more and more songs: nothing is subtracted, and no file is in memory at the start. */
export async function librarySizes(): Promise<Figure[]> {
  const folder = await mkdtemp(join(tmpdir(), 'versaloom-bench-'))
  const figures: Figure[] = []
  for (const songs of sizes) {
    const home = join(folder, String(songs))
    fill(home, songs)
    figures.push(...(await measure(home, songs)))
    rmSync(home, { recursive: true, maxRetries: 3 })
  }
  rmSync(folder, { recursive: true, maxRetries: 3 })
  // Puts the same figure for all sizes side by side. The sort is stable, so within a name the
  // sizes keep their order.
  return figures.sort((a, b) => names.indexOf(a.name) - names.indexOf(b.name))
}

/**
 * The function figure() picks from these by index, so a new name in the middle shifts the numbers
 * used there.
 */
const names = [
  'start to the first songs, file not in memory',
  'the longest work of the window after its first songs',
  'key pressed to list painted',
  'the same, worst',
  'bytes that follow a star',
  'bytes that follow a transposition',
  'rename until painted',
  'memory of the core after searching',
  'script of a frame while the list scrolls from end to end',
]

async function measure(home: string, songs: number): Promise<Figure[]> {
  const viewport = { width: 820, height: 1180 }
  // The first start puts things in order that later ones find: chords, what the search needs.
  const first = await openApp({ home, viewport })
  await first.window.getByRole('listitem').first().waitFor()
  // Grows with the library: 3.5 s for 1000 songs, 28 s for 50000. SETTLE, in milliseconds,
  // replaces it.
  await first.window.waitForTimeout(Number(process.env.SETTLE ?? 3000 + songs / 2))
  await first.close()

  const untilShown: number[] = []
  for (let start = 0; start < starts; start++) {
    forget(home)
    const app = await openApp({ home, viewport })
    await app.window.getByRole('listitem').first().waitFor()
    untilShown.push(performance.now() - app.startedAt)
    await app.close()
  }

  const { core, window, close } = await openApp({ home, viewport })
  await window.getByRole('listitem').first().waitFor()
  await window.waitForTimeout(1500)
  // The order counts: memory is read right after the searches and before anything is changed, and
  // the longest work comes last because it reloads the page.
  const typed = await measureKeystrokes(window)
  const megabytes = megabytesOf(core.pid!)
  const changes = await measureChanges(window)
  const scrolling = await measureScrolling(window)
  const longestWork = await measureLongestWork(window, songs)
  await close()

  const inLibrary = `with ${songs.toLocaleString('en')} songs`
  const figure = (name: number, value: number, unit: string, limit?: number): Figure => ({
    name: names[name]!,
    value,
    unit,
    limit,
    comparedTo: inLibrary,
  })
  return [
    figure(0, median(untilShown), 'ms'),
    figure(1, longestWork, 'ms', 50),
    figure(2, median(typed), 'ms', 2 * frame),
    figure(3, Math.max(...typed), 'ms', 3 * frame),
    figure(4, changes.star, 'bytes', 1000),
    figure(5, changes.transposition, 'bytes', 1000),
    figure(6, changes.rename, `ms (a bare call: ${changes.call.toFixed(1)})`, changes.call + 2 * frame),
    figure(7, megabytes, 'MB', 200),
    figure(8, median(scrolling), 'ms', frame),
  ]
}

function fill(home: string, songs: number): void {
  const library = openLibraryIn(home)
  library.db.transaction(() => {
    for (let number = 0; number < songs; number++) {
      // Every seventh song has no key: for 0, 7 and 14 the remainder is 0, and spreading 0 adds
      // nothing. The number makes each title unique.
      const { songKey, ...song } = makeSong(number)
      insertSongRow(library, {
        id: library.random.uuid(),
        ...song,
        title: `${song.title} ${number}`,
        ...(number % 7 && { songKey }),
      })
    }
  })
  library.close()
}

/** Takes the files out of the memory of the machine, as after a night. */
function forget(home: string): void {
  const files = execFileSync('find', [home, '-type', 'f', '-size', '+0'], { encoding: 'utf8' })
    .trim()
    .split('\n')
  // Copies nothing: with count=0, dd only asks the system to drop the cached pages of the file.
  // Changed pages have to be written out before they can be dropped, hence fdatasync, and notrunc
  // keeps dd from emptying the file.
  for (const file of files)
    execFileSync('dd', [`of=${file}`, 'oflag=nocache', 'conv=notrunc,fdatasync', 'count=0', 'status=none'])
}

/** While the rest of the songs arrives, whoever touches the window waits for so long. Counts processor time only. */
async function measureLongestWork(window: Page, songs: number): Promise<number> {
  // Runs only in documents opened from now on, hence the reload below. It watches the document
  // itself, because there is no body yet at that time.
  await window.addInitScript(() =>
    new MutationObserver((_, observer) => {
      if (!document.querySelector('[role=listitem]')) return
      performance.mark('first songs')
      observer.disconnect()
    }).observe(document, { childList: true, subtree: true }),
  )
  const events = await tracePage(window, async () => {
    await window.reload()
    await window.locator(`[role=listitem][aria-setsize="${songs}"]`).first().waitFor()
    await window.waitForTimeout(500)
  })
  const shown = events.find(({ name }) => name === 'first songs')!.ts
  // The task that set the mark began before it and is left out. The field tdur is processor time
  // in microseconds, so 48000 gives 48 ms.
  const tasks = events.filter(({ name, ts }) => name === 'RunTask' && ts > shown)
  return Math.max(...tasks.map(({ tdur = 0 }) => tdur / 1000))
}

/** Types a few searches letter by letter, and takes them away again. */
const measureKeystrokes = (window: Page) =>
  window.evaluate(async () => {
    const field = document.querySelector<HTMLInputElement>('input[type=search]')!
    /** What the list shows now: how many songs, and the first of them. */
    const shown = () => {
      // The count stands beside the text because a search can change how many songs are found and
      // leave the rows in sight as they were.
      const rows = [...document.querySelectorAll('[role=list] [role=listitem]')]
      return rows.map((row) => `${row.getAttribute('aria-setsize')} ${row.textContent}`).join()
    }
    const setValue = Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, 'value')!.set!
    const pause = (time: number) => new Promise((resolve) => setTimeout(resolve, time))
    const type = (text: string) => {
      // Read before the letter is typed. If the list stays the same, untilPainted gives up after 3
      // s and returns undefined, which is filtered out at the end.
      const before = shown()
      return untilPainted(
        () => {
          setValue.call(field, text)
          field.dispatchEvent(new Event('input', { bubbles: true }))
        },
        () => shown() !== before,
      )
    }
    const typed: (number | undefined)[] = []
    field.focus()
    for (const words of [
      'golden silver',
      'hallelujah',
      'straße',
      'night train',
      'waiting river',
      '[am7]the',
    ]) {
      for (let length = 1; length <= words.length; length++) {
        // A space at the end finds the same songs again.
        if (words[length - 1] === ' ') continue
        typed.push(await type(words.slice(0, length)))
        await pause(120)
      }
      typed.push(await type(''))
      await pause(120)
    }
    // One more letter may find just the same songs.
    return typed.filter((time) => time !== undefined)
  })

const measureChanges = (window: Page) =>
  window.evaluate(async () => {
    const pause = (time: number) => new Promise((resolve) => setTimeout(resolve, time))
    const row = document.querySelectorAll<HTMLElement>('[data-song]')[3]!
    const id = row.dataset.song!
    const name = row.querySelector('bdi')!.textContent
    // Counts all that arrives on the page's socket from the call until 800 ms after its answer:
    // the answer itself and the updates that follow it.
    const bytesOf = async (path: string, ...args: unknown[]) => {
      const before = heard
      await callCore(path, ...args)
      await pause(800)
      return heard - before
    }
    const middle = (times: (number | undefined)[]) =>
      times.sort((a = 1e9, b = 1e9) => a - b)[times.length >> 1]!
    const calls: number[] = []
    const renames: (number | undefined)[] = []
    for (let time = 0; time < 15; time++) {
      // The bare call gives the cost of the road to the core; a rename may take its median plus
      // two frames.
      const start = performance.now()
      await callCore('app.about')
      calls.push(performance.now() - start)
      // The name goes on as before, so that the song stays in sight.
      const title = `${name} ${time}`
      // The number rises with each round, so the title of the round before never contains the new
      // one and cannot fulfil the condition early.
      renames.push(
        await untilPainted(
          () => callCore('library.renameSong', id, { title, artist: 'Renamed' }),
          () => document.querySelector(`[data-song="${id}"]`)?.textContent?.includes(title) ?? false,
        ),
      )
      await pause(150)
    }
    // These run one after the other, so that neither count takes in the bytes of the other.
    return {
      star: await bytesOf('songs.setSongRating', id, 4),
      transposition: await bytesOf('songs.setSongTransposeSteps', id, 3),
      rename: middle(renames),
      call: middle(calls),
    }
  })

/** The time that the page's own code takes for each step, from the scroll event on. */
const measureScrolling = (window: Page) =>
  window.evaluate(async () => {
    const scroller = document.querySelector('[role=list]')!.parentElement!
    const frames: number[] = []
    let start = 0
    // Scroll events of an element do not bubble, so the document hears them only while capturing.
    // That also comes before handlers on the list itself, which puts their work inside the
    // measured time.
    document.addEventListener(
      'scroll',
      () => {
        start = performance.now()
      },
      { capture: true },
    )
    // Some 600 steps: as fast as a thumb can throw a list.
    const step = scroller.scrollHeight / 600
    for (let place = step; place < scroller.scrollHeight; place += step) {
      scroller.scrollTop = place
      await new Promise<void>((resolve) =>
        requestAnimationFrame(() => {
          frames.push(performance.now() - start)
          resolve()
        }),
      )
    }
    return frames
  })
