import { once } from 'node:events'
import { join } from 'node:path'
import { buildPage, root } from '../scripts/setUp.mjs'
import { launchBrowser } from '../tests/launchBrowser.ts'
import { spawnCore } from '../tests/spawnCore.ts'
import { joinCore } from './joinCore.ts'

interface Needs {
  readonly home: string
  /** The folder of another page than the app's own. */
  readonly page?: string
  readonly viewport: { readonly width: number; readonly height: number }
  readonly touch?: boolean
}

/** The app as a user has it: a core with the data of `home`, and one window in a real browser. */
export async function openApp({ home, page = pageOfApp(), viewport, touch = false }: Needs) {
  const browser = await launchBrowser()
  const window = await browser.newPage({ viewport, hasTouch: touch })
  await joinCore(window)
  const startedAt = performance.now()
  const { core, address } = spawnCore(home, [], { VERSALOOM_PAGE: page })
  await window.goto(await address, { waitUntil: 'commit' })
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

/** The page of these sources, or the one that VERSALOOM_PAGE names, to compare with another state of the app. */
function pageOfApp(): string {
  if (process.env.VERSALOOM_PAGE) return process.env.VERSALOOM_PAGE
  const fault = buildPage()
  if (fault) throw new Error(fault)
  return join(root, 'dist/page')
}
