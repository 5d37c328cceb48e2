import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { setTimeout } from 'node:timers/promises'
import type { Page } from 'playwright-core'
import type { Figure } from './figure.ts'
import { median } from './figure.ts'
import { openApp } from './openApp.ts'
import { findOnsets, recordSound, steadyTime } from './recordSound.ts'
import { openSoundCard } from './soundCard.ts'

/** A musician taps one chord after the other and waits for its first note, as a sound card puts it out. */
export async function hearChord(): Promise<Figure[]> {
  const card = await openSoundCard()
  const home = mkdtempSync(join(tmpdir(), 'versaloom-bench-'))
  const { window, close } = await openApp({ home, viewport: { width: 1200, height: 800 } })
  try {
    await window.getByRole('tab', { name: 'Chords' }).click()
    const buttons = window.getByRole('button', { name: 'Play this voicing' })
    await buttons.first().click()
    await window.waitForFunction(() => !document.querySelector('[aria-busy=true]'))
    await setTimeout(6000)
    const offset = await clockOffset(window)
    const waits: number[] = []
    for (let chord = 0; chord < 12; chord++) {
      const recorder = await recordSound(process.env.PULSE_SERVER!)
      await setTimeout(200)
      const tapped = await buttons.nth(chord).evaluate((button: HTMLElement) => {
        const now = performance.now()
        button.click()
        return now
      })
      await setTimeout(700)
      const heard = findOnsets(recorder.stop(), 0.01).find((onset) => onset > tapped + offset)
      waits.push(heard! - tapped - offset)
      // The sound has to end before the next one is looked for.
      await setTimeout(3500)
    }
    return [
      {
        name: 'from the tap on a chord to its first note',
        value: median(waits),
        unit: 'ms',
        comparedTo: `the tap; the slowest of ${waits.length} took ${Math.max(...waits).toFixed(0)} ms`,
        limit: 80,
      },
    ]
  } finally {
    await close()
    await card.close()
    rmSync(home, { recursive: true })
  }
}

/** What has to be added to times of the page for those of the machine. */
async function clockOffset(window: Page): Promise<number> {
  let best = { took: Number.POSITIVE_INFINITY, offset: 0 }
  for (let ask = 0; ask < 50; ask++) {
    const before = steadyTime()
    const there = await window.evaluate(() => performance.now())
    const took = steadyTime() - before
    if (took < best.took) best = { took, offset: before + took / 2 - there }
  }
  return best.offset
}
