import { type ChildProcess, spawn } from 'node:child_process'
import { realpathSync } from 'node:fs'
import { homedir } from 'node:os'
import { join } from 'node:path'

/**
 * Opens the address in a window of its own, with the Chromium or Chrome that the start has found; without one, in the
 * default browser.
 */
export function openAppWindow(address: string, profile: string): ChildProcess | undefined {
  const browser = process.env.CHROMIUM
  const options = { stdio: 'ignore' } as const
  const child = browser
    ? spawn(
        browser,
        [
          `--app=${address}`,
          `--user-data-dir=${isSnap(browser) ? snapProfile : profile}`,
          '--no-first-run',
          '--no-default-browser-check',
          // A hidden window still keeps time: a count-in or a live session must not slow down.
          '--disable-background-timer-throttling',
          '--disable-backgrounding-occluded-windows',
          '--disable-renderer-backgrounding',
          // Chromium does not start as root with its sandbox.
          ...(process.getuid?.() === 0 ? ['--no-sandbox'] : []),
        ],
        options,
      )
    : spawn(process.platform === 'darwin' ? 'open' : 'xdg-open', [address], options)
  // The address stands on the console for whoever has no window here.
  child.on('error', () => {})
  return browser ? child : undefined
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
