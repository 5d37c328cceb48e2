/*
 * Checks transposition with a table of exact texts, then with generated songs, then with long runs
 * of a single piece. The table fixes spelling and spacing, while the generated songs are compared
 * by pitch, where names do not matter.
 */
import fc from 'fast-check'
import { expect, test } from 'vitest'
import { makeSong } from '../../../tests/fixtures/makeSong.ts'
import { secondsOfWork } from '../../../tests/secondsOfWork.ts'
import { normalizeChordName } from '../../chords/model/chordSymbols.ts'
import { notePitchClass, toPitchClass } from '../../chords/model/noteSpelling.ts'
import { songChordOccurrences } from './chordOccurrences.ts'
import { transposeChordProText } from './transposeChordProText.ts'

// Expected texts depend on more than the steps. With [H7] in the song, G up 4 is written H rather
// than B. A barre F at base fret 1 moved down 2 would land on -1, so it goes to fret 11, an octave
// higher. A key that is moved is written anew with one space after the colon, while one that is
// not understood, such as "am", stays exactly as it was.
test.each<[text: string, steps: number, transposed: string]>([
  // Spelled by the key, written or estimated
  ['{key:Am}[Am]la [E7/G#]la', 3, '{key: Cm}[Cm]la [G7/B]la'],
  ['{K: C} [A][F#][Bb][G#]', 3, '{K: Eb} [C][A][Db][B]'],
  ['{keys: C}{key: }{ K : Ebm }{key: C}[Db]', 2, '{keys: C}{key: }{K: Fm}{key: D}[Eb]'],
  ['[C][F][G][C]', 1, '[Db][Gb][Ab][Db]'],
  ['{key: am}[C]', 1, '{key: am}[C#]'],
  ['{ key : Dorian}{key: X}[D]', 2, '{ key : Dorian}{key: X}[E]'],

  // Words stay, chords that cannot be drawn move
  ['[Chorus][Bridge 2][(Coda)][D.S.][Fade out]', 2, '[Chorus][Bridge 2][(Coda)][D.S.][Fade out]'],
  ['[A tempo][A cappella][B part][G riff]', 2, '[A tempo][A cappella][B part][A riff]'],
  ['[Verse/Chorus][C/Bass][*Alto][N.C.][]', 2, '[Verse/Chorus][D/Bass][*Alto][N.C.][]'],
  ['[Cmin7][C7alt][(Am)][Gø7][Csus24][C7xyz]', 2, '[Dmin7][D7alt][(Bm)][Aø7][Dsus24][D7xyz]'],
  ['[C open\n[C]', 2, '[C open\n[D]'],
  ['{key: C\n[C]la\n}', 2, '{key: C\n[D]la\n}'],

  // One bracket, several chords
  [
    '{key: C}[ Am7 ][Em - C][G D/F#][Em-C][(G  D)][C, G][Caddb9][A-7][E-Bass]',
    2,
    '{key: D}[ Bm7 ][F#m - D][A E/G#][F#m-D][(A  E)][D, A][Daddb9][B-7][E-Bass]',
  ],

  // Remarks that end in chords
  [
    '{c: Intro: G  C D (2x)}{ci:Play A}{comment: Tuning: D A D}{c:as [G]}',
    2,
    '{c: Intro: A  D E (2x)}{ci:Play A}{comment: Tuning: D A D}{c:as [A]}',
  ],

  // Signs as the song writes them, and the German H, next to which B is a B flat
  ['{key: B♭}[B♭][F♯m7♭5/E♭][C]', 2, '{key: C}[C][G♯m7♭5/F][D]'],
  ['{key: F}[F][C][B♭]', 3, '{key: Ab}[A♭][E♭][D♭]'],
  ['{key: Em}[Em][H7][B][Hm/F#][Hold]', -5, '{key: Hm}[Hm][F#7][F][F#m/C#][Hold]'],
  ['{key: Hm}[Hm][Em]', 2, '{key: C#m}[C#m][F#m]'],
  ['{key: G}[G][H7][C]', 4, '{key: H}[H][D#7][E]'],

  // Comment blocks are quoted, up to the end of the text when nothing closes them
  [
    '[C]{socm}[C]{key: C}{eocm}[C]{start_of_comment}[C]',
    2,
    '[D]{socm}[C]{key: C}{eocm}[D]{start_of_comment}[C]',
  ],

  // Diagrams slide along the neck unless they have open strings
  ['{chord: [F] base-fret 1 frets 1 3 3 2 1 1}', 2, '{chord: [G] base-fret 3 frets 1 3 3 2 1 1}'],
  ['{chord: [F] base-fret 1 frets 1 3 3 2 1 1}', -2, '{chord: [Eb] base-fret 11 frets 1 3 3 2 1 1}'],
  ['{ Chord:[Bb] frets 1 3 3 2 1 1}', 1, '{ Chord:[B] base-fret 2 frets 1 3 3 2 1 1}'],
  ['{chord: [F] 1 1 3 3 2 1 1}', 2, '{chord: [G] 3 1 3 3 2 1 1}'],
  ['{chord: [Am] frets x 0 2 2 1 0}', 2, '{chord: [Am] frets x 0 2 2 1 0}'],
  ['{chord: [C] keys 0 4 7}{chord: C}', 2, '{chord: [D] keys 0 4 7}{chord: C}'],
  ['{define: [C] frets 1 1}', 2, '{define: [C] frets 1 1}'],

  // Grids
  [
    '{sog}\nA  |: C  G | . | % | x ~ :|: Am/G | | Coda :|  2x \nplain C\n{eog}\n| C |',
    2,
    '{sog}\nA  |: D A | . | % | x ~ :|: Bm/A |  | Coda :| 2x\nplain C\n{eog}\n| C |',
  ],
  [
    '{key: C}{sog}\n| C | [C]\n{socm}| C |{eocm}\n| C |{sog}| C |\n{np}| C |',
    2,
    '{key: D}{sog}\n| D | [D]\n{socm}| C |{eocm}\n| C |{sog}| D |\n{np}| C |',
  ],
])('%j by %i', (text, steps, transposed) => {
  expect(transposeChordProText(text, steps)).toBe(transposed)
})

