/*
 * Checks that a long write is whole or leaves no trace, and how it shares the database with other
 * writes. `openDb` gives each run a fresh database, while `slowClock` cuts the work into slices of
 * one item and runs the test's own code in the pauses. The first test sends random steps through
 * `apply` and compares `content` before and after. The other two use plain inserts to follow
 * order, lists and refusal.
 */
import fc from 'fast-check'
import { expect, test } from 'vitest'
import { nodeSqlite } from '../../platform/node/sqlite.ts'
import { createDb, type Db } from './db.ts'
import { takeBackUnfinishedWrite } from './takeBackUnfinishedWrite.ts'
import { writeInSlices } from './writeInSlices.ts'

function openDb() {
  const connection = nodeSqlite.open(':memory:')
  connection.exec(`
    CREATE TABLE songs (n INTEGER, id TEXT PRIMARY KEY, text BLOB, f REAL);
    CREATE TABLE pairs (a TEXT, b TEXT, n INTEGER, PRIMARY KEY (b, a));
    CREATE TABLE log (id INTEGER PRIMARY KEY AUTOINCREMENT, line TEXT)`)
  const db = createDb(connection, (error) => expect.fail(String(error)))
  // Sorted, so that a row put back at another place in the table makes no difference.
  const content = () => ['songs', 'pairs', 'log'].map((name) => db.all(`SELECT * FROM ${name} ORDER BY 1, 2`))
  return { connection, db, content }
}

/** Each look at the time takes so long that every slice has one item. `serve` tells whether the machine goes on. */
const slowClock = (serve: () => boolean) => {
  // The first slice lasts 5: it starts at 6 and is due to end at 11, and the look after one item
  // gives 12. Later slices last 6, and there `>=` ends them after one item too.
  let time = 0
  const steady = () => {
    time += 6
    return time
  }
  const after = (_: number, callback: () => void) => {
    // When `serve` returns false, the callback is not called and the write waits for good, as on a
    // machine that stopped.
    queueMicrotask(() => serve() && callback())
    return () => {}
  }
  return { steady, after }
}

const text = fc.oneof(fc.string({ unit: 'binary', maxLength: 300 }), fc.constant(null), fc.uint8Array())
const id = fc.constantFrom(...'abcdef')
const write = fc.oneof(
  fc.record({ put: id, n: fc.integer(), text, f: fc.double({ noNaN: true }) }),
  fc.record({ change: id, text }),
  fc.record({ remove: id }),
  fc.record({ pair: id, with: id, n: fc.integer() }),
)
type Write = typeof write extends fc.Arbitrary<infer Value> ? Value : never

function apply(db: Db, step: Write): void {
  if ('put' in step)
    db.write(
      { songs: [step.put] },
      'REPLACE INTO songs VALUES (?, ?, ?, ?)',
      step.n,
      step.put,
      step.text,
      step.f,
    )
  else if ('change' in step)
    db.write({ songs: [step.change] }, 'UPDATE songs SET text = ? WHERE id = ?', step.text, step.change)
  else if ('remove' in step) db.write({ songs: [step.remove] }, 'DELETE FROM songs WHERE id = ?', step.remove)
  else db.write({ pairs: 'any' }, 'REPLACE INTO pairs VALUES (?, ?, ?)', step.pair, step.with, step.n)
  // One more row for each step, so that even a removal that hits nothing leaves something to undo.
  db.write({ log: 'any' }, 'INSERT INTO log (line) VALUES (?)', JSON.stringify(step))
}

test('whatever a long write did, it is as before when it is cancelled, fails or is cut off', async () => {
  const writes = fc.array(write, { maxLength: 12 })
  const ends = fc.constantFrom('cancelled', 'failed', 'cut off')
  await fc.assert(
    fc.asyncProperty(writes, writes, ends, async (earlier, steps, end) => {
      const { connection, db, content } = openDb()
      for (const step of earlier) apply(db, step)
      const before = content()
      const cancelling = new AbortController()
      const cutOff = Promise.withResolvers<void>()
      // After the abort, the next pause is the cut: it wakes the test and leaves the write
      // hanging.
      const clock = slowClock(() => {
        if (end !== 'cut off' || !cancelling.signal.aborted) return true
        cutOff.resolve()
        return false
      })

      // 'never' stands behind 'end' so that an item is still left after the abort. Were 'end' the
      // last one, its slice would complete the write, and nothing would be taken back.
      const writing = writeInSlices(
        { db, clock },
        [...steps, 'end', 'never'] as const,
        (step) => {
          if (step === 'never') expect.fail('written after the end')
          if (step !== 'end') return apply(db, step)
          cancelling.abort()
          if (end === 'failed') throw new Error('failed')
        },
        { cancelled: cancelling.signal },
      )
      if (end === 'cancelled') expect(await writing).toBe(false)
      else if (end === 'failed') await expect(writing).rejects.toThrow('failed')
      else {
        await cutOff.promise
        takeBackUnfinishedWrite(connection, { logEvent: () => {} })
      }
      expect(content()).toEqual(before)
      expect(db.get("SELECT 1 FROM sqlite_schema WHERE name = 'unfinished_write'")).toBeUndefined()
      connection.close()
    }),
  )
})

test('others write meanwhile, the next long write waits, and lists hear of what is taken back', async () => {
  const { connection, db, content } = openDb()
  const put = (id: string) => db.write({ songs: [id] }, 'INSERT INTO songs (id) VALUES (?)', id)
  const ids = db.liveRows<{ id: string }>({ table: 'songs', select: 'SELECT id FROM songs' })
  const shown: string[] = []
  const show = () => shown.push(ids.value.map(({ id }) => id).join(''))
  const cancelling = new AbortController()
  const unfinishedAtEnd: unknown[] = []
  const clock = slowClock(() => {
    // `push` returns the new length, so `m` is written in the first pause alone.
    if (show() === 1) put('m')
    if (db.get("SELECT 1 FROM songs WHERE id = 'z'"))
      unfinishedAtEnd.push(db.get("SELECT 1 FROM sqlite_schema WHERE name = 'unfinished_write'"))
    return true
  })
  const needs = { db, clock }
  const first = writeInSlices(
    needs,
    ['a', 'b', 'c'],
    (id) => {
      put(id)
      if (id === 'b') cancelling.abort()
    },
    { cancelled: cancelling.signal },
  )
  const second = writeInSlices(needs, ['x', 'y'], put, { atEnd: () => put('z') })
  expect([await first, await second]).toEqual([false, true])
  show()
  // `am` lacks `b` because lists hear of a second slice after a pause. The second `amb` still
  // shows it because the teller holds back: its last news took 6, so the next is due 12 later, and
  // 6 have passed when `b` is undone. `m` stays, as it was not part of the write.
  expect(shown).toEqual(['a', 'am', 'amb', 'amb', 'm', 'mx', 'mx', 'mxyz'])
  // The pause after the last commit finds the undo gone already, so a stop there would keep the
  // whole write.
  expect(unfinishedAtEnd).toEqual([undefined])
  expect(content()[0]).toHaveLength(4)
  connection.close()
})

test('what is no list is refused, and the next writes go on', async () => {
  const { db } = openDb()
  const needs = { db, clock: slowClock(() => true) }
  const insert = (id: string) => db.write({ songs: [id] }, 'INSERT INTO songs (id) VALUES (?)', id)
  // The refusal comes within the turn: the caller's promise rejects, while the one the next write
  // waits for has caught the error.
  await expect(writeInSlices(needs, 7 as never, insert)).rejects.toThrow('takes a list')
  expect(await writeInSlices(needs, ['a'], insert)).toBe(true)
})
