import type { Db } from '../../../db/core/db.ts'
import {
  type AttachmentDescriptor,
  attachmentDescriptorToJsonText,
  parseAttachmentDescriptor,
} from '../../../song/model/attachmentDescriptor.ts'
import { lastReadRevision, openPassedRows } from '../readRevisions.ts'
import type { SheetSession } from './sheetSession.ts'

interface ServerRow {
  readonly attachment_json: string | null
  readonly sync_rev: number
  readonly field_updated_at: Readonly<Record<string, string | null>>
}

const attempts = 3

async function readRow({ client }: SheetSession, songId: string) {
  const { data } = await client
    .from('songs')
    .select('attachment_json, sync_rev, field_updated_at')
    .eq('id', songId)
    .maybeSingle<ServerRow>()
    .throwOnError()
  return data
}

async function describe({ keyring }: SheetSession, row: ServerRow | null) {
  const text = row?.attachment_json && (await keyring.decryptColumnValue(row.attachment_json))
  return text ? parseAttachmentDescriptor(text) : null
}

/** How the server's song describes its sheet now. Null without one, and for a song that it does not have. */
export const readServerSheet = async (session: SheetSession, songId: string) =>
  describe(session, await readRow(session, songId))

/**
 * Changes how the server describes a sheet, and only while nobody else does: a file that was replaced meanwhile must not
 * get its old description back. This device hears of it with the next pull, as all do. Returns whether it was changed;
 * `change` gives nothing when there is no reason any more.
 */
export async function changeServerSheet(
  db: Db,
  session: SheetSession,
  songId: string,
  change: (current: AttachmentDescriptor) => AttachmentDescriptor | undefined,
): Promise<boolean> {
  for (let attempt = 0; attempt < attempts; attempt++) {
    const row = await readRow(session, songId)
    const current = await describe(session, row)
    const changed = current && change(current)
    if (!row || !changed) return false
    const closed = await session.keyring.encryptColumnValue(attachmentDescriptorToJsonText(changed))
    session.signal.throwIfAborted()
    const times = row.field_updated_at
    const { data } = await session.client
      .rpc('apply_field_lww', {
        p_table: 'songs',
        p_row_id: songId,
        p_fields: { attachment_json: closed },
        // It is as old as the file: whoever has replaced that one, and is still on the way, wins.
        p_updated_at: times.attachment_json ?? times['*'],
        p_expected_sync_rev: row.sync_rev,
      })
      .single<{ written: boolean; sync_rev: number }>()
      .throwOnError()
    if (!data.written) continue
    noteOwnWrite(db, session, songId, row.sync_rev, data.sync_rev)
    return true
  }
  return false
}

/** Otherwise the song could not be deleted for good: somebody else would seem to have changed it. */
function noteOwnWrite(
  db: Db,
  { userId }: SheetSession,
  songId: string,
  before: number,
  revision: number,
): void {
  if (before > lastReadRevision(db, { userId, known: new Map() }, 'songs', songId)) return
  db.transaction(() => {
    const passed = openPassedRows(db, userId, 'songs')
    passed.set(songId, revision)
    passed.store()
  })
}
