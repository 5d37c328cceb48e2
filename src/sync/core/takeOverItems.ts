/*
 * Brings rows that are left on this device into the signed-in account. Both ways in widen the
 * chosen items by the rows that belong to them, then work through the list in slices, and each row
 * ends with a new owner and one queued insert. Rows of another account take a longer path: they
 * are renamed, the columns that point to them are rewritten, and song sheets are copied to new
 * folders beforehand. The old folders go last, so a failure while writing leaves the old files
 * where they were.
 */
import { moveFingeringReferences } from '../../chords/core/moveFingeringReferences.ts'
import type { Db } from '../../db/core/db.ts'
import { forgetChangesOf } from '../../db/core/outbox.ts'
import { writeInSlices } from '../../db/core/writeInSlices.ts'
import { recordChangeLogEntry } from '../../db/core/writeRowWithChangeLog.ts'
import { type SyncedTableName, syncedTables } from '../../db/model/allTables.ts'
import { parseAttachmentDescriptor } from '../../song/model/attachmentDescriptor.ts'
import { safeAttachmentPath, songAttachmentFolder } from '../../song/model/attachmentPath.ts'
import type { LeftItem } from '../model/libraryCare.ts'
import { companions } from './findLeftItems.ts'
import type { SyncNeeds } from './syncCycle.ts'

interface Place {
  readonly table: SyncedTableName
  readonly id: string
}

/**
 * `newId` can equal `id`: a print layout whose setlist is not moved keeps its own.
 */
interface Moved extends Place {
  readonly newId: string
}

/** Which columns name rows of which tables. "text" columns hold the ids among other things. */
const references: readonly (readonly [
  table: SyncedTableName,
  column: string,
  parent: SyncedTableName,
  kind?: 'text',
])[] = [
  ['songs', 'genre_id', 'genres'],
  ['song_tags', 'song_id', 'songs'],
  ['song_tags', 'tag_id', 'tags'],
  ['song_sticky_notes', 'song_id', 'songs'],
  ['setlist_songs', 'song_id', 'songs'],
  ['setlist_songs', 'setlist_id', 'setlists'],
  ['setlist_sticky_notes', 'setlist_id', 'setlists'],
  ['setlist_sticky_notes', 'setlist_entry_id', 'setlist_songs'],
  ['setlist_songs', 'dmx_cue_ref', 'dmx_scenes', 'text'],
  ['setlist_songs', 'dmx_cue_ref', 'dmx_chases', 'text'],
  ['dmx_scenes', 'values_json', 'dmx_fixtures', 'text'],
  ['dmx_chases', 'steps_json', 'dmx_scenes', 'text'],
]

/** Gives rows to the account and queues them. Rows that no account ever sent keep their ids. */
export async function takeItems(
  needs: SyncNeeds,
  userId: string,
  items: readonly LeftItem[],
): Promise<readonly Place[]> {
  // Companions are taken whoever owns them, since the condition excludes nothing.
  const places = withCompanions(needs.db, items, 'TRUE')
  await writeInSlices(needs, places, (place) => take(needs, userId, place))
  return places
}

/**
 * Gives rows of another account to this one. The server holds them for that one under their ids, so they get new ones, and
 * what points to them follows. The other account fetches its own again when it comes back to this device.
 */
export async function takeForeignItems(
  needs: SyncNeeds,
  userId: string,
  items: readonly LeftItem[],
): Promise<readonly Place[]> {
  const { db, random, files } = needs
  // The condition becomes part of the SQL text, hence the doubled quotes. It narrows only the
  // companions that are looked up; items named by the caller are taken as they are.
  const found = withCompanions(
    db,
    items,
    `owner_id IS NOT NULL AND owner_id <> '${userId.replaceAll("'", "''")}'`,
  )
  // A print layout shares the id of its setlist, so both must get the same new one: if setlist
  // "s1" becomes "n1", layout "s1" becomes "n1" too. This works only while setlists come before
  // their layouts in the list.
  const setlists = new Map<string, string>()
  const moved = found.map(({ table, id }): Moved => {
    const newId = table === 'setlist_print_layouts' ? (setlists.get(id) ?? id) : random.uuid()
    if (table === 'setlists') setlists.set(id, newId)
    return { table, id, newId }
  })
  // Files are no part of a database transaction. Copying them first means that a song's new path
  // is not stored before the copying is through.
  const sheets = await copySheets(needs, moved)
  await writeInSlices(needs, moved, (each) => move(needs, userId, each, sheets.get(each.id)), {
    atEnd: () => forgetOtherCursors(db, userId),
  })
  // A folder that can't be removed is only left over, so the failure is ignored and the move still
  // counts as done.
  for (const id of sheets.keys()) await files.support.remove(songAttachmentFolder(id)!).catch(() => {})
  return moved.map(({ table, newId }) => ({ table, id: newId }))
}

/** In the order in which rows are sent. */
function withCompanions(db: Db, items: readonly LeftItem[], condition: string): readonly Place[] {
  // Items may come in any order and mixed: they are grouped by table here, and the order of the
  // result comes from `syncedTables` alone.
  const named = Map.groupBy(items, ({ table }) => table)
  const ids = (table: SyncedTableName) => JSON.stringify((named.get(table) ?? []).map(({ id }) => id))
  // Each entry holds a condition and the JSON list of ids for its placeholder. With song "a"
  // chosen and no setlist, genres are looked up with '["a"]' and setlist notes with '[]', which
  // finds none.
  const ofSongs: Readonly<Partial<Record<SyncedTableName, readonly [string, string]>>> = {
    genres: ['id IN (SELECT genre_id FROM songs WHERE id IN (SELECT value FROM json_each(?)))', ids('songs')],
    song_sticky_notes: ['song_id IN (SELECT value FROM json_each(?))', ids('songs')],
    setlist_sticky_notes: ['setlist_id IN (SELECT value FROM json_each(?))', ids('setlists')],
  }
  return syncedTables().flatMap(({ name }): readonly Place[] => {
    const [follows, values] = ofSongs[name] ?? []
    const found =
      companions.includes(name) && follows && values
        ? db.all<{ id: string }>(`SELECT id FROM "${name}" WHERE ${follows} AND ${condition}`, values)
        : (named.get(name) ?? [])
    return found.map(({ id }) => ({ table: name, id }))
  })
}

