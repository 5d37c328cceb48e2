import { type ChildProcess, spawn } from 'node:child_process'
import { once } from 'node:events'
import { mkdirSync, readlinkSync, realpathSync, writeFileSync } from 'node:fs'
import { homedir } from 'node:os'
import { join } from 'node:path'
import { setTimeout } from 'node:timers/promises'
import { pathToFileURL } from 'node:url'
import type { AppFolder } from '../../platform/files.ts'
import { isAlive } from './isAlive.ts'

interface Needs {
  /** For a browser that the musician uses for other things too. */
  readonly address: string
  /** For the browser that has only this window. */
  readonly windowAddress: string
  readonly support: AppFolder
  /** What a musician saves from the window gets the rights that she is used to. */
  readonly usualMask: number
}

/**
 * Opens the address in a window of its own, with the Chromium or Chrome that the start has found; without one, in the
 * default browser.
 */
export function openAppWindow(needs: Needs): ChildProcess | undefined {
  const { address, windowAddress, support, usualMask } = needs
  const browser = process.env.CHROMIUM
  const profile = profileIn(support)
  const door = writeDoor(profile, browser ? windowAddress : address)
  const options = { stdio: 'ignore' } as const
  const ownMask = process.umask(usualMask)
  const child = browser
    ? spawn(
        browser,
        [
          `--app=${door}`,
          `--user-data-dir=${profile}`,
          '--no-first-run',
          '--no-default-browser-check',
          // A hidden window still keeps time: a count-in or a live session must not slow down.
          '--disable-background-timer-throttling',
          '--disable-backgrounding-occluded-windows',
          '--disable-renderer-backgrounding',
          // With it, Chromium reads the app's script anew at each start and leaves what it has compiled aside.
          '--disable-features=BackgroundResourceFetch',
          // Chromium does not start as root with its sandbox.
          ...(process.getuid?.() === 0 ? ['--no-sandbox'] : []),
        ],
        options,
      )
    : spawn(process.platform === 'darwin' ? 'open' : 'xdg-open', [door], options)
  process.umask(ownMask)
  // The address stands on the console for whoever has no window here.
  child.on('error', () => {})
  return browser ? child : undefined
}

/** Closes the window, and returns whether none is left in its browser, which may have been open before this run. */
export async function closeAppWindow(window: ChildProcess | undefined, support: AppFolder): Promise<boolean> {
  if (window?.kill()) await Promise.race([once(window, 'exit'), setTimeout(patience)])
  try {
    // It ends in the id of the process that has the profile, or had it when it broke down.
    const lock = readlinkSync(join(profileIn(support), 'SingletonLock'))
    return !isAlive(Number(lock.split('-').at(-1)))
  } catch {
    return true
  }
}

// How long the end of the app may take because of its window.
const patience = 3000

/** Every user of the machine can read a command line. So it names a page that only the owner can read. */
function writeDoor(folder: string, address: string): string {
  const door = join(folder, 'open.html')
  try {
    mkdirSync(folder, { recursive: true })
    // Without the colour scheme the window is white for a moment, on a dark stage too.
    const scheme = '<meta name="color-scheme" content="light dark">'
    const leave = `<meta http-equiv="refresh" content="0;url=${address}">`
    writeFileSync(door, `<!doctype html>${scheme}${leave}`, { mode: 0o600 })
    return pathToFileURL(door).href
  } catch {
    // With a full disk the songs come first. The ticket is of no use to anybody but this window, once it is open.
    return address
  }
}

function profileIn(support: AppFolder): string {
  const browser = process.env.CHROMIUM
  return browser && isSnap(browser) ? snapProfile : support.locate('window')
}

// What comes from the Snap store cannot write to hidden folders, where the app's own data is.
const snapProfile = join(homedir(), 'snap/chromium/common/versaloom')

function isSnap(browser: string): boolean {
  try {
    return realpathSync(browser) === '/usr/bin/snap'
  } catch {
    return false
  }
}
