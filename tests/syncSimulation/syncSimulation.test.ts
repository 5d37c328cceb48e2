import '../../src/app/model/features.ts'
import { expect, test } from 'vitest'
import { findBreakingPlay } from './findBreakingPlay.ts'

test('whatever happens on the way, devices that share a library end with the same one, and nothing is lost', async () => {
  // `npm run bench -- syncSimulation` plays for longer, and each time something else.
  expect((await findBreakingPlay({ runs: 200, seed: 1 }))?.story).toBeUndefined()
})
