import type { Db } from '../../db/core/db.ts'
import { deleteSyncedRow, insertSyncedRow, updateSyncedRow } from '../../db/core/syncedRows.ts'
import type { SyncedWriteNeeds } from '../../db/core/writeRowWithChangeLog.ts'
import { songTags } from '../../db/model/tables/songTags.ts'
import { tags } from '../../db/model/tables/tags.ts'
import { tagKey } from '../model/tagNames.ts'

/** Returns the tag's id. */
export function findOrCreateTag(needs: SyncedWriteNeeds, name: string): string {
  return findTagByName(needs.db, name) ?? insertTag(needs, name.trim())
}

function findTagByName(db: Db, name: string): string | undefined {
  const isLive = 'deleted_at IS NULL'
  const exact = db.get<{ id: string }>(`SELECT id FROM tags WHERE name = ? AND ${isLive}`, name.trim())
  // SQLite knows the capitals of ASCII only.
  const find = () =>
    db
      .all<{ id: string; name: string }>(`SELECT id, name FROM tags WHERE ${isLive}`)
      .find((tag) => tagKey(tag.name) === tagKey(name))
  return (exact ?? find())?.id
}

function insertTag(needs: SyncedWriteNeeds, name: string): string {
  const id = needs.random.uuid()
  insertSyncedRow(needs, tags, { id, name })
  return id
}

/** For a song that has no tags yet; belongs into the transaction that writes the song. */
export function attachImportedSongTags(
  needs: SyncedWriteNeeds,
  songId: string,
  names: readonly string[],
): void {
  for (const name of names)
    insertSyncedRow(needs, songTags, {
      id: needs.random.uuid(),
      songId,
      tagId: findOrCreateTag(needs, name),
    })
}

/** Two devices that tagged a song while apart leave it with two links, so there may be several of each. */
export interface TagLinks {
  readonly live: readonly string[]
  readonly deleted: readonly string[]
}

/** By the song. */
export function linksOfTag(db: Db, tagId: string): ReadonlyMap<string, TagLinks> {
  const links = new Map<string, { live: string[]; deleted: string[] }>()
  for (const { id, songId, isLive } of db.all<{ id: string; songId: string; isLive: number }>(
    'SELECT id, song_id AS songId, deleted_at IS NULL AS isLive FROM song_tags WHERE tag_id = ?',
    tagId,
  )) {
    const ofSong = links.get(songId) ?? { live: [], deleted: [] }
    ofSong[isLive ? 'live' : 'deleted'].push(id)
    links.set(songId, ofSong)
  }
  return links
}

/** Returns whether the song had not got the tag. A link that was there once comes back. */
export function linkSongTag(
  needs: SyncedWriteNeeds,
  songId: string,
  tagId: string,
  links: TagLinks | undefined,
): boolean {
  if (links?.live.length) return false
  const [deleted] = links?.deleted ?? []
  if (deleted) updateSyncedRow(needs, songTags, deleted, { songId, tagId, deletedAt: null })
  else insertSyncedRow(needs, songTags, { id: needs.random.uuid(), songId, tagId })
  return true
}

/** Returns whether the song had the tag. */
export function unlinkSongTag(needs: SyncedWriteNeeds, links: TagLinks | undefined): boolean {
  for (const id of links?.live ?? []) deleteSyncedRow(needs, songTags, id)
  return Boolean(links?.live.length)
}
