import type { ReadonlySignal } from '@preact/signals-core'
import type { Transfers } from '../../bridge/core/transfers.ts'
import type { SyncedWriteNeeds } from '../../db/core/writeRowWithChangeLog.ts'
import type { Messages } from '../../l10n/model/messages.ts'
import type { Log } from '../../log/core/log.ts'
import type { Clock } from '../../platform/clock.ts'
import type { Platform } from '../../platform/platform.ts'
import type { PreferencesStore } from '../../platform/preferencesStore.ts'
import { parseSongDisplayStyle } from '../../song/model/parseSongDisplayStyle.ts'
import type { SongDisplayStyle } from '../../song/model/songDisplayStyle.ts'
import type { UiPreferences } from '../../state/model/uiPreferences.ts'
import { sectionNames } from '../../viewer/model/sectionNames.ts'
import type { PrintedPage } from '../model/figure.ts'
import { type PrintExportOptions, parsePrintExportOptions } from '../model/printOptions.ts'
import { noVoicings, type PrintSettings } from '../model/songToPrint.ts'
import { createPrintedFiles } from './printedFiles.ts'
import { createPrintLayouts } from './printLayouts.ts'
import { createPrintOptions } from './printOptionsStore.ts'
import type { PrintedDocument, PrintSongJob } from './printSongJob.ts'
import { coveringFamilies, locateFamily, shippedFamilies } from './shippedFonts.ts'
import { type ChordShapes, songVoicings } from './songVoicings.ts'

interface Needs extends SyncedWriteNeeds {
  readonly platform: Pick<Platform, 'files' | 'random' | 'system' | 'workers' | 'locatePackageFile'>
  readonly clock: Clock
  readonly store: PreferencesStore
  readonly transfers: Transfers
  readonly log: Pick<Log, 'logBasic'>
  readonly chords: ChordShapes
  readonly uiPreferences: ReadonlySignal<UiPreferences>
  readonly appMessages: ReadonlySignal<Messages>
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

export interface DocumentPreview {
  readonly pages: readonly PrintedPage[]
  /** Where to fetch the fonts that the pages name. */
  readonly fonts: Readonly<Record<string, string>>
  /** Letters that no font has. */
  readonly missingLetters: string
}

/** Songs, books and run sheets on paper. Everything is laid out on a thread of its own. */
export function createPrint(needs: Needs) {
  const { platform, clock, log, chords, uiPreferences, appMessages } = needs
  const { workers, system, locatePackageFile } = platform
  const printedFiles = createPrintedFiles({ ...needs, files: platform.files })
  const fonts = {
    families: shippedFamilies.map((family) => locateFamily(family, locatePackageFile)),
    covering: coveringFamilies.map((family) => locateFamily(family, locatePackageFile)),
  }

  const settings = (): PrintSettings => ({
    preferences: uiPreferences.peek(),
    customTunings: chords.offered.customChordTunings.peek(),
    sectionNames: sectionNames(appMessages.peek()),
  })

  const layOut = (song: OpenSong, optionsJson: string, as: PrintSongJob['as']): Promise<PrintedDocument> => {
    const options = parsePrintExportOptions(optionsJson)
    const style = parseSongDisplayStyle(song.style)
    const { text, steps } = song
    const showSubscripts = uiPreferences.peek().showVoicingSubscripts
    const job: PrintSongJob = {
      song: {
        ...song,
        style,
        voicings: needsVoicings(options, style, text)
          ? songVoicings(chords, { text, style, steps, showSubscripts })
          : noVoicings,
      },
      options,
      settings: settings(),
      fonts,
      now: clock.now(),
      as,
    }
    return workers.run<PrintSongJob, PrintedDocument>('print/core/printSongJob.ts', job)
  }

  const previewOf = ({ pages, missingLetters }: PrintedDocument): DocumentPreview => {
    const faces = new Set(
      pages.flatMap(({ marks }) => marks.flatMap((mark) => (mark.kind === 'run' ? mark.face : []))),
    )
    const families = [...fonts.families, ...fonts.covering]
    const addresses = Array.from(faces, (face) => [face, printedFiles.offerFace(families, face)] as const)
    return { pages, missingLetters, fonts: Object.fromEntries(addresses) }
  }

  return {
    ...createPrintOptions({ ...needs, locale: system.locales[0] ?? '' }),
    ...createPrintLayouts(needs),

    previewSong: async (song: OpenSong, options: string): Promise<DocumentPreview> =>
      previewOf(await layOut(song, options, 'pages')),

    /** Returns the address of the PDF file. */
    printSong: async (song: OpenSong, options: string): Promise<string> => {
      const { pdf } = await layOut(song, options, 'pdf')
      log.logBasic('pdf_export', 'song', { bytes: pdf!.length })
      return printedFiles.offerPdf(pdf!)
    },
  }
}

/** Without diagrams, shapes matter only where the song plays a chord in several ways and numbers them. */
const needsVoicings = (options: PrintExportOptions, style: SongDisplayStyle, text: string): boolean =>
  options.chordDiagramPosition !== 'off' ||
  style.chordFingeringAssignments.size > 0 ||
  /\{\s*(chord|define)\b/i.test(text)
