import { computed } from '@preact/signals-core'
import { createOptimistic } from '../../bridge/page/optimistic.ts'
import { mirrorOf } from '../../bridge/page/remote.ts'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import { saveFile } from '../../transfer/page/saveFile.ts'
import type { SongScreen } from '../../viewer/page/createSongScreen.tsx'
import type { DocumentPreview, OpenSong } from '../core/songPrint.ts'
import type { PrintLayoutKind } from '../model/printLayout.ts'
import {
  copyPrintExportOptions,
  encodePrintExportOptions,
  type PrintExportOptions,
  type PrintOptionChanges,
  parsePrintExportOptions,
} from '../model/printOptions.ts'
import { readColumnsDirective } from '../model/readColumnsDirective.ts'
import { createPrintFonts } from './createPrintFonts.ts'
import { createSongToPrint } from './createSongToPrint.ts'
import { openPrintDialog } from './openPrintDialog.ts'
import { fetchPdf, type PrintableDocument } from './printableDocument.ts'

type Needs = Pick<PageNeeds, 'core' | 'messages' | 'dialogs' | 'snackBars' | 'asActions'> & {
  readonly songScreen: SongScreen
}

export type Printing = ReturnType<typeof createPrinting>

/** What the window prints, and with which options. */
export function createPrinting(needs: Needs) {
  const { core, messages, dialogs, snackBars } = needs
  const loadPrintFonts = createPrintFonts()
  const songToPrint = createSongToPrint(needs.songScreen)
  const stored = mirrorOf(core.print.printOptions)
  const shown = createOptimistic(
    computed(() => parsePrintExportOptions(stored.value ?? '{}')),
    (_, next: PrintExportOptions) => next,
  )
  const printOptions = shown.value
  const setOptions = (next: PrintExportOptions): Promise<void> =>
    shown.change(next, () => core.print.setPrintOptions(encodePrintExportOptions(next)))

  const withFonts = async (laying: Promise<DocumentPreview>): Promise<DocumentPreview> => {
    const preview = await laying
    await loadPrintFonts(preview.fonts)
    return preview
  }

  return {
    /** The options that everything printed begins with. */
    printOptions,

    /** Undefined while no song with a text is open. */
    songToPrint,

    songDocument: (song: OpenSong, options: string): PrintableDocument => ({
      title: song.title,
      makePdf: () => core.print.printSong(song, options),
      layOut: () => withFonts(core.print.previewSong(song, options)),
    }),

    ...needs.asActions({
      openSongPrintDialog: async (): Promise<void> => {
        const song = songToPrint.peek()
        if (!song) return
        const columnCount = readColumnsDirective(song.text)
        if (columnCount !== undefined) {
          await setOptions(copyPrintExportOptions(printOptions.peek(), { columnCount }))
        }
        const { SongPrintDialog } = await import('./SongPrintDialog.tsx')
        await dialogs.show<void>(() => <SongPrintDialog />)
      },

      changePrintOptions: (changes: PrintOptionChanges) =>
        setOptions(copyPrintExportOptions(printOptions.peek(), changes)),

      applyPrintOptions: setOptions,

      printPdf: async (document: PrintableDocument): Promise<void> =>
        openPrintDialog(await fetchPdf(document)),

      savePdf: async (document: PrintableDocument): Promise<void> => {
        const file = await fetchPdf(document)
        const path = await saveFile(file.name, file)
        if (path === undefined) return
        const message = messages.peek()('Saved to {path}', 'print', { path })
        snackBars.showAppSnackBar({ area: 'print_save_pdf', milliseconds: 4000, replace: true, message })
      },

      sharePdf: async (document: PrintableDocument): Promise<void> => {
        const file = await fetchPdf(document)
        // Whoever closes the list of apps has changed their mind.
        await navigator.share({ files: [file] }).catch((error: Error) => {
          if (error.name !== 'AbortError') throw error
        })
      },

      /** Keeps options under a name that the musician gives them. Returns the name. */
      askForPrintLayout: async (
        kind: PrintLayoutKind,
        options: PrintExportOptions,
      ): Promise<string | undefined> => {
        const { LayoutNameDialog } = await import('./LayoutNameDialog.tsx')
        const name = await dialogs.show<string>((answer) => <LayoutNameDialog onAnswer={answer} />)
        return name && core.print.savePrintLayout(kind, name, encodePrintExportOptions(options))
      },

      deletePrintLayout: async (id: string): Promise<true> => {
        await core.print.deletePrintLayout(id)
        return true
      },

      setActivePrintLayout: core.print.setActivePrintLayout,
    }),
  }
}
