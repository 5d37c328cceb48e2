import type { FolderNow } from '../../platform/files.ts'
import { compactTimestamp } from '../model/compactTimestamp.ts'
import { quarantinePrefix } from './libraryFile.ts'
import type { OpeningNeeds } from './openingNeeds.ts'
import { countReadableSongs } from './salvageLibrary.ts'

const keptFiles = 2

/**
 * Sets a damaged file aside with its journal, for somebody who may still save something from it, and returns its new
 * name, if there was anything. Throws when it cannot be kept.
 */
export function quarantine(needs: OpeningNeeds, file: string): string | undefined {
  const { now } = needs.files.documents
  const parts = ['', '-wal'].filter((ending) => now.size(file + ending) > 0)
  let target = quarantinePrefix + compactTimestamp(needs.clock.now())
  while (now.has(target) || now.has(`${target}-wal`)) target += '+'
  // The journal last: until the file has moved, it may have to be saved once more, and the newest songs stand there.
  for (const ending of parts) move(now, file + ending, target + ending)
  // An empty one is worth nothing, but keeps the place of what comes next.
  now.remove(file)
  pruneQuarantinedCopies(needs)
  return parts.length ? target : undefined
}

function move(now: FolderNow, from: string, to: string): void {
  try {
    now.rename(from, to)
  } catch {
    now.copy(from, to)
    now.remove(from)
  }
}

/** Keeps the newest ones, and the one that holds the most songs however old it is. */
function pruneQuarantinedCopies(needs: OpeningNeeds): void {
  const { now } = needs.files.documents
  try {
    const names = now.names().filter((name) => name.startsWith(quarantinePrefix))
    const copies = [...new Set(names.map((name) => name.replace(/-wal$/, '')))]
    if (copies.length <= keptFiles) return
    const modified = (name: string) => Math.max(now.modified(name), now.modified(`${name}-wal`))
    const songs = new Map(copies.map((name) => [name, countReadableSongs(needs, name)]))
    copies.sort((a, b) => modified(b) - modified(a))
    const fullest = copies.reduce((a, b) => (songs.get(b)! > songs.get(a)! ? b : a))
    for (const name of copies.slice(keptFiles).filter((name) => name !== fullest))
      for (const ending of ['', '-wal']) now.remove(name + ending)
  } catch {
    // Too many copies harm nobody.
  }
}
