/*
 * Checks the reading and writing of header directives against texts put together at random from
 * whole and broken pieces. The properties compare what is read before and after a write, and the
 * last test runs the same functions over very long repetitive texts. The fixed seed makes a
 * failure come back on the next run.
 */
import fc from 'fast-check'
import { expect, test } from 'vitest'
import { fieldDirectiveNames, findFieldDirective } from './fieldDirective.ts'
import { parseStyleDirectives } from './parseStyleDirectives.ts'
import { readHeaderDirectives } from './readHeaderDirectives.ts'
import { writeChordProMetaDirective } from './writeChordProMetaDirective.ts'
import { writeSongHeaderDirectives } from './writeSongHeaderDirectives.ts'

/**
 * Unclosed braces, trailing backslashes and both kinds of line ending are here so that joined
 * pieces form directives that run into one another. The repeated line break makes it come up more
 * often.
 */
const pieces = [
  ...fieldDirectiveNames.map((name) => `{${name}: 3}\n`),
  '{k: G}\n',
  '{Duration: 3:10}\r\n',
  '{title: A}\n',
  '{t: \\',
  '{a: B}\n',
  '{soc}\n',
  '{capo: 4\n',
  '{key:\n',
  '[Am]la la',
  '# remark',
  '}',
  '{',
  '\\',
  ' ',
  '\n',
  '\n',
  '\n',
  '\r\n',
]
const songText = fc.array(fc.constantFrom(...pieces), { maxLength: 30 }).map((parts) => parts.join(''))
/**
 * One value per field name in the order of fieldDirectiveNames, undefined where the text has none,
 * so an index in one list fits the other.
 */
const valuesOf = (text: string) => fieldDirectiveNames.map((name) => findFieldDirective(text, name)?.value)

test('a directive that is written reads back, and nothing else has changed', () => {
  fc.assert(
    fc.property(songText, fc.constantFrom(...fieldDirectiveNames), fc.boolean(), (text, name, atEnd) => {
      const written = writeChordProMetaDirective(text, name, '7', { atEnd })
      // The entry of the written field is taken from the result itself, so this comparison is
      // about the other fields; the next expectation checks the written one.
      const expected = valuesOf(text)
      expected[fieldDirectiveNames.indexOf(name)] = valuesOf(written)[fieldDirectiveNames.indexOf(name)]
      expect(valuesOf(written)).toEqual(expected)
      // A field may write 7 as a time, so 0:07 and 0:00:07 pass too.
      expect(findFieldDirective(written, name)?.value).toMatch(/^(?:0:0?)?(?:0:0)?7$/)
      if (!atEnd) {
        // Null removes the directive. Removing it after a write must give the same text as
        // removing it from the original, so the write leaves no trace of its own.
        expect(writeChordProMetaDirective(written, name, null)).toBe(
          writeChordProMetaDirective(text, name, null),
        )
      }
    }),
    { seed: 5, numRuns: 2000 },
  )
})

test('writing a title touches no other line, and writing it again nothing', () => {
  fc.assert(
    fc.property(songText, fc.string(), (text, title) => {
      // The x keeps the title from being empty or blank, whatever fast-check makes up.
      const written = writeSongHeaderDirectives(text, { title: `x${title}` })
      const changed = written.split('\n').filter((line) => !text.includes(line))
      expect(changed.length).toBeLessThanOrEqual(1)
      expect(writeSongHeaderDirectives(written, { title: `x${title}` })).toBe(written)
    }),
    { seed: 5, numRuns: 2000 },
  )
})

test('long runs of anything take no more than linear work', () => {
  for (const piece of [
    '{',
    '}',
    '\\',
    '{capo:',
    '{capo: \\\n',
    '{title',
    ' ',
    '{key: 1}',
    '{key: 1}\n',
    '\n',
    '{x:{',
  ]) {
    // About 100,000 characters of each piece; repeat rounds a broken count down. Nothing is
    // expected of the results, so slow work can show only in the time that the test takes.
    const text = piece.repeat(100_000 / piece.length)
    parseStyleDirectives(text)
    readHeaderDirectives(text)
    writeSongHeaderDirectives(text, { title: 'A' })
    for (const name of ['key', 'capo']) writeChordProMetaDirective(text, name, '2', { atEnd: true })
  }
})
