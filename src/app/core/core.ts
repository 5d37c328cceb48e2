import { computed, effect } from '@preact/signals-core'
import { createAccount } from '../../account/core/account.ts'
import { createAudio } from '../../audio/core/audio.ts'
import { createBackup } from '../../backup/core/backup.ts'
import { createBands } from '../../bands/core/bands.ts'
import { createAsk } from '../../bridge/core/ask.ts'
import type { Transfers } from '../../bridge/core/transfers.ts'
import { createChords } from '../../chords/core/chords.ts'
import { checkLibrary } from '../../db/core/checkLibrary.ts'
import { dropOutboxTexts } from '../../db/core/dropOutboxTexts.ts'
import { openLibrary } from '../../db/core/openLibrary.ts'
import { removeSampleContent } from '../../db/core/removeSampleContent.ts'
import { sweepPreferences } from '../../db/core/resetLocalState.ts'
import { createSafetyCopies } from '../../db/core/safetyCopies.ts'
import { createEditor } from '../../editor/core/editor.ts'
import { createFonts } from '../../fonts/core/fonts.ts'
import { createHelp } from '../../help/core/help.ts'
import { createAppMessages } from '../../l10n/core/appMessages.ts'
import { createLan } from '../../lan/core/lan.ts'
import { createLibrary } from '../../library/core/library.ts'
import { createSongSortOrders } from '../../library/core/songSortOrders.ts'
import { createLive } from '../../live/core/live.ts'
import { createLogAreas } from '../../log/core/logAreas.ts'
import { createDisplayLayouts } from '../../look/core/displayLayouts.ts'
import { createNews } from '../../news/core/news.ts'
import { createNotes } from '../../notes/core/notes.ts'
import { createPeople } from '../../people/core/people.ts'
import type { Platform } from '../../platform/platform.ts'
import { createPrint } from '../../print/core/print.ts'
import { createSetlistSortOrder } from '../../setlists/core/setlistSortOrder.ts'
import { createSetlists } from '../../setlists/core/setlists.ts'
import { createSheets } from '../../sheet/core/sheets.ts'
import { createMakerSite } from '../../site/core/makerSite.ts'
import { createSongs } from '../../song/core/songs.ts'
import { createLights } from '../../stage/core/lights.ts'
import { createOsc } from '../../stage/core/osc.ts'
import { createLifetime } from '../../state/core/lifetime.ts'
import { createPreferences } from '../../state/core/preferences.ts'
import { createSupport } from '../../support/core/support.ts'
import { createUsage } from '../../support/core/usage.ts'
import { mirrorEnrolledPreferences } from '../../sync/core/mirrorEnrolledPreferences.ts'
import { createSheetExchange } from '../../sync/core/sheets/sheetExchange.ts'
import { createSync } from '../../sync/core/sync.ts'
import { createSyncDirection } from '../../sync/core/syncDirection.ts'
import { takePulledPreferences } from '../../sync/core/takePulledPreferences.ts'
import { createNewcomer } from '../../tour/core/newcomer.ts'
import { createSetlistFiles } from '../../transfer/core/setlistFiles.ts'
import { createSongExport } from '../../transfer/core/songExport.ts'
import { createSongImport } from '../../transfer/core/songImport.ts'
import { createTextImport } from '../../transfer/core/textImport.ts'
import { createAppOperations } from './appOperations.ts'
import type { Diagnostics } from './diagnostics.ts'
import { createPageRoad } from './pageRoad.ts'

interface Needs {
  readonly appVersion: string
  readonly platform: Platform
  readonly diagnostics: Diagnostics
  readonly transfers: Transfers
  /** What a check of the library's file has found; without a check it follows beside the open library. */
  readonly damage?: string | null
  /** The library has to be opened once more, which saves what can be read. */
  readonly reportDamage?: (damage: unknown) => void
  /** Closes this core and builds the next one, whose library may be another. */
  readonly startAnew?: () => void
}

