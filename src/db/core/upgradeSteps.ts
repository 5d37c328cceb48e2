/*
 * Lists the changes that bring the rows of an older library up to the present schema, each with
 * the version that needs it. Most steps are plain SQL on the connection; some then call
 * `rebuildTable` for a table whose rows they have just put right. Later steps build on earlier
 * ones, as the numbering of band members sorts by names that an earlier step filled in. The list
 * is built when the module loads and refers to functions further down, so these must stay function
 * declarations: a `const` would not be ready yet.
 */
import type { AppLog } from '../../log/core/appLog.ts'
import type { SqliteConnection } from '../../platform/sqlite.ts'
import { allTables } from '../model/allTables.ts'
import { artists } from '../model/tables/artists.ts'
import { bandMembers } from '../model/tables/bandMembers.ts'
import { chordFingerings } from '../model/tables/chordFingerings.ts'
import { songs } from '../model/tables/songs.ts'
import { flatChordNotes } from './flatChordNotes.ts'
import { rebuildTable } from './rebuildTable.ts'
import { tableColumnNames } from './tableColumnNames.ts'

/**
 * A step may leave out the log; only `markLocalRowsPending` writes to it.
 */
type UpgradeStep = (connection: SqliteConnection, log: Pick<AppLog, 'logEvent'>) => void

/**
 * What a new schema version changed in the rows. Each step runs for files below its version, in this order; every
 * table and column of the present schema is there already.
 */
export const upgradeSteps: readonly (readonly [version: number, upgrade: UpgradeStep])[] = [
  [4, nameBandMembers],
  [6, numberBandMembers],
  [9, keepOnlyLinkedArtists],
  [16, forgetBuiltInFingerings],
  [17, turnMillisecondsIntoSeconds],
  [20, (connection) => rebuildTable(connection, chordFingerings)],
  [21, renameSharpChords],
  [23, backfillChangeLogColumns],
  [24, (connection) => connection.exec('UPDATE chords SET owner_id = NULL WHERE owner_id IS NOT NULL')],
  [34, (connection) => connection.exec('DELETE FROM sync_change_logs WHERE synced_at IS NOT NULL')],
  [35, markLocalRowsPending],
  [38, dateSongContents],
]

function nameBandMembers(connection: SqliteConnection): void {
  // A member whose artist is missing ends up with an empty name, not with NULL, because the
  // subquery finds no row and COALESCE steps in.
  connection.exec(`
    UPDATE band_members
    SET name = COALESCE((SELECT name FROM artists WHERE artists.id = band_members.artist_id), '')
    WHERE name = ''`)
  rebuildTable(connection, bandMembers)
}

function numberBandMembers(connection: SqliteConnection): void {
  // Places start at 0 in each band: Ann, Bob and Cleo get 0, 1 and 2. The id decides between equal
  // names, so the result does not depend on the order in which rows are read. Deleted members take
  // no place and keep the position they had.
  connection.exec(`
    WITH ordered AS (
      SELECT id, ROW_NUMBER() OVER (PARTITION BY band_id ORDER BY name, id) - 1 AS place
      FROM band_members WHERE deleted_at IS NULL
    )
    UPDATE band_members SET position = (SELECT place FROM ordered WHERE ordered.id = band_members.id)
    WHERE id IN (SELECT id FROM ordered)`)
}

/** Artists were names that songs and members shared. Now they are linked accounts, and each row holds its own name. */
function keepOnlyLinkedArtists(connection: SqliteConnection): void {
  // Fills only empty names, so one that a row already has wins over the artist's. This must happen
  // before the artists are deleted below, as their names would be gone.
  const takeName = (table: string, column: string) =>
    connection.exec(`
      UPDATE ${table} SET ${column} = COALESCE((SELECT name FROM artists WHERE artists.id = ${table}.artist_id), '')
      WHERE (${column} IS NULL OR ${column} = '') AND artist_id IS NOT NULL`)
  takeName('band_members', 'name')
  // Not every file has this column in its songs, and the SQL would fail without it.
  if (tableColumnNames(connection, 'songs').has('artist_id')) takeName('songs', 'artist')

  // The links go first: they are found through the artists without an account, and once those are
  // deleted, members would keep ids that lead nowhere.
  connection.exec(`
    UPDATE band_members SET artist_id = NULL WHERE artist_id IN (SELECT id FROM artists WHERE user_id IS NULL);
    DELETE FROM artists WHERE user_id IS NULL`)
  rebuildTable(connection, artists)
  rebuildTable(connection, songs)
}

