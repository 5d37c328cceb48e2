// Plain JavaScript without dependencies: it runs before anything is installed, on Node.js 20 or newer.
import { spawnSync } from 'node:child_process'
import { accessSync, constants, existsSync, readdirSync, readFileSync, statSync } from 'node:fs'
import { delimiter, join } from 'node:path'
import { fileURLToPath } from 'node:url'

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
  const packagesOf = (path) => (existsSync(path) ? JSON.parse(readFileSync(path, 'utf8')).packages : {})
  const wanted = Object.entries(packagesOf(join(root, 'package-lock.json')))
  const installed = packagesOf(join(root, 'node_modules', '.package-lock.json'))
  if (
    wanted.every(([path, { version, optional }]) => !path || optional || installed[path]?.version === version)
  )
    return
  console.error('Installing packages…')
  const { status } = spawnSync('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error'], {
    cwd: root,
    stdio: ['ignore', 2, 2],
    shell: process.platform === 'win32',
  })
  if (status !== 0) stop('The packages could not be installed: see above, and check the network.')
}

const systemPackages = [
  {
    debian: 'chromium',
    isThere: () => ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'].some(isOnPath),
  },
  { debian: 'libmpv2', isThere: () => librariesHold(/^libmpv\.so\.\d+$/) },
]

/** Answers the system packages that are still missing after an attempt to install them. */
export function installSystemPackages() {
  if (process.platform !== 'linux') return []
  const missing = () => systemPackages.filter(({ isThere }) => !isThere()).map(({ debian }) => debian)
  const names = missing()
  if (!names.length) return []
  if (process.getuid() === 0 && isOnPath('apt-get')) {
    console.error(`Installing ${names.join(', ')}…`)
    const install = (...args) =>
      spawnSync('apt-get', args, {
        stdio: ['ignore', 2, 2],
        env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' },
      })
    install('update', '-qq')
    install('install', '-y', '-qq', '--no-install-recommends', ...names)
  }
  const left = missing()
  if (left.length)
    console.error(
      `Not installed here: ${left.join(', ')}. Install with: sudo apt-get install ${left.join(' ')}`,
    )
  return left
}

function isOnPath(name) {
  return (process.env.PATH ?? '').split(delimiter).some((folder) => {
    try {
      accessSync(join(folder, name), constants.X_OK)
      return true
    } catch {
      return false
    }
  })
}

function librariesHold(name) {
  const folders = [
    '/usr/lib',
    '/usr/lib64',
    '/usr/local/lib',
    `/usr/lib/${process.arch === 'arm64' ? 'aarch64' : 'x86_64'}-linux-gnu`,
  ]
  return folders.some((folder) => existsSync(folder) && readdirSync(folder).some((file) => name.test(file)))
}

/** Builds the page unless the last build is newer than everything that goes into it. */
export function buildPage() {
  const built = join(root, 'dist', 'page', 'index.html')
  const sources = ['src', 'package-lock.json', 'package.json', 'vite.config.ts'].map((name) =>
    join(root, name),
  )
  if (existsSync(built) && statSync(built).mtimeMs > Math.max(...sources.map(newest))) return
  const { status, stderr, stdout } = spawnSync(
    node,
    [join(root, 'node_modules/vite/bin/vite.js'), 'build', '--logLevel=warn'],
    {
      cwd: root,
      encoding: 'utf8',
    },
  )
  if (status !== 0) stop(`The page could not be built:\n${stdout}${stderr}`)
}

function newest(path) {
  const info = statSync(path)
  if (!info.isDirectory()) return info.mtimeMs
  return Math.max(info.mtimeMs, ...readdirSync(path).map((name) => newest(join(path, name))))
}

function stop(reason) {
  console.error(reason)
  process.exit(1)
}
