import { decodeResponseText } from '../model/decodeResponseText.ts'
import type { ImportedSongDraft } from '../model/importedSongDraft.ts'
import { songDraftFromHtml } from '../model/songDraftFromHtml.ts'
import type { webPageProblems } from '../model/textPreview.ts'

export interface ReadWebPageJob {
  readonly page: Uint8Array | string
  /** As the server named it. */
  readonly type: string
  readonly source: string
}

export type ReadWebPage = ImportedSongDraft | keyof typeof webPageProblems

export const run = ({ page, type, source }: ReadWebPageJob): ReadWebPage =>
  songDraftFromHtml(typeof page === 'string' ? page : decodeResponseText(page, type), source)
