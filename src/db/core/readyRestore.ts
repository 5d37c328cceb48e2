import type { BlockingFolder, Files } from '../../platform/files.ts'
import type { Sqlite } from '../../platform/sqlite.ts'
import {
  lastReplaced,
  noteReplaced,
  numberSingleLibrary,
  placeOf,
  type ReplacedLibrary,
  removeEarlierLibrary,
  removeSuperfluousLibraries,
} from './earlierLibraries.ts'
import { isDatabaseCorruptionError } from './findDamage.ts'
import { libraryFile, removeJournals } from './libraryFile.ts'
import type { OpeningNeeds } from './openingNeeds.ts'

/** Where a restore lays out what the app shall hold, in each of its folders, under the names that it is to have. */
export const unfinishedRestore = 'restore_unfinished'

/** The same, whole. As soon as it stands among the documents, the restore is decided. */
const readyRestore = 'restore_ready'

/** The library that is opened next is the one that was laid out. Until this returns nothing has changed. */
export function decideRestore({ documents, support }: Files, present: ReplacedLibrary): void {
  noteReplaced(documents, present)
  for (const { blocking } of [support, documents])
    if (blocking.has(unfinishedRestore)) blocking.rename(unfinishedRestore, readyRestore)
}

/** The library that is opened next is one that a restore has replaced. */
export function decideReturn({ documents, support }: Files, earlier: number, present: ReplacedLibrary): void {
  noteReplaced(documents, { ...present, returnsTo: earlier })
  for (const { blocking } of [support, documents])
    if (blocking.has(placeOf(earlier))) blocking.rename(placeOf(earlier), readyRestore)
}

/**
 * Puts a decided restore in its place, also one that a crash cut short at any point. When something keeps it from that,
 * the old library comes back.
 */
export function takeReadyRestore({ sqlite, files, log }: OpeningNeeds): 'restored' | 'failed' | undefined {
  const folders = [files.documents.blocking, files.support.blocking]
  numberSingleLibrary(files)
  if (!files.documents.blocking.has(readyRestore)) {
    clearUndecided(files)
    return undefined
  }
  const { number, returnsTo } = lastReplaced(files.documents)
  const replaced = placeOf(number)
  try {
    settleJournal(sqlite, files)
    for (const folder of folders)
      for (const name of folder.names(readyRestore).sort()) take(folder, name, replaced)
    forget(files)
  } catch (error) {
    log.logEvent('backup_restore', 'Restored library could not take its place', error)
    for (const folder of folders) putBack(folder, replaced)
    if (returnsTo === undefined) forget(files)
    else keepEarlier(files, returnsTo)
    removeEarlierLibrary(files, number)
    return 'failed'
  }
  log.logEvent('backup_restore', 'Restored library is in its place')
  try {
    removeSuperfluousLibraries(files)
  } catch (error) {
    // The next restore takes them along.
    log.logEvent('backup_restore', 'Earlier libraries not removed', error)
  }
  return 'restored'
}

/** The documents first: without them nothing is decided any more. */
function forget({ documents, support }: Files): void {
  for (const { blocking } of [documents, support]) blocking.remove(readyRestore)
}

function clearUndecided({ documents, support }: Files): void {
  for (const { blocking } of [documents, support]) blocking.remove(unfinishedRestore)
  if (!support.blocking.has(readyRestore)) return
  const { returnsTo } = lastReplaced(documents)
  // A return to an earlier library was cut off.
  if (returnsTo !== undefined && documents.blocking.has(placeOf(returnsTo)))
    support.blocking.rename(readyRestore, placeOf(returnsTo))
  else support.blocking.remove(readyRestore)
}

/** It could not take the library's place, and may the next time. */
function keepEarlier({ documents, support }: Files, number: number): void {
  for (const { blocking } of [documents, support])
    if (blocking.has(readyRestore)) blocking.rename(readyRestore, placeOf(number))
}

function take(folder: BlockingFolder, name: string, replaced: string): void {
  // The newest changes of a damaged library may stand in its journal only.
  const old = name === libraryFile ? [name, `${name}-wal`] : [name]
  for (const one of old) if (folder.has(one)) folder.rename(one, `${replaced}/${one}`)
  if (name === libraryFile) removeJournals(folder)
  folder.rename(`${readyRestore}/${name}`, name)
}

function putBack(folder: BlockingFolder, replaced: string): void {
  for (const name of folder.names(replaced)) {
    if (folder.has(name)) folder.rename(name, `${readyRestore}/${name}`)
    folder.rename(`${replaced}/${name}`, name)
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
