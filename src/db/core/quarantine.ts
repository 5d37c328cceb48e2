import type { BlockingFolder } from '../../platform/files.ts'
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
  const { blocking } = needs.files.documents
  const parts = ['', '-wal'].filter((ending) => blocking.size(file + ending) > 0)
  let target = quarantinePrefix + compactTimestamp(needs.clock.now())
  while (blocking.has(target) || blocking.has(`${target}-wal`)) target += '+'
  // The journal last: until the file has moved, it may have to be saved once more, and the newest songs stand there.
  for (const ending of parts) move(blocking, file + ending, target + ending)
  // An empty one is worth nothing, but keeps the place of what comes next.
  blocking.remove(file)
  pruneQuarantinedCopies(needs)
  return parts.length ? target : undefined
}

function move(blocking: BlockingFolder, from: string, to: string): void {
  try {
    blocking.rename(from, to)
  } catch {
    blocking.copy(from, to)
    blocking.remove(from)
  }
}

/** Keeps the newest ones, and the one that holds the most songs however old it is. */
function pruneQuarantinedCopies(needs: OpeningNeeds): void {
  const { blocking } = needs.files.documents
  try {
    const names = blocking.names().filter((name) => name.startsWith(quarantinePrefix))
    const copies = [...new Set(names.map((name) => name.replace(/-wal$/, '')))]
    if (copies.length <= keptFiles) return
    const modified = (name: string) => Math.max(blocking.modified(name), blocking.modified(`${name}-wal`))
    const songs = new Map(copies.map((name) => [name, countReadableSongs(needs, name)]))
    copies.sort((a, b) => modified(b) - modified(a))
    const fullest = copies.reduce((a, b) => (songs.get(b)! > songs.get(a)! ? b : a))
    for (const name of copies.slice(keptFiles).filter((name) => name !== fullest))
      for (const ending of ['', '-wal']) blocking.remove(name + ending)
  } catch {
    // Too many copies harm nobody.
  }
}
