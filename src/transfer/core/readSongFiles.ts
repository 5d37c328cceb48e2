import type { JobMachine } from '../../platform/workers.ts'
import { checkSheetPdf } from '../../sheet/core/checkSheetPdf.ts'
import { openPdfium, type Pdfium } from '../../sheet/core/pdfium.ts'
import { extensionOf } from '../model/fileKind.ts'
import type { ImportOutcome } from '../model/importProblem.ts'
import { planFileImport } from '../model/planFileImport.ts'
import {
  type ImportedSheet,
  type ImportedSong,
  type ReadingOptions,
  readSongFileForImport,
  type SongFile,
  songFromImportedText,
} from '../model/readSongFileForImport.ts'
import { extractPdfText } from './extractPdfText.ts'

export interface SongFilesJob {
  /** Files that could not be opened pass through, so that each keeps its place. */
  readonly files: readonly (SongFile | ImportOutcome)[]
  readonly options: ReadingOptions
  /** The absolute path of the library that reads PDF files. */
  readonly pdfiumLocation: string
}

export type ReadFile = ImportedSong | ImportedSheet | ImportOutcome

/** Runs on a thread of its own, because reading a thousand songs takes a tenth of a second. */
export async function run(
  { files, options, pdfiumLocation }: SongFilesJob,
  machine: JobMachine,
): Promise<ReadFile[]> {
  const hasPdf = files.some(({ path }) => extensionOf(path) === '.pdf')
  const pdfium = hasPdf ? await openPdfium(machine.readFile(pdfiumLocation)) : undefined
  const read: ReadFile[] = []
  for (const file of files) read.push(...('problem' in file ? [file] : await readFile(pdfium, file, options)))
  return read
}

async function readFile(
  pdfium: Pdfium | undefined,
  file: SongFile,
  options: ReadingOptions,
): Promise<readonly ReadFile[]> {
  const { path, bytes } = file
  if (!pdfium || extensionOf(path) !== '.pdf') return readSongFileForImport(file, options)
  const action = planFileImport(path, bytes, options.preferences, options.pdfChoices[path])
  if (action === 'skip') return []
  const kind = checkSheetPdf(pdfium, bytes)
  if (kind) return [{ path, problem: { kind } }]
  if (action === 'pdfSheet') return readSongFileForImport(file, options)
  try {
    return [songFromImportedText(path, extractPdfText(pdfium, bytes), options, false)]
  } catch {
    return [{ path, problem: { kind: 'pdfTextUnavailable' } }]
  }
}
