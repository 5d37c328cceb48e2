import { spawn } from 'node:child_process'
import { join } from 'node:path'
import { createInterface } from 'node:readline'
import { root } from '../scripts/setUp.mjs'

/**
 * Starts the core of a folder, or finds the running one, and reads the address that it prints. It opens a window only in
 * a browser that the environment names.
 */
export function spawnCore(home: string, environment: Readonly<Record<string, string>> = {}) {
  const options = environment.CHROMIUM ? [] : ['--no-open']
  // Both as "npm start" does it.
  const memory = '--max-semi-space-size=4'
  const compiled = { NODE_COMPILE_CACHE: join(root, 'node_modules/.cache/node') }
  const core = spawn(process.execPath, [memory, 'src/app/host/main.ts', ...options], {
    env: { ...compiled, ...environmentOf(home), ...environment },
    stdio: ['ignore', 'pipe', 'pipe'],
  })
  let complaints = ''
  core.stderr.on('data', (text) => {
    complaints += text
  })
  const readAddress = async (): Promise<string> => {
    for await (const line of createInterface(core.stdout)) if (line.startsWith('http')) return line
    throw new Error(`The core did not start:\n${complaints}`)
  }
  return { core, address: readAddress() }
}

export const environmentOf = (home: string) => ({
  ...process.env,
  VERSALOOM_HOME: home,
  // Not the one that this computer's user has her accounts on.
  VERSALOOM_SERVER_HOME: join(home, 'server'),
  // Its devices find each other here, and nobody else's.
  VERSALOOM_NETWORK: '127.0.0.1',
  LANG: 'en_US.UTF-8',
})
