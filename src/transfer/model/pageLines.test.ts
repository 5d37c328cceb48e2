import { expect, test } from 'vitest'
import { linesOfPage } from './pageLines.ts'

test('Hebrew stays in the order in which it is read', () => {
  const letters = [...'שלום עולם'].map((text, index) => ({
    text,
    base: 100,
    size: 12,
    left: 500 - 6 * index,
    right: 506 - 6 * index,
  }))
  expect(linesOfPage(letters).map(({ text }) => text)).toEqual(['שלום עולם'])
})
