/** A piece of a source that must stand there once, and what takes its place. */
export interface Change {
  /**
   * Written from the folder that holds src and tests. One rule may name a file twice, as the first
   * does with pullChanges: one change brings in the import, and the other uses it. Its third
   * change, in writeRemoteRows, reads what the second has stored, so the changes of a rule only
   * make sense together.
   */
  readonly file: string
  /**
   * Copied from the source letter by letter, with its quotes, spaces and line ends. Whoever edits
   * such a line there must edit it here too, or the piece is no longer found. A line end inside
   * the piece is replaced with it, which is why the replacements in tidyOutbox end with one again.
   */
  readonly now: string
  /**
   * Source text that must still parse where it is put, and may use the names in scope there, such
   * as db or needs. An empty string removes the piece. "--" turns the rest of an SQL line into a
   * comment, "if (false)" keeps a branch but never enters it, and "return void (" drops a call
   * while the bracket that follows still closes.
   */
  readonly earlier: string
}

/**
 * Takes the bare name of a file: 'pushTexts' becomes src/sync/core/pushTexts.ts. Rules that reach
 * outside that folder write their path out, as those for tidyOutbox do. The three arguments are
 * all strings, so the compiler does not notice when the last two are swapped. A new rule belongs
 * before the last three in the list: rulesOfCare picks those by their place, and one added at the
 * end would push the rule about repairs out of it.
 */
const sync = (file: string, now: string, earlier: string): Change => ({
  file: `src/sync/core/${file}.ts`,
  now,
  earlier,
})
/**
 * Changes the simulated server instead of the devices. The rule for a repeated insert makes it
 * write the row over what is stored and answer 'inserted' in place of 'present'. The rule for
 * places in a setlist makes it compare a row with the others it holds: if one of the same setlist
 * already has position 2, a second row with 2 is refused, though a reordering may pass through
 * such a state.
 */
const server = (now: string, earlier: string): Change => ({
  file: 'tests/syncSimulation/serverInMaps.ts',
  now,
  earlier,
})

