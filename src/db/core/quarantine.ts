import type { Clock } from '../../platform/clock.ts'
import type { FolderNow } from '../../platform/files.ts'
import { compactTimestamp } from '../model/compactTimestamp.ts'
import { quarantinePrefix } from './libraryFile.ts'

const keptFiles = 2

/** Sets a damaged file aside, for somebody who may still save something from it. Throws when it cannot be kept. */
export function quarantine(now: FolderNow, clock: Pick<Clock, 'now'>, file: string): void {
  let target = quarantinePrefix + compactTimestamp(clock.now())
  while (now.has(target)) target += '+'
  try {
    now.rename(file, target)
  } catch {
    now.copy(file, target)
    now.remove(file)
  }
  pruneQuarantinedCopies(now)
}

function pruneQuarantinedCopies(now: FolderNow): void {
  try {
    const kept = now.names().filter((name) => name.startsWith(quarantinePrefix))
    kept.sort((a, b) => now.modified(b) - now.modified(a))
    for (const name of kept.slice(keptFiles)) now.remove(name)
  } catch {
    // Too many copies harm nobody.
  }
}
