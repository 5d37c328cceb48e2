/*
 * Taps the left, middle and right of a song, with and without pages; exactly 1/3 across still
 * belongs to the middle.
 */
import { expect, test } from 'vitest'
import { stageTap } from './stageTap.ts'

test.each([
  [0.3, 0.9, 'previousSong', 'previousSong'],
  [1 / 3, 0.2, 'previousPage', 'playPause'],
  [0.5, 0.5, 'nextPage', 'playPause'],
  [0.7, 0.2, 'nextSong', 'nextSong'],
])('a tap at %d across and %d down: %s with pages, %s without', (across, down, paged, scrolling) => {
  expect([stageTap({ across, down }, true), stageTap({ across, down }, false)]).toEqual([paged, scrolling])
})
