/*
 * Types 56 chord names into the app's Chords tab and times each one until new shapes are painted.
 * After each chord it also times a change that does nothing, which shows what waiting for a frame
 * costs by itself. The median leaves out the first round of roots.
 */
import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { type Figure, frame, median } from './figure.ts'
import { openApp } from './openApp.ts'

/**
 * Every suffix goes through all seven roots before the next one, and `/E` is appended like the
 * others, as in `Eb/E`.
 */
const roots = ['C', 'D', 'Eb', 'F', 'G', 'A', 'B']
const suffixes = ['', 'm', '7', 'm7', 'maj7', 'sus4', 'add9', '/E']

/** A musician picks chord after chord, none of them twice, and waits for their shapes. */
export async function pickChord(): Promise<Figure[]> {
  const home = mkdtempSync(join(tmpdir(), 'versaloom-bench-'))
  const { window, close } = await openApp({ home, viewport: { width: 1200, height: 800 } })
  try {
    await window.getByRole('tab', { name: 'Chords' }).click()
    const shapes = window.getByRole('region', { name: 'Diagrams' }).getByRole('listitem')
    await shapes.first().waitFor()
    // The library of chords is filled meanwhile.
    await window.waitForTimeout(4000)

    const times: number[] = []
    const nothing: number[] = []
    for (const suffix of suffixes) {
      for (const root of roots) {
        const time = await window.evaluate((name) => {
          const field = document.querySelector<HTMLInputElement>('input[aria-label="Chord name"]')!
          // Compared by identity: the shapes count as new only when the first list item is another
          // element, not when its content changes.
          const first = () => document.querySelector<HTMLElement>('section[aria-label="Diagrams"] li')
          const before = first()
          // The setter of the prototype passes by any `value` property that a framework has put on
          // the element itself to notice changes.
          const setValue = Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, 'value')!.set!
          return untilPainted(
            () => {
              setValue.call(field, name)
              field.dispatchEvent(new Event('input', { bubbles: true }))
            },
            () => first() !== null && first() !== before,
          )
        }, root + suffix)
        // A chord without a measured time is dropped, so `warm` has 56 - 7 = 49 times at most.
        if (time !== undefined) times.push(time)
        nothing.push(
          (await window.evaluate(() =>
            untilPainted(
              () => {},
              () => true,
            ),
          ))!,
        )
      }
    }
    // The first ones warm the browser up, as those of an evening do.
    const warm = times.slice(roots.length)
    return [
      {
        name: `from a chord's name to its painted shapes, median of ${warm.length}`,
        value: median(warm),
        unit: 'ms',
        comparedTo: `two frames (${(2 * frame).toFixed(1)} ms); an empty frame: ${median(nothing).toFixed(1)} ms; the slowest took ${Math.max(...warm).toFixed(0)} ms`,
        limit: 2 * frame,
      },
    ]
  } finally {
    await close()
    rmSync(home, { recursive: true, maxRetries: 3 })
  }
}
