/*
 * Tries out what `automateLan` does by itself, with two devices on a network in memory: the desk
 * has files, and the stage is set to one of the three modes. `openNear` brings both to the point
 * where they see each other. From there the tests move each device's clock by hand and poll for
 * what follows, since the copying itself is asynchronous.
 */
import { expect, onTestFinished, test, vi } from 'vitest'
import { type LanDevice, openLanDevice } from '../../../tests/fixtures/openLanDevice.ts'
import { createMemoryNeighbourhood } from '../../platform/memory/neighbourhood.ts'

async function openNear(mode: 'always' | 'ask' | 'never') {
  const network = createMemoryNeighbourhood()
  const [desk, stage] = [
    openLanDevice({ ...network, name: 'desk' }),
    openLanDevice({ ...network, name: 'stage' }),
  ]
  // Set before the desk has any file, so the stage never acts under another mode once there is
  // something to copy.
  await stage.preferences.change({ lanSyncAutoMode: mode })
  for (const device of [desk, stage]) {
    onTestFinished(device.close)
    for (const song of ['waltz', 'polka']) device.addRecording(song)
  }
  await desk.attach('audio_imports/waltz/waltz.mp3', 'la')
  // Both directions are awaited: the stage has to see the desk to ask it for files, and the desk
  // has to see the stage to tell it of changes.
  await expect.poll(() => stage.lan.lanPeers.value).toHaveLength(1)
  await expect.poll(() => desk.lan.lanPeers.value).toHaveLength(1)
  return { desk, stage }
}

/** Songs that come or change make a device look, and it tells the others. */
async function attachPolka(desk: LanDevice) {
  await desk.attach('audio_imports/polka/new.mp3', 'hey')
  desk.addRecording('polka', 'new.mp3')
  // `automateLan` waits for 2000 ms of quiet after a change before it tells the others; with less,
  // the stage would hear nothing of the new file.
  desk.clock.advance(2000)
}

test('files are offered once, and again when there are more', async () => {
  const { desk, stage } = await openNear('ask')
  const { lan } = stage
  stage.clock.advance(2000)
  await expect.poll(() => lan.lanSyncOffer.value).toMatchObject({ count: 1 })
  lan.dismissLanSyncOffer()
  // Her songs go on coming from the cloud.
  stage.addRecording('polka', 'new.mp3')
  stage.clock.advance(60_000)
  await vi.waitFor(() => expect(stage.logged).toContain('lan_sync: notified peers'))
  // Telling the others clears `probed` but not `dismissed`, so the offer has to stay away even
  // though the stage looks again.
  expect(lan.lanSyncOffer.value).toBeNull()

  await attachPolka(desk)
  // The news from the desk lifts the dismissal. The count is 2 because the waltz was offered but
  // never copied, and the polka is new.
  await expect.poll(() => lan.lanSyncOffer.value).toMatchObject({ count: 2 })
  await lan.runLanSyncNow()
  // The offer goes as soon as a run begins, without being dismissed.
  expect(lan.lanSyncOffer.value).toBeNull()
  expect(await stage.received('polka')).toBe('hey')
})

test('who wants it gets all files by themselves', async () => {
  const { desk, stage } = await openNear('always')
  stage.clock.advance(2000)
  await expect.poll(() => stage.received('waltz')).toBe('la')
  // The stage needs the song with the same file name, or it would have no use for the desk's file.
  stage.addRecording('polka', 'new.mp3')
  await attachPolka(desk)
  await expect.poll(() => stage.received('polka')).toBe('hey')
})

test('who wants nothing of it is left alone, and nobody takes part while it is off', async () => {
  const { desk, stage } = await openNear('never')
  stage.clock.advance(2000)
  await attachPolka(desk)
  await stage.preferences.change({ lanSyncEnabled: false })
  // Switching it off must empty the list of devices at once, hence no polling here; the desk
  // notices a little later.
  expect([stage.lan.lanPeers.value, stage.lan.lanServerStatus.value]).toEqual([[], { state: 'idle' }])
  await expect.poll(() => desk.lan.lanPeers.value).toEqual([])
  expect([stage.lan.lanSyncOffer.value, await stage.received('waltz')]).toEqual([null, undefined])

  const found = stage.lan.findPeersAndSyncNow()
  // One file and not two: in this test the stage's own polka was not given `new.mp3`, so only the
  // waltz is copied.
  expect(await found).toMatchObject({ copied: 1 })
  // Asking for a sync by hand has switched the taking part on again.
  expect(stage.preferences.uiPreferences.value.lanSyncEnabled).toBe(true)
})
