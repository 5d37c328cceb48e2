import fc from 'fast-check'
import { actions } from './musician.ts'
import { careActions, eventCount, type OpenAccount, type Play, play } from './play.ts'

export interface Search {
  readonly runs: number
  readonly seed: number
  readonly steps?: number
  readonly openAccount?: OpenAccount
  /** What the musicians do; else each play draws something. */
  readonly habits?: readonly string[] | undefined
  /** Libraries are repaired, restored, and turned to receiving only. */
  readonly withCare?: boolean
}

export interface BreakingPlay {
  /** How many things happen in it, apart from the sync that follows in the end. */
  readonly steps: number
  readonly story: string
}

const step = fc.record({
  event: fc.nat(eventCount - 1),
  device: fc.nat(4),
  which: fc.nat(30),
  number: fc.nat(30),
})

const names = Object.keys(actions)
const mostHabits = 5
/** Neighbours are about the same things. */
const neighbours = fc.nat(names.length - mostHabits).map((first) => names.slice(first, first + mostHabits))

const wrongHours = fc.integer({ min: -5, max: 5 })
const clocks = fc.oneof(
  { weight: 4, arbitrary: fc.array(wrongHours, { minLength: 2, maxLength: 3 }) },
  { weight: 1, arbitrary: fc.array(wrongHours, { minLength: 4, maxLength: 5 }) },
)

const drawnHabits = fc.oneof(fc.subarray(names, { minLength: 1, maxLength: mostHabits }), neighbours)

const plays = (
  steps: number,
  habits: fc.Arbitrary<readonly string[]>,
  withCare: boolean,
): fc.Arbitrary<Play> =>
  fc.record({
    clocks,
    repertoire: withCare
      ? fc
          .tuple(habits, fc.subarray([...careActions], { minLength: 1, maxLength: 3 }))
          .map(([own, care]) => [...own, ...own, ...care])
      : habits,
    steps: fc.array(step, { maxLength: steps, size: 'max' }),
  })

/** Plays at random until something breaks, and tells the shortest story in which it still does. */
export async function findBreakingPlay({
  runs,
  seed,
  steps = 40,
  openAccount,
  habits,
  withCare = false,
}: Search): Promise<BreakingPlay | undefined> {
  const isGood = async (each: Play) => (await play(each, openAccount)).faults.length === 0
  const drawn = plays(steps, habits ? fc.constant(habits) : drawnHabits, withCare)
  const { counterexample, errorInstance } = await fc.check(fc.asyncProperty(drawn, isGood), {
    numRuns: runs,
    seed,
  })
  if (!counterexample) return undefined
  const [found] = counterexample
  const { story, faults } = await play(found, openAccount)
  if (!faults.length) throw errorInstance
  const title = `Seed ${seed}, clocks wrong by ${found.clocks.join(', ')} hours`
  return {
    steps: found.steps.filter(({ event }) => event > 0).length,
    story: [title, ...story].join('\n'),
  }
}
