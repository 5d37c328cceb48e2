/*
 * Tests the workers with a job module in a temporary folder, whose input decides whether it
 * answers, loops, fails or breaks its thread. Limits must end a stuck job, and the jobs after a
 * broken thread must still run.
 */
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join, relative } from 'node:path'
import { expect, onTestFinished, test } from 'vitest'
import type { JobLimits } from '../workers.ts'
import { createNodeWorkers } from './workers.ts'

// The trap goes off right after the answer, before the thread can take another job.
const job = `
const trap = (steps) => queueMicrotask(() => {
  if (steps === 0) throw new Error('Trap')
  trap(steps - 1)
})
export function run(input) {
  if (input === 'end') process.exit(0)
  if (input === 'for ever') for (;;);
  if (input === 'leave a trap') trap(20)
  if (input === 'fail') throw Object.assign(new Error('No such song'), { name: 'SongError', code: 'missing' })
  return input
}`

function openWorkers() {
  const folder = mkdtempSync(join(tmpdir(), 'versaloom-job-'))
  writeFileSync(join(folder, 'job.mjs'), job)
  const workers = createNodeWorkers()
  onTestFinished(async () => {
    await workers.close()
    rmSync(folder, { recursive: true })
  })
  // Modules are named relative to the folder two levels up, so this path climbs out of it to the
  // temporary one.
  const module = relative(join(import.meta.dirname, '../..'), join(folder, 'job.mjs'))
  return { workers, run: (input: unknown, limits?: JobLimits) => workers.run(module, input, limits) }
}

test('a job that never ends is ended, by its time or by hand, and holds up no job without limits', async () => {
  const { run } = openWorkers()
  const cancelling = new AbortController()
  // At most four limited jobs run at once, so of these six at least two still wait for a turn, and
  // cancelling must reach them too.
  const forEver = Array.from({ length: 6 }, () =>
    run('for ever', { longest: 1e9, cancelled: cancelling.signal }),
  )
  // Without limits it takes no turn, and the pool has one thread more than limited jobs can fill.
  expect(await run('a print')).toBe('a print')
  cancelling.abort()
  for (const ended of await Promise.allSettled(forEver))
    expect(ended).toMatchObject({ reason: { name: 'AbortError' } })

  await expect(run('for ever', { longest: 300 })).rejects.toMatchObject({ name: 'SlowJobError' })
  expect(await run('a song', { longest: 60_000 })).toBe('a song')
})

test('whatever a job does to its thread, each one is answered and the next ones run', async () => {
  const { workers, run } = openWorkers()
  await expect(run('fail')).rejects.toMatchObject({ name: 'SongError', code: 'missing' })
  await expect(run('end')).rejects.toThrow('exited')
  await expect(run(() => 'a function cannot travel')).rejects.toThrow()
  // The end of the thread can be known before its answer.
  await run('leave a trap').catch(() => {})
  // The trap may still take a thread down, so the first round only has to settle. The second must
  // succeed, with its answers in order.
  const many = Array.from({ length: 20 }, (_, index) => index)
  const answers = await Promise.allSettled(many.map((input) => run(input)))
  expect(answers).toHaveLength(20)
  expect(await Promise.all(many.map((input) => run(input)))).toEqual(many)

  // The expectation is attached before closing, since the job is refused while `close` runs and a
  // rejection without a handler would fail the run.
  const late = expect(run('late')).rejects.toMatchObject({ name: 'ClosingError' })
  await workers.close()
  await late
  await expect(run('later')).rejects.toMatchObject({ name: 'ClosingError' })
})
