import { spawnSync } from 'node:child_process'
import { closeSync, mkdirSync, openSync } from 'node:fs'
import { fileURLToPath } from 'node:url'

const folder = fileURLToPath(new URL('../.work', import.meta.url))

/**
 * Takes a step of the set-up while no other process does: a start and a test would destroy each other's work.
 *
 * The system holds the lock for as long as anybody has the file open, so one that is killed gives it back. The step
 * hands the file on to the tools that it runs: one that outlives its killed start still keeps others out.
 * Where there is no `flock`, nobody waits.
 */
export function inTurn(step) {
  mkdirSync(folder, { recursive: true })
  const lock = openSync(`${folder}/set-up.lock`, 'w')
  const take = (...options) =>
    spawnSync('flock', [...options, '3'], { stdio: ['ignore', 'ignore', 'ignore', lock] }).status
  try {
    if (take('--nonblock') === 1) {
      console.error('Waiting for another start or test, which is setting up…')
      take()
    }
    return step(lock)
  } finally {
    closeSync(lock)
  }
}
