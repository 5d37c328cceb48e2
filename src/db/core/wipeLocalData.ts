import { classifyErrorKind } from '../../log/model/errorKind.ts'
import type { Clock } from '../../platform/clock.ts'
import type { BlockingFolder } from '../../platform/files.ts'
import { libraryFile, wipedMarker } from './libraryFile.ts'
import { type ResetNeeds, sweepPreferences, wipeAssetCaches } from './resetLocalState.ts'

interface Needs extends ResetNeeds {
  readonly clock: Pick<Clock, 'after'>
  /** Ends the session at the server too. It may take its time or fail: the wipe goes on. */
  readonly signOut: () => Promise<void>
  readonly closeLibrary: () => void
}

const longestSignOut = 3000

/**
 * Removes all that the user keeps on this device. Whatever comes of it, the library is closed afterwards, and the core
 * must be started anew. Fails when the library, or something that would bring it back, is still there.
 */
export async function wipeLocalData(needs: Needs): Promise<void> {
  const { files, log } = needs
  const enter = (phase: string) => log.logBasic('maintenance', 'wipe_db', { phase })
  try {
    enter('start')
    await endSession(needs)
    enter('closing_db')
    needs.closeLibrary()
    enter('deleting_files')
    files.support.blocking.write(wipedMarker, '')
    deleteDatabaseFiles(files.documents.blocking)
    enter('resetting_prefs')
    await sweepPreferences(needs, { keepSession: false })
    await wipeAssetCaches(needs, { includeLibraryContent: true })
    log.logBasic('maintenance', 'wipe_db', { ok: true })
  } catch (error) {
    log.logBasic('maintenance', 'wipe_db', { ok: false, kind: classifyErrorKind(error) })
    throw error
  }
}

async function endSession({ clock, log, signOut }: Needs): Promise<void> {
  let release = () => {}
  const timeout = new Promise((_, reject) => {
    release = clock.after(longestSignOut, () => reject(new Error('timeout')))
  })
  try {
    await Promise.race([signOut(), timeout])
    log.logBasic('maintenance', 'wipe_db', { phase: 'signout_ok' })
  } catch (error) {
    log.logBasic('maintenance', 'wipe_db_signout_failed', { kind: classifyErrorKind(error) })
  } finally {
    release()
  }
}

/** Takes along what stands beside the library: a waiting restore or a damaged copy would bring its songs back. */
function deleteDatabaseFiles(blocking: BlockingFolder): void {
  const remaining = () => blocking.names().filter((name) => name.startsWith(libraryFile))
  let failure: unknown
  for (const name of remaining()) {
    try {
      blocking.remove(name)
    } catch (error) {
      failure = error
    }
  }
  if (remaining().length) throw new Error(`Still there: ${remaining().join(', ')}`, { cause: failure })
}
