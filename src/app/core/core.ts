import { computed, effect, signal } from '@preact/signals-core'
import { createAsk } from '../../bridge/core/ask.ts'
import type { Transfers } from '../../bridge/core/transfers.ts'
import { createChords } from '../../chords/core/chords.ts'
import { openLibrary } from '../../db/core/openLibrary.ts'
import { createAppMessages } from '../../l10n/core/appMessages.ts'
import { createLibrary } from '../../library/core/library.ts'
import { createSongSortOrders } from '../../library/core/songSortOrders.ts'
import type { Platform } from '../../platform/platform.ts'
import { createSetlistSortOrder } from '../../setlists/core/setlistSortOrder.ts'
import { createSetlists } from '../../setlists/core/setlists.ts'
import { createSongs } from '../../song/core/songs.ts'
import { createPreferences } from '../../state/core/preferences.ts'
import { mirrorEnrolledPreferences } from '../../sync/core/mirrorEnrolledPreferences.ts'
import { createSongImport } from '../../transfer/core/songImport.ts'
import { createDisplayLayouts } from '../../viewer/core/displayLayouts.ts'
import { buildAppTitle } from '../model/appTitle.ts'
import type { Diagnostics } from './diagnostics.ts'
import { createPageRoad } from './pageRoad.ts'
import type { StartProblem } from './startProblem.ts'

interface Needs {
  readonly appVersion: string
  readonly platform: Platform
  readonly diagnostics: Diagnostics
  readonly transfers: Transfers
}

/**
 * Builds the features in their order and gives each what it needs. What stands under `offered` is what pages see.
 *
 * The start of the app, and what happens when a step fails:
 * 1. diagnostics: preferences, log, how the last run ended. Each step makes do without what it could not get.
 * 2. the library, then the features. The window says what is wrong, and can try again.
 * 3. the post-start tasks below, side by side. The log names the one that failed, and the next start tries again.
 */
export function createCore({ appVersion, platform, diagnostics, transfers }: Needs) {
  const { clock, files, random, sqlite, system, userFolders, workers } = platform
  const { log, store, errors, incidents, runBackgroundTask } = diagnostics

  const {
    db,
    readRecoveryNotice,
    close: closeLibrary,
  } = openLibrary({
    sqlite,
    files,
    clock,
    log,
    captureIncident: incidents.captureIncident,
    reportListenerError: errors.handleCoreError,
  })
  const preferences = createPreferences({ store, log })
  const { uiPreferences } = preferences
  const releaseLogLevel = effect(() =>
    log.changeLogSettings({ currentLogLevel: uiPreferences.value.syncDebugLogLevel }),
  )
  const { appMessages, close: closeMessages } = createAppMessages({
    localeCode: computed(() => uiPreferences.value.localeCode ?? undefined),
    systemLocales: system.locales,
    runBackgroundTask,
  })

  /** What every feature needs that writes into the library. */
  const writing = { db, clock, random, log }

  // Nobody can sign in before there are accounts.
  const signedInUserId = signal<string | undefined>(undefined)
  mirrorEnrolledPreferences({ ...writing, preferences, signedInUserId })
  const chords = createChords({
    ...writing,
    preferences: store,
    signedInUserId,
    capoChartsUseWrittenShape: computed(() => uiPreferences.value.capoChartsUseWrittenShape),
    noteUnreadableData: (place) =>
      log.logEventUngated('data', 'written by a newer version', undefined, { place }),
  })
  const pages = createAsk()

  const setlists = createSetlists({
    ...writing,
    signedInUserId,
    // No device follows a server before there is one.
    receivesOnly: signal(false),
  })

  const library = createLibrary({ ...writing, appMessages, files })
  // The first screen asks for every song. While the window still loads its page, they are read already.
  const dropReading = clock.after(0, () => void library.songRows.peek())

  const offered = {
    app: {
      about: () => ({ title: buildAppTitle('Versaloom', appVersion), version: appVersion }),
      /** What stands in for a core that could not start answers more here. */
      startProblem: (): StartProblem | null => null,
      startAgain: (): boolean => true,
      readRecoveryNotice,
      reportError: errors.handlePageError,
      /** Whoever reads the log later must know what the musician was told. */
      logUserVisibleEvent: (area: string, message: string) =>
        log.logEventUngated('user_visible', `${area}: ${message}`),
      logEssential: log.logEssential,
      logBasic: log.logBasic,
      logAdvanced: log.logAdvanced,
    },
    library,
    preferences,
    sortOrders: { ...createSongSortOrders({ store }), setlists: createSetlistSortOrder({ store }) },
    chords: chords.offered,
    displayLayouts: createDisplayLayouts({ db }),
    songImport: createSongImport({ ...writing, store, transfers, userFolders, workers, uiPreferences }),
    setlists: setlists.offered,
    songs: createSongs({
      ...writing,
      uiPreferences,
      places: {
        // No song is shared with a band before there are bands.
        resolveBandForSongPrefs: () => undefined,
        writeTransposeStepsToTarget: setlists.writeTransposeStepsToTarget,
      },
    }),
  }

  /** Work that may take long begins when the app can be used. */
  const postStartTasks = {
    'chord seed': chords.ensureChordSeed,
  }
  const runPostStartTasks = () => {
    for (const [name, task] of Object.entries(postStartTasks)) runBackgroundTask(task(), name)
  }
  const dropPostStartTasks = clock.after(1000, runPostStartTasks)

  return {
    offered,
    connectPage: createPageRoad({ offered, diagnostics, asked: pages }),

    close: (): void => {
      dropReading()
      dropPostStartTasks()
      releaseLogLevel()
      closeMessages()
      chords.close()
      closeLibrary()
    },
  }
}

export type Core = ReturnType<typeof createCore>
