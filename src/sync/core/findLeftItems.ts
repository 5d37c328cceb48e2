/*
 * Gathers items about which the musician has to decide: those the server lacks, those of another
 * account, and those restored from a device backup. Each finder runs the same sliced read over the
 * tables with its own SQL condition and returns titles fit to show. For the last two, the answer
 * is noted in the app's metadata, and the finders read that note to stay silent the next time.
 */
import { readAppMeta, writeAppMeta } from '../../db/core/appMeta.ts'
import type { Db } from '../../db/core/db.ts'
import { inTurns } from '../../db/core/serveOthers.ts'
import type { SyncedTableName } from '../../db/model/allTables.ts'
import { looksLikeCiphertext } from '../../db/model/looksLikeCiphertext.ts'
import { bandVisibilityCondition } from '../../db/model/rowConditions.ts'
import type { Clock } from '../../platform/clock.ts'
import type { LeftItem, LeftItems } from '../model/libraryCare.ts'
import { readAllIds } from './songsToGo.ts'
import type { SyncCycle } from './syncCycle.ts'
import { findWaitingRows } from './waitingRows.ts'

/**
 * Title and context are SQL expressions that go into the query as they stand, so they must be
 * fixed text from this code, never input.
 */
interface Shown {
  readonly table: SyncedTableName
  /** Of the row `item`. */
  readonly title: string
  readonly context?: string
}

/**
 * As a subquery it yields null when the song or setlist is gone, and the item is still listed.
 * Print layouts of setlists pass 'id', because they carry the id of their setlist.
 */
const titleOf = (table: string, column: string) =>
  `(SELECT ${table === 'tags' ? 'name' : 'title'} FROM ${table} WHERE id = item.${column})`

/** What a musician knows by name. What else belongs to it goes along. */
const shown: readonly Shown[] = [
  { table: 'songs', title: 'item.title' },
  { table: 'setlists', title: 'item.title' },
  { table: 'setlist_songs', title: titleOf('songs', 'song_id'), context: titleOf('setlists', 'setlist_id') },
  { table: 'tags', title: 'item.name' },
  { table: 'song_tags', title: titleOf('songs', 'song_id'), context: titleOf('tags', 'tag_id') },
  { table: 'display_layouts', title: 'item.name' },
  { table: 'print_layouts', title: 'item.name' },
  { table: 'setlist_print_layouts', title: titleOf('setlists', 'id') },
  { table: 'dmx_fixtures', title: 'item.name' },
  { table: 'dmx_scenes', title: 'item.name' },
  { table: 'dmx_chases', title: 'item.name' },
  { table: 'chord_fingerings', title: 'item.chord_id' },
]

/** They have no names, and follow what has one. */
export const companions: readonly SyncedTableName[] = ['genres', 'song_sticky_notes', 'setlist_sticky_notes']

/**
 * Added to every read of these tables, so built-in chord shapes and the default layout never come
 * up as left items.
 */
const conditions: Readonly<Partial<Record<SyncedTableName, string>>> = {
  chord_fingerings: 'AND item.is_user_created = 1',
  display_layouts: "AND item.id <> '__default__'",
}

interface Needs {
  readonly db: Db
  readonly clock: Pick<Clock, 'after' | 'steady'>
}

const rowsAtOnce = 500

/** Goes through the table in parts: to read 10,000 songs at once, others would have to wait. */
async function read(
  { db, clock }: Needs,
  { table, title, context = 'NULL' }: Shown,
  condition: string,
  ...values: string[]
): Promise<readonly LeftItem[]> {
  // A title that is still encrypted would be gibberish to the musician, so it becomes null, as an
  // empty one does.
  const readable = (text: string | null) => (text && !looksLikeCiphertext(text) ? text : null)
  const items: LeftItem[] = []
  const { last } = db.get<{ last: number | null }>(`SELECT max(rowid) AS last FROM "${table}"`)!
  // The slices go by rowid, not by count: a highest rowid of 1,200 gives starts 0, 500 and 1,000.
  // Gaps only make a slice smaller, and an empty table has no slices.
  const parts = Array.from({ length: Math.ceil((last ?? 0) / rowsAtOnce) }, (_, part) => part * rowsAtOnce)
  for await (const start of inTurns(clock, parts)) {
    const found = db.all<{ id: string; title: string | null; context: string | null }>(
      `SELECT item.id, ${title} AS title, ${context} AS context FROM "${table}" AS item
       WHERE item.rowid > ${start} AND item.rowid <= ${start + rowsAtOnce}
         AND item.deleted_at IS NULL ${conditions[table] ?? ''} AND ${condition}`,
      ...values,
    )
    items.push(
      ...found.map((row) => ({
        table,
        id: row.id,
        title: readable(row.title),
        context: readable(row.context),
      })),
    )
  }
  return items
}

