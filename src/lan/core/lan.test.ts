/*
 * Runs whole devices against each other on a neighbourhood in memory and looks at what a sync
 * copies, skips, asks about or refuses. Songs are put on the devices by hand, as if their records
 * had been synced already, and only then are files attached to one of them. The runs are started
 * by the tests themselves, and the counts they return are compared together with the files that
 * really lie on the device. The order of attaching, running and closing is what each test is
 * about, so steps cannot be swapped freely.
 */
import { expect, onTestFinished, test } from 'vitest'
import { type LanDevice, openLanDevice } from '../../../tests/fixtures/openLanDevice.ts'
import { createMemoryNeighbourhood } from '../../platform/memory/neighbourhood.ts'
import type { Peers } from '../../platform/peers.ts'

/** Devices of one account that see each other. */
async function openNear<const Names extends readonly string[]>(...names: Names) {
  const network = createMemoryNeighbourhood()
  const devices = names.map((name) => openLanDevice({ ...network, name }))
  // All devices are open before the first wait, since each must see all the others: with three
  // names, two peers.
  for (const device of devices) {
    onTestFinished(device.close)
    await expect.poll(() => device.lan.lanPeers.value).toHaveLength(names.length - 1)
  }
  // `map` forgets how many names there were; the cast gives back a tuple, so that taking it apart
  // yields no `undefined`.
  return devices as { readonly [Name in keyof Names]: LanDevice }
}

const mp3 = (song: string, name = song) => `audio_imports/${song}/${name}.mp3`
const pdf = (song: string) => `song_attachments/${song}/original.pdf`

test('what is attached to songs on one device arrives on the other, once', async () => {
  const [desk, stage] = await openNear('desk', 'stage')
  for (const device of [desk, stage]) {
    device.addRecording('waltz')
    await device.addSheet('polka', 'dots')
  }
  await desk.attach(mp3('waltz'), 'la')
  await desk.attach(pdf('polka'), 'dots')

  // One recording and one sheet make the two copies.
  expect(await stage.lan.runLanSyncNow()).toMatchObject({ copied: 2, skipped: 0, failures: 0, failure: null })
  expect([await stage.received('waltz'), await stage.read(pdf('polka'))]).toEqual(['la', 'dots'])
  expect(stage.arrived).toEqual(['polka'])
  // Only the recording counts here, and 'la' has two bytes.
  expect(stage.lan.syncedAudioStats.value).toEqual({ fileCount: 1, totalBytes: 2 })
  // Neither fetches again what it has, nor is the desk offered its own recording.
  for (const device of [desk, stage])
    expect(await device.lan.runLanSyncNow()).toMatchObject({ copied: 0, skipped: 2 })
  // `received` looks at copies that came by sync, so the desk's own attached file does not show
  // up.
  expect(await desk.received('waltz')).toBeUndefined()

  // The 2 is the number of bytes, as there was only one file.
  expect(await stage.lan.clearSyncedAudio()).toBe(2)
  expect(await stage.received('waltz')).toBeUndefined()
  expect(await stage.lan.fetchSongFile('waltz', 'audio')).toBe('fetched')
  // The waltz has a recording but no sheet on either device.
  expect(await stage.lan.fetchSongFile('waltz', 'sheet')).toBe('notOffered')
})

test('a recording that was replaced on one device is replaced on all, and nobody is asked', async () => {
  const [desk, stage, phone] = await openNear('desk', 'stage', 'phone')
  const all = [desk, stage, phone]
  for (const device of all) device.addRecording('waltz', 'old.mp3')
  await desk.attach(mp3('waltz', 'old'), 'slow')
  for (const device of [stage, phone]) await device.lan.runLanSyncNow()
  expect(await phone.received('waltz')).toBe('slow')

  await desk.attach(mp3('waltz', 'new'), 'fast')
  // The new file is on the desk before the songs name it, so the desk can offer it as soon as the
  // others want it.
  for (const device of all) device.addRecording('waltz', 'new.mp3')
  // The phone may come first, and has only the old one to offer.
  expect(await stage.lan.runLanSyncNow()).toMatchObject({ copied: 1, failures: 0 })
  // With the desk gone, the phone can get 'fast' only from the stage, which has it by sync itself.
  desk.close()
  expect(await phone.lan.runLanSyncNow()).toMatchObject({ copied: 1 })
  expect([await stage.received('waltz'), await phone.received('waltz')]).toEqual(['fast', 'fast'])
  expect(stage.lan.blobDivergences.value).toEqual([])
  // 'slow' and 'fast' have four bytes each, so 8 would mean that the replaced recording was still
  // kept.
  expect(stage.lan.syncedAudioStats.value).toEqual({ fileCount: 1, totalBytes: 4 })
})

