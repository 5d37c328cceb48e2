/*
 * Drives the lights from stored cues down to the packets that reach a memory network, and judges
 * them by the bytes sent. Each test opens its own library, two lamps and a clock that moves only
 * when told. Commands reach the thread asynchronously, so a test fires a cue, lets time pass and
 * only then reads the levels.
 */
import { signal } from '@preact/signals-core'
import { expect, onTestFinished, test } from 'vitest'
import { openTestLibrary } from '../../db/core/openTestLibrary.ts'
import { insertRow } from '../../db/core/writeRows.ts'
import { setlistSongs } from '../../db/model/tables/setlistSongs.ts'
import { createMemoryPlatform } from '../../platform/memory/platform.ts'
import { defaultUiPreferences } from '../../state/model/uiPreferences.ts'
import { type DmxOutputSettings, defaultDmxOutput } from '../model/dmxOutput.ts'
import { createLights } from './lights.ts'

/** Two lamps of three channels, at the addresses 1 and 4. */
async function openLights(output: Partial<DmxOutputSettings> = {}) {
  // So that its thread is there at once.
  await import('./lights/runLights.ts')
  const { clock, network, threads } = createMemoryPlatform()
  const library = openTestLibrary(createMemoryPlatform())
  const closing: (() => void)[] = [library.close]
  onTestFinished(() => {
    // The library was put in first and so closes last, after the lights that still read from it.
    for (const close of closing.splice(0).reverse()) close()
  })
  const settings = (changes: Partial<DmxOutputSettings>) => ({
    ...defaultUiPreferences(),
    dmxFeatureEnabled: true,
    dmxOutput: { ...defaultDmxOutput, ...changes },
  })
  const uiPreferences = signal(settings(output))
  const lights = createLights({
    ...library.needs,
    threads,
    uiPreferences,
    log: { logBasic: () => {} },
    // Stands after the spread of library.needs, so that the lights are closed by this list.
    onClose: (close) => void closing.push(close),
  })
  insertRow(library.db, setlistSongs, { id: 'entry', setlistId: 'evening', songId: 'song', position: 0 })
  // Real time, unlike the clock of the platform: it lets messages between the lights and their
  // thread arrive.
  const settle = () => new Promise((resolve) => setTimeout(resolve, 5))
  const lamps = [lights.addFixture('Lamp')!, lights.addFixture('Lamp')!]
  // Byte 14 holds the low part of the universe, counted from 0; the levels begin at byte 18.
  const packets = (universe = 0) => network.sent.filter(({ packet }) => packet[14] === universe)
  await settle()
  return {
    ...lights,
    fireCue: (cue: string | null): void => {
      // Needs no WHERE, as the one entry inserted above is the only row.
      library.db.write({ setlist_songs: ['entry'] }, 'UPDATE setlist_songs SET dmx_cue_ref = ?', cue)
      lights.fireEntryCue('entry')
    },
    ...library,
    network,
    lamps,
    packets,
    /** What the lamps show. */
    levels: () => [...(packets().at(-1)?.packet.slice(18, 24) ?? [])],
    pass: async (milliseconds: number): Promise<void> => {
      // Commands must have arrived before the clock moves, or their fades would start late; the
      // second wait lets the packets out.
      await settle()
      clock.advance(milliseconds)
      await settle()
    },
    changeOutput: (changes: Partial<DmxOutputSettings>): void => {
      uiPreferences.value = settings(changes)
    },
    turnOff: (): void => {
      uiPreferences.value = { ...uiPreferences.peek(), dmxFeatureEnabled: false }
    },
    addLitScene: (lamp: number, level: number): string => {
      const id = lights.addScene('Scene')
      lights.changeLevels(id, lamps[lamp]!, { 0: level })
      return id
    },
  }
}

test('lamps wait for the first cue, fade from where they are, and hear of it each second', async () => {
  const { packets, pass, levels, addLitScene, changeScene, fireCue } = await openLights()
  const [left, right] = [addLitScene(0, 200), addLitScene(1, 100)]
  changeScene(left, { fadeInMs: 1000 })
  changeScene(right, { fadeInMs: 1000 })
  await pass(5000)
  // Five seconds without a cue send nothing, so lamps keep what they had.
  expect(packets()).toEqual([])

  fireCue(`scene:${left}`)
  await pass(500)
  // Half of a fade of 1000 ms towards 200 is about 100; the margin allows for the time between
  // frames.
  expect(levels()[0]).toBeGreaterThan(90)
  expect(levels()[0]).toBeLessThanOrEqual(100)
  const reached = levels()[0]!
  fireCue(`scene:${right}`)
  // Neither a missing scene nor an empty cue may disturb the fade that has just begun.
  fireCue('scene:gone')
  fireCue(null)
  await pass(500)
  // The new fade starts from the level reached, not from 200, so half of that is left after 500
  // ms.
  expect(levels()[0]).toBeLessThanOrEqual(reached / 2 + 5)
  await pass(1000)
  // The second lamp starts at address 4, which is index 3 here.
  expect(levels()).toEqual([0, 0, 0, 100, 0, 0])
  const count = packets().length
  await pass(10_000)
  // Levels that stand still are repeated about once a second, so ten seconds bring about ten
  // packets.
  expect(packets().length - count).toBeGreaterThanOrEqual(9)
  expect(packets().length - count).toBeLessThanOrEqual(11)
  // Sequence numbers run from 1 to 255 and then start at 1 again, leaving out 0.
  expect(packets().map(({ packet }) => packet[12])).toEqual(packets().map((_, index) => (index % 255) + 1))
  expect(packets(1)[0]).toMatchObject({ host: '255.255.255.255', port: 6454 })
})

