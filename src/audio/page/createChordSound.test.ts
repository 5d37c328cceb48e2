/*
 * Drives createChordSound with a fake synth and a test audio context. openSound collects what is
 * sent to the synth and which errors come out, and lets a test answer by hand as the synth would.
 * The tests cover chords that fail or overtake each other, and a bank that cannot be opened.
 */
import { expect, test, vi } from 'vitest'
import { createTestSound } from '../../../tests/createTestSound.ts'
import { createChordSound } from './createChordSound.ts'
import type { FromSynth, ToSynth } from './openChordSynth.ts'

const noPiece = new Float32Array(0)

function openSound(openSoundBank = async () => '/files/bank') {
  const sound = createTestSound()
  const sent: ToSynth[] = []
  let say!: (message: FromSynth) => void
  const failures: string[] = []
  const chordSound = createChordSound({
    core: { audio: { openSoundBank }, app: { logBasic: async () => {} } },
    browser: { openSound: () => sound.context },
    // Collects the messages of errors, so a failed chord still resolves for the test.
    asActions: (offered: Record<string, (...args: never[]) => Promise<void>>) => ({
      playChordNotes: (...args: never[]) =>
        offered.playChordNotes!(...args).catch((error) => void failures.push(error.message)),
    }),
    onClose: () => {},
    openSynth: (hear: (message: FromSynth) => void) => {
      say = hear
      return { send: (message: ToSynth) => void sent.push(message), close: () => {} }
    },
  } as unknown as Parameters<typeof createChordSound>[0])
  const piece = (id: number, start = 0) => say({ type: 'piece', id, start, left: noPiece, right: noPiece })
  return { ...chordSound, ...sound, sent, failures, piece, say: (message: FromSynth) => say(message) }
}

test('a chord that fails says so, and the next one sounds; a newer one ends it', async () => {
  const { playChordNotes, available, sent, failures, played, time, piece, say } = openSound()
  const first = playChordNotes([60, 64, 67])
  // The bank comes first, then the chord.
  await vi.waitFor(() => expect(sent).toHaveLength(2))
  say({ type: 'ready' })
  say({ type: 'failed', id: 1, reason: 'no such preset' })
  await first
  expect([failures, available.value]).toEqual([['no such preset'], true])

  const second = playChordNotes([60])
  const third = playChordNotes([62], 'guitar')
  await second
  // Just one more message: the second chord was overtaken while it waited for the synth, and was
  // never sent.
  await vi.waitFor(() => expect(sent).toHaveLength(3))
  piece(2)
  expect(played).toHaveLength(0)
  time.now = 5
  piece(3)
  await third
  // It comes too late, and the one after it waits.
  time.now = 6
  // At 8000 frames a second this piece belongs at 5.5 but arrives at 6. The chord's beginning
  // moves from 5 to 5.5, which puts the next piece at 6.5.
  piece(3, 4000)
  piece(3, 8000)
  expect(played.map(({ begins }) => begins)).toEqual([5, 6, 6.5])
})

test('only without any sounds the buttons go', async () => {
  const { available, playChordNotes, failures } = openSound(async () => {
    throw new Error('no network')
  })
  // Loading starts only once somebody subscribes.
  const release = available.subscribe(() => {})
  await vi.waitFor(() => expect(available.value).toBe(false))
  await playChordNotes([60])
  expect(failures).toEqual(['no network'])
  release()
})
