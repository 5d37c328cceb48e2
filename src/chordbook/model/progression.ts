import { chordIntervals } from '../../chords/model/chordQualities.ts'
import { chordSymbolWithBass } from '../../chords/model/chordSymbols.ts'
import { notePitchClass } from '../../chords/model/noteSpelling.ts'
import { estimateKeyFromChords } from '../../song/model/estimateKeyFromChords.ts'
import { clamp } from '../../ui/model/clamp.ts'

export const progressionGenres = ['pop', 'rock', 'blues', 'jazz', 'folk', 'funk', 'country'] as const
export const progressionMoods = ['happy', 'sad', 'powerful', 'dreamy', 'dark', 'uplifting'] as const
export const progressionComplexities = ['simple', 'extended', 'complex'] as const
export const allProgressionSections = ['verse', 'chorus', 'bridge'] as const

export type ProgressionGenre = (typeof progressionGenres)[number]
export type ProgressionMood = (typeof progressionMoods)[number]
export type ProgressionComplexity = (typeof progressionComplexities)[number]
export type ProgressionSection = (typeof allProgressionSections)[number]

export interface ProgressionChord {
  readonly id: string
  readonly root: string
  readonly quality: string
  readonly bass?: string
  readonly section: ProgressionSection
  readonly beats: number
  /** In semitones: keeps the chord near the one before when it is played. */
  readonly octaveShift: number
}

/** The chords of a song that is yet to be written, and how they are drawn. */
export interface ProgressionWorkspace {
  readonly chords: readonly ProgressionChord[]
  readonly tempo: number
  /** The musician set the tempo: no genre changes it. */
  readonly tempoLocked: boolean
  readonly genre: ProgressionGenre
  readonly mood: ProgressionMood
  readonly complexity: ProgressionComplexity
  readonly key: string
  readonly minor: boolean
  /** Without it, every generation draws a key. */
  readonly keyFixed: boolean
  readonly includeChorus: boolean
  readonly includeBridge: boolean
}

export const newProgression: ProgressionWorkspace = {
  chords: [],
  tempo: 100,
  tempoLocked: false,
  genre: 'pop',
  mood: 'happy',
  complexity: 'simple',
  key: 'C',
  minor: false,
  keyFixed: false,
  includeChorus: false,
  includeBridge: false,
}

export const isMinorMood = (mood: ProgressionMood): boolean => ['sad', 'dreamy', 'dark'].includes(mood)

export const progressionSections = ({
  includeChorus,
  includeBridge,
}: ProgressionWorkspace): ProgressionSection[] =>
  allProgressionSections.filter(
    (section) => section === 'verse' || (section === 'chorus' ? includeChorus : includeBridge),
  )

export const progressionChordName = (chord: ProgressionChord): string => chordSymbolWithBass(chord)

/** The key of the chords as a song would have them, again and again: a single round tells less about its tonic. */
export function progressionKey(chords: readonly ProgressionChord[]): string | undefined {
  const names = chords.map(progressionChordName)
  return estimateKeyFromChords([names, names, names, names].flat())
}

/** These chords become the section; those of the others stay, in the order of the sections. */
export function replaceSectionChords(
  progression: ProgressionWorkspace,
  section: ProgressionSection,
  chords: readonly ProgressionChord[],
): ProgressionWorkspace {
  return {
    ...progression,
    chords: allProgressionSections.flatMap((each) =>
      each === section
        ? chords.map((chord) => ({ ...chord, section }))
        : progression.chords.filter((chord) => chord.section === each),
    ),
  }
}

export const chordsOfSection = ({ chords }: ProgressionWorkspace, section: ProgressionSection) =>
  chords.filter((chord) => chord.section === section)

/** A section that is left out loses its chords. */
export function includeSection(
  progression: ProgressionWorkspace,
  section: 'chorus' | 'bridge',
  isIncluded: boolean,
): ProgressionWorkspace {
  const changed = { ...progression, [section === 'chorus' ? 'includeChorus' : 'includeBridge']: isIncluded }
  return isIncluded ? changed : replaceSectionChords(changed, section, [])
}

export function moveProgressionChord(
  progression: ProgressionWorkspace,
  section: ProgressionSection,
  id: string,
  to: number,
): ProgressionWorkspace {
  const chords = chordsOfSection(progression, section)
  const chord = chords.find((each) => each.id === id)
  if (!chord) return progression
  const others = chords.filter((each) => each !== chord)
  return replaceSectionChords(progression, section, others.toSpliced(clamp(to, 0, others.length), 0, chord))
}

export function setProgressionChordBeats(
  progression: ProgressionWorkspace,
  id: string,
  beats: number,
): ProgressionWorkspace {
  const change = (chord: ProgressionChord) =>
    chord.id === id ? { ...chord, beats: clamp(beats, 1, 8) } : chord
  return { ...progression, chords: progression.chords.map(change) }
}

const highestNote = 127

/** The chord as it is played: its bass an octave below. */
export function chordMidiNotes({
  root,
  quality,
  bass = '',
  octaveShift = 0,
}: Pick<ProgressionChord, 'root' | 'quality' | 'bass'> & { readonly octaveShift?: number }): number[] {
  const rootPitchClass = notePitchClass(root)
  if (rootPitchClass < 0) return []
  const notes = chordIntervals(quality).map((interval) => rootPitchClass + octaveShift + interval + 48)
  const bassPitchClass = notePitchClass(bass)
  const all = bassPitchClass < 0 ? notes : [bassPitchClass + octaveShift + 36, ...notes]
  return all.map((note) => clamp(note, 0, highestNote))
}
