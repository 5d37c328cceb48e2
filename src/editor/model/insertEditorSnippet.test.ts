/*
 * Checks what inserting, wrapping and moving do to the text and the selection. Bars in the strings
 * stand for caret and selection, so that a whole EditorValue can be read at a glance: written
 * parses them, and shown prints the result.
 */
import { expect, test } from 'vitest'
import { english } from '../../l10n/model/messages.ts'
import type { EditorValue } from './editorValue.ts'
import { applyPaletteItem, chordNamesInText, insertChord, moveSelectedText } from './insertEditorSnippet.ts'
import { insertItems } from './insertItems.ts'

/** "a|b" has its caret behind the "a"; in "a|b|" the "b" is selected, from its end to its start. */
function written(marked: string): EditorValue {
  const [before = '', selected = '', after] = marked.split('|')
  const from = before.length
  // With a single bar there is no third part, and the value has only a caret. A selection runs
  // backwards here, so code that takes the anchor for its start fails.
  return after === undefined
    ? { text: before + selected, anchor: from, head: from }
    : { text: before + selected + after, anchor: from + selected.length, head: from }
}

/**
 * Shows the head alone; where the anchor matters, the tests compare the value itself.
 */
const shown = ({ text, head }: EditorValue) => `${text.slice(0, head)}|${text.slice(head)}`

const itemCalled = (label: string) => insertItems.find(({ insertLabel }) => insertLabel(english) === label)!

// An item without a wrap label, such as the page break, replaces the selected words. The others
// enclose them, and metadata moves to a new line first unless it is already at the start of one.
test.each([
  ['La |la', 'Chord', 'La [|]la'],
  ['La |la', 'song title', 'La \n{t:|}la'],
  ['La\n|la', 'song title', 'La\n{t:|}la'],
  ['|', 'new chorus', '{soc}\n|\n{eoc}'],
  ['|', 'new custom block', '{start_of_block: |}\n\n{end_of_block}'],
  ['|', 'intro marker', '{intro}|'],
  ['|G7|la', 'Chord', '[G7]|la'],
  ['[|G7|]la', 'Chord', '[G7]|la'],
  ['[|]la', 'Chord', '[|]la'],
  ['[G|7]la', 'Chord', '[G7|]la'],
  ['Oh |Amazing Grace|', 'song title', 'Oh \n{t: Amazing Grace}|'],
  ['|La la|', 'new verse', '{sov}La la{eov}|'],
  ['|La la|', 'new custom block', '{start_of_block: }\nLa la\n{end_of_block}|'],
  ['|La|', 'page break', '{np}|'],
])('into "%s", "%s" gives "%s"', (before, label, after) => {
  expect(shown(applyPaletteItem(written(before), itemCalled(label), 'short'))).toBe(after)
})

test('long directives are a matter of taste, and chords of the song are at hand', () => {
  const chorus = applyPaletteItem(written('|'), itemCalled('new chorus'), 'long')
  expect(shown(chorus)).toBe('{start_of_chorus}\n|\n{end_of_chorus}')
  // "[ ]" is dropped because nothing is left after trimming, and "[ G ]" counts as the G found
  // before.
  expect(chordNamesInText('[G]a [Am] [ ] [] [ G ]')).toEqual(['G', 'Am'])
  expect(shown(insertChord(written('Oh |la| la'), 'Am'))).toBe('Oh [Am]| la')
  expect(shown(insertChord(written('Oh [|G7|]la'), 'Am'))).toBe('Oh [Am]|la')
  for (const inside of ['Oh [G|7]la', 'Oh [|G7]la', 'Oh [G7|]la', 'Oh [G|7|]la'])
    expect(shown(insertChord(written(inside), 'Am')), inside).toBe('Oh [Am]|la')
  // A caret that touches a bracket from outside is not in the chord, and a line break ends the
  // search for one.
  for (const outside of ['|[G7]la', '[G7]|la', '[C]a|a[G]', '[C|\n]'])
    expect(shown(insertChord(written(outside), 'Am')), outside).toBe(outside.replace('|', '[Am]|'))
})

test('selected words move to where they are dropped, and stay selected', () => {
  const value = { text: 'abcdefghijklm', anchor: 3, head: 0 }
  // Cutting "abc" out before the target moves it from 10 to 7.
  expect(moveSelectedText(value, 10)).toEqual({ text: 'defghijabcklm', anchor: 7, head: 10 })
  expect(moveSelectedText({ ...value, anchor: 7, head: 10 }, 3)).toMatchObject({ text: 'abchijdefgklm' })
  // Both edges of the selection count as its own place.
  expect([0, 2, 3].map((target) => moveSelectedText(value, target))).toEqual([
    undefined,
    undefined,
    undefined,
  ])
})
