import { insertSongRow } from '../../db/core/songRows.ts'
import { writeInSlices } from '../../db/core/writeInSlices.ts'
import type { SyncedWriteNeeds } from '../../db/core/writeRowWithChangeLog.ts'
import { attachImportedSongTags } from '../../library/core/tagRows.ts'
import type { Clock } from '../../platform/clock.ts'
import type { ImportOutcome } from '../model/importProblem.ts'
import type { ImportedSong } from '../model/readSongFileForImport.ts'

export interface ImportResult {
  readonly imported: number
  /** The files that gave no song, in their order. */
  readonly outcomes: readonly ImportOutcome[]
  readonly lastSongId: string | undefined
}

/**
 * Writes all songs or none; `undefined` when it was cancelled. A song that is in the library already, in the archive too
 * but not in the trash, is left out, and so is a second one of the same import.
 */
export async function writeImportedSongs(
  needs: SyncedWriteNeeds & { readonly clock: Clock },
  read: readonly (ImportedSong | ImportOutcome)[],
  progress: { readonly onProgress: (written: number) => void; readonly cancelled: AbortSignal },
): Promise<ImportResult | undefined> {
  const known = new Set(
    needs.db
      .all<SongName>('SELECT title, artist FROM songs WHERE deleted_at IS NULL')
      .map(({ title, artist }) => songDuplicateKey(title, artist)),
  )
  const outcomes: ImportOutcome[] = []
  const songs: (ImportedSong & { readonly id: string })[] = []
  for (const file of read) {
    if ('problem' in file) {
      outcomes.push(file)
      continue
    }
    const { title, artist = '' } = file.song
    const key = songDuplicateKey(title, artist)
    if (known.has(key))
      outcomes.push({ path: file.path, problem: { kind: 'alreadyInLibrary', title, artist } })
    else songs.push({ ...file, id: file.song.id ?? needs.random.uuid() })
    known.add(key)
  }

  const isWritten = await writeInSlices(
    needs,
    songs,
    ({ id, song, tags }) => {
      insertSongRow(needs, { ...song, id })
      attachImportedSongTags(needs, id, tags)
    },
    progress,
  )
  return isWritten ? { imported: songs.length, outcomes, lastSongId: songs.at(-1)?.id } : undefined
}

interface SongName {
  readonly title: string
  readonly artist: string
}

const songDuplicateKey = (title: string, artist: string) => `${title}\0${artist}`
