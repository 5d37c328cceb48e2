/*
 * Checks the colouring of song text and the search for unknown directives, which meet in the last
 * test: there an offset marks a directive as unknown.
 */
import { expect, test } from 'vitest'
import { findUnrecognisedDirectives } from './findUnrecognisedDirectives.ts'
import { highlightChordPro } from './highlightChordPro.ts'

/**
 * Writes each highlight as its kind and the text it covers, so a wrong boundary shows up in the
 * string.
 */
const coloured = (text: string, unknown: number[] = []) =>
  highlightChordPro(text, (offset) => unknown.includes(offset)).map(
    ({ from, to, kind }) => `${kind} ${text.slice(from, to)}`,
  )

test.each([
  ['{soc}', ['section {soc}']],
  ['{title: Song}', ['directive {title', 'value : Song}']],
  [
    '{start_of_prechorus}{start_of_pre_chorus}',
    ['directive {start_of_prechorus}', 'section {start_of_pre_chorus}'],
  ],
  ['[Am]la []', ['bracket [', 'chord Am', 'bracket ]', 'bracket [', 'chord ', 'bracket ]']],
  ['# note\n # text', ['remark # note']],
  ['{c: first\nsecond}', ['directive {c', 'value : first\nsecond}']],
  ['{title: first\nsecond}', []],
])('colours %j', (text, expected) => {
  expect(coloured(text)).toEqual(expected)
})

test('directives that are not ours are found, but not while they are being typed', () => {
  // The first brace of the third line has no end, so the search goes on at the next one and takes
  // "a{b}c" whole. The 45 letters are cut to 39 and an ellipsis.
  const text = `{title: A}\n{foo: bar}\n{ {a{b}c}\n{${'x'.repeat(45)}}`
  const found = (cursorLineIndex?: number) =>
    findUnrecognisedDirectives(text, cursorLineIndex).map(({ line, label }) => `${line} ${label}`)
  expect(found()).toEqual(['1 foo', '2 a{b}c', `3 ${'x'.repeat(39)}…`])
  expect(found(1)).toHaveLength(2)
  expect(coloured(text, [text.indexOf('{foo')])).toContain('unknown {foo: bar}')
})
