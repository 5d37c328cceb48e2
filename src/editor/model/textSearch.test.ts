/*
 * Checks how matches are found, selected and replaced, through the search functions that callers
 * use. Two small builders make the search and the selection, and the expected offsets count UTF-16
 * units, as JavaScript strings do.
 */
import { expect, test } from 'vitest'
import { withCaretAt } from './editorValue.ts'
import { isMatchSelected, nextMatch, replaceAllMatches, replaceSelectedMatch } from './textSearch.ts'

const search = (query: string, replacement = '', matchCase = false) => ({ query, replacement, matchCase })
/**
 * The head stands before the anchor, as after selecting from right to left, so the results must
 * not depend on the selection's direction.
 */
const select = (text: string, from: number, to: number) => ({ text, anchor: to, head: from })

// In lower case İ becomes two units, so a lowered copy would give 11 instead of 10. The dot must
// not match "axb" at 4, nor ß the SS at 7.
test.each([
  ['İstanbul, istanbul', 'istanbul', [10, 18]],
  ['a.b axb A.B', 'a.b', [8, 11]],
  ['Straße STRASSE straße', 'STRAßE', [15, 21]],
])('in "%s" the match of "%s" after the first sign is where it stands', (text, query, [from, to]) => {
  expect(nextMatch(search(query), withCaretAt(text, 1), 'forward', false)).toEqual({ from, to })
})

test('the search goes round, both ways, and the selected match is not found again', () => {
  const text = 'la La la'
  const go = (from: number, direction: 'forward' | 'backward', startsOver = false) =>
    nextMatch(search('la'), select(text, from, from + 2), direction, startsOver)?.from
  // From the last match the search starts at 8, finds nothing and begins again at 0.
  expect([go(0, 'forward'), go(3, 'forward'), go(6, 'forward')]).toEqual([3, 6, 0])
  expect([go(6, 'backward'), go(3, 'backward'), go(0, 'backward')]).toEqual([3, 0, 6])
  expect([go(3, 'forward', true), go(3, 'backward', true)]).toEqual([0, 6])
  // With case respected, "La" at 3 is passed over.
  expect(nextMatch(search('la', '', true), select(text, 0, 2), 'forward', false)?.from).toBe(6)
  expect(nextMatch(search('oh'), withCaretAt(text, 0), 'forward', false)).toBeUndefined()
})

test('a sign that fills two places is found backwards too', () => {
  expect(nextMatch(search('🎵'), withCaretAt('🎵 la 🎵', 0), 'backward', true)).toEqual({ from: 6, to: 8 })
})

test('replacing writes exactly what stands in the field', () => {
  const value = select('[G]la [g]la', 0, 3)
  expect(isMatchSelected(search('[g]'), value)).toBe(true)
  expect(isMatchSelected(search('[g]', '', true), value)).toBe(false)
  expect(replaceSelectedMatch(search('[g]', '[$&]'), value)).toEqual(withCaretAt('[$&]la [g]la', 4))
  expect(replaceAllMatches(search('[g]', '$1'), value).text).toBe('$1la $1la')
  // Read as a character class, [a] would match the a in "la". Without a match the very same object
  // comes back, hence toBe.
  expect(replaceAllMatches(search('[a]', 'x'), value)).toBe(value)
})
