import type { Clock } from '../../src/platform/clock.ts'
import { createHandClock } from '../../src/platform/memory/clock.ts'
import type { SqliteConnection } from '../../src/platform/sqlite.ts'
import { giveDiskBack, takeDisk } from './disks.ts'

/** Thrown at whatever a core still tries after its process has ended. */
export class ProcessEnded extends Error {
  override name = 'ProcessEnded'
}

/** Hears of each write, before it begins and once it is on the disk. */
export interface DiskListener {
  readonly begins: () => void
  readonly committed: (sql: string) => void
}

/**
 * A machine whose library outlives the processes that run on it: one can end between any two writes, and the next one
 * finds what the last has left. Its clock may be wrong.
 */
export function createMachine(series: string, start: number, listener: DiskListener) {
  const disk = takeDisk()
  const hand = createHandClock(start)
  let drawn = 0

  const startProcess = () => {
    let writesLeft = Number.POSITIVE_INFINITY
    let isInTransaction = false
    let dueTimers = 0
    let lag = 0
    let slowness = 0

    const whileAlive =
      <Given extends unknown[], Result>(work: (...given: Given) => Result) =>
      (...given: Given): Result => {
        if (writesLeft <= 0) throw new ProcessEnded()
        return work(...given)
      }
    const connection: SqliteConnection = {
      ...disk,
      // The tables are there.
      exec: whileAlive((sql) => (sql.startsWith('CREATE TABLE') ? undefined : disk.exec(sql))),
      all: whileAlive(disk.all),
      get: whileAlive(disk.get),
      undo: whileAlive(disk.undo),
      run: whileAlive((sql, values) => {
        if (sql.startsWith('BEGIN')) {
          isInTransaction = true
          listener.begins()
        }
        const count = disk.run(sql, values)
        if (sql === 'COMMIT' || sql === 'ROLLBACK') isInTransaction = false
        if (!isInTransaction && sql !== 'ROLLBACK') {
          writesLeft--
          listener.committed(sql)
        }
        return count
      }),
      close: () => {},
    }

    const after: Clock['after'] = (delay, callback) => {
      let isDue = delay <= 0
      if (isDue) dueTimers++
      const settle = () => {
        if (isDue) dueTimers--
        isDue = false
      }
      const release = hand.after(delay, () => {
        settle()
        if (writesLeft > 0) callback()
      })
      return () => {
        settle()
        release()
      }
    }

    return {
      connection,
      clock: {
        ...hand,
        after,
        steady: () => {
          lag += slowness
          return hand.steady() + lag
        },
      } satisfies Clock,
      hasDueTimers: () => dueTimers > 0,
      isAlive: () => writesLeft > 0,
      /** After so many more writes. */
      end: (writes = 0): void => {
        writesLeft = writes
      },
      /** Milliseconds that pass whenever somebody looks at the clock: long writes then come in slices. */
      setSlowness: (milliseconds: number): void => {
        slowness = milliseconds
      },
    }
  }

  return {
    disk,
    startProcess,
    advance: hand.advance,
    random: {
      bytes: (count: number) => Uint8Array.from({ length: count }, () => ++drawn % 256),
      uuid: () => `${series}-0000-4000-8000-${String(++drawn).padStart(12, '0')}`,
    },
    close: () => giveDiskBack(disk),
  }
}

export type Machine = ReturnType<typeof createMachine>
export type Process = ReturnType<Machine['startProcess']>
