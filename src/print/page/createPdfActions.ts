import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import { saveFile } from '../../transfer/page/saveFile.ts'
import { fetchPdf, type PrintableFile } from './printableDocument.ts'
import { printPdfDocument } from './printPdfDocument.ts'

type Needs = Pick<PageNeeds, 'core' | 'messages' | 'snackBars' | 'perform'>

/** What can be done with a document: each waits until it is made. */
export function createPdfActions({ core, messages, snackBars, perform }: Needs) {
  const make = async (document: PrintableFile): Promise<File> => {
    const file = await fetchPdf(document)
    core.usage.countFeature('print_export').catch(() => {})
    return file
  }
  const share = async (file: File): Promise<void> => {
    try {
      await navigator.share({ files: [file] })
    } catch (error) {
      const { name } = error as Error
      // What took long to make comes too long after the press that asked for it.
      if (name === 'NotAllowedError') offerToShare(file)
      // Whoever closes the list of apps has changed their mind.
      else if (name !== 'AbortError') throw error
    }
  }
  const offerToShare = (file: File): void =>
    snackBars.showAppSnackBar({
      area: 'print_share_pdf',
      milliseconds: 10_000,
      replace: true,
      message: file.name,
      action: {
        label: messages.peek()('Share PDF'),
        run: () => void perform('sharePdf', () => share(file)),
      },
    })

  return {
    /** Returns whether it was handed on: a long book may be finished when nobody waits for it any more. */
    printPdf: async (document: PrintableFile, isStillWanted = () => true): Promise<boolean> => {
      const file = await make(document)
      if (!isStillWanted()) return false
      await printPdfDocument(file)
      return true
    },

    savePdf: async (document: PrintableFile): Promise<void> => {
      const file = await make(document)
      const path = await saveFile(file.name, file)
      if (path === undefined) return
      const message = messages.peek()('Saved to {path}', 'print', { path })
      snackBars.showAppSnackBar({ area: 'print_save_pdf', milliseconds: 4000, replace: true, message })
    },

    sharePdf: async (document: PrintableFile): Promise<void> => share(await make(document)),
  }
}
