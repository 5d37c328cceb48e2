import type { FolderNow } from '../../platform/files.ts'

/** In the documents folder, with its neighbours below the same name. */
export const libraryFile = 'vellario.db'

/** A restored library that waits for the next start. */
export const pendingRestoreFile = `${libraryFile}.restore_pending`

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
export function removeJournals(now: FolderNow, file = libraryFile): void {
  for (const ending of journalEndings) now.remove(file + ending)
}

export function removeUnfinished(now: FolderNow): void {
  now.remove(unfinishedFile)
  removeJournals(now, unfinishedFile)
}

/** Ends a replacement, also one that a crash cut short at any point. */
export function settleSpare(now: FolderNow): void {
  if (now.has(libraryFile)) now.remove(spareFile)
  else if (now.has(spareFile)) {
    removeJournals(now)
    now.rename(spareFile, libraryFile)
  }
}
