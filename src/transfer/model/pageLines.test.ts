/*
 * Letters placed by hand on one base go through linesOfPage, and each test expects a single line
 * of text back.
 */
import { expect, test } from 'vitest'
import { linesOfPage } from './pageLines.ts'

test('a hard space without a height leaves its line whole', () => {
  const letters = ['G', '\u00a0', '\u00a0', 'D'].map((text, index) => ({
    text,
    base: 100,
    size: text.trim() ? 12 : 0,
    left: 50 + 8 * index,
    right: 58 + 8 * index,
  }))
  expect(linesOfPage(letters).map(({ text }) => text)).toEqual([expect.stringMatching(/^G +D$/)])
})

test('Hebrew stays in the order in which it is read', () => {
  // Each letter stands left of the one before, so sorting by place would turn the words round.
  const letters = [...'שלום עולם'].map((text, index) => ({
    text,
    base: 100,
    size: 12,
    left: 500 - 6 * index,
    right: 506 - 6 * index,
  }))
  expect(linesOfPage(letters).map(({ text }) => text)).toEqual(['שלום עולם'])
})
