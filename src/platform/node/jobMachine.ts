import { readFileSync } from 'node:fs'
import type { JobMachine } from '../workers.ts'
import { nodeSqlite } from './sqlite.ts'

/** A job has its thread for itself, so it may wait for a file. */
export const nodeJobMachine: JobMachine = {
  sqlite: nodeSqlite,
  readFile: (location) => readFileSync(location),
}
