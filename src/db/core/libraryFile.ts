import type { FolderNow } from '../../platform/files.ts'

/** In the documents folder, with its neighbours below the same name. */
export const libraryFile = 'vellario.db'

/** A restored library that waits for the next start. */
export const pendingRestoreFile = `${libraryFile}.restore_pending`

/** Beginning of the names under which damaged files are kept. */
export const quarantinePrefix = `${libraryFile}.corrupt-`

/** A whole library that steps in when the library's file is missing, as it is halfway through a replacement. */
export const spareFile = `${libraryFile}.spare`

/** SQLite would play what is left in these into whatever file stands under the name next. */
export function removeJournals(now: FolderNow): void {
  for (const ending of ['-wal', '-shm', '-journal']) now.remove(libraryFile + ending)
}

/** Ends a replacement, also one that a crash cut short at any point. */
export function settleSpare(now: FolderNow): void {
  if (now.has(libraryFile)) now.remove(spareFile)
  else if (now.has(spareFile)) {
    removeJournals(now)
    now.rename(spareFile, libraryFile)
  }
}
