import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { writeAppMeta } from '../../src/db/core/appMeta.ts'
import { App, type PageOptions } from '../app.ts'
import { fillGig } from '../fixtures/fillGig.ts'
import { openLibraryIn } from '../fixtures/openLibraryIn.ts'
import { openServerRoad } from '../fixtures/openServerRoad.ts'
import { obstacles } from '../obstacles.ts'

/** On a phone, another one may lie behind the list. */
const button = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).and(page.locator(':not([inert] *)'))
const area = (page: Page, name: string) => page.getByRole('tab', { name }).first()
const entries = (page: Page) => page.getByRole('list', { name: 'Setlist entries' }).getByRole('listitem')

async function openEntry(page: Page, title: string): Promise<void> {
  const entry = entries(page).filter({ hasText: title })
  await entry.getByRole('button', { name: 'More actions for this song' }).click()
  await page.getByRole('menuitem', { name: 'Open song' }).click()
}

async function showArea(page: Page, name: string): Promise<void> {
  const toggle = button(page, 'Show sidebar')
  await area(page, name).or(toggle).first().waitFor()
  if (await toggle.isVisible()) await toggle.click()
  await area(page, name).click()
}

async function startServer() {
  const { road, environment, addMusician } = await openServerRoad()

  /** A musician in front of her own library, signed in. What she does goes to the server when she asks for it. */
  const arrive = async (name: string, { app, ...options }: PageOptions & { app: App }): Promise<Page> => {
    const library = openLibraryIn(app.home)
    writeAppMeta(library.db, 'sync_interval', '1440')
    if (name === 'Ann') await fillGig(library, library.files.support)
    library.close()
    const { email, password } = await addMusician(name)
    await app.startCore(environment)
    const page = await app.open(options)
    await button(page, 'Preferences').click()
    await page.getByRole('tab', { name: 'Account' }).click()
    await page.getByLabel('Email', { exact: true }).fill(email)
    await page.getByLabel('Password', { exact: true }).fill(password)
    await button(page, 'Sign In').click()
    await page.getByText('Last sync: just now').waitFor()
    await page.keyboard.press('Escape')
    return page
  }
  return { road, environment, arrive }
}

test('a band is made, plays a setlist together, also without a network, and one of them leaves', async () => {
  const { road, environment, arrive } = await startServer()
  const [laptop, phone] = [await App.start(), await App.start()]
  const ann = await arrive('Ann', { app: laptop })
  let ben = await arrive('Ben', { app: phone, size: 'phone', dark: true })

  await showArea(ann, 'Bands')
  await button(ann, 'New Band').first().click()
  await ann.getByLabel('Band name').fill('The Ambers')
  await button(ann, 'Invite code').click()
  await button(ann, 'Accept and continue').click()
  await button(ann, 'Create invite').click()
  const code = await ann.getByRole('dialog').locator('code').textContent()
  expect.soft(await obstacles(ann)).toEqual([])
  await button(ann, 'Close').click()

  await showArea(ben, 'Bands')
  await button(ben, 'Join a band').click()
  await button(ben, 'Accept and continue').click()
  await ben.getByRole('textbox', { name: 'Invite code' }).fill(code!.toLowerCase().replace('-', ' '))
  await ben.keyboard.press('Enter')
  await ben.getByText('You are now a member of this band.').waitFor()
  await ben.getByRole('list', { name: 'Members' }).getByText('Ann').waitFor()
  expect.soft(await obstacles(ben)).toEqual([])

  await showArea(ann, 'Setlists')
  await button(ann, 'New Year').click()
  await button(ann, 'Details').click()
  await ann.getByRole('combobox', { name: 'Band' }).click()
  await ann.getByRole('option', { name: 'The Ambers' }).click()
  const question = ann.getByRole('dialog', { name: 'Share “New Year” with The Ambers?' })
  expect(await question.getByRole('listitem').allTextContents()).toEqual([
    'ScoreThe pages of the sheet stay with you',
  ])
  await question.getByRole('button', { name: 'Share' }).click()
  await ann.getByText('“New Year” is now a setlist of The Ambers.').waitFor()
  await button(ann, 'Sync now').click()

  await showArea(ben, 'Setlists')
  const gig = button(ben, 'New Year The Ambers')
  await expect
    .poll(async () => {
      await button(ben, 'Sync now').click()
      return gig.isVisible()
    })
    .toBe(true)
  await gig.click()
  await entries(ben).getByText('Amber Road').waitFor()
  expect.soft(await obstacles(ben)).toEqual([])

  // What she mends, she mends for all.
  await openEntry(ann, 'Amber Road')
  await ann.keyboard.press('Control+e')
  await ann.getByRole('textbox', { name: 'Song text' }).click()
  await ann.keyboard.press('Control+End')
  await ann.keyboard.type(' and [G]blue')
  await ann.keyboard.press('Control+e')
  await button(ann, 'Sync now').click()
  const chart = () => ben.locator('main article')
  await openEntry(ben, 'Amber Road')
  await expect
    .poll(async () => {
      await showArea(ben, 'Setlists')
      await button(ben, 'Sync now').click()
      await button(ben, 'Hide sidebar').click()
      return chart().textContent()
    })
    .toContain('blue')

  road.loses = /(?:)/
  await phone.stop('SIGTERM')
  await phone.startCore(environment)
  ben = await phone.open({ size: 'phone', dark: true })
  await showArea(ben, 'Setlists')
  await button(ben, 'New Year The Ambers').click()
  await button(ben, 'Start Setlist').click()
  await chart().getByText('Amber', { exact: false }).first().waitFor()
  await showArea(ben, 'Bands')
  await button(ben, 'The Ambers').click()
  await button(ben, 'Leave band …').click()
  await button(ben, 'Leave band').click()
  await ben.getByText('Could not reach the server.').waitFor()

  road.loses = undefined
  await button(ben, 'Leave band …').click()
  await button(ben, 'Leave band').click()
  await ben.getByText('No bands').waitFor()
  await showArea(ben, 'Songs')
  await ben.getByRole('list', { name: 'Song list' }).getByText('Amber Road').waitFor()
  await showArea(ben, 'Setlists')
  await ben.getByText('No setlists').waitFor()
  await showArea(ann, 'Bands')
  await expect.poll(() => ann.getByRole('list', { name: 'Members' }).getByText('Ben').count()).toBe(0)
})
