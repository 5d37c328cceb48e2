import type { BlockingFolder } from '../../platform/files.ts'

/** In the documents folder, with its neighbours below the same name. */
export const libraryFile = 'vellario.db'

/** Beginning of the names under which damaged files are kept. */
export const quarantinePrefix = `${libraryFile}.corrupt-`

/** A whole library that steps in when the library's file is missing, as it is halfway through a replacement. */
export const spareFile = `${libraryFile}.spare`

/** A library that is still being written. Nothing ever opens what a crash left of it. */
export const unfinishedFile = `${libraryFile}.unfinished`

/** Stands where the musician had everything deleted: an empty library is then what was wanted. */
export const wipedMarker = 'library_wiped'

const journalEndings = ['-wal', '-shm', '-journal']

/** SQLite would play what is left in these into whatever file stands under the name next. */
export function removeJournals(blocking: BlockingFolder, file = libraryFile): void {
  for (const ending of journalEndings) blocking.remove(file + ending)
}

export function removeUnfinished(blocking: BlockingFolder): void {
  blocking.remove(unfinishedFile)
  removeJournals(blocking, unfinishedFile)
}

/** Ends a replacement, also one that a crash cut short at any point. */
export function settleSpare(blocking: BlockingFolder): void {
  if (blocking.has(libraryFile)) blocking.remove(spareFile)
  else if (blocking.has(spareFile)) {
    removeJournals(blocking)
    blocking.rename(spareFile, libraryFile)
  }
}
