/*
 * Lets 50 writers write to a PostgreSQL database while somebody reads, and reports how many writes
 * the reader missed and how many were written in a second. The same run without the
 * `lock_statement` triggers gives the numbers to compare with.
 */
import { hasPostgres, startPostgres } from '../backend/tests/startPostgres.ts'
import { writeWhileReading } from '../backend/tests/writeWhileReading.ts'
import type { Figure } from './figure.ts'

const writers = 50
const writes = 100_000
const unorderedWrites = 10_000

/** Nothing that many musicians write at once may pass by somebody who reads meanwhile. */
export async function syncOrder(): Promise<Figure[]> {
  if (!hasPostgres) throw new Error('This needs PostgreSQL: apt-get install postgresql')
  const database = await startPostgres(writers + 5)
  try {
    const ordered = await writeWhileReading(database, writers, writes)
    // The triggers stay off from here on, so the ordered run has to come first. The second run
    // makes a tenth of the writes, so its misses are out of 10,000, not 100,000.
    for (const table of ['band_songs', 'songs'])
      await database.as('server', `alter table ${table} disable trigger lock_statement`)
    const unordered = await writeWhileReading(database, writers, unorderedWrites)
    return [
      {
        name: `Missed of ${writes} writes by ${writers} musicians`,
        value: ordered.missed,
        unit: 'writes',
        comparedTo: `${unordered.missed} of ${unorderedWrites} without their order`,
        limit: 0,
      },
      {
        name: 'Written in a second',
        value: ordered.writesPerSecond,
        unit: 'writes',
        comparedTo: `${unordered.writesPerSecond.toFixed(0)} without their order`,
      },
    ]
  } finally {
    await database.close()
  }
}
