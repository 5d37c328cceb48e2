import type { ImportOutcome } from '../model/importProblem.ts'
import {
  type ImportedSong,
  type ReadingOptions,
  readSongFileForImport,
  type SongFile,
} from '../model/readSongFileForImport.ts'

export interface SongFilesJob {
  /** Files that could not be opened pass through, so that each keeps its place. */
  readonly files: readonly (SongFile | ImportOutcome)[]
  readonly options: ReadingOptions
}

export type ReadFile = ImportedSong | ImportOutcome

/** Runs on a thread of its own, because reading a thousand songs takes a tenth of a second. */
export const run = ({ files, options }: SongFilesJob): ReadFile[] =>
  files.flatMap((file) => ('problem' in file ? file : (readSongFileForImport(file, options) ?? [])))
