import { setTimeout } from 'node:timers/promises'
import type { AppFolder } from '../../platform/files.ts'
import { tryLock } from '../../platform/node/tryLock.ts'
import { isAlive } from './isAlive.ts'
import { type RunRecord, readRunRecord } from './runFile.ts'

const patience = 15_000

/**
 * Makes this process the only core of the library, until it ends, however it ends; or finds the one that runs. A core that is ending gives its place to this one.
 */
export async function takeLibrary(
  support: AppFolder,
): Promise<{ lock: { close(): void } } | { running: RunRecord }> {
  for (const end = performance.now() + patience; performance.now() < end; await setTimeout(50)) {
    const lock = tryLock(support.locate('running.lock'))
    if (lock) return { lock }
    const record = readRunRecord(support)
    // The record of a killed core stays.
    if (record?.pid && isAlive(record.pid) && (await takesWindows(record, support)))
      return { running: record }
  }
  throw new Error('Versaloom is running already but takes no new windows. End it and start again.')
}

/** A busy core may have been told to end and not know it yet. Once it responds it does, and its record says so. */
async function takesWindows({ port, pid }: RunRecord, support: AppFolder): Promise<boolean> {
  try {
    await fetch(`http://127.0.0.1:${port}/`, { method: 'HEAD', signal: AbortSignal.timeout(patience) })
    return readRunRecord(support)?.pid === pid
  } catch {
    return false
  }
}