test('of two sheets that differ the musician chooses one, and is asked once', async () => {
  const [desk, stage] = await openNear('desk', 'stage')
  const songs = ['kept', 'taken', 'unreadable']
  for (const song of songs) {
    // On both devices the song names the content of the desk, while the stage holds something else
    // that its song never named. That is what makes it a question.
    for (const device of [desk, stage]) await device.addSheet(song, `${song} of the desk`)
    await desk.attach(pdf(song), `${song} of the desk`)
    await stage.attach(pdf(song), `${song} of the stage`)
  }
  const { lan } = stage
  // The three copies have come but wait for a decision, so none counts as copied.
  expect(await lan.runLanSyncNow()).toMatchObject({ copied: 0, failures: 0 })
  // The same three are known by now and are neither fetched nor asked about again.
  expect(await lan.runLanSyncNow()).toMatchObject({ copied: 0, skipped: 3 })
  const keys = songs.map((song) => `${song}|sheet`)
  expect(lan.blobDivergences.value.map(({ key }) => key).sort()).toEqual(keys)

  await lan.keepLocalCopy(keys[0]!)
  expect(await lan.takePeerCopy(keys[1]!)).toBe('taken')
  // A lone '{' is no valid JSON, so the song no longer tells where its sheet belongs. The question
  // must survive the attempt to take the copy, as the list below shows.
  stage.db.write({ songs: ['unreadable'] }, `UPDATE songs SET attachment_json = '{' WHERE id = 'unreadable'`)
  expect(await lan.takePeerCopy(keys[2]!)).toBe('songUnreadable')
  expect(lan.blobDivergences.value.map(({ key }) => key)).toEqual([keys[2]])
  expect(await Promise.all(songs.map((song) => stage.read(pdf(song))))).toEqual([
    'kept of the stage',
    'taken of the desk',
    'unreadable of the stage',
  ])
  // The refused copy and the taken one are the two skipped. The unreadable song asks for nothing
  // any more, and its open question disappears with this run.
  expect(await lan.runLanSyncNow()).toMatchObject({ copied: 0, skipped: 2 })
  expect(stage.lan.blobDivergences.value).toEqual([])
})

test('a sheet that the song no longer names gives way without a question', async () => {
  const [desk, stage] = await openNear('desk', 'stage')
  for (const device of [desk, stage]) {
    await device.addSheet('polka', 'first print')
    await device.attach(pdf('polka'), 'first print')
    // This run happens while song and file still agree on 'first print'. The stage's file is thus
    // one that the song has named before, unlike in the test above, and may be replaced without
    // asking.
    await device.lan.runLanSyncNow()
  }
  await desk.attach(pdf('polka'), 'second print')
  // The song names the second print on both devices, but the stage still holds the first.
  for (const device of [desk, stage]) await device.addSheet('polka', 'second print')
  expect(await stage.lan.runLanSyncNow()).toMatchObject({ copied: 1 })
  expect(await stage.read(pdf('polka'))).toBe('second print')
})

test('one file that changes does not take along another with the same content', async () => {
  const [desk, stage] = await openNear('desk', 'stage')
  for (const song of ['waltz', 'polka']) {
    for (const device of [desk, stage]) device.addRecording(song)
    // Both songs get the same content and therefore the same hash, which is all that a request for
    // a file names.
    await desk.attach(mp3(song), 'la')
  }
  expect(await stage.lan.fetchSongFile('polka', 'audio')).toBe('fetched')
  await stage.lan.clearSyncedAudio()
  // 'lo' is as long as 'la', so the size does not give the change away. The desk served the shared
  // hash for the polka a moment ago and must now find it in the file of the waltz.
  await desk.attach(mp3('polka'), 'lo')
  expect(await stage.lan.fetchSongFile('waltz', 'audio')).toBe('fetched')
  expect(await stage.received('waltz')).toBe('la')
})

