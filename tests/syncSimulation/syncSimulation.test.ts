import '../../src/app/model/features.ts'
import { expect, test } from 'vitest'
import { findBreakingPlay } from './findBreakingPlay.ts'

test('whatever happens on the way, devices that share a library end with the same one, and nothing is lost', async () => {
  // `npm run bench -- syncSimulation` plays for longer, and each time something else.
  expect((await findBreakingPlay({ runs: 200, seed: 1 }))?.story).toBeUndefined()
})

test('whoever repairs or restores a library, or only receives, loses nothing that stands in no safety copy', async () => {
  expect((await findBreakingPlay({ runs: 100, seed: 1, withCare: true }))?.story).toBeUndefined()
})
