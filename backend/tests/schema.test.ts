/*
 * Holds the catalogue of a running database against what the app declares, so that a difference
 * shows up as a failing test rather than as a sync error on a device. The columns are read once,
 * before the tests, into a map by table, which the comparison with syncedTables() uses. The later
 * tests ask the catalogue themselves about row security, triggers, constraint names and the
 * realtime publication. Nothing here writes to the database.
 */
import { beforeAll, expect, test } from 'vitest'
import { syncedTables } from '../../src/db/model/allTables.ts'
import type { ColumnKind } from '../../src/db/model/columns.ts'
import { onEachDatabase } from './onEachDatabase.ts'

/**
 * The values must be spelled as format_type prints them, since they are compared as text:
 * "bigint", not "int8". The Record type makes a new ColumnKind fail to compile until it has an
 * entry here.
 */
const types: Record<ColumnKind, string> = {
  text: 'text',
  integer: 'bigint',
  real: 'double precision',
  boolean: 'boolean',
  time: 'timestamp with time zone',
}

/** Only the server has them. */
const ofServer = [
  'sync_rev',
  'sync_library_generation',
  'field_updated_at',
  'bands.archived_at',
  'songs.text_marks',
]

interface Column {
  readonly name: string
  readonly type: string
  readonly isNullable: boolean
}

onEachDatabase((database) => {
  const columns = new Map<string, Column[]>()
  beforeAll(async () => {
    // System columns have an attnum below 1, and a dropped column keeps its row in pg_attribute,
    // so both are filtered out. The null passed to format_type leaves lengths and precisions out
    // of the type's name.
    const found = await database.as<Column & { table: string }>(
      'server',
      `select relname as table, attname as name, format_type(atttypid, null) as type, not attnotnull as "isNullable"
        from pg_attribute join pg_class on pg_class.oid = attrelid
        where relnamespace = 'public'::regnamespace and relkind = 'r' and attnum > 0 and not attisdropped`,
    )
    for (const [table, ofTable] of Map.groupBy(found, ({ table }) => table)) columns.set(table, ofTable)
  })

  test('the server has each synced table as the app declares it', () => {
    const faults = syncedTables().flatMap(({ name: table, columns: declared }) => {
      const onServer = columns.get(table) ?? []
      // Nullability is checked in one direction: where the app may send null the server must
      // accept it, but a server column that is laxer than its declaration passes. A missing column
      // has no type to match, so it ends up as "add column".
      const wanted = declared.map(({ name, kind, nullable }) => {
        const column = onServer.find((column) => column.name === name)
        // What is sent has an owner by then.
        const isTakenAsSent = column?.isNullable || !nullable || name === 'owner_id'
        const fits = column?.type === types[kind] && isTakenAsSent
        const change = column ? `alter column ${name} type` : `add column ${name}`
        return fits
          ? ''
          : `alter table ${table} ${change} ${types[kind]}${nullable ? '' : ' not null default …'};`
      })
      // A bare name in ofServer excuses that column in every table, a dotted one in a single
      // table: archived_at passes in bands and would be reported in songs.
      const forgotten = onServer
        .filter(({ name }) => !declared.some((column) => column.name === name))
        .filter(({ name }) => !ofServer.includes(name) && !ofServer.includes(`${table}.${name}`))
        .map(
          ({ name }) => `${table}.${name} is unknown to the app: declare it there, or name it in this test.`,
        )
      return [...wanted, ...forgotten].filter(Boolean)
    })
    // Comparing the whole list with an empty one makes the failure print every statement at once.
    expect(faults, 'Add a file to backend/supabase/migrations that does this').toEqual([])
  })

  test('each table has row rules, and each synced one gives its rows numbers', async () => {
    const bare = `select relname from pg_class
      where relnamespace = 'public'::regnamespace and relkind = 'r' and not relrowsecurity`
    expect(await database.as('server', bare)).toEqual([])
    const kept = await database.as<{ name: string }>(
      'server',
      "select relname as name from pg_trigger join pg_class on pg_class.oid = tgrelid where tgname = 'stamp_row'",
    )
    // Equality works both ways: a synced table without the trigger fails, and so does a trigger on
    // a table that is not declared as synced.
    expect(kept.map(({ name }) => name).sort()).toEqual(
      syncedTables()
        .map(({ name }) => name)
        .sort(),
    )
  })

  test('the keys by whose names devices know what to mend have these names', async () => {
    // Keep this list sorted, because the query orders by name and toEqual compares positions.
    const keys = [
      'artists_owner_user_uidx',
      'band_live_sessions_active_uidx',
      'band_members_artist_id_fkey',
      'band_members_band_id_fkey',
      'band_members_band_user_unique',
      'band_song_prefs_band_song_user_uidx',
      'chord_fingerings_chord_id_fkey',
      'setlist_songs_pkey',
      'song_tags_song_id_fkey',
    ]
    // A primary key is found both as a constraint and as the index behind it. The union folds the
    // two into one row, so setlist_songs_pkey is counted once.
    const named = await database.as<{ name: string }>(
      'server',
      `select conname as name from pg_constraint where conname = any ($1)
        union select relname from pg_class where relname = any ($1) order by name`,
      keys,
    )
    expect(named.map(({ name }) => name)).toEqual(keys)
  })

  test('who listens to a table hears of its deletions, and learns nothing from its key', async () => {
    // Identity "f" is REPLICA IDENTITY FULL: the log keeps the whole old row of a deletion, not
    // just its key. A key of several columns would come out joined by commas and fail against
    // "id".
    const listened = await database.as(
      'server',
      `select tablename, relreplident as identity, (
          select string_agg(attname, ', ') from pg_index join pg_attribute on attrelid = indrelid and attnum = any (indkey)
          where indrelid = pg_class.oid and indisprimary
        ) as key
        from pg_publication_tables join pg_class on pg_class.oid = format('%I.%I', schemaname, tablename)::regclass
        where pubname = 'supabase_realtime' order by tablename`,
    )
    expect(listened).toEqual(
      [
        'band_account_memberships',
        'band_keys',
        'band_live_session_lead_requests',
        'band_live_session_participants',
        'band_live_sessions',
        'band_members',
        'shares',
        'user_devices',
      ].map((tablename) => ({ tablename, identity: 'f', key: 'id' })),
    )
  })
})
