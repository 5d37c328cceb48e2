import manifest from '../../../package.json' with { type: 'json' }
import { createAsk } from '../../bridge/core/ask.ts'
import { openPageLink } from '../../bridge/core/pageLink.ts'
import { createTransfers } from '../../bridge/core/transfers.ts'
import type { CoreMessage } from '../../bridge/model/protocol.ts'
import { openLibrary } from '../../db/core/openLibrary.ts'
import { createLibrary } from '../../library/core/library.ts'
import { createRunBackgroundTask } from '../../log/core/backgroundTask.ts'
import { createLog } from '../../log/core/log.ts'
import { loadDebugLogSettings } from '../../log/core/logSettings.ts'
import { type CaptureIncident, createUncaughtErrors } from '../../log/core/uncaughtErrors.ts'
import type { Platform } from '../../platform/platform.ts'
import { openPreferencesStore } from '../../state/core/preferencesStore.ts'
import { buildAppTitle } from '../model/appTitle.ts'

const { version } = manifest

/** Builds the features in their order and gives each what it needs. What stands under `offered` is what pages see. */
export function createCore(platform: Platform, print: (line: string) => void) {
  const { clock, files, random, sqlite } = platform

  const log = createLog({ clock, print })
  const preferences = openPreferencesStore(files.support, (message, error) =>
    log.logEventUngated('prefs', message, error),
  )
  loadDebugLogSettings(preferences, log)
  log.connectAppLog()
  const captureIncident: CaptureIncident = (area, message, error, stack) =>
    log.logEventUngated(area, message, error, undefined, stack)
  const errors = createUncaughtErrors({ log, captureIncident })
  const runBackgroundTask = createRunBackgroundTask(log)
  log.logEvent('lifecycle', 'App starting')

  const { db, close: closeLibrary } = openLibrary({
    sqlite,
    files,
    clock,
    log,
    captureIncident,
    reportListenerError: errors.handleCoreError,
  })
  const transfers = createTransfers({ random, folder: files.support })
  const pages = createAsk()

  const offered = {
    app: {
      about: () => ({ title: buildAppTitle('Versaloom', version), version }),
      reportError: errors.handlePageError,
    },
    library: createLibrary({ db }),
  }

  return {
    offered,
    errors,
    transfers,
    runBackgroundTask,

    /** Takes up the road to a page; the answer receives its messages and ends it. */
    connectPage: (send: (message: CoreMessage) => void) => {
      const link = openPageLink({
        offered,
        send,
        toFront: pages.toFront,
        reportFailure: (path, error) => log.logEvent('ui', `call failed: ${path}`, error),
      })
      send({ type: 'hello', run: random.uuid(), version })
      return {
        receive: link.receive,
        close: () => {
          pages.leave(link.answerer)
          link.close()
        },
      }
    },

    close: async (): Promise<void> => {
      errors.startQuitting()
      log.logEvent('lifecycle', 'App closing')
      closeLibrary()
      await preferences.flush()
    },
  }
}

export type Core = ReturnType<typeof createCore>
