/*
 * Builds the page in `songViewPage` into a temporary home, fills a library there and opens the app
 * on both. Recordings go to `support/audio_imports/bench`, where a song's link can name them. The
 * caller has to call `close` once, which ends the app before its home is removed.
 */
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { build } from 'vite'
import { fillLibrary } from '../tests/fixtures/fillLibrary.ts'
import { openApp } from './openApp.ts'

/** The open song alone in a real browser, with a real core. Its page offers `measures`. */
export async function openSongPage(
  songs: Parameters<typeof fillLibrary>[1],
  { recordings = {} }: { recordings?: Readonly<Record<string, Uint8Array>> } = {},
) {
  const home = mkdtempSync(join(tmpdir(), 'versaloom-bench-'))
  const page = join(home, 'page')
  await build({
    root: join(import.meta.dirname, 'songViewPage'),
    configFile: 'vite.config.ts',
    logLevel: 'error',
    build: { outDir: page, emptyOutDir: true },
  })
  const ids = fillLibrary(home, songs)
  const folder = join(home, 'support/audio_imports/bench')
  mkdirSync(folder, { recursive: true })
  for (const [name, content] of Object.entries(recordings)) writeFileSync(join(folder, name), content)
  const { window, close } = await openApp({ home, page, viewport: { width: 1200, height: 800 } })
  // The window is handed over only when this global exists, so callers may use `measures` at once.
  await window.waitForFunction(() => 'measures' in globalThis)
  return {
    window,
    ids,
    close: async (): Promise<void> => {
      await close()
      rmSync(home, { recursive: true })
    },
  }
}
