import { insertSongRow } from '../../db/core/songRows.ts'
import type { SyncedWriteNeeds } from '../../db/core/writeRowWithChangeLog.ts'
import type { ImportOutcome } from '../model/importProblem.ts'
import type { ReadFile } from './readSongFiles.ts'
import { attachImportedSongTags } from './tagRows.ts'

export interface ImportResult {
  readonly imported: number
  /** The files that gave no song, in their order. */
  readonly outcomes: readonly ImportOutcome[]
  readonly lastSongId: string | undefined
}

/**
 * Writes all songs or none. One that is in the library already, in the archive too but not in the trash, is left
 * out, and so is a second one of the same import.
 */
export function writeImportedSongs(needs: SyncedWriteNeeds, read: readonly ReadFile[]): ImportResult {
  const { db, random } = needs
  return db.transaction(() => {
    const known = new Set(
      db
        .all<SongName>('SELECT title, artist FROM songs WHERE deleted_at IS NULL')
        .map(({ title, artist }) => songDuplicateKey(title, artist)),
    )
    const outcomes: ImportOutcome[] = []
    let lastSongId: string | undefined

    for (const file of read) {
      if ('problem' in file) {
        outcomes.push(file)
        continue
      }
      const { title, artist = '' } = file.song
      const key = songDuplicateKey(title, artist)
      if (known.has(key)) {
        outcomes.push({ path: file.path, problem: { kind: 'alreadyInLibrary', title, artist } })
        continue
      }
      known.add(key)
      lastSongId = random.uuid()
      insertSongRow(needs, { ...file.song, id: lastSongId })
      attachImportedSongTags(needs, lastSongId, file.tags)
    }
    return { imported: read.length - outcomes.length, outcomes, lastSongId }
  })
}

interface SongName {
  readonly title: string
  readonly artist: string
}

const songDuplicateKey = (title: string, artist: string) => `${title}\0${artist}`
