/*
 * Checks that both ways of writing names lead to the same line: with capo 2, a sounding D and a
 * written C both give shapes of C that sound in D.
 */
import { expect, test } from 'vitest'
import { english } from '../../l10n/model/messages.ts'
import { capoLine } from './capoKeys.ts'

test.each([
  ['D', 2, false, 'Capo 2: shapes of C, sounds in D'],
  ['C', 2, true, 'Capo 2: shapes of C, sounds in D'],
  ['Am', 3, false, 'Capo 3: shapes of F#m, sounds in Am'],
  [undefined, 3, true, 'Capo 3'],
])('%s with capo %s, names are shapes: %s', (name, capo, capoChartsUseWrittenShape, line) => {
  const preferences = { capoChartsUseWrittenShape, chordNotation: 'western' as const }
  expect(capoLine(english, capo, name, preferences)).toBe(line)
})
