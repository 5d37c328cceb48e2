/*
 * Finds out by trial what each person may do with each public table and view, and compares the
 * outcome with one expected text. The people and their band are made once per database; the tables
 * then come from the catalog, and for each a row of the owner's is found or inserted. Each person
 * tries to read, insert, update and delete in transactions that are rolled back, so no attempt
 * changes what the next one meets. A second test looks at the grants on private tables instead of
 * trying them.
 */
import { beforeAll, expect, test } from 'vitest'
import { onEachDatabase } from './onEachDatabase.ts'
import { addPeople, type Person, people, session, tabulate } from './people.ts'
import type { Sql } from './testDatabase.ts'

/**
 * Who can do what with a row of each table and view: read, insert, update, delete. The row is the owner's, or stands in
 * her band, where the next three have the role that they are called. What is inserted is the caller's own.
 *
 * A new table appears here by itself: say who may do what.
 */
const expectedRights = `
                                owner    admin    member   viewer   former   blocked  stranger nobody
app_notices                     r        r        r        r        r        r        r        r
app_service_gates               r        r        r        r        r        r        r        r
artists                         riud     i        i        i        i        i        i        -
band_account_memberships        r        r        r        r        -        -        -        -
band_keys                       riu      ri       ri       ri       -        -        -        -
band_live_session_lead_requests ri       ri       ri       r        -        -        -        -
band_live_session_participants  riud     ri       ri       ri       -        -        -        -
band_live_sessions              riu      ri       ri       r        -        -        -        -
band_members                    riud     riud     r        r        -        -        -        -
band_song_prefs                 riud     i        i        i        i        i        i        -
band_songs                      riud     riud     ri       r        -        -        -        -
bands                           riud     riu      ri       ri       i        i        i        -
chord_fingerings                riud     i        i        i        i        i        i        -
chords                          ri       ri       ri       ri       ri       ri       ri       -
display_layouts                 riud     i        i        i        i        i        i        -
dmx_chases                      riud     i        i        i        i        i        i        -
dmx_fixtures                    riud     i        i        i        i        i        i        -
dmx_scenes                      riud     i        i        i        i        i        i        -
fellow_members                  r        r        r        r        -        -        -        -
fingering_favorites             riud     i        i        i        i        i        i        -
genres                          riud     i        i        i        i        i        i        -
print_layouts                   riud     i        i        i        i        i        i        -
profiles                        ru       -        -        -        -        -        -        -
setlist_print_layouts           riud     i        i        i        i        i        i        -
setlist_songs                   riud     -        -        -        -        -        -        -
setlist_songs of a band         riud     riud     r        r        -        -        -        -
setlist_sticky_notes            riud     -        -        -        -        -        -        -
setlist_sticky_notes of a band  riud     riud     r        r        -        -        -        -
setlists                        riud     i        i        i        i        i        i        -
setlists of a band              riud     riud     r        r        -        -        -        -
shares                          r        -        -        -        -        -        -        -
song_sticky_notes               riud     i        i        i        i        i        i        -
song_tags                       riud     i        i        i        i        i        i        -
songs                           riud     i        i        i        i        i        i        -
support_reports                 i        i        i        i        i        i        i        i
sync_purges                     r        -        -        -        -        -        -        -
tags                            riud     i        i        i        i        i        i        -
user_blocks                     r        -        -        -        -        -        -        -
user_devices                    riud     i        i        i        i        i        i        -
user_identity_escrow            riud     i        i        i        i        i        i        -
user_library_sync_state         r        -        -        -        -        -        -        -
user_settings                   riud     i        i        i        i        i        i        -
`

type Row = Record<string, unknown>

/** Here the owner has a row before each is tried. */
const standing = ['bands', 'profiles', 'fellow_members', 'band_account_memberships', 'band_live_sessions']

