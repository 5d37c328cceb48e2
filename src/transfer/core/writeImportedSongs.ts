import { insertSongRow } from '../../db/core/songRows.ts'
import { writeInSlices } from '../../db/core/writeInSlices.ts'
import type { SyncedWriteNeeds } from '../../db/core/writeRowWithChangeLog.ts'
import { attachImportedSongTags } from '../../library/core/tagRows.ts'
import type { Clock } from '../../platform/clock.ts'
import type { ImportOutcome } from '../model/importProblem.ts'
import type { ImportedSong } from '../model/readSongFileForImport.ts'
import type { WaitingSong } from './waitingSongs.ts'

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
  files: readonly (WaitingSong | ImportOutcome)[],
  readSong: (song: WaitingSong) => ImportedSong,
  progress: { readonly onProgress: (written: number) => void; readonly cancelled: AbortSignal },
): Promise<ImportResult | undefined> {
  const known = new Set(
    needs.db
      .all<SongName>('SELECT title, artist FROM songs WHERE deleted_at IS NULL')
      .map(({ title, artist }) => songDuplicateKey(title, artist)),
  )
  const outcomes: ImportOutcome[] = []
  const songs: WaitingSong[] = []
  for (const file of files) {
    if ('problem' in file) {
      outcomes.push(file)
      continue
    }
    const { title, artist } = file
    const key = songDuplicateKey(title, artist)
    if (known.has(key))
      outcomes.push({ path: file.path, problem: { kind: 'alreadyInLibrary', title, artist } })
    else songs.push(file)
    known.add(key)
  }

  let lastSongId: string | undefined
  const isWritten = await writeInSlices(
    needs,
    songs,
    (waiting) => {
      const { song, tags } = readSong(waiting)
      const id = song.id ?? needs.random.uuid()
      lastSongId = id
      insertSongRow(needs, { ...song, id })
      attachImportedSongTags(needs, id, tags)
    },
    progress,
  )
  return isWritten ? { imported: songs.length, outcomes, lastSongId } : undefined
}

interface SongName {
  readonly title: string
  readonly artist: string
}

const songDuplicateKey = (title: string, artist: string) => `${title}\0${artist}`