function forgetBuiltInFingerings(connection: SqliteConnection): void {
  // Removes only what waits in the outbox; the fingerings themselves stay.
  connection.exec(`
    DELETE FROM sync_change_logs WHERE table_name = 'chord_fingerings'
    AND record_id IN (SELECT id FROM chord_fingerings WHERE is_user_created = 0)`)
}

/**
 * The limit tells the two units apart, as seconds reach it only after the year 5000. So
 * 1767225600000 becomes 1767225600, which is below the limit and is not divided again if the step
 * runs twice. NULL never passes the comparison and stays.
 */
function turnMillisecondsIntoSeconds(connection: SqliteConnection): void {
  for (const table of allTables)
    for (const { name } of table.columns.filter((column) => column.kind === 'time'))
      connection.exec(`UPDATE ${table.name} SET ${name} = ${name} / 1000 WHERE ${name} > 100000000000`)
}

function renameSharpChords(connection: SqliteConnection): void {
  // Only these three roots change; chords on C# and F# keep their names.
  for (const [from, to] of [
    ['G#', 'Ab'],
    ['A#', 'Bb'],
    ['D#', 'Eb'],
  ] as const) {
    // The first two characters of an id are the root. The rest is kept, so an id of "G#" and some
    // ending becomes "Ab" and the same ending. Where the new id is taken already, OR IGNORE leaves
    // the old row as it is, for the deletion after the loop.
    const chords = connection.all('SELECT id, quality, name FROM chords WHERE substr(id, 1, 2) = ?', [from])
    for (const { id, quality, name } of chords)
      connection.run('UPDATE OR IGNORE chords SET id = ?, root = ?, name = ?, notes = ? WHERE id = ?', [
        to + String(id).slice(2),
        to,
        String(name).replace(from, to),
        JSON.stringify(flatChordNotes(to, String(quality))),
        id!,
      ])
    // SQL counts characters from 1, so `substr(chord_id, 3)` cuts where `slice(2)` does above.
    // Both must agree, or fingerings would lose their chord.
    connection.run(
      'UPDATE OR IGNORE chord_fingerings SET chord_id = ? || substr(chord_id, 3) WHERE substr(chord_id, 1, 2) = ?',
      [to, from],
    )
  }
  // What is still there has its twin under the new name.
  connection.exec(`
    DELETE FROM chord_fingerings WHERE substr(chord_id, 1, 2) IN ('G#', 'A#', 'D#');
    DELETE FROM chords WHERE substr(id, 1, 2) IN ('G#', 'A#', 'D#');
    DELETE FROM sync_change_logs WHERE table_name = 'chords' AND substr(record_id, 1, 2) IN ('G#', 'A#', 'D#');
    DELETE FROM sync_change_logs WHERE table_name = 'chord_fingerings'
    AND record_id NOT IN (SELECT id FROM chord_fingerings)`)
}

function backfillChangeLogColumns(connection: SqliteConnection): void {
  // The id makes each name unique: entry 12 becomes "legacy-12". Values that are there already are
  // not touched.
  connection.exec(`
    UPDATE sync_change_logs SET mutation_id = 'legacy-' || id WHERE mutation_id IS NULL;
    UPDATE sync_change_logs SET attempts = 0 WHERE attempts IS NULL`)
}

/** These tables once kept their rows on the device; nothing would ever send those that nobody edits again. */
function markLocalRowsPending(connection: SqliteConnection, log: Pick<AppLog, 'logEvent'>): void {
  // Table names cannot be bound as parameters, so they are put into the SQL from this fixed list;
  // the comparison with the dead letters can bind them. Deleted rows, the "__default__" row and
  // rows with a dead letter keep their status.
  const tables =
    'dmx_fixtures dmx_scenes dmx_chases display_layouts print_layouts setlist_print_layouts song_sticky_notes setlist_sticky_notes'
  let rows = 0
  for (const table of tables.split(' '))
    rows += connection.run(
      `UPDATE ${table} SET sync_status = 'pending'
       WHERE sync_status = 'local' AND deleted_at IS NULL AND id <> '__default__'
       AND id NOT IN (SELECT record_id FROM sync_dead_letter WHERE table_name = ?)`,
      [table],
    )
  if (rows) log.logEvent('db', 'promoted never-stamped local rows', undefined, { rows })
}

function dateSongContents(connection: SqliteConnection): void {
  // The same fallback that `insertSongRow` uses when no time for the contents is given.
  connection.exec('UPDATE songs SET content_modified_at = updated_at WHERE content_modified_at IS NULL')
}
