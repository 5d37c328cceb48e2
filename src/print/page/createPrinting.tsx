import { computed } from '@preact/signals-core'
import { createKeeper } from '../../bridge/model/keepIdentity.ts'
import { once } from '../../bridge/page/once.ts'
import { createOptimistic } from '../../bridge/page/optimistic.ts'
import { mirrorOf } from '../../bridge/page/remote.ts'
import type { Song } from '../../db/model/tables/songs.ts'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import { showConfirmDialog } from '../../ui/page/ConfirmDialog.tsx'
import type { SongDrafts } from '../../viewer/page/createSongDrafts.ts'
import type { DocumentPreview } from '../core/songPrint.ts'
import {
  copyPrintExportOptions,
  encodePrintExportOptions,
  type PrintExportOptions,
  type PrintOptionChanges,
  parsePrintExportOptions,
} from '../model/printExportOptions.ts'
import type { PrintLayoutKind } from '../model/printLayout.ts'
import { readColumnsDirective } from '../model/readColumnsDirective.ts'
import {
  copySetlistPrintOptions,
  encodeSetlistPrintOptions,
  parseSetlistPrintOptions,
  type SetlistPrintOptions,
} from '../model/setlistPrintOptions.ts'
import { type Book, createBook } from './createBook.ts'
import { createBookPages } from './createBookPages.ts'
import { createPdfActions } from './createPdfActions.ts'
import { createPrintFonts } from './createPrintFonts.ts'
import { createSongToPrint, type Needs as SongNeeds } from './createSongToPrint.ts'
import {
  canPrintPdf,
  canSharePdf,
  type DocumentPages,
  type PrintableDocument,
  type PrintableFile,
} from './printableDocument.ts'

export type Needs = Pick<
  PageNeeds,
  'core' | 'uiPreferences' | 'messages' | 'dialogs' | 'snackBars' | 'asActions' | 'perform'
> &
  SongNeeds & {
    readonly drafts: SongDrafts
  }

/** The setlist that a dialog prints. */
export interface PrintedSetlist {
  readonly id: string
  readonly title: string
}

interface WrittenText {
  readonly text: string
  /** What the song held when the writing began. */
  readonly baseText: string
}

export type Printing = ReturnType<typeof createPrinting>

