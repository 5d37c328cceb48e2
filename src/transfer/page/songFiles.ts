import type { RemoteCore } from '../../bridge/page/core.ts'
import { sendBody } from '../../bridge/page/sendBody.ts'
import type { FileBatch } from '../core/songImport.ts'
import { archiveExtension, extensionOf } from '../model/fileKind.ts'
import {
  isImportCandidate,
  isImportLitter,
  type SkippedFilesSummary,
  summarizeSkippedFiles,
} from '../model/importCandidates.ts'
import type { ImportOutcome } from '../model/importProblem.ts'
import { unpackBeside } from './unpackBeside.ts'

/** A file as the browser gives it. Opening thousands takes seconds, so that waits until they are sent. */
export interface PageFile {
  readonly path: string
  readonly inFolder: boolean
  /** A folder that may not be read: there is nothing to open. */
  readonly isClosedFolder?: boolean
  readonly open: () => Promise<Blob>
}

/** The files of one import, with the road on which the core gets what they hold. */
export interface SongFiles {
  readonly paths: readonly string[]
  readonly isFolder: boolean
  readonly skipped: SkippedFilesSummary
  /** What went wrong while they were gathered. */
  readonly outcomes: readonly ImportOutcome[]
  /** Those from one place in `paths` to before another. */
  readonly send: (core: RemoteCore, start: number, end: number) => Promise<FileBatch>
}

/** Of folders all that may hold a song is taken, of files chosen one by one also what is in zips. */
export async function songFilesOfPage(chosen: readonly PageFile[]): Promise<SongFiles> {
  const outcomes: ImportOutcome[] = []
  const files: PageFile[] = []
  const skipped: string[] = []
  for (const file of chosen) {
    const { path, inFolder, isClosedFolder } = file
    if (!inFolder && extensionOf(path) === archiveExtension && !isImportLitter(path)) {
      const unpacked = await unpack(file, outcomes)
      files.push(...unpacked.files)
      skipped.push(...unpacked.skipped)
    } else if (!isImportCandidate(path)) skipped.push(path)
    else if (isClosedFolder) outcomes.push({ path, problem: { kind: 'closedFolder' } })
    else files.push(file)
  }
  files.sort((a, b) => (a.path < b.path ? -1 : 1))
  return {
    paths: files.map(({ path }) => path),
    isFolder: chosen.every(({ inFolder }) => inFolder),
    skipped: summarizeSkippedFiles(skipped),
    outcomes,
    send: (core, start, end) => sendFiles(core, files.slice(start, end)),
  }
}

/** The core reads this folder by itself. */
export async function scanImportFolder(core: RemoteCore, folder: string): Promise<SongFiles> {
  const { files, closedFolders } = await core.songImport.listFolder(folder)
  const paths = files.filter(isImportCandidate)
  return {
    paths,
    isFolder: true,
    skipped: summarizeSkippedFiles(files.filter((path) => !isImportCandidate(path))),
    outcomes: closedFolders.map((path) => ({ path, problem: { kind: 'closedFolder' } })),
    send: async (_, start, end) => ({ folder, paths: paths.slice(start, end) }),
  }
}

async function unpack({ path, open }: PageFile, outcomes: ImportOutcome[]) {
  const archive = await open()
  const { files, skipped, problem } = await unpackBeside(archive)
  if (problem) outcomes.push({ path, problem: { kind: problem } })
  return {
    files: files.map(
      (file): PageFile => ({
        path: `${path}/${file.path}`,
        inFolder: true,
        open: async () => new Blob([file.bytes as BlobPart]),
      }),
    ),
    skipped,
  }
}

async function sendFiles(core: RemoteCore, files: readonly PageFile[]): Promise<FileBatch> {
  try {
    return await sendContents(core, files, ({ open }) => open())
  } catch {
    // One that cannot be read spoils the whole body, and nobody says which. Read alone, each speaks for itself.
    return sendContents(core, files, async (file) => new Blob([await (await file.open()).arrayBuffer()]))
  }
}

async function sendContents(
  core: RemoteCore,
  files: readonly PageFile[],
  contentOf: (file: PageFile) => Promise<Blob>,
): Promise<FileBatch> {
  const contents: Blob[] = []
  const sent = await Promise.allSettled(files.map(contentOf))
  const described = sent.map((content, index) => {
    const { path } = files[index]!
    if (content.status === 'rejected')
      return { path, problem: { kind: 'readFailed', error: content.reason.message } } as const
    contents.push(content.value)
    return { path, size: content.value.size }
  })
  return { body: await sendBody(core, new Blob(contents)), files: described }
}
