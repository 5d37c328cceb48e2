import { type BriefFilesNeeds, createBriefFiles } from '../../bridge/core/briefFiles.ts'
import type { Db } from '../../db/core/db.ts'
import type { Log } from '../../log/core/log.ts'
import type { Platform } from '../../platform/platform.ts'
import { parseAttachmentDescriptor } from '../../song/model/attachmentDescriptor.ts'
import { safeAttachmentPath } from '../../song/model/attachmentPath.ts'
import { clamp } from '../../ui/model/clamp.ts'
import type { OpenedSheet, PageSize } from '../model/openedSheet.ts'
import type { DrawSheetPageJob } from './drawSheetPageJob.ts'
import type { SheetLocations } from './measureSheetJob.ts'
import { pdfiumFile } from './pdfium.ts'

interface Needs extends BriefFilesNeeds {
  readonly db: Db
  readonly files: Platform['files']
  readonly workers: Platform['workers']
  readonly locatePackageFile: Platform['locatePackageFile']
  readonly log: Pick<Log, 'logEventUngated'>
}

/** In pixels. A page four times as wide as a large screen would need gigabytes. */
const widest = 3600

/** What else a browser would run, such as a page of the web, must not come from our address. */
const imageType = /^image\/(?:png|jpeg|webp|gif|bmp|avif)$/

/** Shows the files of songs that have a sheet in place of a text. */
export function createSheets(needs: Needs) {
  const { db, files, workers, transfers, log } = needs
  const pdfiumLocation = needs.locatePackageFile(pdfiumFile)
  const offerPage = createBriefFiles(needs, 'drawn_sheets')
  const images = new Map<string, string>()

  const describe = (songId: string) => {
    const row = db.get<{ json: string | null }>(
      'SELECT attachment_json AS json FROM songs WHERE id = ?',
      songId,
    )
    return parseAttachmentDescriptor(row?.json ?? null)
  }

  /** Undefined when the file is not on this device, or its path leads anywhere else. */
  const locate = async (storedPath: string): Promise<string | undefined> => {
    const path = safeAttachmentPath(storedPath)
    return path && (await files.support.entry(path)) ? files.support.locate(path) : undefined
  }

  const offerImage = (location: string, mime: string): string => {
    const type = imageType.test(mime) ? mime : 'application/octet-stream'
    const address = images.get(location) ?? transfers.offer({ location, type })
    images.set(location, address)
    return address
  }

  return {
    openSheet: async (songId: string): Promise<OpenedSheet> => {
      const sheet = describe(songId)
      if (!sheet) return { kind: 'problem', problem: 'missingMetadata' }
      const location = await locate(sheet.localRelativePath)
      if (location === undefined) return { kind: 'problem', problem: 'fileNotOnDevice' }
      if (sheet.previewKind !== 'pdf') return { kind: 'image', address: offerImage(location, sheet.mime) }
      try {
        const job: SheetLocations = { location, pdfiumLocation }
        const pages = await workers.run<SheetLocations, PageSize[]>('sheet/core/measureSheetJob.ts', job)
        if (pages.length > 0) return { kind: 'pdf', pages }
      } catch (error) {
        log.logEventUngated('sheet_viewer', 'pdf_open: unreadable', error)
      }
      return { kind: 'problem', problem: 'fileUnreadable' }
    },

    /**
     * Returns the address of a page as an image, which the window fetches at once. Null when the file has gone or was
     * damaged since it was opened.
     */
    drawSheetPage: async (songId: string, index: number, width: number): Promise<string | null> => {
      const location = await locate(describe(songId)?.localRelativePath ?? '')
      if (location === undefined) return null
      const job = { location, pdfiumLocation, index, width: clamp(Math.round(width), 1, widest) }
      try {
        const png = await workers.run<DrawSheetPageJob, Uint8Array>('sheet/core/drawSheetPageJob.ts', job)
        return await offerPage(png, 'image/png')
      } catch (error) {
        log.logEventUngated('sheet_viewer', 'viewer_document: unreadable', error)
        return null
      }
    },
  }
}