/** What this device takes for sent, and the server does not have. */
export async function findMissingItems(needs: Needs, cycle: SyncCycle): Promise<LeftItems> {
  const items: LeftItem[] = []
  for (const each of shown) {
    const { table } = each
    // Read before the server is asked: a row sent in between is then in the server's list and not
    // taken for missing.
    const candidates = await read(
      needs,
      each,
      "item.sync_status <> 'pending' AND (item.owner_id IS NULL OR item.owner_id IN ('', ?))",
      cycle.userId,
    )
    // Spares asking the server for all ids of a table that has nothing to compare.
    if (!candidates.length) continue
    const there = await readAllIds(cycle, table)
    const missing = candidates.filter(({ id }) => !there.has(id))
    // Rows with something still waiting are left out, even though their status does not say
    // pending.
    const waiting = findWaitingRows(
      needs.db,
      table,
      missing.map(({ id }) => id),
    )
    items.push(...missing.filter(({ id }) => !waiting.has(id)))
  }
  return { reason: 'notOnServer', items }
}

/**
 * Rows without an owner are not foreign. The numbered parameter lets the band condition use the
 * same single value.
 */
const isForeign = "item.owner_id IS NOT NULL AND item.owner_id NOT IN ('', ?1)"

/**
 * Every placeholder becomes ?1, since only the user id is bound. A setlist that this account sees
 * through a band belongs to someone else by right, so it and its songs are not asked about.
 */
const isNotOfBand = (setlist: string) =>
  `AND NOT EXISTS (SELECT 1 FROM setlists WHERE setlists.id = item.${setlist}
     AND ${bandVisibilityCondition.replaceAll('?', '?1')})`

const bandExceptions: Readonly<Partial<Record<SyncedTableName, string>>> = {
  setlists: isNotOfBand('id'),
  setlist_songs: isNotOfBand('setlist_id'),
}

/** What another account has left on this device. It is asked about once, and again when there is more of it. */
export async function findForeignItems(needs: Needs, userId: string): Promise<LeftItems | undefined> {
  const items: LeftItem[] = []
  for (const each of shown)
    items.push(...(await read(needs, each, `${isForeign} ${bandExceptions[each.table] ?? ''}`, userId)))
  if (!items.length) return undefined
  const [account, count] = (readAppMeta(needs.db, 'reconcile_foreign_prompt_account') ?? '').split('|')
  // After a note of "ann|12|0", ann is asked again only from 13 items on. Another account is asked
  // at once, and a note without a count silences its account for good.
  if (account === userId && Number(count ?? Number.POSITIVE_INFINITY) >= items.length) return undefined
  return { reason: 'otherAccount', items }
}

/** What the system brought from another device, and was never sent from there. Each account is asked once. */
export async function findRestoredItems(needs: Needs, userId: string): Promise<LeftItems | undefined> {
  const { db } = needs
  const parked = readParkedRows(db)
  if (!parked.size || readAppMeta(db, 'restored_library_prompt_account') === userId) return undefined
  const items: LeftItem[] = []
  // Tables without parked rows are skipped, so the lookup of ids below always finds a list.
  for (const each of shown.filter(({ table }) => parked.has(table)))
    items.push(
      ...(await read(
        needs,
        each,
        `item.sync_status = 'local' AND item.owner_id IS NULL AND item.id IN (SELECT value FROM json_each(?))`,
        JSON.stringify(parked.get(each.table)),
      )),
    )
  return items.length ? { reason: 'deviceBackup', items } : undefined
}

/** Ids by table. What is damaged counts as nothing. */
export function readParkedRows(db: Db): ReadonlyMap<string, readonly string[]> {
  try {
    return new Map(Object.entries(JSON.parse(readAppMeta(db, 'restored_library_rows') ?? '{}')))
  } catch {
    // Reached when the text does not parse, and also when it holds a JSON null, which has no
    // entries.
    return new Map()
  }
}

/** Belongs to the answer, whatever it was. */
export function noteAsked(db: Db, userId: string, { reason, items }: LeftItems): void {
  // The count stored here is what the search for foreign items compares with later. Items missing
  // on the server leave no note, so they can come up each time.
  if (reason === 'otherAccount')
    writeAppMeta(db, 'reconcile_foreign_prompt_account', `${userId}|${items.length}|0`)
  else if (reason === 'deviceBackup') writeAppMeta(db, 'restored_library_prompt_account', userId)
}
