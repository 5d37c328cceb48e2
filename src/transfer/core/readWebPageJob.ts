import { decodeWebPage } from '../model/decodeWebPage.ts'
import type { ImportedText } from '../model/importedText.ts'
import { readWebPageSong, type webPageProblems } from '../model/webPageSong.ts'

export interface ReadWebPageJob {
  readonly page: Uint8Array | string
  /** As the server named it. */
  readonly type: string
  readonly source: string
}

export type ReadWebPage = ImportedText | keyof typeof webPageProblems

export const run = ({ page, type, source }: ReadWebPageJob): ReadWebPage =>
  readWebPageSong(typeof page === 'string' ? page : decodeWebPage(page, type), source)
