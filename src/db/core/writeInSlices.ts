import type { Clock } from '../../platform/clock.ts'
import { clamp } from '../../ui/model/clamp.ts'
import type { Changes, Db } from './db.ts'
import { serveOthers } from './serveOthers.ts'
import { mergeChanges } from './tableChanges.ts'

interface Needs {
  readonly db: Db
  readonly clock: Pick<Clock, 'steady' | 'after'>
}

interface Options {
  readonly onProgress?: (written: number) => void
  readonly cancelled?: AbortSignal
  /** Belongs to the last slice: an entry for the server about all items, for instance. */
  readonly atEnd?: () => void
}

// Milliseconds. Its commit takes longer still: short slices would be spent on little else.
const shortestSlice = 5
const longestSlice = 10

const turns = new WeakMap<Db, Promise<unknown>>()

/**
 * Writes many items while others are served: all of them or none, also when it fails, is cancelled or the machine
 * stops. Lists show the items as they come, and let go of them when the write is taken back. Long writes wait for one
 * another. Returns whether everything was written: `false` when it was cancelled.
 *
 *     await writeInSlices(needs, songs, (song) => insertSongRow(needs, song), { onProgress, cancelled })
 */
export function writeInSlices<Item>(
  needs: Needs,
  items: readonly Item[],
  write: (item: Item, index: number) => void,
  options: Options = {},
): Promise<boolean> {
  const earlier = turns.get(needs.db) ?? Promise.resolve()
  const turn = earlier.then(() => writeAll(needs, items, write, options))
  turns.set(
    needs.db,
    turn.catch(() => {}),
  )
  return turn
}

async function writeAll<Item>(
  needs: Needs,
  items: readonly Item[],
  write: (item: Item, index: number) => void,
  { onProgress, cancelled, atEnd }: Options,
): Promise<boolean> {
  // A page can send anything. What has no end would never come to it, and the next writes wait for this one.
  if (!Array.isArray(items)) throw new TypeError('A long write takes a list')
  const { db, clock } = needs
  const slices: Changes[] = []
  const tell = createTeller(needs)
  let written = 0
  let slice = shortestSlice
  let isWrittenAt = 0

  const writeSlice = () => {
    const end = clock.steady() + slice
    while (written < items.length) {
      write(items[written]!, written++)
      if (clock.steady() >= end) break
    }
    isWrittenAt = clock.steady()
    if (written === items.length) atEnd?.()
  }

  try {
    for (;;) {
      if (cancelled?.aborted) return await takeBack(needs, slices, tell)
      // Only the last commit must reach the disk before it counts, and takes all before it along.
      if (slices.length) db.write({}, 'PRAGMA synchronous = NORMAL')
      db.transaction(() => {
        const { undo, touched } = db.recordUndo(writeSlice)
        if (slices.length || written < items.length) keepUndo(db, undo)
        slices.push(touched)
      })
      db.write({}, 'PRAGMA synchronous = FULL')
      slice = clamp(clock.steady() - isWrittenAt, shortestSlice, longestSlice)
      const isLast = written === items.length
      // At once: while the lists follow, others write too, and what is whole must not be taken back with their work.
      if (isLast && slices.length > 1) db.write({}, 'DROP TABLE unfinished_write')
      // Lists that follow take as long as a slice.
      if (slices.length > 1) await serveOthers(clock)
      tell(slices.at(-1)!, isLast)
      if (isLast) return true
      onProgress?.(written)
      await serveOthers(clock)
    }
  } catch (error) {
    db.write({}, 'PRAGMA synchronous = FULL')
    await takeBack(needs, slices, tell)
    throw error
  }
}

/** The undo lies in the library itself, written with its slice, and so is there whenever the slice is. */
function keepUndo(db: Db, undo: Uint8Array): void {
  db.write({}, 'CREATE TABLE IF NOT EXISTS unfinished_write (slice INTEGER PRIMARY KEY, undo BLOB NOT NULL)')
  db.write({}, 'INSERT INTO unfinished_write (undo) VALUES (?)', undo)
}

type Tell = (touched: Changes, isLast: boolean) => void

/**
 * Lists take longer to follow the more they hold. So they hear of the slices as often as leaves two thirds of the time
 * to the write: small ones after each, long ones now and then. Seldom would mean much at once, and a pause.
 */
function createTeller({ db, clock }: Needs): Tell {
  let untold: Parameters<typeof mergeChanges>[0] = {}
  let next = 0
  return (touched, isLast) => {
    mergeChanges(untold, touched)
    const start = clock.steady()
    if (start < next && !isLast) return
    const told = untold
    untold = {}
    db.tell(told)
    const end = clock.steady()
    next = end + 2 * (end - start)
  }
}

async function takeBack({ db, clock }: Needs, slices: readonly Changes[], tell: Tell): Promise<false> {
  for (const [earlier, touched] of [...slices.entries()].reverse()) {
    db.transaction(() => {
      const { undo } = db.get<{ undo: Uint8Array }>(
        'SELECT undo FROM unfinished_write WHERE slice = ?',
        earlier + 1,
      )!
      db.undo(undo)
      db.write({}, 'DELETE FROM unfinished_write WHERE slice = ?', earlier + 1)
      if (earlier === 0) db.write({}, 'DROP TABLE unfinished_write')
    })
    tell(touched, earlier === 0)
    await serveOthers(clock)
  }
  return false
}
