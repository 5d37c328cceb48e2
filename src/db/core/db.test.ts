/*
 * Tests `createDb` against a real SQLite database in memory: live lists, live values, transactions
 * and listeners. The first test makes random commits, some rolled back, and compares the live list
 * with a plain query after each. The others follow fixed cases: a list left unread for long,
 * changes between the parts of a read ahead, and failures inside nested transactions. Errors of
 * listeners are collected by `openDb`, since they are reported and not thrown to the writer.
 */
import { effect } from '@preact/signals-core'
import fc from 'fast-check'
import { expect, test } from 'vitest'
import { changedPlaces } from '../../bridge/model/changedPlaces.ts'
import { nodeSqlite } from '../../platform/node/sqlite.ts'
import { createDb } from './db.ts'

interface Song {
  readonly id: string
  readonly title: string
  readonly stars: number
}

const select = 'SELECT id, title, (SELECT count(*) FROM stars WHERE song = songs.id) AS stars FROM songs'
/**
 * A live list keeps rows at their places and not in the query's order, so both sides are sorted
 * before comparing. The id decides between equal titles.
 */
const byTitle = (a: Song, b: Song) => (a.title < b.title ? -1 : a.title > b.title ? 1 : a.id < b.id ? -1 : 1)

function openDb() {
  const connection = nodeSqlite.open(':memory:')
  connection.exec('CREATE TABLE songs (id TEXT PRIMARY KEY, title TEXT); CREATE TABLE stars (song TEXT)')
  const errors: unknown[] = []
  return { db: createDb(connection, (error) => errors.push(error)), errors, close: () => connection.close() }
}

test('a live list holds what a plain query finds, and rows that did not change stay the same objects', () => {
  // With eight ids and three titles, changes often meet a row that is there already, or write what
  // it already holds.
  const id = fc.constantFrom(...'abcdefgh')
  const change = fc.oneof(
    fc.record({ put: id, title: fc.constantFrom('A', 'B', 'C') }),
    fc.record({ remove: id }),
    fc.record({ star: id }),
    fc.constant({ clear: true }),
  )
  const commits = fc.array(
    fc.record({
      changes: fc.array(change, { maxLength: 4 }),
      isWatched: fc.boolean(),
      isUndone: fc.boolean(),
    }),
  )

  fc.assert(
    fc.property(commits, (steps) => {
      const { db, close, errors } = openDb()
      const list = db.liveRows<Song>({ table: 'songs', also: ['stars'], select })
      let unwatch = effect(() => void list.value)
      for (const { changes, isWatched, isUndone } of steps) {
        const before = list.value
        const write = () => {
          for (const step of changes) {
            if ('put' in step)
              db.write({ songs: [step.put] }, 'REPLACE INTO songs VALUES (?, ?)', step.put, step.title)
            else if ('remove' in step)
              db.write({ songs: [step.remove] }, 'DELETE FROM songs WHERE id = ?', step.remove)
            else if ('star' in step) db.write({ stars: 'any' }, 'INSERT INTO stars VALUES (?)', step.star)
            else db.write({ songs: 'any' }, "DELETE FROM songs WHERE title = 'A'")
          }
          // Reads the list before failing, so it has seen rows that the rollback then takes away.
          if (isUndone) throw new Error(`undone with ${list.value.length} songs`)
        }
        if (isUndone) expect(() => db.transaction(write)).toThrow('undone')
        else db.transaction(write)
        // Ending the effect leaves some steps with a list that nobody watches, which must be as
        // right when read as a watched one.
        unwatch()
        if (isWatched) unwatch = effect(() => void list.value)

        const expected = db.all<Song>(select)
        expect([...list.value].sort(byTitle)).toEqual([...expected].sort(byTitle))
        // Each row keeps its place, unless it fills that of one that went.
        const isThere = ({ id }: Song) => expected.some((row) => row.id === id)
        const gone = before.filter((row) => !isThere(row)).length
        const moved = before.filter((row, place) => isThere(row) && list.value[place]?.id !== row.id).length
        // When b goes from a, b, c, then c may fill place 1: one row gone, one moved.
        expect(moved).toBeLessThanOrEqual(gone)
        const others = Array.from({ length: Math.max(before.length, list.value.length) }, (_, place) => place)
        const changed = others.filter((place) => before[place] !== list.value[place])
        // `changedPlaces` may name a place too many, but must not miss one.
        expect(changedPlaces(before, list.value)).toEqual(expect.arrayContaining(changed))
        const kept = expected.filter((row) =>
          before.some((old) => JSON.stringify(old) === JSON.stringify(row)),
        )
        // `includes` compares objects, so this counts rows that are still the same object, against
        // those whose content is the same.
        expect(before.filter((old) => list.value.includes(old))).toHaveLength(kept.length)
        // If no row changed, came or went, even the array is the old one.
        if (kept.length === before.length && kept.length === expected.length) expect(list.value).toBe(before)
      }
      unwatch()
      expect(errors).toEqual([])
      close()
    }),
  )
})

