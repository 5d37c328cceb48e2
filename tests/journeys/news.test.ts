/*
 * Covers two kinds of news: notices from the backend and the offer of a newer version. In the
 * first test a real test server holds one hostile and one honest notice, while listeners note any
 * sign that the hostile one got something done. In the second a tiny web server names the newest
 * version, which is raised while the app runs. Both reload the page to see that what was dismissed
 * does not interrupt again.
 */
import { createServer } from 'node:http'
import type { AddressInfo } from 'node:net'
import { expect, onTestFinished, test } from 'vitest'
import { startTestServer } from '../../backend/local/startTestServer.ts'
import { App } from '../app.ts'
import { obstacles } from '../obstacles.ts'
import { showSettings } from '../showSettings.ts'

/** What the makers could never have written: somebody has got hold of their server. */
const hostile = {
  id: 'hostile',
  severity: 'critical',
  title_translations: { en: `<img src=x onerror=alert(1)>${'A'.repeat(1_000_000)}` },
  body_translations: {
    en: `<script>alert(2)</script> ![](https://evil.example/a.png) <img src="https://evil.example/b.png">
[Win a guitar](javascript:alert(3)) ${'> '.repeat(5000)}`,
  },
  cta_label_translations: { en: 'Free strings' },
  cta_url: 'javascript:alert(4)',
  valid_from: '2026-01-01T00:00:00Z',
}
const honest = {
  id: 'honest',
  severity: 'critical',
  title_translations: { en: 'Please change your password', de: 'Bitte ändere dein Passwort' },
  body_translations: { en: 'Yours is **too short**.' },
  valid_from: '2026-01-02T00:00:00Z',
}

test('critical notices interrupt once and one after the other, and a hostile one only looks odd', async () => {
  const server = await startTestServer()
  onTestFinished(server.close)
  // Notices are written with the service key, while the app below is given the public one.
  await server.newClient(server.serviceKey).from('app_notices').insert([hostile, honest]).throwOnError()
  const app = await App.start()
  await app.startCore({ VERSALOOM_BACKEND: server.url, VERSALOOM_BACKEND_KEY: server.publicKey })
  const page = await app.open({ size: 'phone' })
  // Gathers script dialogs, requests to other origins and newly opened pages. It has to be empty
  // at the end.
  const strange: string[] = []
  page.on('dialog', (dialog) => {
    strange.push(dialog.message())
    // An open dialog would block the page and each step after it.
    void dialog.dismiss()
  })
  page.on('request', (request) => {
    if (!request.url().startsWith(new URL(page.url()).origin)) strange.push(request.url())
  })
  page.context().on('page', (opened) => strange.push(opened.url()))

  // The dialog is found by the tag as plain letters, which shows that the title was not turned
  // into an image.
  const odd = page.getByRole('dialog', { name: '<img src=x' })
  await odd.getByText('Win a guitar').click()
  // The honest notice waits its turn while this one is open.
  expect(await page.getByRole('dialog').count()).toBe(1)
  await odd.getByRole('button', { name: 'Free strings' }).click()
  const alone = page.getByRole('dialog', { name: 'Please change your password' })
  await alone.getByRole('button', { name: 'Dismiss' }).click()
  await alone.waitFor({ state: 'hidden' })

  // Both are still to be read, and neither interrupts again.
  await page.reload()
  await page.getByRole('button', { name: 'Announcements' }).click()
  const all = page.getByRole('dialog', { name: 'Announcements' })
  // The stars of “**too short**” are gone, so the honest notice still gets its formatting.
  await all.getByText('Yours is too short.').waitFor()
  expect(await obstacles(page)).toEqual([])
  // The list gets shorter with each click, so the first button belongs to another notice the
  // second time.
  for (const _ of [1, 2]) await all.getByRole('button', { name: 'Dismiss' }).first().click()
  await all.getByText('No announcements right now.').waitFor()
  await all.getByRole('button', { name: 'Close' }).click()
  await page.getByRole('button', { name: 'Announcements' }).waitFor({ state: 'detached' })
  expect(strange).toEqual([])
})

test('a newer version is offered until she does not want to hear of it', async () => {
  let version = '90.1'
  // The variable is read for each request, so a new value counts from the next check on.
  const site = createServer((_, answer) =>
    answer.end(JSON.stringify({ schemaVersion: 1, channels: { stable: { version } } })),
  )
  await new Promise<void>((listens) => site.listen(0, '127.0.0.1', listens))
  onTestFinished(() => void site.close())
  const app = await App.start()
  await app.startCore({ VERSALOOM_SITE: `http://127.0.0.1:${(site.address() as AddressInfo).port}` })
  const page = await app.open()
  const offer = page.getByText(/^Version .* is available$/)
  await offer.waitFor()
  await page.getByRole('button', { name: 'Dismiss this update notice' }).click()
  await page.reload()
  const preferences = await showSettings(page, 'Updates', 'Maintenance')
  await preferences.getByText('Version 90.1 is available').waitFor()
  // The one match is the line in the settings just awaited. A second would be the dismissed notice
  // come back.
  expect(await offer.count()).toBe(1)

  version = '90.2'
  await preferences.getByRole('button', { name: 'Check now' }).click()
  await preferences.getByText('Version 90.2 is available').waitFor()
  await preferences.getByRole('button', { name: 'Close' }).click()
  // Dismissing 90.1 does not cover 90.2, so the notice outside the settings returns.
  await page.getByRole('status').getByText('Version 90.2 is available').waitFor()
})
