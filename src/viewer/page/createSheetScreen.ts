import type { OpenedSheet, PageSize, SheetProblem } from '../../sheet/model/openedSheet.ts'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'

export type ShownSheet =
  | {
      readonly pages: readonly PageSize[]
      /** Returns the address of a page that is at least so many pixels wide. */
      readonly draw: (index: number, width: number) => Promise<string | undefined>
    }
  | { readonly problem: SheetProblem }

/** Fetches what a song with a sheet shows. */
export function createSheetScreen({ core, asActions }: Pick<PageNeeds, 'core' | 'asActions'>) {
  const { drawSheetPage } = asActions({ drawSheetPage: core.sheets.drawSheetPage })
  return asActions({
    openSheet: async (songId: string): Promise<ShownSheet> => {
      const sheet = await core.sheets.openSheet(songId)
      if (sheet.kind === 'problem') return sheet
      if (sheet.kind === 'image') return openImage(sheet)
      return { pages: sheet.pages, draw: (index, width) => drawSheetPage(songId, index, width) }
    },
  })

  async function openImage({ address }: Extract<OpenedSheet, { kind: 'image' }>): Promise<ShownSheet> {
    const image = new Image()
    image.src = address
    try {
      await image.decode()
    } catch (error) {
      await core.app.logUserVisibleEvent('sheet_viewer', `image_open: unreadable: ${error}`)
      return { problem: 'fileUnreadable' }
    }
    const size = { width: image.naturalWidth, height: image.naturalHeight }
    return { pages: [size], draw: async () => address }
  }
}
