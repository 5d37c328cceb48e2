/*
 * Builds the gallery into a temporary folder, serves that build and opens a browser for it. The
 * order counts: the preview serves what the build has written.
 */
import { mkdtemp, rm } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import type { Browser } from 'playwright-core'
import { build, preview } from 'vite'
import { launchBrowser } from '../tests/launchBrowser.ts'

export type ServedGallery = {
  readonly browser: Browser
  /** The address of one section by itself. */
  readonly addressOf: (section: string) => string
  /**
   * For the caller to call when done: it ends the browser and the server, then deletes the built
   * files.
   */
  readonly close: () => Promise<void>
}

/** The gallery as it is shipped, in a real browser, for tests and measurements. */
export async function serveGallery(): Promise<ServedGallery> {
  const outDir = await mkdtemp(join(tmpdir(), 'versaloom-gallery-'))
  const gallery = {
    root: import.meta.dirname,
    logLevel: 'error',
    build: { outDir, emptyOutDir: true },
  } as const
  await build(gallery)
  // Port 0 lets the system pick a free one, so addressOf has to ask the server for its address.
  const server = await preview({ ...gallery, preview: { port: 0, strictPort: false } })
  const browser = await launchBrowser()
  return {
    browser,
    addressOf: (section) => `${server.resolvedUrls!.local[0]}?section=${section}`,
    async close() {
      await browser.close()
      await server.close()
      await rm(outDir, { recursive: true, force: true })
    },
  }
}
