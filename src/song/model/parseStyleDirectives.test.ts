/*
 * Checks what parseStyleDirectives reads from a text and which directives it takes out. The cases
 * set three kinds apart: style directives, which leave in any case, song facts, which leave on
 * request, and keys or unreadable values, which stay.
 */
import { expect, test } from 'vitest'
import { parseStyleDirectives } from './parseStyleDirectives.ts'
import { defaultSongDisplayStyle } from './songDisplayStyle.ts'

// The first capo counts but the last transposition, and steps are cut to the range -11 to 11.
// Seconds may pass 59: 3:75 is 180 + 75 = 255.
test.each([
  ['{Capo: 3}', { capo: 3 }],
  ['{capo: -1}\n{capo: 4}', { capo: -1 }],
  ['{transpose: +14}', { transposeSteps: 11 }],
  ['{transpose: 2}\n{transpositionLevel: -20}', { transposeSteps: -11 }],
  ['{duration: 3:30}', { durationSeconds: 210 }],
  ['{playtime: 1:02:03}', { durationSeconds: 3723 }],
  ['{playtime: 3:75}', { durationSeconds: 255 }],
])('%s is read, and leaves the text only when asked', (text, fields) => {
  expect(parseStyleDirectives(text)).toMatchObject({ ...fields, text: '' })
  expect(parseStyleDirectives(text, false)).toMatchObject({ ...fields, text, removedDirectives: new Set() })
})

test('a directive is written as songs have it here, whoever wrote it', () => {
  const text =
    '{meta: title Blue}\n{artist Ada}\n{meta ccli 12}\n{comment Slowly: softly}\n{meta:key: G}\n{soc Refrain}\n{a little slower}'
  expect(parseStyleDirectives(text)).toMatchObject({
    text: '{title: Blue}\n{artist: Ada}\n{meta: ccli 12}\n{comment: Slowly: softly}\n{key: G}\n{soc Refrain}\n{a little slower}',
    key: 'G',
  })
})

test('the first key that is not empty counts, and keys stay', () => {
  const text = '{key: }\n{k: A}\n{key: B}'
  expect(parseStyleDirectives(text)).toMatchObject({ key: 'A', text, removedDirectives: new Set() })
})

// `constructor` is a property that plain objects inherit, so a lookup by directive name must not
// find it. The last row lacks its closing brace.
test.each([
  '{duration: abc}',
  '{capo: two}',
  '{print_chords: maybe}',
  '{constructor: yes}',
  '{font:title,A,1,0,true,true} la',
  '{capo: 3',
])('%s stays as it is', (text) => {
  expect(parseStyleDirectives(text)).toMatchObject({
    text,
    displayStyle: null,
    capo: null,
    durationSeconds: null,
  })
})

test.each([
  ['{linespace: 4}', { lineSpacing: 1.2 }],
  ['{linespace: 100}', { lineSpacing: 3 }],
  ['{print_chords: No}', { showChords: false }],
  ['{print_bemol: yes}', { useFlatNotation: true }],
  ['{font:comment,system,,0,false,true}', { commentStyle: { fontSize: 14, bold: false, italic: true } }],
  [
    '{font:lyric,Georgia,18,0,true,false}',
    Object.fromEntries(
      ['verseStyle', 'preChorusStyle', 'bridgeStyle'].map((block) => [
        block,
        { fontFamily: 'Georgia', fontSize: 18, bold: true, italic: false },
      ]),
    ),
  ],
])('%s changes the style', (text, style) => {
  // The text is empty although stripping is off: that flag does not protect style directives.
  expect(parseStyleDirectives(text, false)).toMatchObject({ text: '', displayStyle: style })
})

test('what has no meaning here leaves the text and changes nothing', () => {
  // Lines emptied by removal disappear, while the line that was blank from the start stays, which
  // leaves the line break before `la la`.
  const text =
    '{color: red,1,2,3,4}\n\n{linespace: x}{botton_margin: 5}\nla {chordChartSize: 2}la\n{font:footer,A,1,0,true,true}\n'
  expect(parseStyleDirectives(text)).toMatchObject({ text: '\nla la', displayStyle: null })
})

test('changes add up on the given style', () => {
  // The scale of 2 must survive both changes, so the second one builds on the result of the first.
  const base = { ...defaultSongDisplayStyle, scale: 2 }
  const { displayStyle } = parseStyleDirectives('{print_major: no}\n{linespace: 0}', true, base)
  expect(displayStyle).toEqual({ ...base, showMajorSymbol: false, lineSpacing: 1 })
})
