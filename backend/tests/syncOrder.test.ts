import { afterAll, beforeAll, expect, test } from 'vitest'
import { type BusyDatabase, hasPostgres, startPostgres } from './startPostgres.ts'
import { writeWhileReading } from './writeWhileReading.ts'

const writers = 50

// PGlite has one connection: nobody writes beside another there. `npm run bench -- syncOrder` has the long run.
let database: BusyDatabase | undefined
beforeAll(async () => {
  if (hasPostgres) database = await startPostgres(writers + 5)
})
afterAll(() => database?.close())

test.skipIf(!hasPostgres)('who reads while others write misses nothing', async () => {
  expect(await writeWhileReading(database!, writers, 2000)).toMatchObject({ missed: 0 })
})
