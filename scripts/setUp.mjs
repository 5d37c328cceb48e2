// Plain JavaScript without dependencies: it runs before anything is installed, on Node.js 20 or newer.
import { spawn } from 'node:child_process'
import { existsSync, readdirSync, readFileSync, statSync, utimesSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { fileURLToPath } from 'node:url'
import { inTurn } from './inTurn.mjs'
import { runQuietly } from './runQuietly.mjs'

export const root = fileURLToPath(new URL('..', import.meta.url))

/** The pinned runtime, which runs the TypeScript sources as they are. */
export const node = join(
  root,
  'node_modules',
  'node',
  'bin',
  process.platform === 'win32' ? 'node.exe' : 'node',
)

/** Installs what `package-lock.json` names, unless that stands there already. */
export function installPackages() {
  if (!packagesStand()) inTurn((lock) => packagesStand() || runInstallation(lock))
}

function packagesStand() {
  const packagesOf = (path) => {
    try {
      return JSON.parse(readFileSync(path, 'utf8')).packages
    } catch {
      // Missing, or cut off when an installation was.
      return {}
    }
  }
  const wanted = Object.entries(packagesOf(join(root, 'package-lock.json')))
  const installed = packagesOf(join(root, 'node_modules', '.package-lock.json'))
  const stands = ([path, { version, optional }]) => !path || optional || installed[path]?.version === version
  return existsSync(node) && wanted.every(stands)
}

function runInstallation(lock) {
  console.error(
    'Installing the packages that Versaloom is built with. This is done once and may take a minute…',
  )
  // The page is built here, so the tools for it belong to the app, whatever NODE_ENV says.
  const options = ['--include=dev', '--no-audit', '--no-fund', '--loglevel=error']
  const fault = runQuietly(lock, 'npm', ['ci', ...options], {
    cwd: root,
    shell: process.platform === 'win32',
  })
  if (fault) stop(`${fault}\nThe packages could not be installed: see above, and check the network.`)
  if (!existsSync(node))
    stop('The runtime was not installed: npm must be allowed to run install scripts (ignore-scripts=false).')
}

const builtPage = join(root, 'dist', 'page', 'index.html')
const lastBuild = join(root, 'dist', 'page-built')

/**
 * Builds the page unless the last build that came to its end is newer than everything that goes into it. Returns what
 * went wrong.
 */
export function buildPage() {
  return pageStands() ? undefined : inTurn((lock) => (pageStands() ? undefined : runBuild(lock)))
}

function pageStands() {
  const sources = ['src', 'site', 'scripts', 'package-lock.json', 'package.json', 'vite.config.ts']
  return (
    existsSync(builtPage) &&
    existsSync(lastBuild) &&
    statSync(lastBuild).mtimeMs > Math.max(...sources.map((name) => newest(join(root, name))))
  )
}

function runBuild(lock) {
  const started = new Date()
  const vite = join(root, 'node_modules/vite/bin/vite.js')
  const fault = runQuietly(lock, node, [vite, 'build', '--logLevel=warn'], { cwd: root })
  if (fault) return `The page could not be built:\n${fault}`
  writeFileSync(lastBuild, '')
  // What was changed meanwhile may not be in it.
  utimesSync(lastBuild, started, started)
}

/**
 * Makes the database that the server of this computer starts with, beside all else. Nobody waits for it: most need no
 * account, and a server that does not find it makes it itself.
 */
export function prepareServer() {
  const prepared = join(root, 'dist', 'server-prepared')
  const sources = ['backend/local', 'backend/supabase/migrations', 'package-lock.json']
  const changed = Math.max(...sources.map((name) => newest(join(root, name))))
  if (existsSync(prepared) && statSync(prepared).mtimeMs > changed) return
  const prepare = join(root, 'backend/local/prepare.ts')
  spawn(node, [prepare], { stdio: 'ignore', detached: true }).unref()
}

function newest(path) {
  const info = statSync(path)
  if (!info.isDirectory()) return info.mtimeMs
  return Math.max(info.mtimeMs, ...readdirSync(path).map((name) => newest(join(path, name))))
}

export function stop(reason) {
  console.error(reason)
  process.exit(1)
}
