import { spawn, spawnSync } from 'node:child_process'
import { join } from 'node:path'
import { buildPage, installPackages, node, prepareServer, root, stop } from './setUp.mjs'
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

// Little room for what is needed for a moment only: a library of 50,000 songs is read sooner so, and in 80 MB less.
const memory = '--max-semi-space-size=4'

const core = spawn(node, [memory, join(root, 'src/app/host/main.ts'), ...process.argv.slice(2)], {
  stdio: 'inherit',
  // Node.js keeps what it made of the sources, so that the next start is quicker.
  env: {
    NODE_COMPILE_CACHE: join(root, 'node_modules/.cache/node'),
    CHROMIUM: findBrowser(),
    VERSALOOM_REVISION: revision?.trim(),
    ...process.env,
  },
})
// The terminal sends Ctrl+C to both; this process waits until the core has closed everything.
for (const signal of ['SIGINT', 'SIGHUP']) process.on(signal, () => {})
process.on('SIGTERM', () => core.kill('SIGTERM'))
core.on('exit', (code, signal) => process.exit(signal ? 1 : (code ?? 0)))