onEachDatabase((database) => {
  let ids: Record<Person, string>

  /** What a row needs beside values of the right type. */
  const given = (person: string): Record<string, Row> => ({
    artists: { user_id: ids.stranger },
    chords: { owner_id: null },
    chord_fingerings: { chord_id: 'C_' },
    song_tags: { song_id: 'song', tag_id: 'tag' },
    song_sticky_notes: { song_id: 'song' },
    bands: { owner_id: person },
    band_account_memberships: { band_id: 'band', user_id: ids.stranger, role: 'viewer' },
    band_members: { band_id: 'band' },
    band_keys: { band_id: 'band', user_id: person === ids.owner ? person : ids.viewer, wrapped_by: person },
    band_songs: { band_id: 'band' },
    band_song_prefs: { band_id: 'band' },
    'setlists of a band': { band_id: 'band' },
    setlist_songs: { setlist_id: 'setlist', song_id: 'song' },
    'setlist_songs of a band': { setlist_id: 'band setlist', song_id: 'song' },
    setlist_sticky_notes: { setlist_id: 'setlist' },
    'setlist_sticky_notes of a band': { setlist_id: 'band setlist' },
    shares: { sender_id: ids.member, recipient_id: person, kind: 'song', payload_json: '{}' },
    sync_purges: { owner_id: person },
    user_blocks: { blocker_id: person },
    band_live_sessions: { band_id: 'band', leader_user_id: person },
    band_live_session_participants: { band_id: 'band', session_id: session, user_id: person },
    band_live_session_lead_requests: { band_id: 'band', session_id: session, requester_user_id: person },
  })

  // This needs the database already open, which onEachDatabase does in a hook registered earlier.
  // Until it has run, ids is undefined, so given and rightsTo may be called only from within a
  // test.
  beforeAll(async () => {
    ids = await addPeople(database)
  })

  test('each table is open to those who may use it, and to nobody else', async () => {
    // Ordinary tables and views are listed by name, and the expected text has to keep that order,
    // since the two are compared as whole strings.
    const tables = await database.as<{ name: string }>(
      'server',
      `select relname as name from pg_class
        where relnamespace = 'public'::regnamespace and relkind in ('r', 'v') order by relname`,
    )
    const lines = [['', ...people]]
    // A table gets a second line only if given has an entry for it: 'setlists' is followed by
    // 'setlists of a band', while 'songs of a band' is skipped. Only the keys of given matter
    // here, so the empty person does no harm.
    for (const { name } of tables)
      for (const kind of [name, `${name} of a band`])
        if (kind === name || kind in given('')) lines.push([kind, ...(await rightsTo(kind))])
    expect(tabulate(lines)).toBe(expectedRights)
  })

  test('no account reaches a table that only the server uses', async () => {
    // With several privileges in one string, has_table_privilege is true as soon as one of them is
    // held, so a single stray grant is enough to list the table.
    const reached = `select relname from pg_class where relnamespace = 'private'::regnamespace and relkind = 'r' and (
      has_table_privilege('anon', oid, 'select, insert, update, delete')
      or has_table_privilege('authenticated', oid, 'select, insert, update, delete'))`
    expect(await database.as('server', reached)).toEqual([])
  })

  // Gives one cell per person, in the order of people, such as 'riud' or '-'. The row that is
  // tried is put in place once, before the loop, and outlives each attempt because succeeds rolls
  // back.
  async function rightsTo(kind: string): Promise<string[]> {
    const table = kind.replace(' of a band', '')
    // A column is needed if it is not null and has no default. Where there is no primary key, as
    // with a view, the subquery gives null and a column called id counts as the key.
    const columns = await database.as<{ name: string; type: string; isNeeded: boolean; isKey: boolean }>(
      'server',
      `select attname as name, format_type(atttypid, null) as type, attnotnull and not atthasdef as "isNeeded",
          coalesce(
            (select attnum = any (indkey) from pg_index where indrelid = attrelid and indisprimary), attname = 'id'
          ) as "isKey"
        from pg_attribute where attrelid = $1::regclass and attnum > 0 and not attisdropped`,
      table,
    )
    const needed = columns.filter(({ isNeeded }) => isNeeded)
    // An insert must name at least one column, so where none is needed, the key is filled instead.
    const filled = needed.length ? needed : columns.filter(({ isKey }) => isKey)
    // Later spreads win: made-up values first, then the person as owner or user, then what given
    // says. For a member's row in band_keys, user_id is thus first random, then the member, and
    // finally the viewer. Each call makes new random values, so two rows seldom clash.
    const rowOf = (person: string): Row => ({
      ...Object.fromEntries(filled.map(({ name, type }) => [name, someValue(type)])),
      ...(columns.some(({ name }) => name === 'owner_id') && { owner_id: person }),
      ...(columns.some(({ name }) => name === 'user_id') && { user_id: person }),
      ...given(person)[kind],
    })

    // A standing row is found by the owner's id anywhere in its text, read with the owner's own
    // rights. Elsewhere the server inserts one, and 'returning *' also brings back the values that
    // defaults filled in.
    const [row] = standing.includes(table)
      ? await database.as<Row>(
          ids.owner,
          `select * from ${table} as row where to_jsonb(row)::text like $1`,
          `%${ids.owner}%`,
        )
      : await database.transact('server', (sql) => insert(sql, table, rowOf(ids.owner)))
    const keys = columns.filter(({ isKey }) => isKey).map(({ name }) => name)
    // A key of several columns becomes several conditions joined by 'and', so that the attempts
    // below aim at exactly this row.
    const where = keys.map((key) => `${key} = '${row![key]}'`).join(' and ')

    const rights: string[] = []
    for (const person of people) {
      const who = ids[person]
      // Update may be granted on some columns only, so a column is looked up that signed-in
      // accounts may change; trying another would be refused and hide the right. Key columns are
      // left out, and the first of them serves only when nothing else is found.
      const [changeable] = await database.as<{ name: string }>(
        'server',
        `select attname as name from pg_attribute where attrelid = $1::regclass and attnum > 0
          and has_column_privilege('authenticated', attrelid, attnum, 'update') and attname <> all ($2) limit 1`,
        table,
        keys,
      )
      const column = changeable?.name ?? keys[0]
      // An attempt counts as allowed if it gives at least one row. Row policies hide rows without
      // an error, so an empty answer means no, just as a refusal does. The order of the entries is
      // the order of the letters in a cell.
      const attempts: Record<string, (sql: Sql) => Promise<Row[]>> = {
        r: (sql) => sql(`select 1 from ${table} where ${where}`),
        // 'anon' is a role and not an account id, so the row of 'nobody' carries null where others
        // have their id.
        i: async (sql) => {
          // Whoever may add a row may still not read it.
          await insert(sql, table, rowOf(who === 'anon' ? null! : who), '')
          // Without 'returning' an insert answers no rows, so one empty row stands for success; a
          // refused insert has thrown before this.
          return [{}]
        },
        // Setting a column to itself needs the update right but keeps the value. The condition
        // also reads the key, so a person who cannot select the row gets neither 'u' nor 'd'.
        u: (sql) => sql(`update ${table} set ${column} = ${column} where ${where} returning 1`),
        d: (sql) => sql(`delete from ${table} where ${where} returning 1`),
      }
      const allowed: string[] = []
      for (const [letter, attempt] of Object.entries(attempts))
        if (await succeeds(who, attempt)) allowed.push(letter)
      rights.push(allowed.join('') || '-')
    }
    return rights
  }

  /** Nothing of it stays. */
  async function succeeds(who: string, attempt: (sql: Sql) => Promise<Row[]>): Promise<boolean> {
    // Kept outside the transaction so that the result survives the rollback; it stays false if the
    // attempt throws.
    let isDone = false
    try {
      await database.transact(who, async (sql) => {
        isDone = (await attempt(sql)).length > 0
        // Thrown even after success, because the error is what makes the transaction roll back;
        // the catch below knows it by its message.
        throw new Error('Take it back')
      })
    } catch (error) {
      const { code, message } = error as { code?: string; message: string }
      // A row that stands already was refused for that, not for who asked.
      if (code === '23505') return true
      // 42501 is a missing privilege or a broken row policy, and 55000 comes, for one, from
      // writing to a view that cannot be updated: both mean no. Other errors, such as a missing
      // value, are thrown on, since they show that the row was built wrongly and not that the
      // person was refused.
      if (code !== '42501' && code !== '55000' && message !== 'Take it back') throw error
    }
    return isDone
  }
})

/**
 * Names go into the text and values go as parameters, in the same order. A row with band_id and
 * user_id becomes '(band_id, user_id) values ($1,$2)', as an array in a template is joined by
 * commas. An empty answer leaves out 'returning', which would need the right to read.
 */
const insert = (sql: Sql, table: string, row: Row, answer = 'returning *') =>
  sql<Row>(
    `insert into ${table} (${Object.keys(row).join(', ')})
      values (${Object.keys(row).map((_, index) => `$${index + 1}`)}) ${answer}`,
    ...Object.values(row),
  )

/**
 * Random texts and uuids keep rows apart. '{}' is both an empty JSON object and an empty array; a
 * needed column of some other type, such as integer, rejects it, and its value then has to come
 * from given.
 */
const someValue = (type: string): unknown =>
  type === 'text' ? crypto.randomUUID() : type === 'uuid' ? crypto.randomUUID() : type === 'bigint' ? 1 : '{}'
