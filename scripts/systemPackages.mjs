/*
 * Finds out which Debian packages the app, its tests and its benches still lack on Linux, and
 * installs them where it may. Each entry brings its own check, which looks for the program,
 * library or file itself and does not ask the package manager. The installation runs under the
 * lock of inTurn, and the checks are repeated afterwards, so the result tells what is really
 * there.
 */
import { accessSync, constants, existsSync, readdirSync } from 'node:fs'
import { delimiter, join } from 'node:path'
import { inTurn } from './inTurn.mjs'
import { runQuietly } from './runQuietly.mjs'

const browsers = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable']

/** Chromium or Chrome, for the app's window and for the journeys. */
export const findBrowser = () => process.env.CHROMIUM || browsers.map(onPath).find(Boolean)

const systemPackages = [
  { debian: 'chromium', purpose: 'the window', isThere: () => Boolean(findBrowser()) },
  { debian: 'libmpv2', purpose: 'playing recordings', isThere: () => librariesHold(/^libmpv\.so\.\d+$/) },
  {
    debian: 'fluidr3mono-gm-soundfont',
    purpose: 'the sound of chords',
    // The file is looked for, not the package, so a sound font put there by other means counts
    // too.
    isThere: () => existsSync('/usr/share/sounds/sf3/FluidR3Mono_GM.sf3'),
  },
]

/** What only tests and benches use. */
const testPackages = [
  {
    debian: 'postgresql',
    purpose: "testing the server's schema on an older PostgreSQL",
    isThere: () => existsSync('/usr/lib/postgresql') && readdirSync('/usr/lib/postgresql').length > 0,
  },
]

/** A sound card that nobody hears, and what records from it. */
const benchPackages = ['pulseaudio', 'pulseaudio-utils'].map((debian) => ({
  debian,
  purpose: 'measuring what is heard',
  // The package pulseaudio-utils has no program of its own name, so it is recognised by parec.
  isThere: () => Boolean(onPath(debian === 'pulseaudio' ? 'pulseaudio' : 'parec')),
}))

/** Returns the system packages that are still missing after an attempt to install them. */
export function installSystemPackages({ forTests = false, forBenches = false } = {}) {
  if (process.platform !== 'linux') return []
  const wanted = [
    ...systemPackages,
    ...(forTests || forBenches ? testPackages : []),
    ...(forBenches ? benchPackages : []),
  ]
  // A function, because the answer changes: it is asked before the lock, again inside it, when
  // another process may have installed something, and once more for the report.
  const missing = () => wanted.filter(({ isThere }) => !isThere())
  // Only root installs without asking; anybody else gets the command to type. The return above
  // keeps Windows away from getuid, which does not exist there.
  if (missing().length && process.getuid() === 0 && onPath('apt-get'))
    inTurn((lock) => runSystemInstallation(lock, missing()))
  const left = missing().map(({ debian }) => debian)
  if (left.length) {
    const how = onPath('apt-get') ? `. Install with: sudo apt-get install ${left.join(' ')}` : ''
    console.error(`Not installed here: ${left.join(', ')}${how}`)
  }
  return left
}

function runSystemInstallation(lock, packages) {
  const aptGet = (...args) =>
    runQuietly(lock, 'apt-get', args, { env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' } })
  // A failed update does not end the attempt, since older lists may do. Its message is kept and
  // shown only beside a package that then fails.
  const noLists = packages.length && aptGet('update', '-qq')
  // One by one, because one that is not to be had would keep the others away.
  for (const { debian, purpose } of packages) {
    console.error(`Installing ${debian} for ${purpose}…`)
    const fault = aptGet('install', '-y', '-qq', '--no-install-recommends', debian)
    if (fault) console.error([noLists, fault].filter(Boolean).join('\n'))
  }
}

/**
 * Returns the full path of the first executable of that name in the order of PATH, or undefined.
 */
function onPath(name) {
  return (process.env.PATH ?? '')
    .split(delimiter)
    .map((folder) => join(folder, name))
    .find((path) => {
      try {
        accessSync(path, constants.X_OK)
        return true
      } catch {
        return false
      }
    })
}

/**
 * The pattern has to fit the bare file name: for libmpv, "libmpv.so.2" counts, but "libmpv.so" and
 * "libmpv.so.2.1.0" do not. Folders that do not exist are passed over, because reading them would
 * throw.
 */
function librariesHold(name) {
  const folders = [
    '/usr/lib',
    '/usr/lib64',
    '/usr/local/lib',
    `/usr/lib/${process.arch === 'arm64' ? 'aarch64' : 'x86_64'}-linux-gnu`,
  ]
  return folders.some((folder) => existsSync(folder) && readdirSync(folder).some((file) => name.test(file)))
}
