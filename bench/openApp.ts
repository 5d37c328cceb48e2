import { once } from 'node:events'
import { launchBrowser } from '../tests/launchBrowser.ts'
import { spawnCore } from '../tests/spawnCore.ts'
import { joinCore } from './joinCore.ts'

interface Needs {
  readonly home: string
  /** The folder of the built page. */
  readonly page: string
  readonly viewport: { readonly width: number; readonly height: number }
  readonly touch?: boolean
}

/** The app as a user has it: a core with the data of `home`, and one window in a real browser. */
export async function openApp({ home, page, viewport, touch = false }: Needs) {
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