/**
 * Older entries are forgotten before the new one is recorded, so what waits for the row afterwards
 * is a single insert. Its payload names only the id.
 */
function take(needs: SyncNeeds, userId: string, { table, id }: Place): void {
  const { db } = needs
  forgetChangesOf(db, table, [id])
  db.write(
    { [table]: [id] },
    `UPDATE "${table}" SET owner_id = ?, sync_status = 'pending' WHERE id = ?`,
    userId,
    id,
  )
  recordChangeLogEntry(needs, { table, recordId: id, operation: 'insert', payload: { id } })
}

/**
 * The order matters: entries under the old id are forgotten while that id is still known, then the
 * row is renamed, and everything after that must use the new id. `take` comes last and queues the
 * row under it.
 */
function move(
  needs: SyncNeeds,
  userId: string,
  { table, id, newId }: Moved,
  attachment: string | undefined,
): void {
  const { db } = needs
  forgetChangesOf(db, table, [id])
  // Both ids are reported as changed, because the row vanishes under one and appears under the
  // other.
  db.write({ [table]: [id, newId] }, `UPDATE "${table}" SET id = ? WHERE id = ?`, newId, id)
  if (attachment)
    db.write({ songs: [newId] }, 'UPDATE songs SET attachment_json = ? WHERE id = ?', attachment, newId)
  // One parent can have several columns pointing to it: a moved song is followed in song_tags,
  // song_sticky_notes and setlist_songs.
  for (const [child, column, parent, kind] of references)
    if (parent === table) follow(needs, child, column, { id, newId, isText: kind === 'text' })
  if (table === 'chord_fingerings') moveFingeringReferences(needs, new Map([[id, newId]]))
  take(needs, userId, { table, id: newId })
}

/**
 * Rewrites one column in the rows that mention the old id and queues an update for each. It
 * searches by content, so it also finds children that have been renamed already. A child whose own
 * move comes later has this update forgotten again and is queued as an insert.
 */
function follow(
  needs: SyncNeeds,
  table: SyncedTableName,
  column: string,
  { id, newId, isText }: { readonly id: string; readonly newId: string; readonly isText: boolean },
): void {
  const { db } = needs
  // An id column must match as a whole, while a text column need only contain the id somewhere.
  // The same `replace` serves both: it swaps the whole value in the first case and each occurrence
  // in the second.
  const points = isText ? `instr("${column}", ?) > 0` : `"${column}" = ?`
  const found = db.all<{ id: string }>(`SELECT id FROM "${table}" WHERE ${points}`, id)
  for (const row of found) {
    db.write(
      { [table]: [row.id] },
      `UPDATE "${table}" SET "${column}" = replace("${column}", ?, ?), sync_status = 'pending' WHERE id = ?`,
      id,
      newId,
      row.id,
    )
    const payload = { id: row.id }
    recordChangeLogEntry(needs, {
      table,
      recordId: row.id,
      operation: 'update',
      payload,
      changedFields: [column],
    })
  }
}

/** Each sheet lies in the folder of its song. Returns what the songs say of their sheets from now on. */
async function copySheets(
  { db, files }: SyncNeeds,
  moved: readonly Moved[],
): Promise<ReadonlyMap<string, string>> {
  // Keyed by the old id, which the caller needs both to match a song with its new descriptor and
  // to find the folder to remove.
  const described = new Map<string, string>()
  for (const { table, id, newId } of moved) {
    if (table !== 'songs') continue
    const song = db.get<{ text: string | null }>('SELECT attachment_json AS text FROM songs WHERE id = ?', id)
    const sheet = parseAttachmentDescriptor(song?.text ?? null)
    // Songs without a usable sheet path are skipped and so keep their descriptor and their folder.
    const [from, folder] = [sheet && safeAttachmentPath(sheet.localRelativePath), songAttachmentFolder(newId)]
    if (!from || !folder) continue
    // The first two parts of the path give way to the new folder and the rest is kept:
    // "a/b/c/d.pdf" ends as "c/d.pdf" inside it.
    const to = `${folder}/${from.split('/').slice(2).join('/')}`
    const content = await files.support.read(from)
    if (content) await files.support.write(to, content)
    // The cloud's copy lies in the other account's folder.
    const { remote: _, ...rest } = JSON.parse(song!.text!)
    described.set(id, JSON.stringify({ ...rest, localRelativePath: to }))
  }
  return described
}

/**
 * Cursors of the given user stay. For "u1", a key "cursor_rev:user:u1:x" is kept and
 * "cursor_rev:user:u2:x" is deleted.
 */
export function forgetOtherCursors(db: Db, userId: string): void {
  db.write(
    { app_meta: 'any' },
    "DELETE FROM app_meta WHERE key GLOB 'cursor_rev:user:*' AND key NOT GLOB 'cursor_rev:user:' || ? || ':*'",
    userId,
  )
}
