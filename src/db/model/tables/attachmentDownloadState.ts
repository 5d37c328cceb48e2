/*
 * Records the number of attempts, the last error and its time; with `songId` as the key, a song
 * has at most one row.
 */
import { integer, orNull, text, time, withDefault } from '../columns.ts'
import { defineTable, type RowOf } from '../defineTable.ts'

/** The songs whose attachment could not be fetched. */
export const attachmentDownloadState = defineTable(
  'attachment_download_state',
  { songId: text, lastError: orNull(text), lastAttemptAt: orNull(time), attempts: withDefault(integer, 0) },
  { key: 'songId', isOfDevice: true },
)

export interface AttachmentDownloadStateData extends RowOf<typeof attachmentDownloadState> {}
