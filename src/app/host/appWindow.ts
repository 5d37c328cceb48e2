import { type ChildProcess, spawn } from 'node:child_process'
import { accessSync, constants } from 'node:fs'
import { delimiter, join } from 'node:path'

const chromiums = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome']

/** Opens the address in a window of its own; without Chromium or Chrome, in the default browser. */
export function openAppWindow(address: string, profile: string): ChildProcess | undefined {
  const browser = chromiums.map(onPath).find((path) => path !== undefined)
  const options = { stdio: 'ignore' } as const
  const child = browser
    ? spawn(
        browser,
        [
          `--app=${address}`,
          `--user-data-dir=${profile}`,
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

function onPath(name: string): string | undefined {
  for (const folder of (process.env.PATH ?? '').split(delimiter)) {
    const path = join(folder, name)
    try {
      accessSync(path, constants.X_OK)
      return path
    } catch {}
  }
  return undefined
}
