import { encodingOf } from './decodeText.ts'
import { canReadKind, type FileKind, fileKindOf, fileKinds } from './fileKind.ts'
import type { ImportPreferences } from './importPreferences.ts'
import { looksLikeChordPro } from './looksLikeChordPro.ts'

export type ImportAction = 'chordProImport' | 'chordsOverLyrics' | 'notYet' | 'skip'

const sniffedBytes = 2048

/** What will be done with a file. Its beginning decides only where plain text shall be told apart. */
export function planFileImport(
  path: string,
  bytes: Uint8Array,
  preferences: ImportPreferences,
): ImportAction {
  const kind = fileKindOf(path)
  if (!isImported(kind, preferences)) return 'skip'
  if (!canReadKind(kind)) return 'notYet'
  if (kind === 'chordPro') return 'chordProImport'
  return preferences.plainText === 'autodetect' &&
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
