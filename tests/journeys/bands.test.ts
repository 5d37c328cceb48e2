/*
 * Lets two apps meet over one server, by a road that the test can cut. A single long test carries
 * the state along: Ann makes a band and shares a setlist, Ben joins with her code, gets her
 * correction, plays without a network and leaves in the end. Later steps build on earlier ones, so
 * their order matters. Whoever changed something presses "Sync now" first, and the other side is
 * then polled until the change has arrived.
 */
import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { App, type PageOptions } from '../app.ts'
import { arriveAtServer, button, showArea } from '../fixtures/arriveAtServer.ts'
import { openServerRoad } from '../fixtures/openServerRoad.ts'
import { obstacles } from '../obstacles.ts'

const entries = (page: Page) => page.getByRole('list', { name: 'Setlist entries' }).getByRole('listitem')

async function openEntry(page: Page, title: string): Promise<void> {
  // The text matches as a part and in either case. The click below fails if two entries match, so
  // the title has to be unique within the setlist.
  const entry = entries(page).filter({ hasText: title })
  await entry.getByRole('button', { name: 'More actions for this song' }).click()
  // Looked up on the page and not within the entry, so it is found wherever the menu is rendered.
  await page.getByRole('menuitem', { name: 'Open song' }).click()
}

async function startServer() {
  const server = await openServerRoad()
  const arrive = (name: string, options: PageOptions & { app: App }) => arriveAtServer(server, name, options)
  return { ...server, arrive }
}

test('a band is made, plays a setlist together, also without a network, and one of them leaves', async () => {
  const { road, environment, arrive } = await startServer()
  // Two apps, not two pages of one: what Ben sees of Ann's work has to come by way of the server.
  const [laptop, phone] = [await App.start(), await App.start()]
  const ann = await arrive('Ann', { app: laptop })
  // Not a const, because the phone is stopped later and ben then has to be its new page.
  let ben = await arrive('Ben', { app: phone, size: 'phone', dark: true })

  await showArea(ann, 'Bands')
  await button(ann, 'New Band').first().click()
  await ann.getByLabel('Band name').fill('The Ambers')
  await button(ann, 'Invite code').click()
  await button(ann, 'Accept and continue').click()
  await button(ann, 'Create invite').click()
  const code = await ann.getByRole('dialog').locator('code').textContent()
  // A soft expectation notes the failure and lets the journey go on; the test still fails at its
  // end.
  expect.soft(await obstacles(ann)).toEqual([])
  await button(ann, 'Close').click()

  await showArea(ben, 'Bands')
  await button(ben, 'Join a band').click()
  await button(ben, 'Accept and continue').click()
  // Entered the way people type: a code like AB-CD becomes "ab cd". Joining succeeds only if the
  // app accepts that form too.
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
  // Exactly one item may be listed, so songs without such a remark must not appear. The title and
  // its remark run together because text content puts no space between elements.
  expect(await question.getByRole('listitem').allTextContents()).toEqual([
    'ScoreThe pages of the sheet stay with you',
  ])
  await question.getByRole('button', { name: 'Share' }).click()
  await ann.getByText('“New Year” is now a setlist of The Ambers.').waitFor()
  await button(ann, 'Sync now').click()

  await showArea(ben, 'Setlists')
  const gig = button(ben, 'New Year The Ambers')
  // One press could come before Ann's setlist has reached the server, so each attempt syncs again.
  // isVisible() answers at once and leaves the waiting to the poll.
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
  // The chord stands before the word and not inside it, so "blue" stays in one piece in the text
  // of the chart.
  await ann.keyboard.type(' and [G]blue')
  await ann.keyboard.press('Control+e')
  await button(ann, 'Sync now').click()
  // A function, because ben is another page after the restart; a locator made here would stay with
  // the old one.
  const chart = () => ben.locator('main article')
  await openEntry(ben, 'Amber Road')
  await expect
    .poll(async () => {
      // The attempt before ended with the sidebar hidden, so the area has to be shown again before
      // "Sync now" can be pressed.
      await showArea(ben, 'Setlists')
      await button(ben, 'Sync now').click()
      await button(ben, 'Hide sidebar').click()
      return chart().textContent()
    })
    .toContain('blue')

  // An empty pattern matches any string. It is set before the restart, so the new core has no
  // network from its first moment.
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
  // Leaving needs the server. After the failure Ben is still a member, and the same two buttons
  // work again below.
  await ben.getByText('Could not reach the server.').waitFor()

  road.loses = undefined
  await button(ben, 'Leave band …').click()
  await button(ben, 'Leave band').click()
  await ben.getByText('No bands').waitFor()
  // The song stays with Ben after he has left, while the setlist of the band goes.
  await showArea(ben, 'Songs')
  await ben.getByRole('list', { name: 'Song list' }).getByText('Amber Road').waitFor()
  await showArea(ben, 'Setlists')
  await ben.getByText('No setlists').waitFor()
  await showArea(ann, 'Bands')
  // Ann's app learns of this through the server, hence the poll.
  await expect.poll(() => ann.getByRole('list', { name: 'Members' }).getByText('Ben').count()).toBe(0)
})
