import '../../src/app/model/features.ts'
import { expect, test } from 'vitest'
import { findBreakingBand } from './findBreakingBand.ts'
import { bandEvents, playBand } from './playBand.ts'

test('whatever happens on the way, a band ends with the same songs, and no word is lost', async () => {
  // `npm run bench -- bandSimulation` plays for longer, and each time something else.
  expect(await findBreakingBand({ runs: 100, seed: 1 })).toBeUndefined()
})

type Play = readonly (readonly [
  event: (typeof bandEvents)[number],
  device: number,
  which?: number,
  number?: number,
])[]

/** Each of them lost a word once. The devices 0 and 1 are the owner's, 2 is an admin's, 3 a member's. */
const earlierPlays: Record<string, Play> = {
  'a song leaves the band while its musician cannot read what others wrote': [
    ['writesSong', 2],
    ['exchanges', 2, 7],
    ['exchanges', 0, 7],
    ['exchanges', 1, 7],
    ['addsWord', 1],
    ['exchanges', 1, 7],
    ['exchanges', 0, 7],
    ['unshares', 0],
    ['exchanges', 0, 7],
    ['losesKey', 2],
    ['exchanges', 2, 7],
  ],
  'a member is removed who wrote into a song that had left the band': [
    ['writesSong', 0],
    ['exchanges', 0, 7],
    ['exchanges', 3, 7],
    ['losesKey', 3],
    ['unshares', 0],
    ['changesRole', 0, 1, 0],
    ['exchanges', 3, 7],
    ['exchanges', 0, 2],
    ['addsWord', 3],
    ['exchanges', 0, 7],
    ['exchanges', 3, 1],
    ['changesRole', 0, 1, 3],
  ],
  'a copy is taken out of the band while a change of it is sent': [
    ['writesSong', 2],
    ['exchanges', 2, 7],
    ['exchanges', 1, 7],
    ['addsWord', 1],
    ['exchanges', 1, 2],
    ['unshares', 1],
    ['exchanges', 1, 1],
    ['addsWord', 1],
  ],
  'two take a song out of the band while a third writes into it': [
    ['changesRole', 0, 1, 0],
    ['writesSong', 2],
    ['exchanges', 2, 7],
    ['exchanges', 0, 7],
    ['exchanges', 3, 7],
    ['unshares', 3],
    ['addsWord', 0],
    ['unshares', 2],
    ['exchanges', 0, 7],
    ['exchanges', 2, 1],
    ['exchanges', 3, 7],
  ],
}

test.for(Object.entries(earlierPlays))('no word is lost when %s', async ([, play]) => {
  const steps = play.map(([event, device, which = 0, number = 0]) => {
    return { event: bandEvents.indexOf(event), device, which, number }
  })
  expect((await playBand([], steps)).faults).toEqual([])
})
