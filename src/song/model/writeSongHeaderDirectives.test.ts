/*
 * Checks that title, artist and album are written into a song's directives by comparing whole
 * texts: short spellings and line ends are kept, absent values change nothing, and a shared line
 * is parted when its directive is replaced.
 */
import { expect, test } from 'vitest'
import { writeSongHeaderDirectives } from './writeSongHeaderDirectives.ts'

test.each([
  [{ title: 'New' }, '{artist: B}\n{t: Old}\r\nla', '{artist: B}\n{t: New}\r\nla'],
  [{ title: ' Two\r\n lines {x} ' }, 'la', '{title: Two lines x}\nla'],
  [{ artist: 'B', album: 'C' }, 'la', '{artist: B}\n{album: C}\nla'],
  [{ artist: 'B', album: 'C' }, '{title: A}\nla', '{title: A}\n{artist: B}\n{album: C}\nla'],
  [{ album: '' }, '{al: C}\nla\n{Album: D}', 'la'],
  [{ title: '' }, 'la', 'la'],
  [{ artist: 'C' }, '{title: A}{artist: B}\nla', '{title: A}\n{artist: C}\nla'],
  [{}, '{title: A}', '{title: A}'],
])('%j written into %j', (values, text, expected) => {
  expect(writeSongHeaderDirectives(text, values)).toBe(expected)
})
