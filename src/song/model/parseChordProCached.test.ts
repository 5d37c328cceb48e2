/*
 * Checks that the cache holds 128 texts, drops the one used longest ago and separates both comment
 * modes.
 */
import { expect, onTestFinished, test } from 'vitest'
import { onChordProParsed, parseChordProCached } from './parseChordProCached.ts'

test('the songs opened last are not parsed again', () => {
  let parses = 0
  onChordProParsed(() => parses++)
  onTestFinished(() => onChordProParsed(undefined))
  const open = (number: number) => parseChordProCached(`# song\n${number}`)

  const first = open(0)
  for (let number = 1; number < 128; number++) open(number)
  expect(open(0)).toBe(first)
  expect(parses).toBe(128)

  // Reading 0 again made 1 the oldest entry, so the 129th text pushes out 1, not 0.
  open(128)
  expect(open(0)).toBe(first)
  expect(parses).toBe(129)
  open(1)
  expect(parses).toBe(130)

  expect(parseChordProCached('# song\n0', true)).not.toBe(first)
  expect(parses).toBe(131)
})
