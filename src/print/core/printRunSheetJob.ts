/*
 * Lays out a run sheet with one typesetter and returns either its pages or a finished PDF. Both
 * ways share the fonts and the layout, and both report missing letters and font families.
 */
import type { JobMachine } from '../../platform/workers.ts'
import { layOutRunSheet, type RunSheet } from '../model/layOutRunSheet.ts'
import type { PageFormat } from '../model/pageFormat.ts'
import type { SetlistPrintOptions } from '../model/setlistPrintOptions.ts'
import { createTypesetter } from '../model/typesetter.ts'
import { openFontBook } from './fontBook.ts'
import { paintPdf } from './paintPdf.ts'
import type { PrintFonts } from './printFonts.ts'
import type { PrintedDocument } from './printSongJob.ts'

export interface PrintRunSheetJob {
  readonly sheet: RunSheet
  readonly options: SetlistPrintOptions
  readonly format: PageFormat
  readonly fonts: PrintFonts
  readonly now: number
  readonly as: 'pages' | 'pdf'
}

export async function run(job: PrintRunSheetJob, machine: JobMachine): Promise<PrintedDocument> {
  const { sheet, options, format } = job
  const fonts = openFontBook(job.fonts, machine)
  // One typesetter serves the whole sheet, so all song titles together are the text it is created
  // with.
  const typesetter = createTypesetter(fonts, sheet.songs.map(({ title }) => title).join(' '))
  const pages = layOutRunSheet({ sheet, options, format, typesetter })
  const { title } = sheet.event
  // Painted only on request; the pages are then returned empty, so a result carries one form or
  // the other.
  const pdf = job.as === 'pdf' ? await paintPdf({ pages, title, fonts, now: new Date(job.now) }) : undefined
  return {
    pages: pdf ? [] : pages,
    pdf,
    missingLetters: typesetter.missingLetters(),
    missingFamilies: await fonts.missingFamilies(),
  }
}
