// Prints every figure, or those of the benchmarks that are named: npm run bench -- bridge
import { spawnSync } from 'node:child_process'
import { join } from 'node:path'
import { installPackages, installSystemPackages, node, root } from './setUp.mjs'

installPackages()
installSystemPackages()
const { status } = spawnSync(node, [join(root, 'bench/main.ts'), ...process.argv.slice(2)], {
  cwd: root,
  stdio: 'inherit',
})
process.exit(status ?? 1)
