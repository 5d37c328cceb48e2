import { createHash } from 'node:crypto'
import { readdirSync, readFileSync } from 'node:fs'
import { join } from 'node:path'
import { fileURLToPath } from 'node:url'

export const backendFolder = fileURLToPath(new URL('..', import.meta.url))

export interface Step {
  readonly name: string
  readonly sql: string
}

/**
 * Each runs once in a folder's life, in this order. What has been released is never changed: a later step changes what
 * an earlier one made.
 */
const platformSteps = ['platform.sql', 'accounts.sql', 'changes.sql']

/** What the hosted platform brings along, then our own migrations. */
export function readSchema(): readonly Step[] {
  const migrations = join(backendFolder, 'supabase/migrations')
  const files = readdirSync(migrations).filter((name) => name.endsWith('.sql'))
  return [
    ...platformSteps.map((name) => readStep(join(backendFolder, 'local'), name)),
    ...files.sort().map((name) => readStep(migrations, name)),
  ]
}

const readStep = (folder: string, name: string): Step => ({
  name,
  sql: readFileSync(join(folder, name), 'utf8'),
})

/** The same for the same schema only. */
export const nameSchema = (steps: readonly Step[]): string =>
  createHash('sha256').update(JSON.stringify(steps)).digest('hex').slice(0, 16)
