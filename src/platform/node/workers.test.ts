import { mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join, relative } from 'node:path'
import { expect, onTestFinished, test } from 'vitest'
import { createNodeWorkers } from './workers.ts'

// The trap goes off right after the answer, before the thread can take another job.
const job = `
const trap = (steps) => queueMicrotask(() => {
  if (steps === 0) throw new Error('Trap')
  trap(steps - 1)
})
export function run(input) {
  if (input === 'end') process.exit(0)
  if (input === 'leave a trap') trap(20)
  if (input === 'fail') throw Object.assign(new Error('No such song'), { name: 'SongError', code: 'missing' })
  return input
}`

test('whatever a job does to its thread, each one is answered and the next ones run', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'versaloom-job-'))
  writeFileSync(join(folder, 'job.mjs'), job)
  const workers = createNodeWorkers()
  onTestFinished(async () => {
    await workers.close()
    rmSync(folder, { recursive: true })
  })
  const module = relative(join(import.meta.dirname, '../..'), join(folder, 'job.mjs'))
  const run = (input: unknown) => workers.run(module, input)

  await expect(run('fail')).rejects.toMatchObject({ name: 'SongError', code: 'missing' })
  await expect(run('end')).rejects.toThrow('exited')
  await expect(run(() => 'a function cannot travel')).rejects.toThrow()
  // The end of the thread can be known before its answer.
  await run('leave a trap').catch(() => {})
  const many = Array.from({ length: 20 }, (_, index) => index)
  const answers = await Promise.allSettled(many.map(run))
  expect(answers).toHaveLength(20)
  expect(await Promise.all(many.map(run))).toEqual(many)

  const late = expect(run('late')).rejects.toMatchObject({ name: 'ClosingError' })
  await workers.close()
  await late
  await expect(run('later')).rejects.toMatchObject({ name: 'ClosingError' })
})
