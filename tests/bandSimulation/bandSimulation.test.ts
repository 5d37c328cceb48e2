import '../../src/app/model/features.ts'
import { expect, test } from 'vitest'
import { findBreakingBand } from './findBreakingBand.ts'

test('whatever happens on the way, a band ends with the same songs, and no word is lost', async () => {
  // `npm run bench -- bandSimulation` plays for longer, and each time something else.
  expect(await findBreakingBand({ runs: 100, seed: 1 })).toBeUndefined()
})