test('a chase goes round or holds its last step, without steps whose scenes are gone', async () => {
  const { pass, levels, addLitScene, addChase, changeChase, changeStep, deleteLight, fireCue } =
    await openLights()
  const scenes = [addLitScene(0, 10), addLitScene(0, 20), addLitScene(0, 30)]
  const chase = addChase('Chase')
  for (const [place, sceneId] of scenes.entries()) changeStep(chase, place, { sceneId })
  // The step of this scene stays in the chase, so the third one is still at place 2 below.
  deleteLight('scene', scenes[1]!)
  changeStep(chase, 2, { stepMs: 100 })
  fireCue(`chase:${chase}`)
  const seen: number[] = []
  for (const time of [100, 450, 100]) {
    await pass(time)
    seen.push(levels()[0]!)
  }
  // At 100 ms the first step shows, at 550 ms the third, and 100 ms later the round starts again.
  expect(seen).toEqual([10, 30, 10])
  changeChase(chase, { loop: false })
  // The thread holds the chase as it was when fired, so the change counts only from here.
  fireCue(`chase:${chase}`)
  await pass(3000)
  expect(levels()[0]).toBe(30)
})

test('an output that is off holds back cues, but no blackout; the lights go out with the feature', async () => {
  const { pass, levels, packets, addLitScene, fireCue, blackout, changeOutput, turnOff } = await openLights()
  const scene = addLitScene(0, 200)
  fireCue(`scene:${scene}`)
  await pass(50)
  changeOutput({ outputEnabled: false })
  // Sent although the output is off, because lamps must be able to go dark at any time.
  blackout()
  await pass(50)
  expect(levels()[0]).toBe(0)
  const count = packets().length
  fireCue(`scene:${scene}`)
  await pass(3000)
  // The cue is held back without a single packet, yet it is remembered: 200 appears once the
  // output is on again.
  expect(packets()).toHaveLength(count)
  changeOutput({ outputEnabled: true })
  await pass(1100)
  expect(levels()[0]).toBe(200)
  turnOff()
  await pass(50)
  // Closing the thread has to leave the lamps dark, not at their last level.
  expect(levels()[0]).toBe(0)
})

test('a network that is away is told of, and the lights are right soon after it is back', async () => {
  const { network, pass, levels, isStalled, addLitScene, fireCue } = await openLights()
  fireCue(`scene:${addLitScene(0, 50)}`)
  await pass(50)
  network.isAway = true
  // Passes of one second give the thread its turn between them, as one jump of a minute would not.
  for (let second = 0; second < 60; second++) await pass(1000)
  expect(isStalled.value).toBe(true)
  fireCue(`scene:${addLitScene(0, 60)}`)
  network.isAway = false
  await pass(1000)
  // The level is that of the newest cue, not the 50 from before the network went.
  expect([levels()[0], isStalled.value]).toEqual([60, false])
})

test('what another build has written stays, and nothing that faders do is lost', async () => {
  const {
    db,
    lamps,
    fixtures,
    scenes,
    addScene,
    changeLevels,
    changeChannel,
    changeChannelCount,
    changeFixture,
    addFixture,
  } = await openLights()
  changeChannel(lamps[0]!, 1, { role: 'dimmer', defaultLevel: 255 })
  const scene = addScene('New scene')
  // A new scene starts with the default levels of the channels, here 255 for channel 1.
  expect(scenes.value[0]!.levels).toEqual({ [lamps[0]!]: { 1: 255 } })
  const store = (text: string) =>
    db.write({ dmx_scenes: [scene] }, 'UPDATE dmx_scenes SET values_json = ?', text)
  // Holds a level out of range, a channel that is no number and a key that is no lamp; all three
  // must survive.
  store(`{"${lamps[0]}":{"0":999,"x":10},"later":7}`)
  changeLevels(scene, lamps[0]!, { 2: 30 })
  changeLevels(scene, lamps[1]!, { 0: 40 })
  // Back at 0, the second lamp leaves no entry behind in the stored text.
  changeLevels(scene, lamps[1]!, { 0: 0 })
  expect(db.get('SELECT values_json AS text FROM dmx_scenes')).toEqual({
    text: `{"${lamps[0]}":{"0":999,"2":30,"x":10},"later":7}`,
  })
  store('[]')
  changeLevels(scene, lamps[0]!, { 0: 1 })
  // A list is not the expected shape, so the change is dropped and the text left alone.
  expect(db.get('SELECT values_json AS text FROM dmx_scenes')).toEqual({ text: '[]' })

  changeChannelCount(lamps[0]!, 1)
  // The description of channel 1 goes with the channel, since only channel 0 is left.
  expect(fixtures.value.find(({ id }) => id === lamps[0])).toMatchObject({ channelCount: 1, channels: [] })
  changeChannelCount(lamps[0]!, 512)
  changeChannelCount(lamps[1]!, 512)
  changeFixture(lamps[1]!, { universe: 2, baseAddress: 1 })
  // Both universes are now filled by a lamp of 512 channels, so there is no address left to give.
  expect(addFixture('One more')).toBeNull()
})
