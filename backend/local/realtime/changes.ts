/*
 * Reads the published tables once at creation, then, at each notice from the database, takes the
 * queued rows out of realtime.changes and tells the subscriptions they fit. A change must pass the
 * wish's table and event, then its filter, then a query under the subscriber's own role. Rounds
 * are chained on one promise, so they run one after the other, and closing waits for that chain.
 */
import type { Caller, Database, Sql } from '../database.ts'
import { type Row, readChangeFilter } from './changeFilter.ts'

interface Change {
  readonly position: number
  readonly table_name: string
  readonly type: 'INSERT' | 'UPDATE' | 'DELETE'
  readonly record: Row | null
  readonly old_record: Row | null
  readonly committed_at: Date
}

interface Table {
  readonly name: string
  readonly primaryKey: readonly string[]
  readonly columns: readonly { readonly name: string; readonly type: string }[]
}

/** What a client asked for, as it wrote it. */
export interface Wish {
  readonly event?: string
  readonly schema?: string
  readonly table?: string
  readonly filter?: string
}

interface Subscription {
  readonly id: number
  readonly wish: Wish
  readonly caller: () => Caller
  readonly fits: (row: Row) => boolean
  readonly tell: (id: number, change: object) => void
}

export type Changes = Awaited<ReturnType<typeof createChanges>>

/** Tells subscribers what changed in tables of the publication, as far as row rules let them see it. */
export async function createChanges(database: Database) {
  const tables = new Map(
    (await database.transact('server', (sql) => sql<Table>(tablesQuery))).map((table) => [table.name, table]),
  )
  const subscriptions = new Set<Subscription>()
  let ids = 0
  let telling = Promise.resolve()
  let isClosed = false

  // Deleting and returning in one statement hands each change out once. The order of returned rows
  // is not promised, hence the sort by position in tellAll.
  const take = (sql: Sql) => sql<Change>('delete from realtime.changes returning *')

  const tellAll = async (): Promise<void> => {
    // Rounds that still wait in the chain when close is called end here, without asking the
    // database.
    if (isClosed) return
    const changes = await database.transact('server', take)
    for (const change of changes.sort((a, b) => a.position - b.position)) await tellOne(change)
  }

  const tellOne = async (change: Change): Promise<void> => {
    const table = tables.get(change.table_name)
    if (!table) return
    const message = describeChange(table, change)
    // One account often listens in several places.
    const seen = new Map<string, Promise<boolean>>()
    // Goes over a copy, since subscriptions come and go while a query is awaited; one added
    // meanwhile is not told of this change.
    for (const { id, wish, caller, fits, tell } of [...subscriptions]) {
      if (wish.table !== undefined && wish.table !== '*' && wish.table !== table.name) continue
      if (wish.event && wish.event !== '*' && wish.event.toUpperCase() !== change.type) continue
      // An update is judged by its new values; the old ones count only where there is no new
      // record.
      if (!fits((change.record ?? change.old_record)!)) continue
      const { role, claims } = caller()
      const who = `${role} ${claims?.sub}`
      // Keeps the answer for this change only, so that subscriptions with the same role and sub
      // share one query.
      if (!seen.has(who)) seen.set(who, isVisible(table, change, caller()))
      if (await seen.get(who)) tell(id, message)
    }
  }

  /** A deleted row can be asked for no more: everybody hears of it, but only its key. */
  const isVisible = async (table: Table, { record }: Change, caller: Caller): Promise<boolean> => {
    // Comes before the question of deletion, so anon callers hear of no change at all.
    if (caller.role === 'anon') return false
    if (!record) return true
    const key = table.primaryKey.map((name, index) => `"${name}" = $${index + 1}`).join(' and ')
    const values = table.primaryKey.map((name) => record[name])
    // Runs as the caller, so the row rules decide. No row back means that she may not see it, or
    // that it is gone by now.
    const rows = await database.transact(caller, (sql) =>
      sql(`select from public."${table.name}" where ${key}`, values),
    )
    return rows.length > 0
  }

  // Changes queued before this start have no listeners yet, so they are thrown away before the
  // first notice.
  await database.transact('server', take)
  database.onChange(() => {
    // The catch leaves the chain resolved; without it, one failed round would keep all later ones
    // from running.
    telling = telling.then(tellAll).catch((error) => console.error(`Changes were not told: ${error.stack}`))
  })

  return {
    /** Returns nothing for a wish that cannot be understood. */
    subscribe: (wish: Wish, caller: () => Caller, tell: Subscription['tell']) => {
      const fits = readChangeFilter(wish.filter)
      if (!fits || (wish.schema ?? 'public') !== 'public') return undefined
      // Ids begin at 1, which leaves 0 free to mark a refused wish.
      const subscription = { id: ++ids, wish, caller, fits, tell }
      subscriptions.add(subscription)
      return { id: subscription.id, end: () => void subscriptions.delete(subscription) }
    },

    close: async (): Promise<void> => {
      isClosed = true
      await telling
    },
  }
}

/**
 * Records are cut down to the columns found by tablesQuery, those that "authenticated" may select.
 * The old record of a deletion keeps its primary key alone, and a record that is null is left out.
 */
function describeChange({ name, columns, primaryKey }: Table, change: Change): object {
  const { type, record, old_record, committed_at } = change
  const readable = columns.map((column) => column.name)
  const isDeletion = type === 'DELETE'
  return {
    schema: 'public',
    table: name,
    type,
    commit_timestamp: committed_at.toISOString(),
    columns,
    errors: null,
    ...(record && { record: pick(record, readable) }),
    ...(old_record && { old_record: pick(old_record, isDeletion ? primaryKey : readable) }),
  }
}

const pick = (row: Row, names: readonly string[]) =>
  Object.fromEntries(names.map((name) => [name, row[name]]))

const tablesQuery = `
  select
    relname as name,
    (
      select json_agg(json_build_object('name', attname, 'type', typname) order by attnum)
      from pg_attribute join pg_type on pg_type.oid = atttypid
      where attrelid = pg_class.oid and attnum > 0 and not attisdropped
        and has_column_privilege('authenticated', pg_class.oid, attnum, 'select')
    ) as columns,
    array(
      select attname::text from pg_constraint join pg_attribute on attrelid = conrelid and attnum = any(conkey)
      where conrelid = pg_class.oid and contype = 'p'
    ) as "primaryKey"
  from pg_publication_tables join pg_class on relname = tablename and relnamespace = 'public'::regnamespace
  where pubname = 'supabase_realtime' and schemaname = 'public'`
