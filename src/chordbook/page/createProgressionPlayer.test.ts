/*
 * Runs the player on fake timers with a sound that always fails, so timing, removal and restart
 * are checked without audio.
 */
import { signal } from '@preact/signals-core'
import { expect, onTestFinished, test, vi } from 'vitest'
import { newProgression, replaceSectionChords } from '../model/progression.ts'
import { parseTypedProgression } from '../model/typedProgression.ts'
import { createProgressionPlayer } from './createProgressionPlayer.ts'

test('each chord sounds for its beats; one that was removed is passed over, and a new run ends the old one', () => {
  vi.useFakeTimers()
  onTestFinished(() => void vi.useRealTimers())
  let ids = 0
  const { chords } = parseTypedProgression('C G F', () => `${++ids}`)
  // At tempo 120 a beat lasts 500 ms, so these four-beat chords take 2000 ms each.
  const progression = signal({ ...replaceSectionChords(newProgression, 'verse', chords), tempo: 120 })
  const { playChords, playingId } = createProgressionPlayer(progression)
  const heard: (readonly number[])[] = []
  const sound = {
    playChordNotes: async (notes: readonly number[]) => {
      heard.push(notes)
      throw new Error('no loudspeaker')
    },
  }

  playChords(chords, sound)
  vi.advanceTimersByTime(1000)
  // The first run would have moved on 1000 ms from here. Two sounds after 1999 ms, both the first
  // chord, show that its timer was cleared.
  playChords(chords, sound)
  vi.advanceTimersByTime(1999)
  expect([playingId.value, heard.length]).toEqual(['1', 2])
  // Chord 2 is removed 1 ms before its turn, so chord 3 follows directly.
  progression.value = { ...progression.value, chords: chords.filter(({ id }) => id !== '2') }
  vi.advanceTimersByTime(1)
  expect([playingId.value, heard.at(-1)]).toEqual(['3', [53, 57, 60]])
  vi.advanceTimersByTime(2000)
  expect([playingId.value, heard.length]).toEqual([undefined, 3])
})
