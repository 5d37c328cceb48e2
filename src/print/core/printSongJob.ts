/*
 * Turns one song into finished pages, either as drawing data or as the bytes of a PDF. The job
 * brings its input along as values, and run opens the settings and the fonts from them before the
 * layout can start. Layout gives page bodies, which are then finished one by one and, for a PDF,
 * painted.
 */
import type { JobMachine } from '../../platform/workers.ts'
import type { PrintedPage } from '../model/figure.ts'
import { finishSongPage, layOutSong } from '../model/layOutSong.ts'
import { pageFormatForOptions } from '../model/pageFormat.ts'
import type { PrintExportOptions } from '../model/printExportOptions.ts'
import type { SentPrintSettings, SongToPrint } from '../model/songToPrint.ts'
import { createTypesetter } from '../model/typesetter.ts'
import { openFontBook } from './fontBook.ts'
import { openPrintSettings } from './openPrintSettings.ts'
import { paintPdf } from './paintPdf.ts'
import type { PrintFonts } from './printFonts.ts'

export interface PrintSongJob {
  readonly song: SongToPrint
  readonly options: PrintExportOptions
  readonly settings: SentPrintSettings
  readonly fonts: PrintFonts
  /** Milliseconds since 1970. */
  readonly now: number
  readonly as: 'pages' | 'pdf'
}

export interface PrintedDocument {
  readonly pages: readonly PrintedPage[]
  /** Letters that no font has. */
  readonly missingLetters: string
  readonly missingFamilies: readonly string[]
  /**
   * Set only when the job asked for 'pdf'.
   */
  readonly pdf: Uint8Array | undefined
}

/** Runs on a thread of its own: a song with many diagrams takes longer than a call may wait. */
export async function run(job: PrintSongJob, tools: JobMachine): Promise<PrintedDocument> {
  const { song, options } = job
  const settings = await openPrintSettings(job.settings)
  const fonts = openFontBook(job.fonts, tools)
  const typesetter = createTypesetter(fonts, song.text)
  const format = pageFormatForOptions(options)
  const layout = layOutSong({ song, options, format, settings, typesetter })
  const now = new Date(job.now)
  // The total is known only after the whole song is laid out, so numbering is a second pass: three
  // bodies become pages 1, 2 and 3 with a total of 3.
  const total = layout.bodies.length
  const pages = layout.bodies.map((_, index) =>
    finishSongPage(layout, index, null, { page: index + 1, total }, now),
  )
  const pdf = job.as === 'pdf' ? await paintPdf({ pages, title: song.title, fonts, now }) : undefined
  // Just one form goes back: a PDF job returns an empty list of pages.
  return {
    pages: pdf ? [] : pages,
    pdf,
    missingLetters: typesetter.missingLetters(),
    missingFamilies: await fonts.missingFamilies(),
  }
}
