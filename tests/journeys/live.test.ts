import type { Page } from 'playwright-core'
import { expect, onTestFinished, test } from 'vitest'
import { startTestServer } from '../../backend/local/startTestServer.ts'
import { writeAppMeta } from '../../src/db/core/appMeta.ts'
import { App, type PageOptions } from '../app.ts'
import { fillGig } from '../fixtures/fillGig.ts'
import { openLossyRoad } from '../fixtures/lossyRoad.ts'
import { openLibraryIn } from '../fixtures/openLibraryIn.ts'
import { obstacles } from '../obstacles.ts'

/** On a phone, another one may lie behind the list. */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).and(page.locator(':not([inert] *)'))

async function showArea(page: Page, name: string): Promise<void> {
  const toggle = button(page, 'Show sidebar')
  const tab = page.getByRole('tab', { name }).first()
  await tab.or(toggle).first().waitFor()
  if (await toggle.isVisible()) await toggle.click()
  await tab.click()
}

async function startBand() {
  const server = await startTestServer()
  onTestFinished(server.close)
  const arrive = async (name: string, options: PageOptions = {}) => {
    const app = await App.start()
    const road = await openLossyRoad(server.port)
    const library = openLibraryIn(app.home)
    writeAppMeta(library.db, 'sync_interval', '1440')
    if (name === 'Ann') await fillGig(library, library.files.support)
    library.close()
    const { email, password } = await server.addMusician(name)
    const environment = { VERSALOOM_BACKEND: road.url, VERSALOOM_BACKEND_KEY: server.publicKey }
    await app.startCore(environment)
    const page = await app.open(options)
    await button(page, 'Preferences').click()
    await page.getByRole('tab', { name: 'Account' }).click()
    await page.getByLabel('Email', { exact: true }).fill(email)
    await page.getByLabel('Password', { exact: true }).fill(password)
    await button(page, 'Sign In').click()
    await page.getByText('Last sync: just now').waitFor()
    await page.keyboard.press('Escape')
    await showArea(page, 'Bands')
    return { page, road, app, environment }
  }
  const [ann, ben, cleo] = await Promise.all([
    arrive('Ann'),
    arrive('Ben', { size: 'phone', dark: true }),
    arrive('Cleo', { size: 'tablet' }),
  ])
  await button(ann.page, 'New Band').first().click()
  await ann.page.getByLabel('Band name').fill('The Ambers')
  for (const { page } of [ben, cleo]) {
    await button(ann.page, 'Invite code').click()
    if (page === ben.page) await button(ann.page, 'Accept and continue').click()
    await button(ann.page, 'Create invite').click()
    const code = await ann.page.getByRole('dialog').locator('code').textContent()
    await button(ann.page, 'Close').click()
    await button(page, 'Join a band').first().click()
    await button(page, 'Accept and continue').click()
    await page.getByRole('textbox', { name: 'Invite code' }).fill(code!)
    await page.keyboard.press('Enter')
    await page.getByText('You are now a member of this band.').waitFor()
  }
  await showArea(ann.page, 'Setlists')
  await button(ann.page, 'New Year').click()
  await button(ann.page, 'Details').click()
  await ann.page.getByRole('combobox', { name: 'Band' }).click()
  await ann.page.getByRole('option', { name: 'The Ambers' }).click()
  await ann.page.getByRole('dialog').getByRole('button', { name: 'Share' }).click()
  await ann.page.getByText('“New Year” is now a setlist of The Ambers.').waitFor()
  await button(ann.page, 'Sync now').click()
  return { ann, ben, cleo }
}

const chart = (page: Page) => page.locator('main article')
const shot = (page: Page, name: string) => page.screenshot({ path: `/tmp/live/${name}.png` })

test('one leads, all screens follow', async () => {
  const { ann, ben, cleo } = await startBand()
  await showArea(ann.page, 'Bands')
  await button(ann.page, 'Start live session').click()
  await ann.page.getByText('You are leading.').first().waitFor()
  for (const { page } of [ben, cleo]) {
    await button(page, 'Join session').click()
    await page.getByText('Leader: Ann').waitFor()
  }
  await shot(ann.page, 'ann-bands')
  await shot(ben.page, 'ben-bands')
  await shot(cleo.page, 'cleo-bands')
  expect.soft(await obstacles(ben.page)).toEqual([])
  await showArea(ann.page, 'Songs')
  await ann.page.getByRole('list', { name: 'Song list' }).getByText('Amber Road').click()
  for (const { page } of [ben, cleo]) await chart(page).getByText('Amber', { exact: false }).first().waitFor()
  await new Promise((r) => setTimeout(r, 1500))
  await shot(ann.page, 'ann-song')
  await shot(ben.page, 'ben-song')
  await shot(cleo.page, 'cleo-song')
})
