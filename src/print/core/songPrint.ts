/*
 * Prints the open song or previews it, leaving the layout to a worker. layOut picks the chord
 * shapes beforehand, so the job carries the chosen voicings and not the chord library. A preview
 * gets page data and the addresses of its fonts; a print gets bytes, which are logged by size and
 * offered as a file.
 */
import type { ReadonlySignal } from '@preact/signals-core'
import { parseSongDisplayStyle } from '../../song/model/parseSongDisplayStyle.ts'
import type { UiPreferences } from '../../state/model/uiPreferences.ts'
import { parsePrintExportOptions } from '../model/printExportOptions.ts'
import { facesOf } from './printedFaces.ts'
import type { PrintShop } from './printShop.ts'
import type { PrintedDocument, PrintSongJob } from './printSongJob.ts'
import { type ChordShapes, rememberCandidates, selectSongVoicings } from './songVoicings.ts'

interface Needs extends PrintShop {
  readonly chords: ChordShapes
  readonly uiPreferences: ReadonlySignal<UiPreferences>
}

/** The open song as its musician sees it, edits that wait to be saved included. */
export interface OpenSong {
  /** Transposed already. */
  readonly text: string
  readonly title: string
  readonly artist: string
  readonly key: string | null
  readonly originalKey: string | null
  /** How far the text was transposed. */
  readonly steps: number
  /** A display style as JSON. */
  readonly style: string
}

export interface DocumentPreview extends Omit<PrintedDocument, 'pdf'> {
  /** Where to fetch the fonts that the pages name. */
  readonly fonts: Readonly<Record<string, string>>
}

export function createSongPrint(needs: Needs) {
  const { workers, log, clock, fonts, settings, chords, uiPreferences, offerPdf, offerFaces } = needs
  const layOut = (song: OpenSong, optionsJson: string, as: PrintSongJob['as']): Promise<PrintedDocument> => {
    const options = parsePrintExportOptions(optionsJson)
    const style = parseSongDisplayStyle(song.style)
    const { text, steps } = song
    const showSubscripts = uiPreferences.peek().showVoicingSubscripts
    // The memory of candidates lives for one call: a chord that comes again is not looked up
    // twice, and the next print asks the library afresh.
    const voicings = selectSongVoicings(rememberCandidates(chords), {
      text,
      style,
      steps,
      showSubscripts,
      options,
    })
    // In song, the parsed style must stand after the spread, or the JSON text of the same name
    // would replace it.
    const job: PrintSongJob = {
      song: { ...song, style, voicings },
      options,
      settings: settings(),
      fonts: fonts(),
      now: clock.now(),
      as,
    }
    return workers.runApart<PrintSongJob, PrintedDocument>('print/core/printSongJob.ts', job)
  }

  return {
    previewSong: async (song: OpenSong, options: string): Promise<DocumentPreview> => {
      const { pdf, ...preview } = await layOut(song, options, 'pages')
      // Offers only the faces that text on these pages uses.
      return { ...preview, fonts: offerFaces(facesOf(preview.pages)) }
    },

    /** Returns the address of the PDF file. */
    printSong: async (song: OpenSong, options: string): Promise<string> => {
      // The job fills pdf whenever it is asked for this form, which the assertions below rely on.
      const { pdf } = await layOut(song, options, 'pdf')
      log.logBasic('pdf_export', 'song', { bytes: pdf!.length })
      return offerPdf(pdf!)
    },
  }
}
