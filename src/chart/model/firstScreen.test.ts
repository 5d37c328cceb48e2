/*
 * Checks how many lines are kept for a screen of 800 pixels, from a song of five choruses with 30
 * equal lines each. The text goes through the real parser and `songItems`, so the counts depend on
 * the default style and change with its font sizes.
 */
import { expect, test } from 'vitest'
import { parseChordProDocument } from '../../song/model/parseChordProDocument.ts'
import { copySongDisplayStyle, defaultSongDisplayStyle } from '../../song/model/songDisplayStyle.ts'
import { firstScreen } from './firstScreen.ts'
import { songItems } from './songItems.ts'

type StyleChanges = Parameters<typeof copySongDisplayStyle>[1]

const preferences = {
  sourceDrivenSpacing: true,
  showVerseLabel: true,
  numberSectionLabels: true,
  chordNotation: 'western',
} as const

// Half the scale doubles the room, from 21 lines to 42. Half the line spacing gives only 46
// instead of 72, because a line counts as at least 1.1 times its font size.
test.each<[name: string, line: string, style: StyleChanges, lines: number]>([
  ['words', 'Over the water', {}, 36],
  ['chords above them', '[G]Over the [C]water', {}, 21],
  ['chords that are hidden', '[G]Over the [C]water', { showChords: false }, 36],
  ['small letters', '[G]Over the [C]water', { scale: 0.5 }, 42],
  ['lines that stand close', 'Over the water', { lineSpacing: 0.5 }, 46],
])('a screen is filled, and hardly more: %s', (_, line, changes, lines) => {
  const style = copySongDisplayStyle(defaultSongDisplayStyle, changes)
  const text = ['{soc}', ...Array(30).fill(line), '{eoc}'].join('\n')
  const items = songItems(parseChordProDocument(Array(5).fill(text).join('\n')), style, preferences)
  const shown = firstScreen(items, style, 800)
  const shownLines = shown.flatMap((item) =>
    item.type === 'section' && item.body.type === 'lines' ? item.body.lines : [],
  )
  expect(shownLines).toHaveLength(lines)
  // `toBe` asks for the same array, not an equal copy.
  expect(firstScreen(items, style, 10_000)).toBe(items)
})
