/*
 * Checks which directives survive tidying, what becomes of emptied lines, and that long input is
 * no trouble.
 */
import { expect, test } from 'vitest'
import { tidyChordProLines } from './tidyChordProLines.ts'

test('a tidied text keeps its own directives', () => {
  const text = [
    '{ TITLE : x }{t:x}{al: x}{highlight: x}{footer: x}{verse: x}',
    '{soc}{sov Refrain}{soc\t x}{start_of_prechorus}{socm}{start_of_solo}{eo_riff_2}{sobl: x}{eobl}{intro}{cb}{np}{cb: x}',
    '',
    ' ',
    '{}{ }',
    'a { b',
    'last',
  ]
  // Two things do change: the final line break goes, and the line with a lone space becomes empty.
  expect(tidyChordProLines(`${text.join('\n')}\n`)).toBe(text.join('\n').replace('\n \n', '\n\n'))
})

test('unknown directives go, and so do lines that held nothing else', () => {
  // In the second line a space is left between two dropped directives, which counts as nothing.
  // The unclosed {soc at the end is no group and stays.
  const text =
    'Text {foo: 1}\n{foo: 1} {bar}\n{a{b}c}{title}{x_custom: 1}{start_of_footer}{eof}\n{ {foo} }{soc'
  expect(tidyChordProLines(text)).toBe('Text \n{soc')
})

test('a long run of open braces is tidied in one pass', () => {
  expect(tidyChordProLines('{a'.repeat(200_000))).toHaveLength(400_000)
})
