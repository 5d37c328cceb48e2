/*
 * Plays up to 3000 random bands of at most 130 steps and prints the shortest breaking story, or
 * GOOD, with the milliseconds taken.
 */
import '../../src/app/model/features.ts'
import { test } from 'vitest'
import { findBreakingBand } from './findBreakingBand.ts'

test('x', async () => {
  const t = performance.now()
  const s = await findBreakingBand({ runs: 3000, seed: 99, steps: 130 })
  console.log(s ?? 'GOOD', Math.round(performance.now() - t))
}, 1e7)
