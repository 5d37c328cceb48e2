import fc from 'fast-check'
import { actions } from './musician.ts'
import { eventCount, type OpenAccount, type Play, play } from './play.ts'

interface Wish {
  readonly runs: number
  readonly seed: number
  readonly steps?: number
  readonly openAccount?: OpenAccount
}

const step = fc.record({
  event: fc.nat(eventCount - 1),
  device: fc.nat(4),
  which: fc.nat(30),
  number: fc.nat(30),
})

const plays = (steps: number): fc.Arbitrary<Play> =>
  fc.record({
    clocks: fc.array(fc.integer({ min: -5, max: 5 }), { minLength: 2, maxLength: 5 }),
    repertoire: fc.subarray(Object.keys(actions), { minLength: 1, maxLength: 5 }),
    steps: fc.array(step, { maxLength: steps, size: 'max' }),
  })

/** Plays at random until something breaks, and tells the shortest story in which it still does. */
export async function findBreakingPlay({
  runs,
  seed,
  steps = 40,
  openAccount,
}: Wish): Promise<string | undefined> {
  const isGood = async (each: Play) => (await play(each, openAccount)).faults.length === 0
  const { counterexample, errorInstance } = await fc.check(fc.asyncProperty(plays(steps), isGood), {
    numRuns: runs,
    seed,
  })
  if (!counterexample) return undefined
  const { story, faults } = await play(counterexample[0], openAccount)
  if (!faults.length) throw errorInstance
  return [`Seed ${seed}, clocks wrong by ${counterexample[0].clocks.join(', ')} hours`, ...story].join('\n')
}
