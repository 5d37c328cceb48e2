/*
 * Checks line breaking and the choice of wording with a made-up font.
 */
import { expect, test } from 'vitest'
import { chooseFittedCandidate, linesNeeded } from './chooseFittedCandidate.ts'

/**
 * Every character is 10 wide, a space and a soft hyphen too.
 */
const tenEach = (text: string) => text.length * 10

// A space at the end of a line takes no room, so "Auto scroll " still fits in 110.
test.each([
  ['Auto scroll', 110, 1],
  ['Auto scroll', 109, 2],
  ['Auto scroll ', 110, 1],
  ['Auto-scroll', 60, 2],
  ['Silben\u00adtrennung', 100, 2],
  ['歌詞を表示', 30, 2],
  ['Scrollgeschwindigkeit', 200, Number.POSITIVE_INFINITY],
  ['120000', 50, Number.POSITIVE_INFINITY],
])('%s in %i needs %d lines', (text, width, lines) => {
  expect(linesNeeded(text, width, tenEach)).toBe(lines)
})

test('shows the longest wording that fits, and a too long word smaller', () => {
  const wordings = ['Scroll speed of this song', 'Scroll speed', 'Speed']
  const fitIn = (width: number, lines: number) => chooseFittedCandidate(wordings, width, lines, tenEach)
  expect(fitIn(130, 1)).toEqual({ text: 'Scroll speed', lines: 1, scale: 1 })
  expect(fitIn(130, 2)).toEqual({ text: 'Scroll speed of this song', lines: 2, scale: 1 })
  expect(fitIn(20, 1)).toEqual({ text: 'Speed', lines: 1, scale: 1 })
  // "Speed" is 50 wide: 40 / 50 gives 0.8, while 20 / 50 falls below 0.7 and leaves it unscaled on
  // one line.
  expect(fitIn(40, 2)).toEqual({ text: 'Speed', lines: 2, scale: 0.8 })
  expect(fitIn(20, 2)).toEqual({ text: 'Speed', lines: 1, scale: 1 })
  expect(chooseFittedCandidate(wordings, Number.POSITIVE_INFINITY, 1, tenEach).text).toBe(wordings[0])
})
