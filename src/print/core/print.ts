/*
 * Joins the parts that print songs, sheets, books and run sheets into one object of functions and
 * signals. The options store and the printed files are made first, since what they return is
 * spread into the needs of functions made after them. The saved layouts share the preferences
 * store with the options, so a reset has to clear both.
 */
import type { ReadonlySignal } from '@preact/signals-core'
import type { Transfers } from '../../bridge/core/transfers.ts'
import type { SyncedWriteNeeds } from '../../db/core/writeRowWithChangeLog.ts'
import type { Messages } from '../../l10n/model/messages.ts'
import type { Log } from '../../log/core/log.ts'
import type { Clock } from '../../platform/clock.ts'
import type { Platform } from '../../platform/platform.ts'
import type { PreferencesStore } from '../../platform/preferencesStore.ts'
import type { Lifetime } from '../../state/core/lifetime.ts'
import type { UiPreferences } from '../../state/model/uiPreferences.ts'
import type { SentPrintSettings } from '../model/songToPrint.ts'
import { createBookLayouts } from './bookLayouts.ts'
import { createBookPrint } from './bookPrint.ts'
import { createPrintedFiles } from './printedFiles.ts'
import type { PrintFonts } from './printFonts.ts'
import { createPrintLayouts } from './printLayouts.ts'
import { createPrintOptions } from './printOptionsStore.ts'
import { createRunSheetPrint } from './runSheetPrint.ts'
import { createSheetPrint } from './sheetPrint.ts'
import { createSongPrint } from './songPrint.ts'
import type { ChordShapes } from './songVoicings.ts'

interface Needs extends SyncedWriteNeeds, Pick<Lifetime, 'onClose'> {
  readonly platform: Pick<Platform, 'files' | 'system' | 'workers' | 'locatePackageFile'>
  readonly clock: Clock
  readonly store: PreferencesStore
  readonly transfers: Transfers
  readonly log: Pick<Log, 'logBasic'>
  readonly chords: ChordShapes
  readonly fonts: () => PrintFonts
  readonly signedInUserId: ReadonlySignal<string | undefined>
  readonly uiPreferences: ReadonlySignal<UiPreferences>
  readonly appMessages: ReadonlySignal<Messages>
  /** The look of songs without one of their own. */
  readonly defaultDisplayStyle: ReadonlySignal<string | null>
}

/** Songs, books and run sheets on paper. Everything is laid out on a thread of its own. */
export function createPrint(needs: Needs) {
  const { chords, uiPreferences, appMessages } = needs
  const { files, system, workers, locatePackageFile } = needs.platform
  // A function and not a value: each call peeks at the present preferences, tunings and language,
  // without subscribing the caller to them.
  const settings = (): SentPrintSettings => ({
    preferences: uiPreferences.peek(),
    customTunings: chords.offered.customChordTunings.peek(),
    locale: appMessages.peek().locale,
  })

  // Only the first locale counts; the paper size of fresh options is chosen from it.
  const options = createPrintOptions({ ...needs, locale: system.locales[0] ?? '' })
  const printedFiles = createPrintedFiles({ ...needs, files })
  const shop = { ...needs, ...printedFiles, files, workers, locatePackageFile, settings }
  // Held back from the result, so that callers can forget the active layouts only through the
  // reset below.
  const { forgetActivePrintLayouts, ...layouts } = createPrintLayouts(needs)
  // Order matters here: the reset below has to follow the spread of options, whose function of the
  // same name it replaces.
  return {
    ...options,
    ...layouts,
    /** Back to what a new device prints with. What the musician has kept under a name stays. */
    resetPrintPreferences: (): Promise<void> => {
      // The options store deletes the stored keys of the active layouts, as they share its prefix,
      // but it can't reach the signal that holds them in memory. Without this call the old layouts
      // would stay active until the app ends.
      forgetActivePrintLayouts()
      return options.resetPrintPreferences()
    },
    ...createBookLayouts({ ...needs, ...options }),
    ...createSongPrint(shop),
    ...createSheetPrint({ ...shop, ...options }),
    ...createBookPrint(shop),
    ...createRunSheetPrint({ ...shop, ...options }),
  }
}
