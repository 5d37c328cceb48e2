import { utimesSync } from 'node:fs'
import { constants, setPriority } from 'node:os'
import { dirname } from 'node:path'
import { prepareDatabase } from './preparedDatabase.ts'

// The app starts at the same time, and comes first.
setPriority(constants.priority.PRIORITY_LOW)
const started = new Date()
utimesSync(dirname(await prepareDatabase()), started, started)
