/*
 * Drives the player through its child process, with generated recordings and without sound.
 * `openPlayer` gathers every event in a list, and the tests judge by that list and by what `load`
 * resolves to or rejects with. Errors are recognised by name, as their class does not survive the
 * way between processes.
 */
import { execFileSync } from 'node:child_process'
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { expect, onTestFinished, test, vi } from 'vitest'
import { makeBeats } from '../../../tests/fixtures/makeRecording.ts'
import type { PlayerEvent, Playhead } from '../player.ts'
import { createNodePlayer } from './player.ts'

const asRecorded = { volume: 1, speed: 1, semitones: 0 }

/** The real player, over a sound card that takes everything and sounds nowhere. */
function openPlayer() {
  const folder = mkdtempSync(join(tmpdir(), 'versaloom-player-'))
  // Must be set before the first `load`: that starts the process, which takes over the environment
  // of this moment.
  vi.stubEnv('VERSALOOM_SOUND', 'null')
  const player = createNodePlayer()
  onTestFinished(() => {
    player.close()
    vi.unstubAllEnvs()
    rmSync(folder, { recursive: true, force: true })
  })
  const events: PlayerEvent[] = []
  player.listen((event) => void events.push(event))
  const write = (name: string, content: string | Uint8Array): string => {
    writeFileSync(join(folder, name), content)
    return join(folder, name)
  }
  // A function, not a list, because events keep arriving while a test runs.
  const playheads = (): Playhead[] =>
    events.flatMap((event) => (event.type === 'moved' ? event.playhead : []))
  return { player, events, write, playheads, beats: write('beats.wav', makeBeats(8)) }
}

test('a part is played from its start to its end, or again and again', async () => {
  const { player, events, playheads, beats } = openPlayer()
  expect(await player.load(beats, asRecorded)).toEqual({ duration: 8000, isMute: true })
  await player.changePart({ start: 2000, end: 2600, isLoop: false })
  // After loading, the playhead rests at 0, so playing from 2000 includes a seek.
  await player.play({ from: 2000 })
  await expect.poll(() => events.at(-1)).toMatchObject({ type: 'ended' })

  await player.changePart({ start: 4000, end: 4300, isLoop: true })
  await player.changeSound({ volume: 2, speed: 0.5, semitones: 3 })
  // Leaves out the playheads of the first part, so that only those of the loop are counted below.
  const count = playheads().length
  await player.play({ from: 4000 })
  // While sound goes on as expected no playhead is told. The jump from 4300 back to 4000 is
  // unexpected and brings a new one, so those near the start of the part stand for its turns.
  const turns = () =>
    playheads()
      .slice(count)
      .filter(({ position }) => position < 4100)
  await expect.poll(() => turns().length).toBeGreaterThan(3)
  await player.pause()
  expect(playheads().at(-1)).toMatchObject({ speed: 0 })
})

test('whoever wants another recording gets it, however quickly', async () => {
  const { player, write, beats } = openPlayer()
  const first = player.load(beats, asRecorded)
  // Sent without waiting for the first, which is rejected as soon as the player takes up this one.
  const second = player.load(write('other.wav', makeBeats(3)), asRecorded)
  await expect(first).rejects.toMatchObject({ name: 'SupersededError' })
  expect(await second).toMatchObject({ duration: 3000 })
})

test('a file that only leads to other files plays nothing', async () => {
  const { player, write, beats } = openPlayer()
  // The first two name a recording that plays well on its own, so following them would make `load`
  // resolve. The ending .mp3 gives no hint of a playlist.
  for (const text of [
    `#EXTM3U\n${beats}\n`,
    `ffconcat version 1.0\nfile '${beats}'\n`,
    '[playlist]\nFile1=/etc/passwd\n',
  ])
    await expect(player.load(write('song.mp3', text), asRecorded)).rejects.toMatchObject({
      name: 'UnplayableError',
    })
})

test('after a breakdown the next recording sounds', async () => {
  const { player, events, beats } = openPlayer()
  await player.load(beats, asRecorded)
  await player.play()
  // `-P` limits this to children of the test's own process, so players of other test runs survive.
  execFileSync('pkill', ['-KILL', '-P', String(process.pid), '-f', 'runPlayer'])
  await expect.poll(() => events.at(-1)).toEqual({ type: 'lost' })
  expect(await player.load(beats, asRecorded)).toMatchObject({ duration: 8000 })
})
