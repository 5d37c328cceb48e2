import { notePitchClass, sharpNoteNames } from './noteSpelling.ts'

/** A pitch that the tuner aims at: what it is called, and its MIDI number (69 is A4, 60 is C4). */
export type TunerNote = {
  readonly name: string
  readonly midiNumber: number
}

/** The note that a label such as "Eb2" or "G4 (5th)" names. */
export function tunerNote(name: string): TunerNote {
  const [, note, octave] = /^([A-G][#b]?)(\d)/.exec(name)!
  return { name, midiNumber: 12 * (Number(octave) + 1) + notePitchClass(note!) }
}

export function nearestChromaticNote(frequency: number, referenceA4: number): TunerNote {
  const midiNumber = midiNoteForFrequency(frequency, referenceA4)
  return { name: noteNameForMidi(midiNumber), midiNumber }
}

function midiNoteForFrequency(frequency: number, referenceA4: number): number {
  return Math.round(12 * Math.log2(frequency / referenceA4) + 69)
}

export function frequencyOfMidiNote(midiNumber: number, referenceA4: number): number {
  return referenceA4 * 2 ** ((midiNumber - 69) / 12)
}

export function noteNameForMidi(midiNumber: number): string {
  const octave = Math.floor(midiNumber / 12)
  return `${sharpNoteNames[midiNumber - 12 * octave]}${octave - 1}`
}
