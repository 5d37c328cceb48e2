import { computed, signal } from '@preact/signals-core'
import { sheetDownloadPresentationFor } from '../../sheet/model/attachmentOutcomes.ts'
import type { OpenedSheet, PageSize, SheetUnavailableKind } from '../../sheet/model/openedSheet.ts'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import { clamp } from '../../ui/model/clamp.ts'
import type { SongScreen } from './createSongScreen.ts'

export type ShownSheet =
  | {
      readonly pages: readonly PageSize[]
      /** Returns the address of a page that is so many pixels wide; null when it cannot be drawn. */
      readonly draw: (index: number, width: number) => Promise<string | null>
    }
  | { readonly problem: SheetUnavailableKind }

type Needs = Pick<PageNeeds, 'core' | 'asActions'> & Pick<SongScreen, 'selectedSongId'>

export const largestZoom = 4

/** For a turn of the wheel, or a key. */
export const sheetZoomStep = 1.15

export type SheetScreen = ReturnType<typeof createSheetScreen>

/** What a song with a sheet shows, and how large. */
export function createSheetScreen({ core, asActions, selectedSongId }: Needs) {
  const zoomed = signal<{ readonly songId: string | undefined; readonly zoom: number }>()

  return {
    /** The latest one that came from another device. */
    arrivedSheet: core.sheets.arrivedSheet,

    /** 1 is as wide as the window: so each sheet opens. */
    sheetZoom: computed(() =>
      zoomed.value?.songId === selectedSongId.value ? (zoomed.value?.zoom ?? 1) : 1,
    ),

    sheetViewerSetZoom: (zoom: number): void => {
      zoomed.value = { songId: selectedSongId.peek(), zoom: clamp(zoom, 1, largestZoom) }
    },

    ...asActions({
      /** What is only in the cloud is fetched first; `showMeanwhile` says so. */
      openSheetDocument: async (
        songId: string,
        showMeanwhile: (sheet: ShownSheet) => void,
      ): Promise<ShownSheet> => {
        let sheet = await core.sheets.openSheetDocument(songId)
        if (sheet.kind === 'problem' && sheet.problem === 'downloading') {
          showMeanwhile(sheet)
          const end = sheetDownloadPresentationFor(await core.sheets.fetchSheet(songId))
          if (end === 'transportFailure') return { problem: 'downloadFailed' }
          sheet = await core.sheets.openSheetDocument(songId)
        }
        // Fetched in vain: only the device that has it can help.
        if (sheet.kind === 'problem')
          return { problem: sheet.problem === 'downloading' ? 'fileNotOnDevice' : sheet.problem }
        if (sheet.kind === 'image') return openImage(songId, sheet)
        const draw = (index: number, width: number) => core.sheets.drawSheetPage(songId, index, width)
        return { pages: sheet.pages, draw }
      },
    }),
  }

  async function openImage(
    songId: string,
    { address }: Extract<OpenedSheet, { kind: 'image' }>,
  ): Promise<ShownSheet> {
    const image = new Image()
    image.src = address
    try {
      await image.decode()
    } catch {
      await core.app.logUserVisibleEvent('sheet_viewer', 'image_open: unreadable')
      return { problem: 'fileUnreadable' }
    }
    const size = { width: image.naturalWidth, height: image.naturalHeight }
    // A core that was started again has another address for it.
    const draw = async () => {
      const sheet = await core.sheets.openSheetDocument(songId)
      return sheet.kind === 'image' ? sheet.address : null
    }
    return { pages: [size], draw }
  }
}
