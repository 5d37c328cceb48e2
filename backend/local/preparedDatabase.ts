import { cpSync, existsSync, mkdirSync, readdirSync, renameSync, rmSync } from 'node:fs'
import { join } from 'node:path'
import { setTimeout } from 'node:timers/promises'
import { PGlite } from '@electric-sql/pglite'
import { tryLock } from '../../src/platform/node/tryLock.ts'
import { migrate, startOptions } from './migrate.ts'
import { backendFolder, nameSchema, readSchema } from './schema.ts'

const folder = join(backendFolder, '../dist/server')

export async function copyPreparedDatabase(target: string): Promise<void> {
  cpSync(await prepareDatabase(), target, { recursive: true })
}

/** Making a database takes many seconds, copying one does not. So it is made once for each schema. */
export async function prepareDatabase(): Promise<string> {
  const name = nameSchema(readSchema())
  const prepared = join(folder, name)
  mkdirSync(folder, { recursive: true })
  while (!existsSync(prepared)) {
    const lock = tryLock(`${folder}.lock`)
    // Somebody else is at it.
    if (!lock) await setTimeout(100)
    else
      try {
        if (!existsSync(prepared)) await make(prepared)
      } finally {
        lock.close()
      }
  }
  return prepared
}

async function make(prepared: string): Promise<void> {
  // Those of earlier schemas, and one that was cut off.
  for (const earlier of readdirSync(folder)) rmSync(join(folder, earlier), { recursive: true })
  const unfinished = `${prepared}.unfinished`
  mkdirSync(unfinished)
  const pglite = await PGlite.create({ dataDir: unfinished, ...startOptions })
  await migrate(pglite, readSchema())
  await pglite.close()
  renameSync(unfinished, prepared)
}
