/*
 * Checks how windows and the core behave when the core is killed, ended or started several times.
 * The tests compare the addresses that the starts return, or that the window holds, since a change
 * of origin shows that a window has moved to another core. Signals make the difference between the
 * cases: SIGTERM lets the app end in order, while SIGKILL gives it no chance to tidy up.
 */
import { readFileSync, readlinkSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { expect, onTestFinished, test } from 'vitest'
import { App } from '../app.ts'
import { fillLibrary } from '../fixtures/fillLibrary.ts'
import { executablePath } from '../launchBrowser.ts'

test('a window shows the app, and recovers by itself when the core was killed and started again', async () => {
  const app = await App.start()
  fillLibrary(app.home, [{ title: 'Amber Road', chordproText: '[G]Amber' }])
  const page = await app.open()
  const song = page.getByRole('article')
  await page.getByText('Amber Road').click()
  await song.waitFor()
  await page.keyboard.press('Control+t')
  const address = page.url()

  await app.stop('SIGKILL')
  await page.getByText('Reconnecting').waitFor()
  await app.startCore()
  await page.getByText('Reconnecting').waitFor({ state: 'detached' })
  // On stage nothing moves.
  await page.waitForTimeout(500)
  expect(page.url()).toBe(address)
  // The first press came before the kill, and the page keeps its old address until this second
  // one. After that it has to move to another origin with its song still open.
  await page.keyboard.press('Control+t')
  await page.waitForURL((url) => url.origin !== new URL(address).origin)
  await song.waitFor()
  await page.reload()
  await song.waitFor()
})

test('however many starts, one core keeps the library, and each address leads to it', async () => {
  const app = await App.start()
  const addresses = await Promise.all([app.startCore(), app.startCore(), app.startCore()])
  addresses.push(await app.startCore())
  // The origins are one, yet the four full addresses differ, so a start may not hand out an
  // address a second time.
  expect(new Set(addresses.map((address) => new URL(address).origin)).size).toBe(1)
  expect(new Set(addresses).size).toBe(4)
})

test('a start that comes while the app ends takes its place', async () => {
  const app = await App.start()
  await app.startCore()
  const [, address] = await Promise.all([app.stop('SIGTERM'), app.startCore()])
  const page = await (await app.newContext()).newPage()
  expect((await page.goto(address))?.status()).toBe(200)
})

test('the window of the app keeps its address when it closes with the app, and not when it stays open', async () => {
  const app = await App.start()
  const browser = join(app.home, 'browser')
  // The script stands in for the browser, adds the headless flag and passes its arguments on. With
  // exec the browser replaces the shell and keeps its process number.
  writeFileSync(browser, `#!/bin/sh\nexec ${executablePath} --headless=new "$@"\n`, { mode: 0o700 })
  const profile = join(app.home, 'support/window')
  // The lock is a link whose target ends in the process number. Taking the last part copes with
  // hyphens in a host name: my-host-4242 gives 4242.
  const browserProcess = () => Number(readlinkSync(join(profile, 'SingletonLock')).split('-').at(-1))
  const openWindow = async () => {
    await app.startCore({ CHROMIUM: browser })
    // Signal 0 disturbs nothing and merely asks whether the process exists. A missing lock or
    // process throws, and the poll tries again.
    await expect.poll(() => process.kill(browserProcess(), 0)).toBe(true)
    return /url=(.*?)#/.exec(readFileSync(join(profile, 'open.html'), 'utf8'))![1]
  }

  const first = await openWindow()
  await app.stop('SIGTERM')
  expect(await openWindow()).toBe(first)
  await app.stop('SIGKILL')
  // The browser outlives the killed app, so its number is noted now, before another start can
  // change the lock, and the process is ended after the test.
  const left = browserProcess()
  onTestFinished(() => void process.kill(left))
  expect(await openWindow()).not.toBe(first)
})
