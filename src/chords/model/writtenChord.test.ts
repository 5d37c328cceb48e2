/*
 * Checks that typed chords come back as songs store them. The first test goes round in a circle,
 * from the stored name to the shown one and back; the second covers small letters and stray
 * spaces.
 */
import { expect, test } from 'vitest'
import { chordNameInNamingSystem, chordNotations } from './chordNotation.ts'
import { chordQualities } from './chordQualities.ts'
import { chordRootNames, formatChordSymbol, normalizeChordName } from './chordSymbols.ts'
import { writtenChord } from './writtenChord.ts'

test.each(chordNotations)('a chord that is shown in %s notation can be typed as it is read', (notation) => {
  const wrong = chordRootNames.flatMap((root) =>
    [...chordQualities.keys()]
      .map((quality) => `${formatChordSymbol(root, quality)}/${root}`)
      .filter((chord) => {
        // The root is also the bass note, so both sides of the slash are converted.
        const typed = writtenChord(chordNameInNamingSystem(chord, notation), notation)
        return JSON.stringify(normalizeChordName(typed)) !== JSON.stringify(normalizeChordName(chord))
      }),
  )
  // Collecting the failures first lets one run list them all.
  expect(wrong).toEqual([])
})

test('small letters will do', () => {
  expect(writtenChord(' f#m7/c# ', 'western')).toBe('F#m7/C#')
  // "h7" becomes "H7", then "B7".
  expect(writtenChord('h7', 'german')).toBe('B7')
  expect(writtenChord('sol7', 'latin')).toBe('G7')
})
