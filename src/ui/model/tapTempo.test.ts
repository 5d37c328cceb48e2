/*
 * Feeds tap times through recordTempoTap one by one, as real taps would arrive.
 */
import { expect, test } from 'vitest'
import { recordTempoTap, tempoFromTaps } from './tapTempo.ts'

const tap = (...times: number[]) => tempoFromTaps(times.reduce(recordTempoTap, [] as readonly number[]))

test('taps give a tempo', () => {
  expect(tap(0)).toBeNull()
  expect(tap(0, 500)).toBe(120)
  // The gap of 1000 is more than 175 away from the median of 500 and is left out.
  expect(tap(0, 500, 1000, 2000, 2500, 3000)).toBe(120)
  expect(tap(0, 100)).toBe(300)
})

test('a pause starts a new count, and only the last eight taps count', () => {
  expect(tap(0, 500, 3000)).toBeNull()
  expect(recordTempoTap([1, 2, 3, 4, 5, 6, 7, 8], 9)).toEqual([2, 3, 4, 5, 6, 7, 8, 9])
})
