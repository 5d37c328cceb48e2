/*
 * Prints the run sheet of a setlist or previews it, and keeps the options for doing so. Both ways
 * pass through layOut, which reads the content here and sends it to a worker as one job. The
 * options signal is filled from the store at creation and changed by setRunSheetOptions; preview
 * and print do not read it but take their options from the caller.
 */
import { type ReadonlySignal, signal } from '@preact/signals-core'
import type { SyncedWriteNeeds } from '../../db/core/writeRowWithChangeLog.ts'
import type { Messages } from '../../l10n/model/messages.ts'
import type { PreferencesStore } from '../../platform/preferencesStore.ts'
import type { UiPreferences } from '../../state/model/uiPreferences.ts'
import { paperFormat } from '../model/pageFormat.ts'
import { parsePrintExportOptions } from '../model/printExportOptions.ts'
import { encodeSetlistPrintOptions, parseSetlistPrintOptions } from '../model/setlistPrintOptions.ts'
import { facesOf } from './printedFaces.ts'
import type { PrintRunSheetJob } from './printRunSheetJob.ts'
import type { PrintShop } from './printShop.ts'
import type { PrintedDocument } from './printSongJob.ts'
import { readRunSheet } from './runSheetContent.ts'
import type { DocumentPreview } from './songPrint.ts'

interface Needs extends PrintShop, Pick<SyncedWriteNeeds, 'db'> {
  readonly store: PreferencesStore
  readonly signedInUserId: ReadonlySignal<string | undefined>
  readonly appMessages: ReadonlySignal<Messages>
  readonly uiPreferences: ReadonlySignal<UiPreferences>
  /** As JSON. They say on which paper. */
  readonly printExportOptions: { peek(): string }
}

/**
 * Saved options are found only under this name, so another name would lose them.
 */
const key = 'setlist_list_print_settings_v1'

/** The order of an evening on paper. */
export function createRunSheetPrint(needs: Needs) {
  const { store, workers, log, clock, fonts, printExportOptions, offerPdf, offerFaces } = needs
  const stored = store.get(key)
  // Parsing and encoding again gives the signal the same form of JSON that setRunSheetOptions
  // writes.
  const options = signal(
    encodeSetlistPrintOptions(parseSetlistPrintOptions(typeof stored === 'string' ? stored : '')),
  )

  const layOut = (
    setlistId: string,
    optionsJson: string,
    as: PrintRunSheetJob['as'],
  ): Promise<PrintedDocument> => {
    const job: PrintRunSheetJob = {
      sheet: readRunSheet(needs, setlistId),
      options: parseSetlistPrintOptions(optionsJson),
      // Always upright, whatever way songs are printed.
      format: paperFormat(parsePrintExportOptions(printExportOptions.peek()).paperSize),
      fonts: fonts(),
      now: clock.now(),
      as,
    }
    return workers.runApart<PrintRunSheetJob, PrintedDocument>('print/core/printRunSheetJob.ts', job)
  }

  return {
    /** As JSON. */
    runSheetOptions: options as ReadonlySignal<string>,

    setRunSheetOptions: async (json: string): Promise<void> => {
      // The signal changes before the store has written, so readers see the new options at once.
      // If writing fails, the promise rejects and the signal keeps them.
      options.value = encodeSetlistPrintOptions(parseSetlistPrintOptions(json))
      await store.set(key, options.value)
    },

    // The parameter hides the signal of the same name: options can be previewed without being
    // saved.
    previewRunSheet: async (setlistId: string, options: string): Promise<DocumentPreview> => {
      const { pdf, ...preview } = await layOut(setlistId, options, 'pages')
      return { ...preview, fonts: offerFaces(facesOf(preview.pages)) }
    },

    /** Returns the address of the PDF file. */
    printRunSheet: async (setlistId: string, options: string): Promise<string> => {
      const { pdf } = await layOut(setlistId, options, 'pdf')
      log.logBasic('pdf_export', 'run sheet', { bytes: pdf!.length })
      return offerPdf(pdf!)
    },
  }
}