/** The notes that each chord of a song sounds on, whatever their names. */
function soundingChords(text: string, steps = 0) {
  // Steps are added to the pitch class and wrapped to one octave. A chord without a bass keeps
  // undefined there, so a bass that appears or vanishes fails the comparison.
  const pitch = (note: string | undefined) => note && toPitchClass(notePitchClass(note) + steps)
  return songChordOccurrences(text).map(({ chord }) => {
    const { root, quality, bass } = normalizeChordName(chord)!
    return [pitch(root), quality, pitch(bass)]
  })
}

test('up and down by the same steps gives the same sounding chords', () => {
  fc.assert(
    fc.property(fc.nat(10_000), fc.integer({ min: -14, max: 14 }), (number, steps) => {
      const { chordproText } = makeSong(number)
      const up = transposeChordProText(chordproText, steps)
      // The transposed song must sound like the original with the steps added by plain arithmetic,
      // which does not rely on the spelling code.
      expect(soundingChords(up)).toEqual(soundingChords(chordproText, steps))
      // The way back is compared by sound, not by text, since a chord may return under another
      // name, such as Db for C#.
      expect(soundingChords(transposeChordProText(up, -steps))).toEqual(soundingChords(chordproText))
      // With brackets and the lines that begin with a brace or a bar taken out, what is left is
      // mostly lyrics, and it must be untouched.
      expect(up.replace(/\[.*?\]|^[{|].*$/gm, '')).toBe(chordproText.replace(/\[.*?\]|^[{|].*$/gm, ''))
    }),
    { seed: 5 },
  )
})

// These pieces open something that is never closed, or repeat a mark that the patterns look for. A
// search that ran to the end of the text from each of them would take time that grows with the
// square of the length.
test.each(['{', '[', '{key:C', '{sog}\n', '{socm}\n', '{chord:[', '|', ' '])(
  'a long run of %j is transposed in one pass',
  (piece) => {
    // All runs are about 400,000 characters long, whatever the length of the piece.
    const run = piece.repeat(400_000 / piece.length)
    expect(secondsOfWork(() => transposeChordProText(run, 1))).toBeLessThan(20)
  },
)
