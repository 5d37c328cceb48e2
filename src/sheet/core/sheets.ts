import type { ReadonlySignal } from '@preact/signals-core'
import type { Transfers } from '../../bridge/core/transfers.ts'
import type { SyncedWriteNeeds } from '../../db/core/writeRowWithChangeLog.ts'
import type { Log } from '../../log/core/log.ts'
import type { Clock } from '../../platform/clock.ts'
import type { Platform } from '../../platform/platform.ts'
import { fileLimits } from '../../platform/workers.ts'
import {
  type AttachmentDescriptor,
  parseAttachmentDescriptor,
} from '../../song/model/attachmentDescriptor.ts'
import { safeAttachmentPath } from '../../song/model/attachmentPath.ts'
import type { Lifetime } from '../../state/core/lifetime.ts'
import { clamp } from '../../ui/model/clamp.ts'
import type { OpenedSheet, PageSize } from '../model/openedSheet.ts'
import { createDrawnPages } from './drawnPages.ts'
import type { DrawSheetPageJob } from './drawSheetPageJob.ts'
import { flattenStoredSheets } from './flattenStoredSheets.ts'
import type { SheetLocations } from './measureSheetJob.ts'
import { pdfiumFile } from './pdfium.ts'

interface Needs
  extends SyncedWriteNeeds,
    Pick<Platform, 'files' | 'workers' | 'locatePackageFile'>,
    Pick<Lifetime, 'afterStart'> {
  readonly clock: Pick<Clock, 'now' | 'after'>
  readonly transfers: Pick<Transfers, 'offer'>
  readonly log: Pick<Log, 'logBasic' | 'logEventUngated'>
  readonly signedInUserId: ReadonlySignal<string | undefined>
}

/** In pixels. A page four times as wide as a large screen would need gigabytes. */
const widest = 3600

/** What else a browser would run, such as a page of the web, must not come from our address. */
const imageType = /^image\/(?:png|jpeg|webp|gif|bmp|avif)$/

interface SheetOnDevice {
  readonly path: string
  /** Another file of the same song has another one. */
  readonly version: string
}

/** Shows the files of songs that have a sheet in place of a text. */
export function createSheets(needs: Needs) {
  const { db, workers, transfers, log, signedInUserId } = needs
  const { support } = needs.files
  const pdfiumLocation = needs.locatePackageFile(pdfiumFile)
  const drawnOnce = createDrawnPages(needs)
  const addresses = new Map<string, string>()
  needs.afterStart('flatten sheet annotations sweep', () => flattenStoredSheets(needs))

  const describe = (songId: string): AttachmentDescriptor | null => {
    const row = db.get<{ json: string | null }>(
      'SELECT attachment_json AS json FROM songs WHERE id = ?',
      songId,
    )
    return parseAttachmentDescriptor(row?.json ?? null)
  }

  /** Undefined when the file is not on this device, or its path leads anywhere else. */
  const find = async (sheet: AttachmentDescriptor | null): Promise<SheetOnDevice | undefined> => {
    const path = sheet && safeAttachmentPath(sheet.localRelativePath)
    const file = path ? await support.entry(path) : undefined
    if (!path || !file) return undefined
    return {
      path,
      version: `${path.split('/').slice(1).join('-')}-${Math.round(file.modified)}-${file.size}`,
    }
  }

  const offer = (path: string, type: string): string => {
    const address = addresses.get(path) ?? transfers.offer({ location: support.locate(path), type })
    addresses.set(path, address)
    return address
  }

  const measure = async ({ path, version }: SheetOnDevice): Promise<PageSize[]> => {
    const job: SheetLocations = { location: support.locate(path), pdfiumLocation }
    const sizes = await drawnOnce(`${version}.json`, async () =>
      JSON.stringify(
        await workers.run<SheetLocations, PageSize[]>('sheet/core/measureSheetJob.ts', job, fileLimits),
      ),
    )
    return JSON.parse((await support.readText(sizes))!)
  }

  return {
    openSheetDocument: async (songId: string): Promise<OpenedSheet> => {
      const sheet = describe(songId)
      if (!sheet) return { kind: 'problem', problem: 'missingMetadata' }
      const file = await find(sheet)
      // Whether another device has sent it, the server knows.
      if (!file)
        return { kind: 'problem', problem: signedInUserId.peek() ? 'downloading' : 'fileNotOnDevice' }
      if (sheet.previewKind !== 'pdf') {
        const type = imageType.test(sheet.mime) ? sheet.mime : 'application/octet-stream'
        return { kind: 'image', address: offer(file.path, type) }
      }
      try {
        const pages = await measure(file)
        if (pages.length > 0) return { kind: 'pdf', pages }
      } catch (error) {
        log.logEventUngated('sheet_viewer', 'pdf_open: unreadable', error)
      }
      return { kind: 'problem', problem: 'fileUnreadable' }
    },

    /**
     * Returns the address of a page as an image. Null when the file has gone or was damaged since it was opened.
     */
    drawSheetPage: async (songId: string, index: number, wanted: number): Promise<string | null> => {
      const file = await find(describe(songId))
      if (!file) return null
      const width = clamp(Math.round(wanted), 1, widest)
      const job = { location: support.locate(file.path), pdfiumLocation, index, width }
      try {
        const picture = await drawnOnce(`${file.version}-${index}-${width}.png`, () =>
          workers.run<DrawSheetPageJob, Uint8Array>('sheet/core/drawSheetPageJob.ts', job, fileLimits),
        )
        return offer(picture, 'image/png')
      } catch (error) {
        log.logEventUngated('sheet_viewer', 'viewer_document: unreadable', error)
        return null
      }
    },
  }
}
