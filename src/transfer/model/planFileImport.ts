import { encodingOf } from './decodeText.ts'
import { type FileKind, fileKindOf, fileKinds } from './fileKind.ts'
import type { ImportPreferences } from './importPreferences.ts'
import { looksLikeChordPro } from './looksLikeChordPro.ts'

export type ImportAction =
  'chordProImport' | 'chordsOverLyrics' | 'pdfExtractText' | 'pdfSheet' | 'imageSheet' | 'skip'

/** What the musician chose for a PDF file of an import that asks for each. */
export type PdfChoice = 'extractText' | 'sheet'

/** By the paths of the files. */
export type PdfChoices = Readonly<Record<string, PdfChoice>>

const sniffedBytes = 2048

/** What will be done with a file. Its beginning decides only where plain text shall be told apart. */
export function planFileImport(
  path: string,
  bytes: Uint8Array,
  preferences: ImportPreferences,
  pdfChoice?: PdfChoice,
): ImportAction {
  const kind = fileKindOf(path)
  if (!isImported(kind, preferences)) return 'skip'
  if (kind === 'chordPro') return 'chordProImport'
  if (kind === 'image') return 'imageSheet'
  if (kind === 'pdf') return (pdfChoice ?? preferences.pdf) === 'extractText' ? 'pdfExtractText' : 'pdfSheet'
  return kind === 'plainText' &&
    preferences.plainText === 'autodetect' &&
    looksLikeChordPro(new TextDecoder(encodingOf(bytes)).decode(bytes.subarray(0, sniffedBytes)))
    ? 'chordProImport'
    : 'chordsOverLyrics'
}

export const isImported = (kind: FileKind, preferences: ImportPreferences): boolean =>
  kind !== 'unsupported' && preferences[kind] !== 'skip'

/** How many files there are of each kind that occurs, in the order in which the plan lists them. */
export function countFilesByKind(paths: readonly string[]): ReadonlyMap<FileKind, number> {
  const byKind = Map.groupBy(paths, fileKindOf)
  return new Map(fileKinds.filter((kind) => byKind.has(kind)).map((kind) => [kind, byKind.get(kind)!.length]))
}
