/*
 * Lets three musicians with an app each share a live session: Ann leads, Ben on a phone and Cleo
 * on a tablet follow. The band, its members and the shared setlist are made first, since a session
 * needs people who have the songs. After that, what the leader does is awaited on the other
 * screens, through a lost network, a detour to another song and a change of lead. Those checks
 * poll, because the news travels through the server.
 */
import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { App, type PageOptions } from '../app.ts'
import { arriveAtServer, button, showArea } from '../fixtures/arriveAtServer.ts'
import { openServerRoad } from '../fixtures/openServerRoad.ts'
import { obstacles } from '../obstacles.ts'

const main = (page: Page) => page.getByRole('main')
const chart = (page: Page) => main(page).locator('article')
const songs = (page: Page) => page.getByRole('list', { name: 'Song list' })
const title = (page: Page) => main(page).locator('header').first()
/**
 * An input has a value, while another element with this role has none and is read by its
 * aria-valuenow. The result is a number in both cases.
 */
const place = (page: Page) =>
  page
    .getByRole('slider', { name: 'Position' })
    .evaluate((slider) => Number((slider as HTMLInputElement).value ?? slider.getAttribute('aria-valuenow')))

/** Ann has a band, and it has her songs. Everybody has a network of her own. */
async function startBand() {
  const { openRoad } = await openServerRoad()
  const arrive = async (name: string, options: PageOptions) => {
    // A road of their own for each musician means that cutting Ben's leaves Ann and Cleo
    // connected.
    const server = await openRoad()
    const page = await arriveAtServer(server, name, { app: await App.start(), ...options })
    await showArea(page, 'Bands')
    return { page, road: server.road }
  }
  // They arrive side by side, and the results still come in the order of the calls.
  const [ann, ben, cleo] = await Promise.all([
    arrive('Ann', {}),
    arrive('Ben', { size: 'phone', dark: true }),
    arrive('Cleo', { size: 'tablet' }),
  ])
  await button(ann.page, 'New Band').first().click()
  await ann.page.getByLabel('Band name').fill('The Ambers')
  for (const { page } of [ben, cleo]) {
    await button(ann.page, 'Invite code').click()
    // Ann is asked to accept just once, with her first invite, which is the one for Ben. Waiting
    // for the question again in Cleo's round would time out.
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
  // Sends the shared setlist now rather than at some later sync.
  await button(ann.page, 'Sync now').click()
  return { ann, ben, cleo }
}

test('one leads a rehearsal, all screens follow, and the lead passes on', async () => {
  const { ann, ben, cleo } = await startBand()
  await showArea(ann.page, 'Bands')
  await main(ann.page).getByRole('button', { name: 'Start live session' }).click()
  for (const { page } of [ben, cleo]) {
    await main(page).getByRole('button', { name: 'Join session' }).click()
    await main(page).getByText('Leader: Ann').waitFor()
    // A soft check marks the test as failed and lets the journey go on.
    expect.soft(await obstacles(page)).toEqual([])
  }

  await showArea(ann.page, 'Songs')
  await songs(ann.page).getByText('Amber Road').click()
  for (const { page } of [ben, cleo]) await chart(page).getByText('Amber').waitFor()
  expect.soft(await obstacles(ben.page)).toEqual([])

  // What she mends and how she plays it, they have on their stands.
  await ann.page.keyboard.press('Control+e')
  await ann.page.getByRole('textbox', { name: 'Song text' }).click()
  await ann.page.keyboard.press('Control+End')
  // Eighty more lines make the song long enough to be scrolled, which the positions below rely on.
  await ann.page.keyboard.insertText('\n[G]blue'.repeat(80))
  await ann.page.keyboard.press('Control+e')
  await button(ann.page, 'Transpose up one semitone').click()
  await button(ann.page, 'Toggle metronome').click()
  for (const { page } of [ben, cleo]) {
    // One semitone up, the added [G] reads Ab. The pattern therefore needs both her new words and
    // her transposition to have arrived.
    await expect.poll(() => chart(page).textContent(), { timeout: 60_000 }).toMatch(/Db.*Ab.*blue/)
    await expect.poll(() => button(page, 'Toggle metronome').getAttribute('aria-pressed')).toBe('true')
  }

  // Without a network for a while, and back at the right line.
  ben.road.isCut = true
  await button(ann.page, 'Play / Pause').click()
  await ann.page.getByRole('slider', { name: 'Position' }).focus()
  // Each PageUp moves the focused slider a larger step forward than an arrow key would.
  for (let step = 0; step < 4; step++) await ann.page.keyboard.press('PageUp')
  await expect.poll(() => place(cleo.page)).toBeGreaterThan(0.3)
  // Cleo has moved by now, so Ben's 0 comes from the cut and not from a leader who has yet to
  // scroll.
  expect(await place(ben.page)).toBe(0)
  ben.road.isCut = false
  await expect.poll(() => place(ben.page)).toBeGreaterThan(0.3)
  await button(ann.page, 'Play / Pause').click()

  // Who looks for another song stays there, until she wants to be back.
  await button(ben.page, 'Show sidebar').click()
  await songs(ben.page).getByText('Score').click()
  await button(ben.page, 'Snap to leader').waitFor()
  expect.soft(await obstacles(ben.page)).toEqual([])
  await button(ben.page, 'Snap to leader').click()
  await expect.poll(() => title(ben.page).textContent()).toContain('Amber Road')
  // Coming back means the leader's line as well as her song.
  await expect.poll(() => place(ben.page)).toBeGreaterThan(0.3)

  await button(cleo.page, 'Live: Ann is leading').click()
  await button(cleo.page, 'Request session lead').click()
  await ann.page.getByText('Cleo wants to lead the session').first().waitFor()
  await button(ann.page, 'Approve').click()
  await cleo.page.getByText('You are leading.').first().waitFor()
  await cleo.page.keyboard.press('Escape')
  // Cleo's choice now moves Ann too, which shows that the lead has really changed hands.
  await songs(cleo.page).getByText('Score').click()
  for (const { page } of [ann, ben]) await expect.poll(() => title(page).textContent()).toContain('Score')
})
