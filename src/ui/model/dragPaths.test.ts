/*
 * Tries the geometry of edge scrolling and of arrow keys with plain numbers.
 */
import { expect, test } from 'vitest'
import { arrowSteps } from './arrowSteps.ts'
import { edgeScrollSpeed } from './edgeScroll.ts'
import { nextPlace } from './nextPlace.ts'

test('a list scrolls near its ends only, and faster at the very edge', () => {
  expect(edgeScrollSpeed(300, 0, 600)).toBe(0)
  // Speeds towards the start are negative, so the faster one is the lesser: about -810 against
  // -14.
  expect(edgeScrollSpeed(10, 0, 600)).toBeLessThan(edgeScrollSpeed(50, 0, 600))
  expect(edgeScrollSpeed(700, 0, 600)).toBe(edgeScrollSpeed(600, 0, 600))
  expect(edgeScrollSpeed(20, 0, 40)).toBe(0)
})

test('arrow keys lead along a row before they leave it', () => {
  const places = [
    { name: 'same row', centre: { x: 300, y: 10 } },
    { name: 'next row', centre: { x: 100, y: 60 } },
    { name: 'behind', centre: { x: 20, y: 10 } },
  ]
  const from = { x: 90, y: 10 }
  const nextBy = (key: string) => nextPlace(places, from, arrowSteps[key]!)?.name
  // The next row lies 10 ahead but 50 aside, more than twice as far, so it is no candidate.
  expect(nextBy('ArrowRight')).toBe('same row')
  expect(nextBy('ArrowDown')).toBe('next row')
  expect(nextBy('ArrowUp')).toBeUndefined()
})