test('songs that come from other people name no file but those of the app', async () => {
  const [desk, stage] = await openNear('desk', 'stage')
  // Both files exist on the desk, and the sheets below are added with just their contents, 'key'
  // and 'letter'. Only the path is left as a reason to refuse them.
  await desk.files.support.write('secrets.json', 'key')
  await desk.files.support.write('song_attachments/other/original.pdf', 'letter')
  for (const device of [desk, stage]) {
    device.addRecording('waltz', '../../secrets.json')
    device.addRecording('tango', '../../../support/secrets.json')
    // It begins with the right folder but leads to 'secrets.json' once the '..' is followed. The
    // samba's path has no '..' and points into the folder of another song.
    await device.addSheet('polka', 'key', 'song_attachments/../secrets.json')
    await device.addSheet('samba', 'letter', 'song_attachments/other/original.pdf')
  }
  // Skipped is 0 as well: such songs do not even count as wanting a file.
  expect(await stage.lan.runLanSyncNow()).toMatchObject({ copied: 0, skipped: 0, failures: 0 })
})

test('devices of others, and of the same account with another key, stay out', async () => {
  const network = createMemoryNeighbourhood()
  // The second differs by account and key, the third by its key alone.
  const [mine, hers, old] = [
    openLanDevice(network),
    openLanDevice({ ...network, userId: 'berta', key: 2 }),
    openLanDevice({ ...network, key: 3 }),
  ]
  for (const device of [mine, hers, old]) {
    onTestFinished(device.close)
    device.addRecording('waltz')
  }
  await hers.attach(mp3('waltz'), 'la')
  await old.attach(mp3('waltz'), 'la')
  // Not awaited yet: the search for devices ends by the clock, which moves only when the test
  // advances it.
  const run = mine.lan.runLanSyncNow()
  // Time may pass only once the device is up, or the advance could come before the search has
  // begun to wait.
  await expect.poll(() => mine.lan.lanServerStatus.value.state).toBe('serving')
  mine.clock.advance(20_000)
  expect(await run).toMatchObject({ copied: 0, failure: 'noPeer' })
  expect(mine.lan.lanPeerSearchPhase.value).toBe('noPeerYet')
})

test('false devices that never answer hold up nobody', async () => {
  const network = createMemoryNeighbourhood()
  const falsePort = 9
  const peers: Peers = {
    openRoad: (key) => {
      const road = network.peers.openRoad(key)
      // Requests to the false port stay open for ever instead of failing, which is the hardest
      // case for whoever waits. All others go the usual way.
      const ask: typeof road.ask = (place, ...rest) =>
        place.port === falsePort ? new Promise(() => {}) : road.ask(place, ...rest)
      return { ...road, ask }
    },
  }
  let account: string | undefined
  // The search begins before the desk opens and picks the account out of its announcement, so that
  // the false devices can claim the same one.
  await network.services.search('versaloom', ({ facts }) => {
    account = facts.account
  })
  const desk = openLanDevice({ ...network, name: 'desk' })
  onTestFinished(desk.close)
  await expect.poll(() => account).toBeDefined()
  for (let count = 0; count < 90; count++) {
    const facts = { account: account!, device: `false ${count}`, version: '3' }
    await network.services.announce('versaloom', { name: `false ${count}`, port: falsePort, facts })
  }
  // The stage opens last and so meets all 90 false devices together with the desk.
  const stage = openLanDevice({ ...network, peers, name: 'stage' })
  onTestFinished(stage.close)
  for (const device of [desk, stage]) device.addRecording('waltz')
  await desk.attach(mp3('waltz'), 'la')
  // Of 91 others only the desk may be listed, as the false ones have never answered.
  await expect.poll(() => stage.lan.lanPeers.value).toHaveLength(1)
  // Time stands still: whoever waited for one of them would wait for ever.
  expect(await stage.lan.runLanSyncNow()).toMatchObject({ copied: 1, failures: 0 })
})
