/*
 * Measures how long the app takes from spawning its process to a list item in the browser, next to
 * a bare Node.js server with a one-item page. The page is built and the library filled once, in a
 * temporary home that all starts of the app share. Each start then runs through `untilUsable`, one
 * after another, and the medians of both sides are compared.
 */
import { spawn } from 'node:child_process'
import { once } from 'node:events'
import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { createInterface } from 'node:readline'
import type { Browser } from 'playwright-core'
import { build } from 'vite'
import { fillLibrary } from '../tests/fixtures/fillLibrary.ts'
import { makeSong } from '../tests/fixtures/makeSong.ts'
import { launchBrowser } from '../tests/launchBrowser.ts'
import { type Figure, median } from './figure.ts'

/**
 * Port 0 lets the system choose a free port, and the printed line tells `untilUsable` where to go.
 * The paragraph has the role of a list item, so the same wait works for both pages.
 */
const emptyPage = `
  const server = require('node:http').createServer((_, answer) => {
    answer.setHeader('Content-Type', 'text/html')
    answer.end('<!doctype html><title>Empty</title><p role="listitem">Nothing')
  })
  server.listen(0, '127.0.0.1', () => console.log('http://127.0.0.1:' + server.address().port))`

/** From the start of the core to a list that can be tapped, with 10,000 songs. */
export async function startUp(): Promise<Figure[]> {
  const home = mkdtempSync(join(tmpdir(), 'versaloom-bench-'))
  const page = join(home, 'page')
  const configFile = join(import.meta.dirname, '../vite.config.ts')
  await build({ configFile, logLevel: 'error', build: { outDir: page, emptyOutDir: true } })
  fillLibrary(
    home,
    Array.from({ length: 10_000 }, (_, number) => makeSong(number)),
  )
  const browser = await launchBrowser()
  // As "npm start" sets it.
  const compileCache = { NODE_COMPILE_CACHE: join(home, 'compiled') }
  // Both kinds of process get the same environment, so the compile cache is offered to the bare
  // one too.
  const environment = { ...process.env, ...compileCache, VERSALOOM_HOME: home, VERSALOOM_PAGE: page }
  const startApp = () =>
    untilUsable(browser, [join(import.meta.dirname, '../src/app/host/main.ts'), '--no-open'], environment)
  const startBare = () => untilUsable(browser, ['-e', emptyPage], environment)

  // The home holds no compile cache yet, so this start is reported by itself and stays out of the
  // median.
  const first = await startApp()
  const [app, bare]: [number[], number[]] = [[], []]
  // App and bare process take turns, so that a slow spell of the machine touches both.
  for (let round = 0; round < 7; round++) {
    app.push(await startApp())
    bare.push(await startBare())
  }
  await browser.close()
  rmSync(home, { recursive: true })

  const compared = `a bare Node.js process with an empty page (${median(bare).toFixed(0)} ms)`
  return [
    { name: 'to a usable list', value: median(app), unit: 'ms', comparedTo: compared },
    { name: 'the same', value: median(app) / median(bare), unit: 'times', comparedTo: compared },
    {
      name: 'the very first start, before the chords are there',
      value: first,
      unit: 'ms',
      comparedTo: compared,
    },
  ]
}

/**
 * Spawns Node.js with these arguments and returns the milliseconds until the first list item is
 * visible. The first line the process prints has to be its address and nothing else.
 */
async function untilUsable(browser: Browser, args: string[], env: NodeJS.ProcessEnv): Promise<number> {
  const context = await browser.newContext()
  // The context and its page are ready before the clock starts. A new context for each start also
  // keeps the browser's cache from helping the next one.
  const window = await context.newPage()
  const start = performance.now()
  const core = spawn(process.execPath, args, { env, stdio: ['ignore', 'pipe', 'inherit'] })
  const [address] = await once(createInterface(core.stdout), 'line')
  // Waiting for the commit alone leaves the end of the measurement to the list item, not to the
  // page's load event.
  await window.goto(address, { waitUntil: 'commit' })
  await window.getByRole('listitem').first().waitFor()
  const time = performance.now() - start
  await context.close()
  core.kill()
  // The next start must not share the machine, or the home, with a process that is still ending.
  await once(core, 'exit')
  return time
}
