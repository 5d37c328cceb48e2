import type { SupabaseClient } from '@supabase/supabase-js'
import type { E2eeKeyring } from '../../../account/core/e2eeKeyring.ts'
import type { Db } from '../../../db/core/db.ts'
import type { Log } from '../../../log/core/log.ts'
import type { Clock } from '../../../platform/clock.ts'
import type { Files } from '../../../platform/files.ts'
import {
  type AttachmentDescriptor,
  parseAttachmentDescriptor,
} from '../../../song/model/attachmentDescriptor.ts'
import { safeAttachmentPath, songAttachmentFolder } from '../../../song/model/attachmentPath.ts'

/** For whom files move. */
export interface SheetSession {
  readonly userId: string
  readonly keyring: E2eeKeyring
  readonly client: SupabaseClient
  /** Whoever has waited asks it before the next write. */
  readonly signal: AbortSignal
}

export interface SheetNeeds {
  readonly db: Db
  readonly clock: Pick<Clock, 'now'>
  readonly files: Pick<Files, 'support'>
  readonly log: Pick<Log, 'logBasic' | 'logEventUngated'>
}

export interface DescribedSheet {
  readonly sheet: AttachmentDescriptor
  readonly path: string
}

/** Undefined for a song without a sheet, and for one that names a file outside of its own folder. */
export function describedSheet({ db }: Pick<SheetNeeds, 'db'>, songId: string): DescribedSheet | undefined {
  const row = db.get<{ json: string | null }>(
    `SELECT attachment_json AS json FROM songs WHERE id = ? AND song_content_kind = 'sheet'`,
    songId,
  )
  const sheet = parseAttachmentDescriptor(row?.json ?? null)
  const path = sheet && safeAttachmentPath(sheet.localRelativePath)
  return sheet && path?.startsWith(`${songAttachmentFolder(songId)}/`) ? { sheet, path } : undefined
}
