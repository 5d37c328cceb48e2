/*
 * Fails with the list of catalogue keys for which findTextUses finds no place.
 */
import { expect, test } from 'vitest'
import { findTextUses } from './textUses.ts'

test('nobody translates a text that nothing says', () => {
  const unused = [...findTextUses()].filter(([, uses]) => uses.length === 0).map(([key]) => key)
  expect(unused).toEqual([])
})
