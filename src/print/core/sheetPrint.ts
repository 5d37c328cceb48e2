/*
 * Offers a song that is a sheet as a PDF file. A sheet that already is a PDF is read and handed on
 * unchanged, while a worker makes a document of any other kind. Both ways meet again for the log
 * entry and the offer.
 */
import type { ReadonlySignal } from '@preact/signals-core'
import { selectSongById } from '../../db/core/songRows.ts'
import type { SyncedWriteNeeds } from '../../db/core/writeRowWithChangeLog.ts'
import type { Files } from '../../platform/files.ts'
import { locatePictureLibraries } from '../../sheet/core/printablePicture.ts'
import { parsePrintExportOptions } from '../model/printExportOptions.ts'
import { findSheet } from './bookSongs.ts'
import type { PrintSheetJob } from './printSheetJob.ts'
import type { PrintShop } from './printShop.ts'

interface Needs extends PrintShop, Pick<SyncedWriteNeeds, 'db'> {
  readonly files: Files
  readonly locatePackageFile: (path: string) => string
  readonly printExportOptions: ReadonlySignal<string>
}

/** Songs that are sheets. */
export function createSheetPrint(needs: Needs) {
  const { db, files, locatePackageFile, workers, log, clock, fonts, printExportOptions, offerPdf } = needs
  return {
    /** Returns the address of a PDF file, or null when the sheet is not on this device. */
    printSheetSong: async (songId: string): Promise<string | null> => {
      const song = selectSongById(db, songId)
      const sheet = song && findSheet(files, song)
      // Also covers an id for which no song is found.
      if (!sheet) return null
      // Only the worker uses this job, so the print options have no effect on a sheet that is a
      // PDF.
      const job: PrintSheetJob = {
        location: sheet.location,
        title: song.title,
        options: parsePrintExportOptions(printExportOptions.peek()),
        fonts: fonts(),
        now: clock.now(),
        libraries: locatePictureLibraries(locatePackageFile),
      }
      // A document is printed as it is.
      const pdf = sheet.isPdf
        ? await files.support.read(sheet.path)
        : await workers.runApart<PrintSheetJob, Uint8Array>('print/core/printSheetJob.ts', job)
      // Reading can come back empty although the sheet was found; the caller gets the same null as
      // for a missing one.
      if (!pdf) return null
      log.logBasic('pdf_export', 'sheet', { bytes: pdf.length })
      return offerPdf(pdf)
    },
  }
}
