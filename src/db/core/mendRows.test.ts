/*
 * Spoils rows of an in-memory `songs` table with raw SQL and checks what `liveRows` and `readRows`
 * make of them. The SQL goes through `connection`, because `updateRow` throws on such values, as
 * the last test shows. Reports of rows that were left out gather in `faults`, which each test gets
 * anew from `openSongs`.
 */
import { expect, onTestFinished, test } from 'vitest'
import { nodeSqlite } from '../../platform/node/sqlite.ts'
import { createTableSql } from '../model/createTableSql.ts'
import { songs } from '../model/tables/songs.ts'
import { createDb } from './db.ts'
import { readRows } from './readRows.ts'
import { insertRow, updateRow } from './writeRows.ts'

function openSongs() {
  const connection = nodeSqlite.open(':memory:')
  onTestFinished(connection.close)
  connection.exec(createTableSql(songs))
  const faults: string[] = []
  const db = createDb(connection, (error) => faults.push(String(error)))
  for (const id of ['a', 'b', 'c']) insertRow(db, songs, { id, title: id })
  return { connection, db, faults }
}

test('a wrong value costs itself, or its row, and never the list', () => {
  const { connection, db, faults } = openSongs()
  // 1.5 is cut to 1, 'fast' holds no number and becomes null, '2nd' is parsed as far as 2, and the
  // rating lies beyond the safe integers. A blob cannot become text, so b goes as a whole.
  connection.exec(`
    UPDATE songs SET transpose_steps = 1.5, tempo = 'fast', capo = '2nd', rating = 9223372036854775807 WHERE id = 'a';
    UPDATE songs SET title = x'00ff' WHERE id = 'b'`)
  const list = db.liveRows({
    table: 'songs',
    select: 'SELECT id, title, transpose_steps AS transposeSteps FROM songs',
  })
  expect(list.value).toEqual([
    { id: 'a', title: 'a', transposeSteps: 1 },
    { id: 'c', title: 'c', transposeSteps: 0 },
  ])
  expect(
    readRows(db, songs).map(({ id, transposeSteps, tempo, capo, rating }) => [
      id,
      transposeSteps,
      tempo,
      capo,
      rating,
    ]),
  ).toEqual([
    ['a', 1, null, 2, null],
    ['c', 0, null, null, null],
  ])
  // Both reads leave b out, but one report is expected for the two.
  expect(faults).toEqual([expect.stringContaining('songs b')])
  expect(connection.get('SELECT count(*) AS count FROM songs')).toEqual({ count: 3 })
})

test('a song whose times are none stays in the list and opens', () => {
  const { connection, db, faults } = openSongs()
  // Neither 'yesterday' nor the blob gives a number, so the time falls back to 0 instead of
  // costing the song its place.
  connection.exec(`
    UPDATE songs SET updated_at = 'yesterday', created_at = '2026-01-02T03:04:05Z' WHERE id = 'a';
    UPDATE songs SET updated_at = x'00ff', created_at = 'long ago' WHERE id = 'b'`)
  const list = db.liveRows({ table: 'songs', select: 'SELECT id, updated_at AS updatedAt FROM songs' })
  expect(list.value).toMatchObject([{ id: 'a', updatedAt: 0 }, { id: 'b', updatedAt: 0 }, { id: 'c' }])
  const times = readRows(db, songs, "WHERE id < 'c'").map(({ createdAt }) => createdAt)
  expect(times).toEqual([Date.UTC(2026, 0, 2, 3, 4, 5) / 1000, 0])
  expect(faults).toEqual([])
})

test('a wrong value is refused at the door', () => {
  const { db } = openSongs()
  // Reading would mend 1.5 to 1 and 7 to '7'; writing takes neither.
  for (const changes of [{ transposeSteps: 1.5 }, { tempo: Number.NaN }, { title: 7 as never }])
    expect(() => updateRow(db, songs, 'a', changes)).toThrow('takes a value')
  updateRow(db, songs, 'a', { tempo: null, transposeSteps: -3 })
})
