import { isSqliteDatabaseFile } from '../../db/core/findDamage.ts'
import { unfinishedRestore } from '../../db/core/readyRestore.ts'
import {
  type ArchiveEntry,
  type Archives,
  DamagedArchiveError,
  type OpenArchive,
} from '../../platform/archives.ts'
import { type Files, innerPath } from '../../platform/files.ts'
import { safeZipEntryPath } from '../../transfer/model/unpackArchive.ts'
import {
  databaseName,
  manifestName,
  preferencesName,
  readManifest,
  type StorageArea,
  storageAreas,
} from '../model/backupFormat.ts'
import { DamagedBackupError, FullDiskError, NotABackupError } from './restoreErrors.ts'
import { stagedLibrary } from './stagedLibrary.ts'
import type { ReportProgress } from './writeBackupZipEntries.ts'

interface Machine {
  readonly archives: Archives
  readonly files: Files
}

// Far more than the texts of a backup ever need, and little for the memory.
const longestText = 16 * 2 ** 20
const unpackedAtOnce = 4

export interface OpenBackup {
  /** What the archive brings besides the database; a plain database brings nothing. */
  readonly preferences: string | undefined
  /** What is damaged of the database may be hard to see, as a word in a song. */
  readonly isDatabaseWhole: boolean
  /**
   * Lays out the sheets, and the audio if there is any, beside the database. Returns the names of those that are
   * damaged: they must not keep the rest from its owner.
   */
  extractBackupEntries(onProgress: ReportProgress): Promise<readonly string[]>
  close(): void
}

/**
 * Lays out the database of a backup, or of a plain library file, where it can be examined. The file is removed when it
 * is closed, or turns out to be none.
 */
export async function openBackup({ archives, files }: Machine, path: string): Promise<OpenBackup> {
  let archive: OpenArchive | undefined
  const close = () => {
    archive?.close()
    files.support.blocking.remove(path)
  }
  try {
    archive = await archives.open(files.support.locate(path))
    return { ...(await (archive ? openArchive(archive) : openPlainLibrary())), close }
  } catch (error) {
    close()
    throw error
  }

  function isZipCutOff(): boolean {
    const [first, second] = files.support.blocking.read(path, 2) ?? []
    return first === 0x50 && second === 0x4b
  }

  async function openPlainLibrary() {
    if (!isSqliteDatabaseFile(files.support, path))
      throw isZipCutOff() ? new DamagedBackupError() : new NotABackupError()
    await files.documents.write(stagedLibrary, (await files.support.read(path))!)
    return { preferences: undefined, isDatabaseWhole: true, extractBackupEntries: async () => [] }
  }

  async function openArchive(archive: OpenArchive) {
    const find = (name: string) => archive.entries.find((entry) => entry.name === name)
    const readSmall = async (name: string) => {
      const entry = find(name)
      if (!entry || entry.size > longestText) return undefined
      return archive.readText(entry).catch(orDamaged)
    }
    const text = await readSmall(manifestName)
    const manifest = text === damaged ? guessManifest(archive) : readManifest(text ?? '')
    if (!manifest) throw new NotABackupError()
    const database = find(databaseName)
    if (!database) throw new DamagedBackupError()
    const plan = planFiles(archive, manifest.hasAudio)
    await requireRoom({ archives, files }, [database, ...plan.map(({ entry }) => entry)])
    const isDatabaseWhole = await archive.salvage(database, files.documents.locate(stagedLibrary))
    const preferences = await readSmall(preferencesName)
    return {
      isDatabaseWhole,
      preferences: preferences === damaged ? undefined : preferences,
      extractBackupEntries: (onProgress: ReportProgress) =>
        extractBackupEntries(archive, files, plan, manifest.hasAudio, onProgress),
    }
  }
}

const damaged = Symbol('damaged')

function orDamaged(error: unknown): typeof damaged {
  if (error instanceof DamagedArchiveError) return damaged
  throw error
}

/** Without audio in the backup, the audio of now must stay. */
const guessManifest = ({ entries }: OpenArchive) => ({
  hasAudio: storageAreas.some(
    ({ name, stage }) => stage === 'audio' && entries.some((entry) => entry.name.startsWith(`${name}/`)),
  ),
})

interface PlannedFile {
  readonly entry: ArchiveEntry
  readonly path: string
  readonly area: StorageArea
}

const areasOf = (hasAudio: boolean) => storageAreas.filter(({ stage }) => stage !== 'audio' || hasAudio)

/** A file whose name leads out of its area has no place in a library, and stays in the archive. */
function planFiles({ entries }: OpenArchive, hasAudio: boolean): PlannedFile[] {
  return areasOf(hasAudio).flatMap((area) => {
    const inside = `${area.name}/`
    return entries.flatMap((entry) => {
      const path = entry.name.startsWith(inside) ? safePath(entry.name) : undefined
      return path?.startsWith(inside) ? { entry, path, area } : []
    })
  })
}

function safePath(name: string): string | undefined {
  try {
    return innerPath(safeZipEntryPath(name) ?? '..')
  } catch {
    return undefined
  }
}

/** A small archive can say that it holds terabytes, and a disk that is full to the brim keeps songs from being saved. */
async function requireRoom({ archives, files }: Machine, entries: readonly ArchiveEntry[]): Promise<void> {
  const bytes = entries.reduce((sum, { size }) => sum + size, 0)
  if (bytes > (await archives.room(files.documents.locate(databaseName)))) throw new FullDiskError()
}

async function extractBackupEntries(
  archive: OpenArchive,
  files: Files,
  plan: readonly PlannedFile[],
  hasAudio: boolean,
  onProgress: ReportProgress,
): Promise<readonly string[]> {
  for (const { name, root } of areasOf(hasAudio)) makeFolder(files, root, `${unfinishedRestore}/${name}`)
  const total = plan.length + 1
  let done = 1
  onProgress(done, total, 'database')
  const waiting = plan.values()
  const failures: unknown[] = []
  const missing: string[] = []
  const unpackOn = async () => {
    for (const { entry, path, area } of waiting) {
      if (failures.length) return
      try {
        await archive.unpack(entry, files[area.root].locate(`${unfinishedRestore}/${path}`))
      } catch (error) {
        if (error instanceof DamagedArchiveError) missing.push(path)
        else failures.push(error)
      }
      onProgress(++done, total, area.stage)
    }
  }
  // All of them end before anybody clears away what they wrote.
  await Promise.all(Array.from({ length: unpackedAtOnce }, unpackOn))
  if (failures.length) throw failures[0]
  return missing
}

/** Also an empty one takes the place of what is there: the backup of a library without sheets has none. */
function makeFolder(files: Files, root: StorageArea['root'], path: string): void {
  const { blocking } = files[root]
  blocking.write(`${path}/made`, '')
  blocking.remove(`${path}/made`)
}
