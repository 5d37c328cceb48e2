/*
 * Runs whole syncs between three devices over a network in memory. Two of them hold the recordings
 * "waltz" and "polka"; the third, "stage", has the songs without the files and must fetch them.
 * Its road to the others passes each answer through a function of the test, so a test can spoil
 * what arrives without touching the devices that send it. What counts is the result of a run, what
 * then lies on the stage's disk and what its signals say.
 */
import { expect, onTestFinished, test } from 'vitest'
import { openLanDevice } from '../../../tests/fixtures/openLanDevice.ts'
import { createMemoryNeighbourhood } from '../../platform/memory/neighbourhood.ts'
import type { PeerAnswer, PeerPlace, Peers } from '../../platform/peers.ts'

/** Two devices have the same two recordings, and a third one hears them through a road that the test spoils. */
async function openSpoiled(spoil: (answer: PeerAnswer, path: string, place: PeerPlace) => PeerAnswer) {
  const network = createMemoryNeighbourhood()
  const spoiled: Peers = {
    openRoad: (key) => {
      const road = network.peers.openRoad(key)
      return {
        ...road,
        ask: async (place, request, silence) =>
          spoil(await road.ask(place, request, silence), request.path, place),
      }
    },
  }
  const desks = ['desk', 'laptop'].map((name) => openLanDevice({ ...network, name }))
  const stage = openLanDevice({ ...network, peers: spoiled, name: 'stage' })
  await stage.preferences.change({ lanSyncAutoMode: 'never' })
  for (const device of [...desks, stage]) {
    onTestFinished(device.close)
    for (const song of ['waltz', 'polka']) {
      device.addRecording(song)
      if (device !== stage) await device.attach(`audio_imports/${song}/${song}.mp3`, song)
    }
  }
  // A run asks the devices it is given, so both must have been found before a test starts one.
  await expect.poll(() => stage.lan.lanPeers.value).toHaveLength(2)
  return stage
}

/**
 * Keeps the rest of the answer, so only the content is wrong. Takes a function because a generator
 * can be read only once and each answer needs its own.
 */
const withBody = (answer: PeerAnswer, body: () => AsyncGenerator<Uint8Array>): PeerAnswer => ({
  ...answer,
  body: body(),
})

/**
 * Ends normally and has five bytes, as many as "waltz" or "polka": the length does not give it
 * away.
 */
async function* otherContent() {
  yield new TextEncoder().encode('noise')
}

async function* brokenContent() {
  yield new TextEncoder().encode('wal')
  throw new Error('socket hang up')
}

test.each([
  ['sends other files than it said', otherContent],
  ['breaks off', brokenContent],
])('when a device %s, the next one is asked', async (_, body) => {
  // The port that answers the first request for a file stays the bad one for both recordings; the
  // other device answers truly.
  let first: number | undefined
  const stage = await openSpoiled((answer, path, { port }) => {
    if (!path.startsWith('/blob/')) return answer
    first ??= port
    return port === first ? withBody(answer, body) : answer
  })
  expect(await stage.lan.runLanSyncNow()).toMatchObject({ copied: 2, failures: 0 })
  expect([await stage.received('waltz'), await stage.received('polka')]).toEqual(['waltz', 'polka'])
})

test('what fails says so, leaves nothing behind, and comes when it can', async () => {
  let isBroken = true
  const stage = await openSpoiled((answer, path) =>
    isBroken && path.startsWith('/blob/') ? withBody(answer, brokenContent) : answer,
  )
  // One run more than `mostStrikes`: these runs are asked for, so the fourth still tries both
  // files, and `transportFailures` stays 2 instead of falling to 0.
  for (let run = 0; run < 4; run++)
    expect(await stage.lan.runLanSyncNow()).toMatchObject({ copied: 0, failures: 2, transportFailures: 2 })
  expect(await stage.files.documents.list('synced_audio')).toMatchObject([{ path: 'manifest.json' }])
  isBroken = false
  expect(await stage.lan.runLanSyncNow()).toMatchObject({ copied: 2, failures: 0 })
})

test('with something else in the place of their folder, recordings fail and the musician learns why', async () => {
  const stage = await openSpoiled((answer) => answer)
  await stage.files.documents.remove('synced_audio')
  await stage.files.documents.write('synced_audio', 'a file')
  const write = stage.files.documents.write
  stage.files.documents.write = async (path, content) => {
    if (path.startsWith('synced_audio/'))
      throw Object.assign(new Error('not a directory'), { code: 'ENOTDIR' })
    return write(path, content)
  }
  expect(await stage.lan.runLanSyncNow()).toMatchObject({
    copied: 0,
    storageFailures: 2,
    transportFailures: 0,
  })
  expect(stage.lan.syncedAudioProblem.value).toBe('rootOccupied')
})

test('an unexpected end leaves no run that never ends', async () => {
  const stage = await openSpoiled((answer) => answer)
  // Without the table the run throws instead of returning a result, and the phase must go back to
  // idle on that way too.
  stage.db.write({ songs: 'any' }, 'DROP TABLE songs')
  await expect(stage.lan.runLanSyncNow()).rejects.toThrow()
  expect(stage.lan.lanSyncRun.value).toEqual({ phase: 'idle' })
})
