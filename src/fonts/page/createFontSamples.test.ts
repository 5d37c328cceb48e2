/*
 * Drives the queue of samples with promises that the test settles by hand, so that it decides when
 * a place becomes free.
 */
import { expect, test } from 'vitest'
import { createFontSamples } from './createFontSamples.ts'

test('three families are fetched at a time, none that has gone by, and none twice', async () => {
  const fetching = new Map<string, (isThere: boolean) => void>()
  const asked: string[] = []
  const samples = createFontSamples((family) => {
    asked.push(family)
    return new Promise((resolve) => fetching.set(family, resolve))
  })
  // `d` is still waiting when its wish is taken back, so `e` gets the next free place.
  const [, , , forgetD] = [...'abcde'].map(samples.want)
  forgetD!()
  expect(asked).toEqual(['a', 'b', 'c'])
  fetching.get('a')!(true)
  fetching.get('b')!(false)
  await expect.poll(() => asked).toEqual(['a', 'b', 'c', 'e'])
  // `b` has failed: it is neither asked for again nor ready.
  samples.want('b')
  expect([asked.length, [...samples.ready.value]]).toEqual([4, ['a']])
})
