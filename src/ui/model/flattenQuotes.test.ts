/*
 * Checks that flattenQuotes leaves shallow quotes, lists and rules alone and strips nine or more
 * nested markers.
 */
import { expect, test } from 'vitest'
import { flattenQuotes } from './flattenQuotes.ts'

test('only what lies too deep loses its quotes and lists', () => {
  const usual = '> > said\n\n- one\n  1. two\n----------\n**********'
  expect(flattenQuotes(usual)).toBe(usual)
  expect(flattenQuotes(`Hello\n${'> '.repeat(9)}a\n${'>- 1. '.repeat(5000)}b`)).toBe('Hello\na\nb')
})
