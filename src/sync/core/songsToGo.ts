/*
 * Finds the songs that exist only on this device and those that exist only on the server, by
 * comparing sets of ids. The server's ids are gathered page by page, those here come from one
 * query. Each side gets a full count but just a few titles; the titles of the server's songs have
 * to be fetched and decrypted first.
 */
import type { Db } from '../../db/core/db.ts'
import type { SyncedTableName } from '../../db/model/allTables.ts'
import type { SongsToGo } from '../model/libraryCare.ts'
import { openRemoteRow } from './openRemoteRow.ts'
import type { SyncCycle } from './syncCycle.ts'
import type { SyncServer } from './syncServer.ts'

const namedSongs = 5

/** The ids of all rows that the account sees on the server. */
export async function readAllIds(
  { server }: { readonly server: SyncServer },
  table: SyncedTableName,
  options?: Parameters<SyncServer['readIds']>[2],
): Promise<ReadonlySet<string>> {
  const ids = new Set<string>()
  // The last id of a page is where the next one starts, and only an empty page ends the loop: 2500
  // ids in pages of 1000 take four calls.
  for (let after = ''; ; ) {
    const page = await server.readIds(table, after, options)
    if (!page.length) return ids
    for (const id of page) ids.add(id)
    after = page.at(-1)!
  }
}

const selectSongs = `SELECT id, title FROM songs
  WHERE deleted_at IS NULL AND (owner_id IS NULL OR owner_id IN ('', ?)) ORDER BY title COLLATE NOCASE, id`

/** Compares the songs by their ids, which takes a moment: the whole library would take minutes. */
export async function compareSongs(db: Db, cycle: SyncCycle) {
  // Deleted songs are left out on both sides. One that is deleted here but not yet there counts as
  // only there.
  const there = await readAllIds(cycle, 'songs', { withDeleted: false })
  const here = db.all<{ id: string; title: string }>(selectSongs, cycle.userId)
  const onlyHere = here.filter(({ id }) => !there.has(id))
  const onlyThere = [...there.difference(new Set(here.map(({ id }) => id)))]
  return {
    songsHere: here.length,
    onlyHere: {
      count: onlyHere.length,
      titles: onlyHere.slice(0, namedSongs).map(({ title }) => title),
    } satisfies SongsToGo,
    onlyThere: { count: onlyThere.length, titles: await readTitles(cycle, onlyThere) } satisfies SongsToGo,
  }
}

async function readTitles(
  { server, keyring }: SyncCycle,
  ids: readonly string[],
): Promise<readonly string[]> {
  // Without a key the titles stay empty, while the count beside them still holds.
  if (!keyring || !ids.length) return []
  const rows = await server.readRows('songs', 'id', ids.slice(0, namedSongs))
  const opened = await Promise.all(rows.map((row) => openRemoteRow(keyring, 'songs', row)))
  return opened.filter(({ isUnreadable }) => !isUnreadable).map(({ row }) => String(row.title))
}
