import '../src/app/model/features.ts'
import { findBreakingBand } from '../tests/bandSimulation/findBreakingBand.ts'
import type { Figure } from './figure.ts'

/**
 * The plays of the bands' test, for longer, and each time others: PLAYS says how many. What breaks is told as a story,
 * with the seed that finds it again.
 */
export async function bandSimulation(): Promise<Figure[]> {
  const plays = Number(process.env.PLAYS ?? 2000)
  const seed = Number(process.env.SEED ?? Date.now() % 1e9)
  const story = await findBreakingBand({ runs: plays, seed, steps: 130 })
  if (story) console.log(`\n${story}`)
  return [
    {
      name: 'Searches that found something lost in a band',
      value: story ? 1 : 0,
      unit: 'searches',
      comparedTo: `1 with ${plays} plays, from seed ${seed}`,
      limit: 0,
    },
  ]
}
