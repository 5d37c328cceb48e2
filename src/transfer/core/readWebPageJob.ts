/*
 * Makes a song draft from a web page in a worker job. A page that is already text skips decoding;
 * bytes are decoded by the type the server named.
 */
import { decodeResponseText } from '../model/decodeResponseText.ts'
import type { ImportedSongDraft } from '../model/importedSongDraft.ts'
import { songDraftFromHtml } from '../model/songDraftFromHtml.ts'

export interface ReadWebPageJob {
  readonly page: Uint8Array | string
  /** As the server named it. */
  readonly type: string
  readonly source: string
}

export const run = ({ page, type, source }: ReadWebPageJob): ImportedSongDraft | undefined =>
  songDraftFromHtml(typeof page === 'string' ? page : decodeResponseText(page, type), source)
