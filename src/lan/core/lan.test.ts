import { expect, onTestFinished, test } from 'vitest'
import { openLanDevice } from '../../../tests/fixtures/openLanDevice.ts'
import { createMemoryNeighbourhood } from '../../platform/memory/neighbourhood.ts'

function openDevices() {
  const network = createMemoryNeighbourhood()
  const devices = ['desk', 'stage'].map((name) => openLanDevice({ ...network, name }))
  for (const device of devices) onTestFinished(device.close)
  return devices as [ReturnType<typeof openLanDevice>, ReturnType<typeof openLanDevice>]
}

test('what is attached to songs on one device arrives on the other', async () => {
  const [desk, stage] = openDevices()
  for (const device of [desk, stage]) {
    device.addRecording('waltz')
    await device.addSheet('polka', 'dots')
  }
  await desk.attach('audio_imports/waltz/waltz.mp3', 'la')
  await desk.attach('song_attachments/polka/original.pdf', 'dots')

  await expect.poll(() => stage.lan.lanPeers.value).toMatchObject([{ host: '127.0.0.1' }])
  expect(await stage.lan.runLanSyncNow()).toMatchObject({ copied: 2, skipped: 0, failures: 0, failure: null })
  expect(await stage.received('waltz')).toBe('la')
  expect(await stage.files.support.readText('song_attachments/polka/original.pdf')).toBe('dots')
  expect(stage.arrived).toEqual(['polka'])
  expect(await stage.lan.runLanSyncNow()).toMatchObject({ copied: 0, skipped: 2 })
  expect(await desk.lan.runLanSyncNow()).toMatchObject({ copied: 0, skipped: 2 })
})
