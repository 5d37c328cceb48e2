import type { BlockingFolder, Files } from '../../platform/files.ts'
import { folderBeforeRestore } from '../model/folderBeforeRestore.ts'
import { libraryFile } from './libraryFile.ts'

/** What is known of a library that a restore replaces. */
export interface ReplacedLibrary {
  readonly replacedAt: number
  readonly songs?: number
  /** It is as it came out of a backup, or empty. */
  readonly isUnchanged?: boolean
}

/** A library from before a restore, which can be gone back to. */
export interface EarlierLibrary extends ReplacedLibrary {
  /** Each has a folder of its own under its number, among the documents and in what the app keeps for itself. */
  readonly number: number
}

interface Note extends ReplacedLibrary {
  /** The restore that replaced it took this earlier library. */
  readonly returnsTo?: number
}

export const placeOf = (number: number): string => `${folderBeforeRestore}/${number}`
const noteOf = (number: number): string => `${placeOf(number)}.json`

/** The last one first. */
export const listEarlierLibraries = ({ blocking }: Files['documents']): EarlierLibrary[] =>
  notedNumbers(blocking)
    .filter((number) => blocking.has(`${placeOf(number)}/${libraryFile}`))
    .map((number) => ({ ...readNote(blocking, number), number }))

/** Belongs before a restore: what it replaces goes where the last note says. */
export function noteReplaced({ blocking }: Files['documents'], note: Note): void {
  blocking.write(noteOf((notedNumbers(blocking)[0] ?? 0) + 1), JSON.stringify(note))
}

export function lastReplaced({ blocking }: Files['documents']): Note & { readonly number: number } {
  const [number = 0] = notedNumbers(blocking)
  return { ...readNote(blocking, number), number }
}

/**
 * Which of them, the last one first, need not be kept. Beside the last one stays one in which somebody has worked:
 * however often the wrong backup is restored, the songs made before are still there.
 */
export function superfluousLibraries<Library extends ReplacedLibrary>([, ...others]: readonly Library[]) {
  const kept = others.find(({ isUnchanged }) => !isUnchanged) ?? others[0]
  return others.filter((library) => library !== kept)
}

export function removeSuperfluousLibraries({ documents, support }: Files): void {
  const libraries = listEarlierLibraries(documents)
  const kept = new Set(libraries.map(({ number }) => number))
  for (const { number } of superfluousLibraries(libraries)) kept.delete(number)
  // Of a library that was lost, the last place may hold the journal alone.
  const [, ...others] = notedNumbers(documents.blocking)
  for (const number of others.filter((number) => !kept.has(number)))
    removeEarlierLibrary({ documents, support }, number)
}

export function removeEarlierLibrary({ documents, support }: Files, number: number): void {
  for (const { blocking } of [support, documents]) blocking.remove(placeOf(number))
  documents.blocking.remove(noteOf(number))
}

/** When only one was kept, its files stood in the folder by themselves. */
export function numberSingleLibrary({ documents, support }: Files): void {
  for (const { blocking } of [documents, support])
    for (const name of blocking.names(folderBeforeRestore)) {
      if (/^\d+(\.json)?$/.test(name)) continue
      if (!documents.blocking.has(noteOf(0))) {
        const replacedAt = documents.blocking.modified(folderBeforeRestore)
        documents.blocking.write(noteOf(0), JSON.stringify({ replacedAt } satisfies Note))
      }
      blocking.rename(`${folderBeforeRestore}/${name}`, `${placeOf(0)}/${name}`)
    }
}

const notedNumbers = (folder: BlockingFolder): number[] =>
  folder
    .names(folderBeforeRestore)
    .flatMap((name) => Number(/^(\d+)\.json$/.exec(name)?.[1] ?? Number.NaN))
    .filter(Number.isInteger)
    .sort((a, b) => b - a)

function readNote(folder: BlockingFolder, number: number): Note {
  try {
    return JSON.parse(new TextDecoder().decode(folder.read(noteOf(number))))
  } catch {
    return { replacedAt: folder.modified(noteOf(number)) }
  }
}
