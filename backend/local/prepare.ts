import { utimesSync, writeFileSync } from 'node:fs'
import { constants, setPriority } from 'node:os'
import { join } from 'node:path'
import { prepareDatabase } from './preparedDatabase.ts'

// The app starts at the same time, and comes first.
setPriority(constants.priority.PRIORITY_BELOW_NORMAL)
const started = new Date()
await prepareDatabase()
// By its time the next start of the app sees whether the schema has changed since.
const done = join(import.meta.dirname, '../../dist/server-prepared')
writeFileSync(done, '')
utimesSync(done, started, started)
