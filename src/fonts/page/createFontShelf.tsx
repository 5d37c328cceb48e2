/*
 * Gathers what pages can do with fonts into one object, built from the core, the browser, the
 * dialogs and the messages. Samples go through the queue of createFontSamples, which decides when
 * a family is fetched. Downloads, deletions and the dialog for choosing a family are wrapped by
 * asActions.
 */
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import { showConfirmDialog } from '../../ui/page/ConfirmDialog.tsx'
import { createFontSamples } from './createFontSamples.ts'

type Needs = Pick<PageNeeds, 'core' | 'browser' | 'dialogs' | 'messages' | 'asActions'>

export type FontShelf = ReturnType<typeof createFontShelf>

/** What a musician does with fonts: look at them, choose one, download and delete them. */
export function createFontShelf({ core, browser, dialogs, messages, asActions }: Needs) {
  return {
    fontSamples: createFontSamples(async (family) => {
      // A null address answers false, so the family stays out of the ready set and, as it counts
      // as tried, is not asked for again.
      const address = await core.fonts.previewFont(family)
      if (address !== null) browser.addFont({ family, address, isBold: false, isItalic: false })
      return address !== null
    }),

    ...asActions({
      downloadFontFamily: core.fonts.downloadFontFamily,
      deleteDownloadedFontFamily: core.fonts.deleteDownloadedFontFamily,

      deleteAllDownloadedFonts: async (): Promise<void> => {
        const t = messages.peek()
        const isSure = await showConfirmDialog(dialogs, {
          title: t('Delete all downloaded fonts?'),
          message: t(
            'Songs using these fonts will fall back to the system default. You can re-download them at any time.',
          ),
          confirmLabel: t('Delete all', 'general'),
          destructive: true,
        })
        if (isSure) await core.fonts.deleteAllDownloadedFonts()
      },

      /** Shows everything that can be had. Returns the family that was chosen. */
      pickFontFamilyDialog: async (): Promise<string | undefined> => {
        // The dialog's code and the catalogue load side by side, so the wait is only as long as
        // the slower of them. If either fails, no dialog opens.
        const [{ FontBrowser }, fonts] = await Promise.all([
          import('./FontBrowser.tsx'),
          core.fonts.fontCatalogue(),
        ])
        const catalogue = fonts.map((font) => ({ ...font, id: font.family }))
        return dialogs.show<string>((answer) => <FontBrowser catalogue={catalogue} onAnswer={answer} />)
      },
    }),
  }
}
