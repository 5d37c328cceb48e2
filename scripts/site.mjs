// Writes the files in site/ that nobody writes by hand. With "--pictures" the app is photographed anew for its help pages.
import { spawnSync } from 'node:child_process'
import { join } from 'node:path'
import { buildPage, installPackages, node, root, stop } from './setUp.mjs'
import { findBrowser, installSystemPackages } from './systemPackages.mjs'

installPackages()
installSystemPackages()
const fault = buildPage()
if (fault) stop(fault)
const { status } = spawnSync(node, [join(root, 'scripts/writeSite.ts'), ...process.argv.slice(2)], {
  cwd: root,
  stdio: 'inherit',
  env: { CHROMIUM: findBrowser(), ...process.env },
})
process.exit(status ?? 1)
