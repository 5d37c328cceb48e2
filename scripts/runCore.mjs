import { spawn, spawnSync } from 'node:child_process'
import { join } from 'node:path'
import { node, root } from './setUp.mjs'

// Little room for what is needed for a moment only: a library of 50,000 songs is read sooner so, and in 80 MB less.
const memory = '--max-semi-space-size=4'

const host = (file) => join(root, 'src/app/host', file)

/**
 * Starts a core, and outlives it: how it came down, it can't tell itself.
 *
 * @param {readonly string[]} options
 * @param {NodeJS.ProcessEnv} environment
 * @param {import('node:child_process').StdioOptions} stdio
 * @returns {import('node:child_process').ChildProcess}
 */
export function runCore(options, environment, stdio = 'inherit') {
  const core = spawn(node, [memory, host('main.ts'), ...options], { stdio, env: environment })
  core.on('exit', (code, signal) => {
    if (code === 0) return
    spawnSync(node, [host('noteExit.ts'), core.pid, signal ?? '', code ?? ''], { env: environment })
  })
  return core
}
