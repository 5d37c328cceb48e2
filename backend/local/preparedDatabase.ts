import { cpSync, existsSync, mkdirSync, renameSync, rmSync } from 'node:fs'
import { join } from 'node:path'
import { PGlite } from '@electric-sql/pglite'
import { migrate, startOptions } from './migrate.ts'
import { backendFolder, nameSchema, readSchema } from './schema.ts'

const preparedFolder = join(backendFolder, '../dist/server')

/** Making a database takes many seconds, copying one does not. So it is made once for each schema. */
export async function prepareDatabase(): Promise<string> {
  const prepared = join(preparedFolder, nameSchema(readSchema()))
  if (existsSync(prepared)) return prepared
  const own = `${prepared}.${process.pid}`
  rmSync(own, { recursive: true, force: true })
  mkdirSync(own, { recursive: true })
  const pglite = await PGlite.create({ dataDir: own, ...startOptions })
  await migrate(pglite)
  await pglite.close()
  try {
    renameSync(own, prepared)
  } catch (error) {
    rmSync(own, { recursive: true })
    // Somebody else was quicker.
    if (!existsSync(prepared)) throw error
  }
  return prepared
}

export async function copyPreparedDatabase(target: string): Promise<void> {
  cpSync(await prepareDatabase(), target, { recursive: true })
}
