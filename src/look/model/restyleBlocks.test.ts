/*
 * Checks how a change made to the shared look of several blocks is spread over them, starting from
 * the default style plus one custom block named Solo. Both tests derive an edited look from
 * `before` and compare single blocks of the result.
 */
import { expect, test } from 'vitest'
import { copySongBlockStyleWith } from '../../song/model/songBlockStyle.ts'
import { copySongDisplayStyle, defaultSongDisplayStyle } from '../../song/model/songDisplayStyle.ts'
import { restyleBlocks, sharedBlockStyle } from './restyleBlocks.ts'

/**
 * Its colour and size are its own, so the first test can tell a field that was carried over from
 * one that was kept.
 */
const solo = copySongBlockStyleWith(defaultSongDisplayStyle.verseStyle, { color: 0xff00ff00, fontSize: 20 })
const opening = copySongDisplayStyle(defaultSongDisplayStyle, {
  customBlockStyles: new Map([['Solo', solo]]),
})
const before = sharedBlockStyle(opening)

test('a change of all blocks takes only what differs from the opening, and leaves tabs their font', () => {
  // Only font and size differ from `before`, so the title's bold, the chorus's italic and Solo's
  // colour must survive.
  const now = copySongBlockStyleWith(before, { fontFamily: 'Lato', fontSize: 24 })
  const changed = restyleBlocks(opening, before, now, 'allStyles')
  expect(changed.titleStyle).toMatchObject({ fontFamily: 'Lato', fontSize: 24, bold: true })
  expect(changed.chorusStyle).toMatchObject({ fontFamily: 'Lato', italic: true })
  expect(changed.tabStyle).toMatchObject({ fontFamily: 'Source Code Pro', fontSize: 24 })
  expect(changed.customBlockStyles?.get('Solo')).toMatchObject({ fontFamily: 'Lato', color: 0xff00ff00 })

  // With the size equal to `before` again, only the font still counts as changed, so the title
  // gets its 22 from `opening`.
  const sizeTakenBack = copySongBlockStyleWith(now, { fontSize: before.fontSize })
  expect(restyleBlocks(opening, before, sizeTakenBack, 'allStyles').titleStyle?.fontSize).toBe(22)
})

test('narrowed to the body, titles and chords look as they did', () => {
  const now = copySongBlockStyleWith(before, { color: 0xffff0000 })
  const changed = restyleBlocks(opening, before, now, 'bodyOnly')
  expect(changed.titleStyle).toEqual(opening.titleStyle)
  expect(changed.verseStyle?.color).toBe(0xffff0000)
})
