import { mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { dirname } from 'node:path'
import { fileURLToPath } from 'node:url'

const place = fileURLToPath(new URL('../.work/set-up', import.meta.url))

/** Takes a step of the set-up while no other process does: a start and a test would destroy each other's work. */
export function inTurn(step) {
  mkdirSync(dirname(place), { recursive: true })
  while (!take()) {
    if (isRunning(owner())) Atomics.wait(new Int32Array(new SharedArrayBuffer(4)), 0, 0, 200)
    else rmSync(place, { force: true })
  }
  try {
    return step()
  } finally {
    rmSync(place, { force: true })
  }
}

function take() {
  try {
    writeFileSync(place, String(process.pid), { flag: 'wx' })
    return true
  } catch (error) {
    if (error.code === 'EEXIST') return false
    throw error
  }
}

/** Answers 0, which always runs, for a place that was only just taken or given back. */
function owner() {
  try {
    return Number(readFileSync(place, 'utf8'))
  } catch {
    return 0
  }
}

function isRunning(id) {
  try {
    process.kill(id, 0)
    return true
  } catch (error) {
    return error.code === 'EPERM'
  }
}
