import { isChordWord } from '../../chords/model/chordWord.ts'

/** A song that writes H for B means a B flat by its B. Written Bb, nobody takes it for the other. */
export function spellGermanChords(text: string, isKnownAsGerman = false): string {
  const chords = /\[([^[\]\n]+)\]/g
  const isGerman =
    isKnownAsGerman ||
    text.matchAll(chords).some(([, chord]) => /^\s*H/.test(chord!) && isChordWord(chord!.trim()))
  if (!isGerman) return text
  return text.replace(chords, (bracket) =>
    bracket.replace(/(?<=[[\s/(-])B(?![b♭#♯])[^\s/\]]*/g, (chord) =>
      isChordWord(chord) ? `Bb${chord.slice(1)}` : chord,
    ),
  )
}
