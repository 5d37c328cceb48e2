import { type ErrorRecord, toErrorRecord } from '../../bridge/model/errorRecord.ts'
import { libraryFile } from '../../db/core/libraryFile.ts'
import type { PageErrorReport } from '../../log/core/uncaughtErrors.ts'
import type { Platform } from '../../platform/platform.ts'
import { createPreferences } from '../../state/core/preferences.ts'
import type { Diagnostics } from './diagnostics.ts'
import { createPageRoad } from './pageRoad.ts'

export interface StartProblem extends ErrorRecord {
  /** Where the library should be. */
  readonly path: string
}

interface Needs {
  readonly error: unknown
  readonly platform: Pick<Platform, 'files'>
  readonly diagnostics: Diagnostics
  /** Returns whether the app runs now. */
  readonly startAgain: () => Promise<boolean>
}

/** Stands where the core would be when it could not start, so that the window can say why. */
export function createStartProblem({ error, platform, diagnostics, startAgain }: Needs) {
  const { log, store, incidents } = diagnostics
  const isUnreachable = (error as Error).name === 'LibraryUnreachableError'
  if (isUnreachable) log.logEventUngated('db', 'library unreachable — startup notice', error)
  else if ((error as Error).name === 'NewerLibraryError')
    log.logEventUngated('db', 'library of a newer version — startup notice')
  else incidents.captureIncident('bootstrap', 'The core did not start', error, (error as Error).stack, true)

  let attempt: Promise<boolean> | undefined
  const tryAgain = async () => {
    const runs = await startAgain()
    if (runs && isUnreachable) log.logEventUngated('db', 'library reachable again — starting')
    // What failed may be tried once more; what runs must not start a second time for another window.
    if (!runs) attempt = undefined
    return runs
  }

  const offered = {
    app: {
      startProblem: (): StartProblem => ({
        ...toErrorRecord(error),
        path: platform.files.documents.locate(libraryFile),
      }),
      startAgain: () => {
        attempt ??= tryAgain()
        return attempt
      },
      // A window that asks for what only the core has is no further fault.
      reportError: ({ message }: PageErrorReport) => log.logEventUngated('platform', message),
    },
    // Bad news too comes in the musician's language, and dark where the stage is.
    preferences: createPreferences({ store, log }),
  }
  return {
    connectPage: createPageRoad({ offered, diagnostics }),
    close: () => {},
  }
}
