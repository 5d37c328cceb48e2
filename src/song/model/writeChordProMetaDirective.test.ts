/*
 * Checks how a one-valued directive is set, replaced or removed in a ChordPro text, by comparing
 * whole texts. A table covers plain calls, and the tests below it cover unclosed braces and the
 * two options.
 */
import { expect, test } from 'vitest'
import { writeChordProMetaDirective } from './writeChordProMetaDirective.ts'

// Rows give name, value, text and result. A playtime in seconds takes the shape of the old one:
// 3723 over 0:03:10 has two colons to match, so 3600 + 120 + 3 becomes 1:02:03.
test.each([
  ['key', 'D', 'a\nb\n{K: C} x\nc', 'a\nb\n{key: D} x\nc'],
  ['key', null, '{key: C}\na\n{key: D}', 'a\n{key: D}'],
  ['capo', '2', '{title: X}\n{capo: 1}\na\n{capo: 5}\n', '{capo: 2}\n{title: X}\na\n'],
  ['capo', ' ', '{capo: 1}{capo: 2} {capo: 3}\na\n{CAPO: 4}', 'a\n'],
  ['key', 'D', '{title: A} {k: C}{tempo: 90}\na', '{title: A} {key: D}{tempo: 90}\na'],
  ['capo', null, '{title: A}{capo: 2}\na', '{title: A}\na'],
  ['tempo', '$&', 'a', '{tempo: $&}\na'],
  ['time', '3/4}\n{soc', 'a', '{time: 3/4 soc}\na'],
  ['playtime', '200', '{duration: 3:10}\na', '{duration: 3:20}\na'],
  ['playtime', '3723', '{playtime: 0:03:10}\na', '{playtime: 1:02:03}\na'],
  ['playtime', '200', '{playtime: 190}\n{duration: 4}\na', '{playtime: 200}\na'],
  ['transpose', '1', '{transpositionLevel: 3}\r\na', '{transpose: 1}\na'],
])('%s becomes %s in %j', (name, value, text, expected) => {
  expect(writeChordProMetaDirective(text, name, value)).toBe(expected)
})

test('a value ends with its line, unless a backslash continues it', () => {
  const lyrics = '{capo: 3\nNever lose [A]this\n{soc}'
  expect(writeChordProMetaDirective(lyrics, 'capo', null)).toBe(lyrics)
  // The unclosed key is lyrics too, so a new directive goes on top instead of replacing it.
  expect(writeChordProMetaDirective(`{key: 3\n${lyrics}`, 'key', 'G')).toBe(`{key: G}\n{key: 3\n${lyrics}`)
  expect(writeChordProMetaDirective('{capo: \\\n  3}\nla', 'capo', null)).toBe('la')
})

test('a directive can go below the song, together with those above it', () => {
  const song = '{title: X}\n{key: G}\n\nla'
  expect(writeChordProMetaDirective(song, 'capo', '2', { atEnd: true })).toBe(
    '{title: X}\n\nla\n{key: G}\n{capo: 2}\n',
  )
  expect(writeChordProMetaDirective(song, 'key', 'A', { atEnd: true })).toBe('{title: X}\n\nla\n{key: A}\n')
  // This key already stands after a sung line, so it is replaced where it is.
  expect(writeChordProMetaDirective('la\n{key: G}\nlo', 'key', 'A', { atEnd: true })).toBe('la\n{key: A}\nlo')
})

test('an existing directive can be spared', () => {
  expect(writeChordProMetaDirective('{TEMPO: 90}', 'tempo', '80', { keepExisting: true })).toBe('{TEMPO: 90}')
  // A blank value still removes the directive, since keepExisting only guards against another
  // value.
  expect(writeChordProMetaDirective('{TEMPO: 90}', 'tempo', '', { keepExisting: true })).toBe('')
})
