import type { BlockingFolder, Files } from '../../platform/files.ts'
import type { Sqlite } from '../../platform/sqlite.ts'
import { folderBeforeRestore } from '../model/folderBeforeRestore.ts'
import { isDatabaseCorruptionError } from './findDamage.ts'
import { libraryFile, removeJournals } from './libraryFile.ts'
import type { OpeningNeeds } from './openingNeeds.ts'

/** Where a restore lays out what the app shall hold, in each of its folders, under the names that it is to have. */
export const unfinishedRestore = 'restore_unfinished'

/** The same, whole. As soon as it stands among the documents, the restore is decided. */
const readyRestore = 'restore_ready'

/** The library that is opened next is the one that was laid out. Until this returns nothing has changed. */
export function decideRestore({ documents, support }: Files): void {
  for (const { blocking } of [documents, support]) blocking.remove(folderBeforeRestore)
  for (const { blocking } of [support, documents])
    if (blocking.has(unfinishedRestore)) blocking.rename(unfinishedRestore, readyRestore)
}

/** The library that is opened next is the one that the last restore replaced. */
export function decideReturn({ documents, support }: Files): void {
  for (const { blocking } of [support, documents])
    if (blocking.has(folderBeforeRestore)) blocking.rename(folderBeforeRestore, readyRestore)
}

/**
 * Puts a decided restore in its place, also one that a crash cut short at any point. When something keeps it from that,
 * the old library comes back.
 */
export function takeReadyRestore({ sqlite, files, log }: OpeningNeeds): 'restored' | 'failed' | undefined {
  const folders = [files.documents.blocking, files.support.blocking]
  if (!files.documents.blocking.has(readyRestore)) {
    clearUndecided(files)
    return undefined
  }
  try {
    settleJournal(sqlite, files)
    for (const folder of folders) for (const name of folder.names(readyRestore).sort()) take(folder, name)
    forget(files)
    log.logEvent('backup_restore', 'Restored library is in its place')
    return 'restored'
  } catch (error) {
    log.logEvent('backup_restore', 'Restored library could not take its place', error)
    folders.forEach(putBack)
    forget(files)
    return 'failed'
  }
}

/** The documents first: without them nothing is decided any more. */
function forget({ documents, support }: Files): void {
  for (const { blocking } of [documents, support]) blocking.remove(readyRestore)
}

function clearUndecided({ documents, support }: Files): void {
  for (const { blocking } of [documents, support]) blocking.remove(unfinishedRestore)
  if (!support.blocking.has(readyRestore)) return
  // A return to the library before was cut off.
  if (documents.blocking.has(folderBeforeRestore)) support.blocking.rename(readyRestore, folderBeforeRestore)
  else support.blocking.remove(readyRestore)
}

function take(folder: BlockingFolder, name: string): void {
  // The newest changes of a damaged library may stand in its journal only.
  const replaced = name === libraryFile ? [name, `${name}-wal`] : [name]
  for (const old of replaced) if (folder.has(old)) folder.rename(old, `${folderBeforeRestore}/${old}`)
  if (name === libraryFile) removeJournals(folder)
  folder.rename(`${readyRestore}/${name}`, name)
}

function putBack(folder: BlockingFolder): void {
  for (const name of folder.names(folderBeforeRestore)) {
    if (folder.has(name)) folder.rename(name, `${readyRestore}/${name}`)
    folder.rename(`${folderBeforeRestore}/${name}`, name)
  }
}

/**
 * Brings the last writes from the journal into the file, which then can be moved alone. Fails while another process has
 * the library open: what it wrote from then on would go into the old file.
 */
function settleJournal(sqlite: Sqlite, { documents }: Files): void {
  if (!documents.blocking.has(`${readyRestore}/${libraryFile}`) || !documents.blocking.size(libraryFile))
    return
  const connection = sqlite.open(documents.locate(libraryFile))
  try {
    connection.exec('PRAGMA journal_mode = DELETE')
  } catch (error) {
    if (!isDatabaseCorruptionError(error)) throw error
  } finally {
    connection.close()
  }
}
