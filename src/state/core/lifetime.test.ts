/*
 * Drives a lifetime with a clock moved by hand and checks the order in which tasks and releases
 * report.
 */
import { expect, test } from 'vitest'
import { createHandClock } from '../../platform/memory/clock.ts'
import { createLifetime } from './lifetime.ts'

test('tasks begin when the app can be used, and what was made last is released first, whatever fails', async () => {
  const clock = createHandClock(0)
  const told: string[] = []
  const runBackgroundTask = (task: Promise<unknown>, name: string) =>
    void task.catch((error) => told.push(`${name}: ${error.message}`))
  const { afterStart, onClose, close } = createLifetime({ clock, runBackgroundTask })
  onClose(() => told.push('library'))
  onClose(() => {
    throw new Error('stuck')
  })
  onClose(() => told.push('songs'))
  afterStart('seed', () => {
    throw new Error('no seed')
  })
  afterStart('read', async () => told.push('read'))
  expect(told).toEqual([])
  clock.advance(1000)
  // The failure of seed is told in a microtask, after read has pushed its name in the timer
  // itself.
  await Promise.resolve()
  expect(told).toEqual(['read', 'seed: no seed'])

  afterStart('late', async () => told.push('late'))
  expect(close).toThrow('stuck')
  // close has released the timer of late, so its task does not begin even now.
  clock.advance(1000)
  expect(told.slice(2)).toEqual(['songs', 'library'])
})
