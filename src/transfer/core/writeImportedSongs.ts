import type { Db } from '../../db/core/db.ts'
import { inTurns } from '../../db/core/serveOthers.ts'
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
 * but not in the trash, is left out, and so is a copy in the same import: what differs there is another version.
 */
export async function writeImportedSongs(
  needs: SyncedWriteNeeds & { readonly clock: Clock },
  files: readonly (WaitingSong | ImportOutcome)[],
  readSong: (song: WaitingSong) => ImportedSong,
  progress: { readonly onProgress: (written: number) => void; readonly cancelled: AbortSignal },
): Promise<ImportResult | undefined> {
  const { clock, db, random } = needs
  const known = new Set<string>()
  for await (const name of inTurns(clock, songNames(db))) known.add(songDuplicateKey(name))
  const outcomes: ImportOutcome[] = []
  const songs: WaitingSong[] = []
  const drawn: string[] = []
  for await (const file of inTurns(clock, files)) {
    if ('problem' in file) {
      outcomes.push(file)
      continue
    }
    const { path, title, artist, digest } = file
    const key = songDuplicateKey(file)
    const version = `${key}\0${digest}`
    if (known.has(key) || known.has(version))
      outcomes.push({ path, problem: { kind: 'alreadyInLibrary', title, artist } })
    else {
      songs.push(file)
      drawn.push(random.uuid())
    }
    known.add(version)
  }
  // Songs whose ids begin alike lie together in the indexes: all over them, they would take twice as long to write.
  // Sorting the ids does no better, and takes seven times as long as this while everybody waits.
  const ids = [...Map.groupBy(drawn, (id) => id.charCodeAt(0) * 256 + id.charCodeAt(1)).values()].flat()

  let lastSongId: string | undefined
  const isWritten = await writeInSlices(
    needs,
    songs,
    (waiting, index) => {
      const { song, tags } = readSong(waiting)
      const id = song.id ?? ids[index]!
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

const songDuplicateKey = ({ title, artist }: SongName) => `${title}\0${artist}`

/** In small parts, because reading those of a large library at once would hold everybody up. */
function* songNames(db: Db): Generator<SongName> {
  for (let last = ''; ; ) {
    const songs = db.all<SongName & { readonly id: string }>(
      'SELECT id, title, artist FROM songs WHERE deleted_at IS NULL AND id > ? ORDER BY id LIMIT 1000',
      last,
    )
    yield* songs
    if (!songs.length) return
    last = songs.at(-1)!.id
  }
}