/** Each of them lost something once. The simulation must notice when it is put back alone. */
export const earlierRules: Readonly<Record<string, readonly Change[]>> = {
  'what waits is asked for before the news come': [
    sync(
      'pullChanges',
      "import { writeRemoteRows } from './writeRemoteRows.ts'",
      "import { findWaitingRows } from './waitingRows.ts'; import { writeRemoteRows } from './writeRemoteRows.ts'",
    ),
    sync(
      'pullChanges',
      'let read = cursorsOf(needs, cycle)',
      `Object.assign(cycle, { waited: new Map(syncedTables().map(({ name }) => [name, findWaitingRows(db, name as never)])) })
       let read = cursorsOf(needs, cycle)`,
    ),
    sync(
      'writeRemoteRows',
      'waiting: findWaitingRows(db, table, ids)',
      'waiting: (cycle as any).waited?.get(table) ?? findWaitingRows(db, table, ids)',
    ),
  ],
  'songs that were changed together do not count as waiting': [
    sync('waitingRows', "UNION SELECT value FROM wide, json_each(wide.payload, '$.ids')", '--'),
  ],
  'entries in a new order do not count as waiting': [
    sync('waitingRows', "UNION SELECT value FROM wide, json_each(wide.payload, '$.ordered_ids')", '--'),
  ],
  'a deletion sends the whole row': [
    sync(
      'pushEdits',
      "(operation === 'delete' ? ['deleted_at'] : [])",
      "(operation === 'delete' ? columns : [])",
    ),
  ],
  'an insert that is repeated writes the whole row again': [
    server(
      "return { outcome: 'present', revision: stored.revision }",
      `return { outcome: 'inserted', revision: update(table, stored, row, Date.parse(String(row.updated_at))).revision }`,
    ),
  ],
  'an insert speaks for the edits that followed it': [
    {
      file: 'src/db/core/tidyOutbox.ts',
      now: 'dropOutboxOfUnsyncedTables(db)\n',
      earlier: `dropOutboxOfUnsyncedTables(db)
        db.write(changes, \`DELETE FROM sync_change_logs AS edit WHERE operation = 'update' AND changed_fields IS NOT NULL
          AND EXISTS (SELECT 1 FROM sync_change_logs AS first WHERE first.operation = 'insert' AND first.id < edit.id
            AND first.table_name = edit.table_name AND first.record_id = edit.record_id)\`)
`,
    },
  ],
  'an insert speaks for the deletion that followed it': [
    {
      file: 'src/db/core/tidyOutbox.ts',
      now: 'dropOutboxOfUnsyncedTables(db)\n',
      earlier: `dropOutboxOfUnsyncedTables(db)
        db.write(changes, \`DELETE FROM sync_change_logs AS edit WHERE operation IN ('delete', 'hard_delete')
          AND EXISTS (SELECT 1 FROM sync_change_logs AS first WHERE first.operation = 'insert' AND first.id < edit.id
            AND first.table_name = edit.table_name AND first.record_id = edit.record_id)\`)
`,
    },
  ],
  'a text that was sent is not known as the own one': [
    sync('textEdits', 'if (oldest && bases && !bases.includes(text))', 'if (false)'),
  ],
  'a text that came in after the comparison is overwritten': [
    sync('pushTexts', 'changedAt, expectedRevision: remote.sync_rev }', 'changedAt }'),
  ],
  'edits are sent with the time of this device': [
    sync(
      'serverTimes',
      'return Math.max(seen, Math.min(changedAt * 1000, clock.now()) + clockOffset)',
      'return changedAt * 1000',
    ),
  ],
  'what a pull left alone is never read again': [
    sync('writeRemoteRows', 'return passed.set(', 'return void ('),
  ],
  'unsent edits go with a song that was deleted for good elsewhere': [
    sync('obeyPurges', '        keepUnsentText(needs, id)\n', ''),
  ],
  'a song is deleted for good whatever others have written into it': [
    sync('pushPurges', 'lastReadRevision(db, cycle, table.name, id)', 'Infinity'),
  ],
  'the text of a song in the trash waits': [
    sync(
      'pushTexts',
      'if (!song || !edits.length)',
      'if (!song || song.deletedAt !== null || !edits.length)',
    ),
  ],
  'no two songs of a setlist have the same place': [
    server(
      "if (table === 'songs') columns.text_marks",
      `if (table === 'setlist_songs')
         for (const { columns: other } of tables.get(table)!.values())
           if (other.setlist_id === columns.setlist_id && other.position === columns.position)
             throw new Refusal('23505', 'setlist_songs_setlist_id_position_key')
       if (table === 'songs') columns.text_marks`,
    ),
  ],
  'equal shapes from two devices stay side by side': [
    sync('settleTwin', '  const { db } = needs\n', "  if (needs) return 'write'\n  const { db } = needs\n"),
  ],
  'a repair deletes what the server has before it writes': [
    sync(
      'repairLibrary',
      'const differences = await compareLibraries(db, fetched.db, clock)',
      `const differences = await compareLibraries(db, fetched.db, clock)
       for (const { id } of fetched.db.all<{ id: string }>('SELECT id FROM songs'))
         await cycle.server.purgeRow('songs', id, Infinity)`,
    ),
  ],
  'the library is emptied before the repaired one is fetched': [
    sync(
      'catchUp',
      'const fetched = await fetchLibrary(',
      `db.write({ songs: 'any' }, 'DELETE FROM songs')
       const fetched = await fetchLibrary(`,
    ),
  ],
  'who only receives loses the texts that she has changed': [
    sync('resetLocalChanges', "if (name === 'songs') keepText(needs, id, opened.get(id))", ''),
  ],
}

/** They show only where musicians repair and restore libraries. */
export const rulesOfCare: ReadonlySet<string> = new Set(Object.keys(earlierRules).slice(-3))

/** What musicians do in the plays that look for a rule which few others would touch. */
export const habitsFor: Readonly<Partial<Record<keyof typeof earlierRules, readonly string[]>>> = {
  'entries in a new order do not count as waiting': ['addsToSetlist', 'movesEntry', 'writesEntryNotes'],
}