/**
 * Builds the features in their order and gives each what it needs. What stands under `offered` is what pages see.
 *
 * The start of the app, and what happens when a step fails:
 * 1. diagnostics: preferences, log, how the last run ended. Each step makes do without what it could not get.
 * 2. the library, then the features. The window says what is wrong, and can try again.
 * 3. what features registered with `afterStart`, side by side.
 */
export function createCore(needs: Needs) {
  const { platform, diagnostics } = needs
  const lifetime = createLifetime({ ...platform, ...diagnostics })
  try {
    return buildFeatures(needs, lifetime)
  } catch (error) {
    // The window can try again, and must not find the library held by what is left of this attempt.
    lifetime.close()
    throw error
  }
}

function buildFeatures(
  { appVersion, platform, diagnostics, transfers, damage, reportDamage, startAnew = () => {} }: Needs,
  { afterStart, onClose, close }: ReturnType<typeof createLifetime>,
) {
  const { clock, files, random, sqlite, system, workers } = platform
  const { appBuildLabel, build, log, store, errors, incidents, session, runBackgroundTask } = diagnostics

  const { db, restore, readRecoveryNotice, ...file } = openLibrary({
    sqlite,
    files,
    clock,
    log,
    captureIncident: incidents.captureIncident,
    reportListenerError: errors.handleCoreError,
    damage,
    reportDamage,
  })
  onClose(file.close)
  afterStart('library check', async () => {
    const found = await checkLibrary(platform)
    if (found) reportDamage?.(found)
  })
  const safetyCopies = createSafetyCopies({ platform, log, reportListenerError: errors.handleCoreError })
  const preferences = createPreferences({ store, log })
  const { uiPreferences } = preferences
  onClose(effect(() => log.changeLogSettings({ currentLogLevel: uiPreferences.value.syncDebugLogLevel })))
  const appMessages = createAppMessages({
    localeCode: computed(() => uiPreferences.value.localeCode ?? undefined),
    systemLocales: system.locales,
    runBackgroundTask,
    onClose,
  })

  const account = createAccount({ ...platform, appVersion, db, log, store, afterStart, onClose })
  const { signedInUserId } = account
  const directions = createSyncDirection({ db, signedInUserId })
  const { receivesOnly } = directions

  /** What many features are made with. Each names in its `Needs` what it takes. */
  const common = {
    db,
    clock,
    random,
    log,
    store,
    uiPreferences,
    appMessages,
    signedInUserId,
    afterStart,
    onClose,
  }

  afterStart('outbox texts', () => dropOutboxTexts(common))
  afterStart('sample content', async () => removeSampleContent(db))
  onClose(mirrorEnrolledPreferences({ ...common, preferences }))
  onClose(takePulledPreferences({ ...common, preferences }))

  const makerSite = createMakerSite(platform)
  const news = createNews({ ...common, ...platform, appVersion, makerSite })
  const { checkServiceGate } = news

  const chords = createChords(common)
  const setlists = createSetlists({ ...common, receivesOnly })
  const displayLayouts = createDisplayLayouts(common)
  const sortOrders = { ...createSongSortOrders({ store }), setlists: createSetlistSortOrder({ store }) }
  const library = createLibrary({
    ...common,
    appBuildLabel,
    files,
    sqlite,
    workers,
    displayLayouts,
    songOrder: sortOrders.library.sortOrder,
  })
  // While the window still loads its page. If it fails, the first screen reads the songs and says what is wrong.
  const readSongs = () => library.readSongsAhead().catch(() => {})
  onClose(clock.after(0, readSongs))

  const songs = createSongs({ ...common, transposeTargets: setlists })
  const fonts = createFonts({ ...common, ...platform, transfers })
  const print = createPrint({
    ...common,
    ...displayLayouts,
    ...fonts,
    platform,
    transfers,
    chords,
  })

  const logAreas = createLogAreas(common)

  // Sheets come through the cloud or from a device nearby, and each way knows what the other has brought.
  const sheetExchange = createSheetExchange({
    ...common,
    ...account,
    files,
    keepsOwnSheet: (songId, sha256) => keepsOwnSheet(songId, sha256),
  })
  const { keepsOwnSheet, ...lan } = createLan({
    ...common,
    ...platform,
    keyring: account.keyring,
    preferences,
    transfers,
    tellSheetArrived: sheetExchange.tellSheetArrived,
  })
  const sync = createSync({
    ...common,
    account,
    checkServiceGate,
    directions,
    safetyCopies,
    system,
    files,
    keepConflictCopy: library.keepConflictCopy,
    exchangeSheets: () =>
      sheetExchange.exchangeSheets({
        sends: !receivesOnly.peek(),
        receives: directions.direction.peek() !== 'sendOnly',
      }),
  })

  const support = createSupport({
    ...common,
    ...platform,
    ...displayLayouts,
    ...fonts.offered,
    ...print,
    account,
    build,
    incidents,
    session,
    transfers,
    runBackgroundTask,
    checkServiceGate,
    syncStatus: sync.offered.status,
  })

  const offered = {
    app: {
      ...createAppOperations({
        ...common,
        build,
        incidents,
        files,
        errors,
        transfers,
        startAnew,
        closeLibrary: file.close,
        signOut: account.signOut,
      }),
      readRecoveryNotice,
    },
    account: account.offered,
    logAreas,
    library,
    preferences: {
      ...preferences,
      /** The app is as on a new device; songs, own tunings, downloaded fonts and the session stay. */
      resetAllUiPreferences: async (): Promise<void> => {
        await print.resetPrintPreferences()
        for (const { resetSortOrder } of Object.values(sortOrders)) await resetSortOrder()
        // What runs must not go on with what is forgotten.
        await logAreas.followAll(true)
        await sweepPreferences({ files, store, log }, { keepSession: true })
        preferences.readAgain()
      },
    },
    sortOrders,
    chords: chords.offered,
    displayLayouts,
    fonts: fonts.offered,
    setlistFiles: createSetlistFiles({ ...common, ...platform, transfers, appVersion }),
    songExport: createSongExport({ ...common, ...platform, transfers, appVersion }),
    songImport: createSongImport({ ...common, ...platform, transfers }),
    textImport: createTextImport({ ...common, ...platform }),
    print,
    audio: createAudio({
      ...common,
      ...platform,
      makerSite,
      transfers,
      receivedRecording: lan.syncedAudioPath,
    }),
    sheets: { ...createSheets({ ...common, ...platform, transfers }), ...sheetExchange.offered },
    news: news.offered,
    notes: createNotes(common),
    osc: createOsc({ ...common, ...platform }),
    lights: createLights({ ...common, ...platform }),
    setlists: setlists.offered,
    backup: createBackup({
      ...common,
      ...chords,
      ...incidents,
      appVersion,
      platform,
      transfers,
      preferences,
      safetyCopies,
      restore,
      startAnew,
    }),
    people: createPeople({
      ...common,
      ...platform,
      ...sheetExchange.offered,
      account,
      build,
      submitSupportReport: support.submitSupportReport,
      checkServiceGate,
      receivesOnly,
    }),
    songs,
    support: support.offered,
    usage: createUsage({ ...common, ...platform, account, build }),
    tour: createNewcomer(common),
    sync: sync.offered,
    live: createLive({ ...common, account, checkServiceGate, sync: sync.offered }),
    bands: createBands({
      ...common,
      account,
      receivesOnly,
      sync: sync.offered,
      tell: sync.tell,
      keepConflictCopy: library.keepConflictCopy,
    }).offered,
    help: createHelp({ ...common, ...platform, makerSite, transfers }),
    lan,
    editor: createEditor({
      ...common,
      folder: files.support,
      songs,
      keepConflictCopy: library.keepConflictCopy,
    }),
  }

  return { offered, connectPage: createPageRoad({ offered, diagnostics, asked: createAsk() }), close }
}

export type Core = ReturnType<typeof createCore>
