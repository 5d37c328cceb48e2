/*
 * Lets fast-check make up clocks and steps, plays them with `playBand`, and takes any fault as a
 * failure that fast-check then shrinks. Numbers shrink towards 0, so the first event, `rests`, is
 * the simplest one.
 */
import fc from 'fast-check'
import { bandEvents, playBand } from './playBand.ts'

const step = fc.record({
  event: fc.nat(bandEvents.length - 1),
  device: fc.nat(4),
  which: fc.nat(30),
  number: fc.nat(30),
})

const plays = (steps: number) =>
  fc.record({
    clocks: fc.array(fc.integer({ min: -5, max: 5 }), { minLength: 5, maxLength: 5 }),
    steps: fc.array(step, { maxLength: steps, size: 'max' }),
  })

/** Plays at random until something breaks, and tells the shortest story in which it still does. */
export async function findBreakingBand(wish: {
  readonly runs: number
  readonly seed: number
  readonly steps?: number
}): Promise<string | undefined> {
  const { runs, seed, steps = 50 } = wish
  const isGood = async ({
    clocks,
    steps,
  }: {
    clocks: number[]
    steps: (typeof step extends fc.Arbitrary<infer Each> ? Each : never)[]
  }) => (await playBand(clocks, steps)).faults.length === 0
  const { counterexample, errorInstance } = await fc.check(fc.asyncProperty(plays(steps), isGood), {
    numRuns: runs,
    seed,
  })
  if (!counterexample) return undefined
  const [{ clocks, steps: shortest }] = counterexample
  // The check only learns good or bad, so the shortest play is played once more for its story. If
  // that shows no fault, the error of the check is thrown instead.
  const { story, faults } = await playBand(clocks, shortest)
  if (!faults.length) throw errorInstance
  return [`Seed ${seed}, clocks wrong by ${clocks.join(', ')} hours`, ...story].join('\n')
}
