// Prints every figure, or those of the benchmarks that are named: npm run bench -- bridge
import { spawnSync } from 'node:child_process'
import { join } from 'node:path'
import { installPackages, node, root } from './setUp.mjs'
import { findBrowser, installSystemPackages } from './systemPackages.mjs'

installPackages()
installSystemPackages({ forBenches: true })
// What collects the garbage pauses as in the app.
const memory = '--max-semi-space-size=4'
const { status } = spawnSync(node, [memory, join(root, 'bench/main.ts'), ...process.argv.slice(2)], {
  cwd: root,
  stdio: 'inherit',
  env: { CHROMIUM: findBrowser(), ...process.env },
})
process.exit(status ?? 1)