/** What the window prints, and with which options. */
export function createPrinting(needs: Needs) {
  const { core, messages, dialogs, drafts } = needs
  const loadPrintFonts = createPrintFonts()
  const songToPrint = createSongToPrint(needs)
  const stored = mirrorOf(core.print.printExportOptions)
  const shown = createOptimistic(
    computed(() => parsePrintExportOptions(stored.value ?? '{}')),
    (_, next: PrintExportOptions) => next,
  )
  // The same object once the core has stored it: the whole dialog would be drawn again.
  const keepOptions = createKeeper<PrintExportOptions>()
  const printExportOptions = computed(() => keepOptions(shown.value.value))
  const setOptions = (next: PrintExportOptions): Promise<void> =>
    shown.change(next, () => core.print.setPrintExportOptions(encodePrintExportOptions(next)))

  const storedRunSheet = mirrorOf(core.print.runSheetOptions)
  const shownRunSheet = createOptimistic(
    computed(() => parseSetlistPrintOptions(storedRunSheet.value ?? '{}')),
    (_, next: SetlistPrintOptions) => next,
  )

  // A text is the same after it has been stored: nothing is laid out a second time.
  const encodedOptions = computed(() => encodePrintExportOptions(printExportOptions.value))
  const encodedRunSheet = computed(() => encodeSetlistPrintOptions(shownRunSheet.value.value))

  const withFonts = async (laying: Promise<DocumentPreview>): Promise<DocumentPages> => {
    const preview = await laying
    await loadPrintFonts(preview.fonts)
    return preview
  }
  /** The core prints with the preferences and the fonts of the moment. */
  const followPrintShop = () => void [needs.uiPreferences.value, mirrorOf(core.fonts.fontChoices).value]
  /** Read anew when a song of the setlist changes. */
  const hasSongs = (setlistId: string): boolean =>
    mirrorOf(core.setlists.entries, setlistId).value?.some(({ songState }) => songState === 'there') ?? false
  const bookPages = createBookPages({ core, loadPrintFonts })

  const pdfActions = createPdfActions(needs)
  /** A sheet has no options: it goes to the printer at once, or where documents are printed from. */
  const printSheetSong = async ({ id, title }: Song): Promise<void> => {
    const address = await core.print.printSheetSong(id)
    if (address === null) {
      const message = messages.peek()('Sheet not on this device yet')
      return needs.snackBars.showAppSnackBar({ area: 'print_sheet', message })
    }
    const file: PrintableFile = { title, nameWithoutTitle: 'song', makePdf: async () => address }
    if (canPrintPdf()) await pdfActions.printPdf(file)
    else await (canSharePdf() ? pdfActions.sharePdf(file) : pdfActions.savePdf(file))
  }

  return {
    /** The options that everything printed begins with. */
    printExportOptions,
    runSheetOptions: shownRunSheet.value,

    /** What was changed in songs and is not stored yet. */
    songEditDrafts: drafts.songEditDrafts,

    /** Beside the book. It is kept as what the editor writes is, and saved later. */
    writeSongText: (songId: string, { text, baseText }: WrittenText): void =>
      drafts.updateSongEditDraft(songId, { chordproText: text, baseText }),

    /** Undefined while no song with a text is open. */
    songToPrint,

    /** The same song on paper. */
    songDocument: computed((): PrintableDocument | undefined => {
      followPrintShop()
      const song = songToPrint.value
      const options = encodedOptions.value
      return (
        song && {
          title: song.title,
          nameWithoutTitle: 'song',
          makePdf: () => core.print.printSong(song, options),
          layOut: () => withFonts(core.print.previewSong(song, options)),
        }
      )
    }),

    bookDocument: ({ id, title }: PrintedSetlist, book: Book) =>
      computed((): PrintableDocument | undefined => {
        followPrintShop()
        const layout = book.encodedLayout.value
        const content = mirrorOf(core.print.bookContent, id).value
        if (!hasSongs(id) || layout === undefined || content === undefined) return undefined
        return {
          title,
          nameWithoutTitle: 'songbook',
          ...bookPages(id, layout),
        }
      }),

    runSheetDocument: ({ id, title }: PrintedSetlist) =>
      computed((): PrintableDocument | undefined => {
        const options = encodedRunSheet.value
        if (!hasSongs(id)) return undefined
        return {
          title,
          nameWithoutTitle: 'setlist',
          makePdf: () => core.print.printRunSheet(id, options),
          layOut: () => withFonts(core.print.previewRunSheet(id, options)),
        }
      }),

    ...needs.asActions({
      openSongPrintDialog: async (): Promise<void> => {
        const opened = needs.songScreen.openSong.peek()
        if (opened?.songContentKind === 'sheet') return printSheetSong(opened)
        const song = songToPrint.peek()
        if (!song) return
        const columnCount = readColumnsDirective(song.text)
        if (columnCount !== undefined) {
          // Nobody looks at the options yet: what stands here would be those of a new device.
          const known = (await once(stored, (text) => text !== undefined))!
          await setOptions(copyPrintExportOptions(parsePrintExportOptions(known), { columnCount }))
        }
        const { SongPrintDialog } = await import('./SongPrintDialog.tsx')
        await dialogs.show<void>(() => <SongPrintDialog />)
      },

      openBookPrintDialog: async (setlist: PrintedSetlist): Promise<void> => {
        const { BookPrintDialog } = await import('./BookPrintDialog.tsx')
        const book = createBook(needs, setlist.id)
        await dialogs.show<void>(() => <BookPrintDialog setlist={setlist} book={book} />)
      },

      openRunSheetDialog: async (setlist: PrintedSetlist): Promise<void> => {
        const { RunSheetDialog } = await import('./RunSheetDialog.tsx')
        await dialogs.show<void>(() => <RunSheetDialog setlist={setlist} />)
      },

      changeRunSheetOptions: (changes: Partial<SetlistPrintOptions>): Promise<void> => {
        const next = copySetlistPrintOptions(shownRunSheet.value.peek(), changes)
        return shownRunSheet.change(next, () =>
          core.print.setRunSheetOptions(encodeSetlistPrintOptions(next)),
        )
      },

      confirmBookReset: (): Promise<boolean> => {
        const t = messages.peek()
        return showConfirmDialog(dialogs, {
          title: t('Reset all per-song settings?'),
          message: t("Every song in this setlist will return to the book's default appearance."),
          confirmLabel: t('Reset all per-song customisations'),
        })
      },

      /** Returns whether the song holds the text now; what somebody else wrote meanwhile is not lost. */
      saveSongText: async (songId: string): Promise<boolean> => {
        const result = await drafts.flushSongDraft(songId, { reason: 'wished' })
        return result?.outcome === 'saved'
      },

      /** She goes on to another song of the book. Who saves by hand finds her words there again. */
      leaveSongText: async (songId: string): Promise<void> => {
        if (needs.uiPreferences.peek().autosaveMode !== 'off') await drafts.flushSongDraft(songId)
      },

      changePrintOptions: (changes: PrintOptionChanges) =>
        setOptions(copyPrintExportOptions(printExportOptions.peek(), changes)),

      applyPrintOptions: setOptions,

      ...pdfActions,

      /** Keeps options under a name that the musician gives them. Returns the name. */
      promptSavePrintLayout: async (
        kind: PrintLayoutKind,
        options: PrintExportOptions,
      ): Promise<string | undefined> => {
        const { SavePrintLayoutDialog } = await import('./SavePrintLayoutDialog.tsx')
        const name = await dialogs.show<string>((answer) => <SavePrintLayoutDialog onAnswer={answer} />)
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
