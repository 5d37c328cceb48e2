/** Names are 'C', 'F#', 'Bb'; a pitch class counts semitones from C, 0 to 11. */

export const sharpNoteNames = ['C', 'C#', 'D', 'D#', 'E', 'F', 'F#', 'G', 'G#', 'A', 'A#', 'B'] as const
export const flatNoteNames = ['C', 'Db', 'D', 'Eb', 'E', 'F', 'Gb', 'G', 'Ab', 'A', 'Bb', 'B'] as const

const letters = ['C', 'D', 'E', 'F', 'G', 'A', 'B'] as const
const letterPitchClasses = [0, 2, 4, 5, 7, 9, 11] as const

const pitchClasses: ReadonlyMap<string, number> = new Map(
  letters.flatMap((letter, index) => {
    const natural = letterPitchClasses[index]!
    return [
      [letter, natural],
      [`${letter}#`, toPitchClass(natural + 1)],
      [`${letter}b`, toPitchClass(natural - 1)],
    ] as const
  }),
)

/** The pitch class of any count of semitones, also of a negative one. */
export function toPitchClass(semitones: number): number {
  return ((semitones % 12) + 12) % 12
}

/** The name that the app gives a note which a song writes B♭ or, as in Germany, H. */
export const plainNoteName = (note: string) => note.replace('♭', 'b').replace('♯', '#').replace('H', 'B')

/** -1 for a text that is no note name. */
export function notePitchClass(note: string): number {
  return pitchClasses.get(note) ?? -1
}

/** The shorter way from one pitch class to the other: -5 to 6 semitones. */
export function semitonesBetween(from: number, to: number): number {
  const up = toPitchClass(to - from)
  return up > 6 ? up - 12 : up
}

export const chordRootPattern = /^([A-H][#b♯♭]?)(.*)$/

export function chordRootName(text: string): string | undefined {
  const root = chordRootPattern.exec(text.trim())?.[1]
  return root && plainNoteName(root)
}

export function noteLetterIndex(note: string): number {
  return letters.findIndex((letter) => note.startsWith(letter))
}

/** How far a pitch class lies above (or below) a letter, 0 being C; letters may be counted past B. */
export function semitonesFromLetter(letterIndex: number, pitchClass: number): number {
  return semitonesBetween(letterPitchClasses[letterIndex % 7]!, pitchClass)
}

/** The pitch class written on this letter; undefined when that would take two accidentals. */
export function noteNameOnLetter(letterIndex: number, pitchClass: number): string | undefined {
  const accidental = ['b', '', '#'][semitonesFromLetter(letterIndex, pitchClass) + 1]
  return accidental === undefined ? undefined : letters[letterIndex % 7] + accidental
}

/** The five black keys have one name in the chord library: C#, Eb, F#, Ab, Bb. */
const librarySpellings: ReadonlyMap<string, string> = new Map([
  ['A#', 'Bb'],
  ['D#', 'Eb'],
  ['G#', 'Ab'],
  ['Db', 'C#'],
  ['Gb', 'F#'],
])

export function normalizeNoteSpelling(note: string): string {
  return librarySpellings.get(note) ?? note
}

export function libraryNoteName(pitchClass: number): string {
  return normalizeNoteSpelling(sharpNoteNames[toPitchClass(pitchClass)]!)
}

/** The library's name first, then the other name of a black key. */
export function enharmonicSpellings(note: string): string[] {
  const spelling = normalizeNoteSpelling(note)
  const others = [...librarySpellings].filter(([, name]) => name === spelling).map(([other]) => other)
  return [spelling, ...others]
}

/** The shape that a hand with a capo plays for a note, in the library's spelling. */
export function transposeNoteDown(note: string, semitones: number): string {
  const pitchClass = notePitchClass(note)
  if (semitones === 0 || pitchClass < 0) return normalizeNoteSpelling(note)
  return libraryNoteName(pitchClass - semitones)
}
