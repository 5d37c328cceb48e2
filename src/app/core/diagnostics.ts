import '../model/features.ts'

import { createRunBackgroundTask } from '../../log/core/backgroundTask.ts'
import { createIncidents } from '../../log/core/incidents.ts'
import { createLog } from '../../log/core/log.ts'
import { loadDebugLogSettings } from '../../log/core/logSettings.ts'
import { followRunEnding } from '../../log/core/runEnding.ts'
import { beginSupportSession, sessionId } from '../../log/core/supportSession.ts'
import { createUncaughtErrors } from '../../log/core/uncaughtErrors.ts'
import { buildDiagnosticReportHeader } from '../../log/model/diagnosticHeader.ts'
import type { Platform } from '../../platform/platform.ts'
import { openPreferencesStore } from '../../platform/preferencesStore.ts'
import { checkInstallMarker } from './checkInstallMarker.ts'

interface Needs {
  readonly platform: Platform
  readonly appVersion: string
  /** The version with the source revision, where that is known. */
  readonly appBuildLabel: string
  readonly print: (line: string) => void
}

/**
 * The first steps of every start, so that whatever goes wrong after them is known. None of them can end the start:
 * damaged preferences are kept aside, and without a log file or its marks the app runs all the same.
 */
export function openDiagnostics({ platform, appVersion, appBuildLabel, print }: Needs) {
  const { clock, files, random, system } = platform
  const folder = files.support

  const log = createLog({ clock, print })
  const store = openPreferencesStore(folder, (message, error) => log.logEventUngated('prefs', message, error))
  loadDebugLogSettings(store, log)
  log.connectAppLog()

  const session = beginSupportSession({
    folder,
    id: sessionId(clock.now(), random.bytes(2)),
    header: buildDiagnosticReportHeader({
      version: appVersion,
      platform: system.platform,
      release: system.release,
      started: clock.now(),
      logLevel: log.logSettings().currentLogLevel,
    }),
    print,
  })
  log.connectSessionLog(session.log)
  checkInstallMarker({ platform, store, session, log })
  const incidents = createIncidents({ log, store, session, appBuildLabel })
  const runEnding = followRunEnding({ folder, log, session, incidents, appBuildLabel })
  const errors = createUncaughtErrors({ log, captureIncident: incidents.captureIncident })
  log.logEvent('lifecycle', 'App starting')

  return {
    appBuildLabel,
    log,
    store,
    errors,
    incidents,
    runEnding,
    runBackgroundTask: createRunBackgroundTask(log),

    /** From now on errors belong to the closing of things. */
    startClosing: (): void => {
      errors.startQuitting()
      runEnding.startClosing()
      log.logEvent('lifecycle', 'App closing')
    },

    close: async (): Promise<void> => {
      // A full disk keeps the last preferences from being stored; the run has ended well all the same.
      await store.flush().finally(runEnding.closed)
    },
  }
}

export type Diagnostics = ReturnType<typeof openDiagnostics>
