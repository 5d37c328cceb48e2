import { spawn } from 'node:child_process'
import { join } from 'node:path'
import { installPackages, node, root } from './setUp.mjs'

installPackages()
const server = spawn(node, [join(root, 'backend/local/main.ts')], { stdio: 'inherit' })
// The terminal sends Ctrl+C to both; this process waits until the server has closed its database.
for (const signal of ['SIGINT', 'SIGHUP']) process.on(signal, () => {})
process.on('SIGTERM', () => server.kill('SIGTERM'))
server.on('exit', (code, signal) => process.exit(signal ? 1 : (code ?? 0)))
