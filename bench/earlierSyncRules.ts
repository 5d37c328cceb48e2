import { earlierRules, habitsFor, rulesOfCare } from '../tests/syncSimulation/earlierRules.ts'
import { searchInBackground } from '../tests/syncSimulation/searchInBackground.ts'
import type { Figure } from './figure.ts'
import { sideBySide } from './sideBySide.ts'

const mostPlays = 20_000

/** Whether the simulation of the sync still notices each mistake that was made once, and in how short a play. */
export async function earlierSyncRules(): Promise<Figure[]> {
  return await sideBySide(Object.keys(earlierRules), async (earlierRule) => {
    const breaking = await searchInBackground({
      earlierRule,
      habits: habitsFor[earlierRule],
      seed: 1,
      runs: mostPlays,
      withCare: rulesOfCare.has(earlierRule),
    })
    if (process.env.STORIES && breaking) console.log(`\n${earlierRule}\n${breaking.story}`)
    return {
      name: `If ${earlierRule}`,
      value: breaking?.steps ?? Number.POSITIVE_INFINITY,
      unit: 'steps lose something',
      comparedTo: `nothing lost in ${mostPlays} plays`,
      limit: 40,
    }
  })
}
