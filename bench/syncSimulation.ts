import { type BackgroundSearch, searchInBackground } from '../tests/syncSimulation/searchInBackground.ts'
import type { Figure } from './figure.ts'
import { sideBySide } from './sideBySide.ts'

/**
 * The plays of the sync's test, for longer, and each time others: PLAYS says how many. What breaks is told as a story,
 * with the seed that finds it again.
 */
export async function syncSimulation(): Promise<Figure[]> {
  const plays = Number(process.env.PLAYS ?? 5000)
  const seed = Number(process.env.SEED ?? Date.now() % 1e9)
  return [
    await search('in plain maps', plays, { seed, runs: 1000 }),
    await search('in plain maps, with repairs and restores', plays, { seed, runs: 1000, withCare: true }),
    await search('of this computer', plays / 100, { seed, runs: 100, isOnLocalServer: true }),
  ]
}

async function search(server: string, plays: number, wish: BackgroundSearch): Promise<Figure> {
  const { seed } = wish
  const runs = Math.min(plays, wish.runs)
  const seeds = Array.from({ length: Math.ceil(plays / runs) }, (_, index) => seed + index)
  const found = await sideBySide(seeds, async (each) => {
    const breaking = await searchInBackground({ ...wish, seed: each, runs })
    if (breaking) console.log(`\n${breaking.story}`)
    return breaking
  })
  return {
    name: `Searches that found something lost on the server ${server}`,
    value: found.filter(Boolean).length,
    unit: 'searches',
    comparedTo: `${seeds.length} with ${runs} plays each, from seed ${seed}`,
    limit: 0,
  }
}
