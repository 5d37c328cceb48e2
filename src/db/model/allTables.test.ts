/*
 * Takes each table listed in `expected` through one shared database in memory: create it, try
 * `null` in each needed field, insert the needed fields alone, compare the row with its defaults,
 * then turn it into its server form and back. The expected row is put together from the given
 * values, the listed defaults and, where there is a `syncStatus`, the sync columns. Times are
 * checked apart, as they depend on the moment.
 */
import { expect, test } from 'vitest'
import { nodeSqlite } from '../../platform/node/sqlite.ts'
import { createDb } from '../core/db.ts'
import { readRows } from '../core/readRows.ts'
import { insertRow } from '../core/writeRows.ts'
import { allTables } from './allTables.ts'
import { createTableSql } from './createTableSql.ts'
import { fromServerRow, toServerRow } from './serverRow.ts'

const note = {
  content: '',
  title: '',
  titleFontSize: 20,
  titleFontColor: 0xff000000,
  titleBold: true,
  titleItalic: false,
  contentBold: false,
  contentItalic: false,
  posDx: 0.05,
  posDy: 0.05,
  widthFrac: 0.3,
  heightFrac: 0.2,
  fontSize: 16,
  fontColor: 0xff000000,
  paperColor: 0xfffff59d,
  locked: false,
  hidden: false,
  zIndex: 0,
}

/** For each table the fields that an insert must give, and what the others then hold where it is not `null`. */
const expected: Record<string, readonly [needed: string, defaults?: object]> = {
  app_meta: ['key value'],
  songs: ['id title', { artist: '', transposeSteps: 0, songContentKind: 'chordpro' }],
  genres: ['id name'],
  artists: ['id name userId'],
  bands: ['id name'],
  band_members: ['id bandId', { name: '', position: 0 }],
  band_account_memberships: ['id bandId userId role', { status: 'active' }],
  band_keys: ['id bandId userId wrappedKey'],
  band_songs: ['id bandId songId payload'],
  band_song_prefs: ['id bandId songId', { hidden: false }],
  setlists: ['id title'],
  setlist_songs: ['id setlistId songId position'],
  tags: ['id name', { type: 'custom' }],
  song_tags: ['id songId tagId'],
  sync_change_logs: ['targetTable recordId operation payload', { id: 1, attempts: 0, origin: 'user' }],
  sync_dead_letter: ['mutationId targetTable recordId operation payload reason', { id: 1, attempts: 0 }],
  attachment_download_state: ['songId', { attempts: 0 }],
  display_layouts: ['id name settingsJson'],
  print_layouts: ['id name settingsJson'],
  setlist_print_layouts: ['id settingsJson'],
  chords: ['id root quality name notes'],
  chord_fingerings: [
    'id chordId instrument tuningId positions fingers',
    { baseFret: 1, isFavorite: false, isUserCreated: false, sortOrder: 0 },
  ],
  fingering_favorites: ['id fingeringId', { isFavorite: false }],
  dmx_fixtures: ['id name universe baseAddress channelCount channelMapJson', { sortOrder: 0 }],
  dmx_scenes: ['id name valuesJson', { sortOrder: 0 }],
  dmx_chases: ['id name stepTimeMs stepsJson', { loop: true, sortOrder: 0 }],
  song_sticky_notes: ['id songId', note],
  setlist_sticky_notes: ['id setlistId', note],
  user_settings: ['id key'],
}

test('a row of every table takes its defaults, reads back, and travels to the server and back', () => {
  const connection = nodeSqlite.open(':memory:')
  const db = createDb(connection, (error) => expect.fail(String(error)))
  for (const [name, [needed, defaults]] of Object.entries(expected)) {
    const table = allTables.find((table) => table.name === name)!
    // `1 << 32` is 1 again: a 33rd column would share the bit of the first, and two sets of
    // columns could get the same statement.
    expect(
      table.columns.length,
      `${table.name}: writes tell its columns apart by the bits of a number`,
    ).toBeLessThan(32)
    // A text field `title` gets "title's", a field of another kind gets 3. The apostrophe does no
    // harm, because values are bound and not written into the statement.
    const given = Object.fromEntries(
      needed.split(' ').map((field) => [field, table.fields[field]!.kind === 'text' ? `${field}'s` : 3]),
    )
    connection.exec(createTableSql(table))
    // `null` and not an absent field: `bind` lets it through, and the database itself refuses it.
    // No attempt leaves a row, so the insert below makes the single one that is read.
    for (const field of Object.keys(given))
      expect(() => insertRow(db, table, { ...given, [field]: null }), `${table.name}.${field}`).toThrow(
        'NOT NULL',
      )

    insertRow(db, table, given)
    const [row] = readRows(db, table)
    const times = ['createdAt', 'updatedAt', 'changedAt', 'movedAt'].filter((field) => field in table.fields)
    // A lower bound, in seconds, is enough for a default that is taken when the row is inserted.
    for (const field of times) expect(row![field]).toBeGreaterThan(1_700_000_000)
    // `undefined` spreads to nothing, so tables without these columns need no case of their own.
    const synced = table.fields.syncStatus && { syncStatus: 'local', version: 1 }
    const filled = Object.entries(row!).filter(([field, value]) => value !== null && !times.includes(field))
    expect(Object.fromEntries(filled), table.name).toEqual({ ...synced, ...given, ...defaults })

    // JSON leaves what can travel as text. The extra column must be dropped on the way back, as
    // the row it is compared with has none.
    const sent = JSON.parse(JSON.stringify({ ...toServerRow(table, row!), unknown_column: 1 }))
    expect(fromServerRow(table, sent)).toEqual({ ...row })
  }
  connection.close()
})
