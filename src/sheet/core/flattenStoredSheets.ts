import { readAppMeta, writeAppMeta } from '../../db/core/appMeta.ts'
import { serveOthers } from '../../db/core/serveOthers.ts'
import { updateSongRow } from '../../db/core/songRows.ts'
import type { SyncedWriteNeeds } from '../../db/core/writeRowWithChangeLog.ts'
import type { Log } from '../../log/core/log.ts'
import type { Clock } from '../../platform/clock.ts'
import type { Platform } from '../../platform/platform.ts'
import { fileLimits } from '../../platform/workers.ts'
import {
  attachmentDescriptorToJsonText,
  copyAttachmentInfoWith,
  parseAttachmentDescriptor,
} from '../../song/model/attachmentDescriptor.ts'
import { safeAttachmentPath } from '../../song/model/attachmentPath.ts'
import { pdfiumFile } from './pdfium.ts'
import type { PreparedSheet, PrepareSheetJob } from './prepareSheetJob.ts'
import { sha256Hex } from './sha256Hex.ts'

interface Needs extends SyncedWriteNeeds, Pick<Platform, 'files' | 'workers' | 'locatePackageFile'> {
  readonly clock: Pick<Clock, 'now' | 'after'>
  readonly log: Pick<Log, 'logBasic'>
}

const doneKey = 'sheet_annotation_flatten_sweep_v2'

const storedPdfs = `
  SELECT id, attachment_json AS json FROM songs
  WHERE rowid BETWEEN ? AND ? AND song_content_kind = 'sheet' AND deleted_at IS NULL AND attachment_json IS NOT NULL`

/** Looking through them takes a few milliseconds. */
const songsOfPart = 3000

/**
 * Older versions kept what was drawn over a PDF beside its pages, where not every screen and printer shows it. Runs
 * once in the life of a library.
 */
export async function flattenStoredSheets(needs: Needs): Promise<void> {
  const { db, clock, log } = needs
  if (readAppMeta(db, doneKey)) return
  let flattened = 0
  const last = db.get<{ rowid: number | null }>('SELECT max(rowid) AS rowid FROM songs')!.rowid ?? 0
  for (let first = 1; first <= last; first += songsOfPart) {
    if (first > 1) await serveOthers(clock)
    const part = db.all<{ id: string; json: string }>(storedPdfs, first, first + songsOfPart - 1)
    for (const { id, json } of part) if (await flatten(needs, id, json)) flattened++
  }
  writeAppMeta(db, doneKey, '1')
  if (flattened) log.logBasic('sheet_annot', `flatten sweep baked ${flattened} sheet(s)`)
}

async function flatten(needs: Needs, id: string, json: string): Promise<boolean> {
  const { db, files, workers, locatePackageFile } = needs
  const sheet = parseAttachmentDescriptor(json)
  const path = sheet && safeAttachmentPath(sheet.localRelativePath)
  const content = path && sheet.previewKind === 'pdf' && (await files.support.read(path))
  // Another file may lie there until the one that the song names has come.
  if (!content || (await sha256Hex(content)) !== sheet.sha256) return false
  const job: PrepareSheetJob = { content, pdfiumLocation: locatePackageFile(pdfiumFile) }
  const prepared = await workers
    .run<PrepareSheetJob, PreparedSheet>('sheet/core/prepareSheetJob.ts', job, fileLimits)
    // A file that takes for ever stays as it is.
    .catch(() => undefined)
  if (!prepared || prepared.sha256 === sheet.sha256) return false

  const isSame = 'SELECT 1 FROM songs WHERE id = ? AND attachment_json = ?'
  const described = { sha256: prepared.sha256, bytes: prepared.content.length }
  const attachmentJson = attachmentDescriptorToJsonText({
    // The copy in the cloud is that of the old file.
    ...copyAttachmentInfoWith(sheet, { remote: null }),
    ...described,
  })
  await files.support.write(`${path}.flat`, prepared.content)
  if (!db.get(isSame, id, json)) {
    await files.support.remove(`${path}.flat`)
    return false
  }
  files.support.blocking.rename(`${path}.flat`, path)
  return updateSongRow(needs, id, { attachmentJson }, { touch: false })
}
