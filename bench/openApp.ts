import { once } from 'node:events'
import { readFileSync, rmSync } from 'node:fs'
import { join } from 'node:path'
import { setTimeout } from 'node:timers/promises'
import { chromium } from 'playwright-core'
import { buildPage, root } from '../scripts/setUp.mjs'
import { knowTheApp } from '../tests/fixtures/knowTheApp.ts'
import { executablePath } from '../tests/launchBrowser.ts'
import { spawnCore } from '../tests/spawnCore.ts'
import { joinCore } from './joinCore.ts'

interface Needs {
  readonly home: string
  /** The folder of another page than the app's own. */
  readonly page?: string
  readonly viewport: { readonly width: number; readonly height: number }
  readonly touch?: boolean
  /** What the machine speaks. */
  readonly locale?: string
}

/**
 * The app as a user has it: a core with the data of `home`, and then the window that it opens, with what its browser has
 * kept of earlier starts.
 */
export async function openApp({
  home,
  page = pageOfApp(),
  viewport,
  touch = false,
  locale = 'en-US',
}: Needs) {
  const startedAt = performance.now()
  const profile = join(home, 'support/window')
  const door = join(profile, 'open.html')
  rmSync(door, { force: true })
  knowTheApp(home)
  // The app opens nothing that could be measured; this does instead.
  const { core, address } = spawnCore(home, { VERSALOOM_PAGE: page, CHROMIUM: '/bin/true' })
  await address
  const enter = await addressIn(door)
  const browser = await chromium.launchPersistentContext(profile, {
    ...{ executablePath, viewport, hasTouch: touch, locale },
    ignoreDefaultArgs: ['--mute-audio'],
    args: ['--disable-features=BackgroundResourceFetch'],
  })
  const window = browser.pages()[0]!
  await joinCore(window)
  await window.goto(enter, { waitUntil: 'commit' })
  return {
    core,
    startedAt,
    window,
    close: async (): Promise<void> => {
      await browser.close()
      core.kill('SIGTERM')
      await once(core, 'exit')
    },
  }
}

/** Where the app sends its own window. */
async function addressIn(door: string): Promise<string> {
  for (; ; await setTimeout(1))
    try {
      return /url=(.*?)"/.exec(readFileSync(door, 'utf8'))![1]!
    } catch {
      // It is not written yet.
    }
}

/** The page of these sources, or the one that VERSALOOM_PAGE names, to compare with another state of the app. */
function pageOfApp(): string {
  if (process.env.VERSALOOM_PAGE) return process.env.VERSALOOM_PAGE
  const fault = buildPage()
  if (fault) throw new Error(fault)
  return join(root, 'dist/page')
}
