import { PGlite, type PGliteInterface } from '@electric-sql/pglite'
import type { Step } from './schema.ts'

export const startOptions = {
  startParams: [
    // What was answered must last, also when the power fails.
    ...PGlite.defaultStartParams.filter((option) => option !== '-F'),
    // "fdatasync", the usual way, does nothing in this build.
    ...['-c', 'wal_sync_method=fsync'],
    // The system keeps the files in memory anyway.
    ...['-c', 'shared_buffers=16MB'],
    // How much of the log stays after a checkpoint, for what comes next.
    ...['-c', 'max_wal_size=64MB', '-c', 'min_wal_size=32MB'],
  ],
}

/** Brings a database up to date, each step whole or not at all. */
export async function migrate(pglite: PGliteInterface, steps: readonly Step[]): Promise<void> {
  await pglite.exec(`
    create schema if not exists supabase_migrations;
    create table if not exists supabase_migrations.schema_migrations (version text primary key);`)
  const { rows } = await pglite.query<{ version: string }>(
    'select version from supabase_migrations.schema_migrations',
  )
  const done = new Set(rows.map(({ version }) => version))
  const missing = steps.filter((step) => !done.has(step.name))
  for (const step of missing) {
    await pglite.transaction(async (transaction) => {
      await transaction.exec(step.sql)
      if (step === missing.at(-1)) await transaction.exec('select realtime.watch_published_tables()')
      await transaction.query('insert into supabase_migrations.schema_migrations values ($1)', [step.name])
    })
    // A step may leave settings behind.
    await pglite.exec('reset all')
  }
}
