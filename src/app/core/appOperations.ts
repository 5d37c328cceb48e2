import type { Transfers } from '../../bridge/core/transfers.ts'
import type { Db } from '../../db/core/db.ts'
import { libraryFile } from '../../db/core/libraryFile.ts'
import { wipeLocalData } from '../../db/core/wipeLocalData.ts'
import type { Clock } from '../../platform/clock.ts'
import type { Files } from '../../platform/files.ts'
import type { PreferencesStore } from '../../platform/preferencesStore.ts'
import { buildAppTitle } from '../model/appTitle.ts'
import type { Diagnostics } from './diagnostics.ts'
import type { StartProblem } from './startProblem.ts'

interface Needs extends Pick<Diagnostics, 'build' | 'errors' | 'incidents' | 'log'> {
  readonly db: Db
  readonly clock: Pick<Clock, 'after'>
  readonly files: Files
  readonly store: PreferencesStore
  readonly transfers: Pick<Transfers, 'expectBody'>
  readonly signOut: () => Promise<void>
  readonly closeLibrary: () => void
  readonly startAnew: () => void
}

/** What pages ask of the app itself and of no feature. */
export function createAppOperations(needs: Needs) {
  const { build, db, files, incidents, log, errors, transfers, startAnew } = needs
  return {
    about: () => ({ ...build, title: buildAppTitle('Versaloom', build.version) }),

    /** `createStartProblem` has more to say here: it stands in for a core that could not start. */
    startProblem: (): StartProblem | null => null,
    startAgain: (): boolean => true,

    /** Returns the name under which a page may send something large. */
    expectBody: transfers.expectBody,

    /** Where the library lies, and how large it is. */
    libraryPlace: db.live(['songs'], () => ({
      path: files.documents.locate(libraryFile),
      bytes: files.documents.blocking.size(libraryFile),
    })),

    /** All that the musician keeps on this device goes. Afterwards the app is as on its first day. */
    wipeLocalData: (): Promise<void> => wipeLocalData(needs).finally(startAnew),

    reportError: errors.handlePageError,
    /** Whoever reads the log later must know what the musician was told. */
    logUserVisibleEvent: (area: string, message: string) =>
      log.logEventUngated('user_visible', `${area}: ${message}`),
    logEssential: log.logEssential,
    logBasic: log.logBasic,
    logAdvanced: log.logAdvanced,

    /** Also what of it waits to be reported. */
    clearLog: async (): Promise<void> => {
      await log.clearDiagnosticsLogs()
      await incidents.clearPendingIncidentPrompt()
    },
  }
}
