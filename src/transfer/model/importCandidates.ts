import { extensionOf, fileKindOf, fileNameOf } from './fileKind.ts'

/** Files that were left out because no song can be in them. */
export interface SkippedFilesSummary {
  readonly count: number
  /** In lower case, with their dots, sorted. */
  readonly extensions: readonly string[]
}

const litterNames = new Set([
  '.DS_Store',
  'Thumbs.db',
  'desktop.ini',
  '.directory',
  '.nomedia',
  '.thumbnails',
])

/** What operating systems leave in folders and archives. */
export function isImportLitter(path: string): boolean {
  const parts = path.replaceAll('\\', '/').split('/')
  const name = parts.at(-1)!
  return (
    parts.includes('__MACOSX') || name.startsWith('._') || litterNames.has(name) || /^\..?[^.]*$/s.test(name)
  )
}

/** Of a folder's files; one without an extension may hold a song, so the plan shows it. */
export const isImportCandidate = (path: string): boolean =>
  !isImportLitter(path) && (fileKindOf(path) !== 'unsupported' || extensionOf(path) === '')

export function summarizeSkippedFiles(paths: readonly string[]): SkippedFilesSummary {
  const extensions = paths
    .filter((path) => !fileNameOf(path).startsWith('.') && !isImportLitter(path))
    .map(extensionOf)
    .filter((extension) => extension.length > 1)
  return { count: extensions.length, extensions: [...new Set(extensions)].sort() }
}
