import { chordQualities } from './chordQualities.ts'
import type { ChordRecord } from './chordRecord.ts'
import { notePitchClass, toPitchClass } from './noteSpelling.ts'

/** Stored by their number in the ids of piano fingerings. */
export const pianoVoicingKinds = ['root', 'shell', 'drop2'] as const

type PianoVoicing = {
  readonly kind: (typeof pianoVoicingKinds)[number]
  /** MIDI notes, the bass first. */
  readonly notes: readonly number[]
  /** The chord's pitch classes, in the order of its tones. */
  readonly tones: readonly number[]
}

const middleC = 60

export function chordVoicingNotes(chord: ChordRecord, bassNote = ''): PianoVoicing[] {
  const tones = chord.tones.map(notePitchClass).filter((tone) => tone >= 0)
  if (tones.length === 0) return []

  const root = notePitchClass(chord.root)
  const bass = notePitchClass(bassNote) < 0 ? root : notePitchClass(bassNote)
  const lowBass = middleC - 12 + bass
  const intervals = chordIntervalsFor(chord.quality, root, tones)
  const shell = shellVoicingTones(chord.quality, root, tones)

  return [
    { kind: 'root', notes: [lowBass, ...intervals.map((interval) => middleC + root + interval)], tones },
    ...(shell
      ? [{ kind: 'shell', notes: [lowBass, ...shell.map((tone) => middleC + tone)], tones } as const]
      : []),
    { kind: 'drop2', notes: dropTwoVoicing(intervals, root, bass), tones },
  ]
}

/** The quality's own intervals keep a ninth above the octave; tones that were edited are stacked as they are. */
function chordIntervalsFor(quality: string, root: number, tones: readonly number[]): readonly number[] {
  const distinct = new Set(tones)
  const formula = chordQualities.get(quality)?.intervals ?? []
  const fits = formula.every((interval) => distinct.has(toPitchClass(root + interval)))
  if (fits && formula.length === distinct.size) return formula
  return [...distinct].map((tone) => toPitchClass(tone - root)).sort((a, b) => a - b)
}

/** The third (or what stands in for it) and the seventh: with the bass, all that tells the chord. */
function shellVoicingTones(
  quality: string,
  root: number,
  tones: readonly number[],
): [third: number, seventh: number] | undefined {
  const firstPlayed = (intervals: readonly number[]) =>
    intervals.map((interval) => toPitchClass(root + interval)).find((tone) => tones.includes(tone))
  const third = firstPlayed([4, 3, 5, 2])
  const seventh = firstPlayed(quality === 'dim7' ? [9] : [10, 11])
  return third === undefined || seventh === undefined ? undefined : [third, seventh]
}

/** Four close notes, the second-highest an octave down, over the bass. */
function dropTwoVoicing(intervals: readonly number[], root: number, bass: number): number[] {
  const chosen = chooseFour(intervals, bass === root)
  const notes = chosen.map((interval) => middleC + root + (interval % 12))
  if (notes.length < 4) notes.push(middleC + 12 + root)
  notes.sort((a, b) => a - b)
  if (notes.length >= 3) notes[notes.length - 2]! -= 12
  notes.sort((a, b) => a - b)

  const highestBass = notes[0]! - 12
  return [highestBass - toPitchClass(highestBass - bass), ...notes]
}

/** Leaves out first what the ear misses least: a root that the bass plays, the fifth, the eleventh, the ninth. */
function chooseFour(intervals: readonly number[], bassPlaysRoot: boolean): number[] {
  const chosen = [...intervals]
  for (const interval of bassPlaysRoot ? [0, 7, 17, 14] : [7, 17, 14]) {
    if (chosen.length > 4 && chosen.includes(interval)) chosen.splice(chosen.indexOf(interval), 1)
  }
  while (chosen.length > 4) chosen.splice(1, 1)
  return chosen
}
