import { join } from 'node:path'
import { noteExit } from '../../log/core/exitRecords.ts'
import { openFolder } from '../../platform/node/files.ts'
import { readOptions } from './options.ts'
import { readRunRecord } from './runFile.ts'

// Runs after a core that has come down, and leaves word of it for the next start.
const [pid, signal, code] = process.argv.slice(2)
process.umask(0o077)
const support = openFolder(join(readOptions([], process.env).home, 'support'))
// One that had never begun, or has closed everything, did not come down.
if (readRunRecord(support)?.pid === Number(pid))
  noteExit(support.blocking, {
    reason: signal || 'exit',
    status: code ? Number(code) : null,
    time: Date.now(),
  })
