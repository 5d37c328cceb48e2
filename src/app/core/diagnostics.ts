import '../model/features.ts'

import { createRunBackgroundTask } from '../../log/core/backgroundTask.ts'
import { createIncidents } from '../../log/core/incidents.ts'
import { createLog } from '../../log/core/log.ts'
import { loadDebugLogSettings } from '../../log/core/logSettings.ts'
import { followRunEnding } from '../../log/core/runEnding.ts'
import { beginSupportSession } from '../../log/core/supportSession.ts'
import { createUncaughtErrors } from '../../log/core/uncaughtErrors.ts'
import { type BuildFacts, buildLabel, distributionChannel } from '../../log/model/buildFacts.ts'
import { describeDevice } from '../../log/model/describeDevice.ts'
import { buildDiagnosticReportHeader } from '../../log/model/diagnosticHeader.ts'
import { sessionId } from '../../log/model/sessionId.ts'
import type { Platform } from '../../platform/platform.ts'
import { openPreferencesStore } from '../../platform/preferencesStore.ts'
import { checkInstallMarker } from './checkInstallMarker.ts'

interface Needs {
  readonly platform: Platform
  readonly appVersion: string
  /** Of the source, where that is known. */
  readonly revision?: string | undefined
  readonly print: (line: string) => void
}

/**
 * The first steps of every start, so that whatever goes wrong after them is known. None of them can end the start:
 * damaged preferences are kept aside, and without a log file or its marks the app runs all the same.
 */
export function openDiagnostics({ platform, appVersion, revision, print }: Needs) {
  const { clock, files, random, system } = platform
  const folder = files.support
  const build: BuildFacts = {
    version: appVersion,
    revision,
    channel: distributionChannel,
    platform: system.platform,
  }
  const appBuildLabel = buildLabel(build)

  const log = createLog({ clock, print, homeFolder: system.homeFolder })
  const store = openPreferencesStore(folder, (message, error) => log.logEventUngated('prefs', message, error))
  loadDebugLogSettings(store, log)
  log.connectAppLog()

  const session = beginSupportSession({
    folder,
    id: sessionId(clock.now(), random.bytes(2)),
    header: buildDiagnosticReportHeader({
      build,
      device: describeDevice(system),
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
    build,
    session,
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
