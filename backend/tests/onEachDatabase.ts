import { afterAll, beforeAll, describe } from 'vitest'
import { openPglite } from './openPglite.ts'
import { hasPostgres, startPostgres } from './startPostgres.ts'
import type { TestDatabase } from './testDatabase.ts'

/** Runs the tests on the newest PostgreSQL, which is the local server's, and on the older one that Debian has. */
export function onEachDatabase(run: (database: TestDatabase) => void): void {
  describe('on PGlite', () => runOn(openPglite, run))
  // Here and there it is missing; `scripts/test.mjs` says so, and fails for it where nobody looks.
  describe.skipIf(!hasPostgres)("on Debian's PostgreSQL", () => runOn(startPostgres, run))
}

function runOn(open: () => Promise<TestDatabase>, run: (database: TestDatabase) => void): void {
  let opened: TestDatabase | undefined
  beforeAll(async () => {
    opened = await open()
  })
  afterAll(() => opened?.close())
  run({
    transact: (...call) => opened!.transact(...call),
    as: (...call) => opened!.as(...call),
    addAccount: (name) => opened!.addAccount(name),
    close: async () => {},
  })
}
