/*
 * Measures how long the guide takes to open and to answer each letter of a search, in the running
 * app with a new home folder. Both times come from untilPainted in the page, which starts the work
 * and waits for the frame that shows its outcome. Opening is timed once cold and ten times more,
 * and the search is judged against frames in which nothing is done.
 */
import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { type Figure, frame, median } from './figure.ts'
import { openApp } from './openApp.ts'

/** A musician is stuck, without a network: she opens the guide and types what she looks for. */
export async function help(): Promise<Figure[]> {
  const home = mkdtempSync(join(tmpdir(), 'versaloom-bench-'))
  const { window, close } = await openApp({ home, viewport: { width: 1200, height: 800 } })
  try {
    await window.getByRole('button', { name: 'Help' }).waitFor()
    await window.waitForTimeout(4000)
    const open = () =>
      window.evaluate(() =>
        untilPainted(
          () => document.body.dispatchEvent(new KeyboardEvent('keydown', { key: 'F1', bubbles: true })),
          () => document.querySelector('[role="dialog"] article h2') !== null,
        ),
      )
    const first = (await open())!
    const later: number[] = []
    for (let time = 0; time < 10; time++) {
      await window.keyboard.press('Escape')
      // The old dialog has to be gone, or its heading would fulfil the condition of the next
      // opening at the first frame.
      await window.getByRole('dialog').waitFor({ state: 'detached' })
      later.push((await open())!)
    }

    const searches: number[] = []
    for (const word of ['chord', 'capo', 'setlist', 'print', 'pedal']) {
      for (let length = 1; length <= word.length; length++) {
        const time = await window.evaluate(
          (text) => {
            const field = document.querySelector<HTMLInputElement>('[role="dialog"] input')!
            // A framework such as React may shadow the value property on the element. The setter
            // of the prototype goes past that, so that the input event counts as a change.
            const setValue = Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, 'value')!.set!
            return untilPainted(
              () => {
                setValue.call(field, text)
                field.dispatchEvent(new Event('input', { bubbles: true }))
              },
              () => field.value === text,
            )
          },
          word.slice(0, length),
        )
        searches.push(time!)
      }
    }
    // What the waiting itself costs: the condition holds at the first frame.
    const empty: number[] = []
    for (let time = 0; time < 20; time++)
      empty.push(
        (await window.evaluate(() =>
          untilPainted(
            () => {},
            () => true,
          ),
        ))!,
      )
    return [
      {
        name: 'from the key to the painted guide, the first time',
        value: first,
        unit: 'ms',
        comparedTo: `${median(later).toFixed(0)} ms when it is opened again`,
        limit: 100,
      },
      {
        name: `from a letter to what it finds, median of ${searches.length}`,
        value: median(searches),
        unit: 'ms',
        comparedTo: `${median(empty).toFixed(1)} ms for an empty frame`,
        limit: median(empty) + frame,
      },
    ]
  } finally {
    await close()
    rmSync(home, { recursive: true, maxRetries: 3 })
  }
}