test('a live list that nobody looked at finds every change of a long time', () => {
  const { db, close } = openDb()
  const list = db.liveRows<Song>({ table: 'songs', select })
  expect(list.value).toEqual([])
  // The column is TEXT, so SQLite stores the number as the same text that the write names.
  for (let id = 0; id <= 200; id++) db.write({ songs: [`${id}`] }, 'INSERT INTO songs VALUES (?, ?)', id, 'A')
  expect(list.value).toHaveLength(201)
  close()
})

test.each([1, 2, 3])(
  'rows that are read ahead are right after any change, and for who looks after part %s',
  async (look) => {
    const { db, close } = openDb()
    const put = (id: string, title: string) =>
      db.write({ songs: [id] }, 'REPLACE INTO songs VALUES (?, ?)', id, title)
    db.transaction(() => {
      for (let number = 1000; number < 2200; number++) put(`${number}`, 'A')
    })
    const list = db.liveRows<Song>({ table: 'songs', select })
    let parts = 0
    await list.readAhead(async () => {
      // Each pause changes one row, adds one and removes one, so the count stays 1200 after the
      // first and later ones.
      put('1500', 'B')
      put('0', 'C')
      db.write({ songs: ['2000'] }, "DELETE FROM songs WHERE id = '2000'")
      if (++parts === look) expect(list.value).toHaveLength(1200)
    })
    // A look at the list finishes the reading: looking in pause 1 leaves one pause. There are two
    // at most, so with 3 nobody looks early.
    expect(parts).toBe(Math.min(look, 2))
    expect([...list.value].sort(byTitle)).toEqual(db.all<Song>(select).sort(byTitle))
    close()
  },
)

test('listeners hear once of what was committed, and nothing of what was not', () => {
  const { db, errors, close } = openDb()
  const seen: string[] = []
  const titles = db.live(['songs'], () =>
    db
      .all<Song>('SELECT title FROM songs')
      .map((song) => song.title)
      .join(),
  )
  const unwatch = effect(() => void seen.push(titles.value))
  const add = (id: string) => db.write({ songs: [id] }, 'INSERT INTO songs VALUES (?, ?)', id, id)

  db.transaction(() => {
    add('a')
    db.transaction(() => add('b'))
    db.afterCommit(() => seen.push('committed'))
    expect(seen).toEqual([''])
  })
  // Both inserts are heard as one change, and live values hear before the callbacks.
  expect(seen).toEqual(['', 'a,b', 'committed'])

  const fail = () =>
    db.transaction(() => {
      add('c')
      db.afterCommit(() => seen.push('never'))
      // The second `a` breaks the primary key, which also undoes `c`. The titles are then computed
      // again, but come out as the same text, so the effect stays silent.
      add('a')
    })
  expect(fail).toThrow('UNIQUE')
  // The function runs up to its end before its promise is noticed, so `d` is inserted and then
  // rolled back.
  expect(() => db.transaction(async () => add('d'))).toThrow('cannot wait')
  expect(db.all('SELECT id FROM songs')).toHaveLength(2)
  // The outer transaction has committed when the callback fails, so the error is reported and not
  // thrown.
  db.transaction(() => db.afterCommit(() => fail()))
  expect(errors).toHaveLength(1)
  add('e')
  expect(seen).toEqual(['', 'a,b', 'committed', 'a,b,e'])
  unwatch()
  close()
})

test('a transaction with a failed part leaves nothing, neither the rest of it nor what was read meanwhile', () => {
  const { db, close } = openDb()
  const count = db.live(['songs'], () => db.all('SELECT id FROM songs').length)
  const add = (id: string) => db.write({ songs: [id] }, 'INSERT INTO songs VALUES (?, ?)', id, id)
  const addTwice = () =>
    db.transaction(() => {
      add('a')
      // This look stores a count of 1 that is never committed; after the rollback it must be
      // computed again.
      expect(count.value).toBe(1)
      add('a')
    })
  const goOn = () =>
    db.transaction(() => {
      expect(addTwice).toThrow('UNIQUE')
      // Inserting `b` would break no rule. It throws the first error again, because a failed part
      // stops all later writes of the transaction.
      expect(() => add('b')).toThrow('UNIQUE')
    })
  // The work caught both errors and returned normally, yet the outermost transaction still throws
  // and rolls back.
  expect(goOn).toThrow('UNIQUE')
  expect(count.value).toBe(0)
  db.transaction(() => add('b'))
  expect(count.value).toBe(1)
  close()
})

// Sets have no fields to compare, so one of 0 and one of 1 must not pass for the same value.
test('a live value may be a set', () => {
  const { db, close } = openDb()
  const ids = db.live(['songs'], () => new Set(db.all<Song>('SELECT id FROM songs').map(({ id }) => id)))
  expect(ids.value.size).toBe(0)
  db.write({ songs: ['a'] }, 'INSERT INTO songs VALUES (?, ?)', 'a', 'A')
  expect(ids.value.size).toBe(1)
  close()
})
