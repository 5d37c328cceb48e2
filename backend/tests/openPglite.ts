import { PGlite } from '@electric-sql/pglite'
import { createTestDatabase, migrations, platformSql, type TestDatabase } from './testDatabase.ts'

/** PostgreSQL in this process, as the local server runs it. */
export async function openPglite(): Promise<TestDatabase> {
  const pglite = await PGlite.create()
  await pglite.exec(platformSql())
  for (const { sql } of migrations()) await pglite.transaction((transaction) => transaction.exec(sql))
  return createTestDatabase(
    (work) =>
      pglite.transaction((transaction) =>
        work(async (text, ...parameters) => (await transaction.query(text, [...parameters])).rows as never),
      ),
    () => pglite.close(),
  )
}
