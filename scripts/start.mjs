import { spawnSync } from 'node:child_process'
import { join } from 'node:path'
import { runCore } from './runCore.mjs'
import { buildPage, installPackages, prepareServer, root, stop } from './setUp.mjs'
import { findBrowser, installSystemPackages } from './systemPackages.mjs'

installPackages()
prepareServer()
installSystemPackages()
const fault = buildPage()
if (fault) stop(fault)

const { stdout: revision } = spawnSync('git', ['rev-parse', '--short=9', 'HEAD'], {
  cwd: root,
  encoding: 'utf8',
})

const core = runCore(process.argv.slice(2), {
  // Node.js keeps what it made of the sources, so that the next start is quicker.
  NODE_COMPILE_CACHE: join(root, 'node_modules/.cache/node'),
  CHROMIUM: findBrowser(),
  VERSALOOM_REVISION: revision?.trim(),
  ...process.env,
})
// The terminal sends Ctrl+C to both; this process waits until the core has closed everything.
for (const signal of ['SIGINT', 'SIGHUP']) process.on(signal, () => {})
process.on('SIGTERM', () => core.kill('SIGTERM'))
core.on('exit', (code, signal) => process.exit(signal ? 1 : (code ?? 0)))
