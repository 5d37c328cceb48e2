/*
 * Checks how `sendInBatches` cuts, overlaps and stops its batches. The helper `send` starts a run
 * whose batches stay under way until a test resolves or rejects them by their key, such as
 * '0-500'. A test thus decides the order of arrival and compares the keys and progress it
 * collected.
 */
import { expect, test } from 'vitest'
import { sendInBatches } from './sendInBatches.ts'

function send(total: number, weight = 1) {
  const batches = new Map<string, PromiseWithResolvers<void>>()
  const progress: number[] = []
  const cancelling = new AbortController()
  const finished = sendInBatches(
    Array.from({ length: total }, () => weight),
    (start, end) => {
      const batch = Promise.withResolvers<void>()
      batches.set(`${start}-${end}`, batch)
      return batch.promise
    },
    (done) => progress.push(done),
    cancelling.signal,
  )
  return { batches, progress, finished, cancel: () => cancelling.abort() }
}

/**
 * Waits for a later turn of the event loop, when pending promise callbacks have run.
 */
const settle = () => new Promise((resolve) => setImmediate(resolve))

test('four batches travel at once, and the next one follows when one has arrived', async () => {
  const { batches, progress, finished } = send(2100)
  expect([...batches.keys()]).toEqual(['0-500', '500-1000', '1000-1500', '1500-2000'])
  batches.get('500-1000')!.resolve()
  await settle()
  batches.get('2000-2100')!.resolve()
  for (const { resolve } of batches.values()) resolve()
  await finished
  // The short batch arrives second and adds 100 to 500; the three that remain add 500 each.
  expect(progress).toEqual([500, 600, 1100, 1600, 2100])
})

test('large files travel in small batches', () => {
  // Five files of weight 100 reach the limit of 500; the last two travel as a remainder.
  expect([...send(12, 100).batches.keys()]).toEqual(['0-5', '5-10', '10-12'])
})

test.each(['failed', 'cancelled'])('once it has %s, no batch is sent or told any more', async (end) => {
  const { batches, progress, finished, cancel } = send(9000)
  if (end === 'failed') {
    batches.get('0-500')!.reject(new Error('gone'))
    await expect(finished).rejects.toThrow('gone')
  } else cancel()
  for (const { resolve } of batches.values()) resolve()
  await settle()
  expect([batches.size, progress]).toEqual([4, []])
})
