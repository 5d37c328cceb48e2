import type { Db } from '../../db/core/db.ts'
import { readRow } from '../../db/core/readRows.ts'
import { insertSyncedRow } from '../../db/core/syncedRows.ts'
import type { SyncedWriteNeeds } from '../../db/core/writeRowWithChangeLog.ts'
import { songTags } from '../../db/model/tables/songTags.ts'
import { type Tag, tags } from '../../db/model/tables/tags.ts'

/**
 * Letter case does not count, as far as SQLite folds it: in ASCII. It must fold both names, or none with a capital such
 * as Ü would ever be found.
 */
export function findTagByName(db: Db, name: string): Tag | undefined {
  const wanted = name.trim()
  return wanted ? readRow(db, tags, 'WHERE deleted_at IS NULL AND LOWER(name) = LOWER(?)', wanted) : undefined
}

/** For a song that has no tags yet; belongs into the transaction that writes the song. */
export function attachImportedSongTags(
  needs: SyncedWriteNeeds,
  songId: string,
  names: readonly string[],
): void {
  for (const name of names) {
    const tagId = findTagByName(needs.db, name)?.id ?? insertTag(needs, name)
    insertSyncedRow(needs, songTags, { id: needs.random.uuid(), songId, tagId })
  }
}

function insertTag(needs: SyncedWriteNeeds, name: string): string {
  const id = needs.random.uuid()
  insertSyncedRow(needs, tags, { id, name })
  return id
}
