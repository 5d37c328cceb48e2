/*
 * Starts twelve processes that all want the same step at once and lets some of them die by SIGKILL
 * while their tool still runs. The lock is passed to the tool as an open file, so it can outlive
 * its taker. Each tool notes when it begins and ends, and the notes show whether two ever
 * overlapped.
 */
import { spawn } from 'node:child_process'
import { once } from 'node:events'
import { appendFileSync, cpSync, mkdtempSync, readFileSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { expect, onTestFinished, test } from 'vitest'

test('a step of the set-up has one taker at a time, also after one was killed with its tool still running', async () => {
  const home = mkdtempSync(join(tmpdir(), 'versaloom-turn-'))
  onTestFinished(() => rmSync(home, { recursive: true }))
  cpSync('scripts/inTurn.mjs', join(home, 'scripts/inTurn.mjs'))
  const told = join(home, 'told')
  appendFileSync(told, '')

  // Each taker runs a tool that works for a moment; with "kill" it ends while the tool goes on.
  const taker = `
    import { spawn, spawnSync } from 'node:child_process'
    import { inTurn } from '${home}/scripts/inTurn.mjs'
    const tool = ['-c', 'echo in >> ${told}; sleep 0.1; echo out >> ${told}']
    inTurn((lock) => {
      const options = { stdio: ['ignore', 'ignore', 'ignore', lock] }
      if (process.argv[1] !== 'kill') return spawnSync('sh', tool, options)
      spawn('sh', tool, options)
      process.kill(process.pid, 'SIGKILL')
    })`
  // The indexes 0, 3, 6 and 9 leave no remainder, so four of the twelve are killed.
  const takers = Array.from({ length: 12 }, (_, index) =>
    spawn('node', ['--input-type=module', '-e', taker, index % 3 ? 'stay' : 'kill'], { stdio: 'ignore' }),
  )
  await Promise.all(takers.map((process) => once(process, 'exit')))
  // The tool of a killed taker may still be working after all exits, hence the poll.
  await expect.poll(() => readFileSync(told, 'utf8')).toBe('in\nout\n'.repeat(12))
})
