/*
 * Fills a temporary home with one song joined from eight fixture songs, opens the app on it and
 * lets the song scroll for nearly three minutes. scriptPerFrame yields the script times for the
 * first figure. Meanwhile, code inside the page compares how far the song has moved with how far
 * the clock says it should be, which gives the second. The home must be filled before openApp and
 * is removed after the app has closed.
 */
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { fillLibrary } from '../tests/fixtures/fillLibrary.ts'
import { makeSong } from '../tests/fixtures/makeSong.ts'
import { type Figure, frame } from './figure.ts'
import { openApp } from './openApp.ts'
import { scriptPerFrame } from './scriptPerFrame.ts'

const playTime = 180_000

/** A long song that scrolls by itself on stage, from its first line to its last. */
export async function autoscroll(): Promise<Figure[]> {
  const home = mkdtempSync(join(tmpdir(), 'versaloom-bench-'))
  const text = Array.from({ length: 8 }, (_, number) => makeSong(number).chordproText).join('\n')
  const playbackSettings = JSON.stringify({ playbackDuration: playTime / 1000 })
  const [id] = fillLibrary(home, [{ title: 'Long song', chordproText: text, playbackSettings }])
  writeFileSync(join(home, 'support/preferences.json'), JSON.stringify({ last_song_id: id }))
  const { window, close } = await openApp({ home, viewport: { width: 820, height: 1180 }, touch: true })
  await window.getByRole('button', { name: 'Theater mode' }).tap()
  await window.waitForTimeout(2000)

  let errors: readonly number[] = []
  const frames = await scriptPerFrame(window, async () => {
    // This function runs in the page and sees none of the variables around it, so playTime goes in
    // as an argument and the distances come back as the result.
    errors = await window.evaluate(async (playTime) => {
      const song = document.querySelector('article')!
      const view = song.closest('[tabindex]')!
      const way = view.scrollHeight - view.clientHeight
      const first = song.getBoundingClientRect().top
      const errors: number[] = []
      song.dispatchEvent(new KeyboardEvent('keydown', { key: ' ', bubbles: true }))
      const start = performance.now()
      const { port1, port2 } = new MessageChannel()
      let frameTime = start
      port1.onmessage = () => {
        // The time of a frame may lie a little before start, hence zero as the lower bound. At
        // 90,000 of 180,000 ms the clock stands at 0.5, so the song should have moved by half of
        // way.
        const clock = Math.max(0, frameTime - start) / playTime
        errors.push(Math.abs(first - song.getBoundingClientRect().top - clock * way))
      }
      // What a frame shows is certain only once it is over.
      while (frameTime < start + playTime - 1000) {
        frameTime = await new Promise<number>(requestAnimationFrame)
        port2.postMessage('')
      }
      return errors
    }, playTime)
  })
  await close()
  rmSync(home, { recursive: true })

  const comparedTo = `the clock in ${errors.length} frames`
  return [
    {
      name: 'frames with more than 16.7 ms of script in three minutes',
      value: frames.filter((time) => time > frame).length,
      unit: 'frames',
      comparedTo: `${frames.length} frames; the longest has ${frames.at(-1)!.toFixed(1)} ms`,
      limit: 0,
    },
    {
      name: 'distance of the song from its place, worst',
      value: Math.max(...errors),
      unit: 'px',
      comparedTo,
      limit: 1,
    },
  ]
}
