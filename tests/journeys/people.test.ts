/*
 * Brings two musicians together by a code, has them send each other a setlist and a song, and ends
 * with one blocking the other. Both apps reach the server by one shared road, which can lose or
 * hold chosen messages, so failures can be set off in the middle of a step. The helpers do the
 * parts that recur: signing in, opening the list of people, connecting and sending. The order
 * matters throughout, as sending needs a connection and the last refusals need the block.
 */
import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { App, type PageOptions } from '../app.ts'
import { fillGig } from '../fixtures/fillGig.ts'
import { openLibraryIn } from '../fixtures/openLibraryIn.ts'
import { openServerRoad } from '../fixtures/openServerRoad.ts'
import { obstacles } from '../obstacles.ts'

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true })
const people = (page: Page) => page.getByRole('list', { name: 'Known musicians' })
const inbox = (page: Page) => page.getByRole('list', { name: 'Incoming shares' }).getByRole('listitem')

async function startServer() {
  const { road, environment, addMusician } = await openServerRoad()
  /** A musician in front of her own library, signed in. */
  const arrive = async (name: string, { app, ...options }: PageOptions & { app: App }): Promise<Page> => {
    const { email, password } = await addMusician(name)
    await app.startCore(environment)
    const page = await app.open(options)
    await showPeople(page)
    // On a phone, another one lies behind the list.
    await button(page, 'Sign In').and(page.locator(':not([inert] *)')).click()
    await page.getByLabel('Email', { exact: true }).fill(email)
    await page.getByLabel('Password', { exact: true }).fill(password)
    await button(page, 'Sign In').click()
    await button(page, 'Sign out').waitFor()
    // Otherwise each change would bring the question whether it may be sent.
    await page.getByRole('combobox', { name: 'Auto-sync' }).click()
    await page.getByRole('option', { name: 'Every 5 min' }).click()
    await button(page, 'Close').click()
    return page
  }
  return { road, arrive }
}

async function showPeople(page: Page): Promise<void> {
  // The name is matched in part, so the tab is found too when it reads “Bands: Incoming shares”.
  await page.getByRole('tab', { name: 'Bands' }).first().click()
  await page.getByRole('tab', { name: 'People' }).click()
}

async function startConnecting(page: Page): Promise<void> {
  await button(page, 'Connect with a musician').first().click()
  const terms = button(page, 'Accept and continue')
  const code = page.getByText("Enter someone's code")
  // The terms come up until they are accepted, so either view may open. Looking for the terms does
  // not wait, and without this line it could answer before anything is drawn.
  await terms.or(code).waitFor()
  if (await terms.isVisible()) await terms.click()
  await code.waitFor()
}

async function connect(one: Page, other: Page): Promise<void> {
  await startConnecting(one)
  await button(one, 'Generate a code to share').click()
  const code = await one.getByRole('dialog').locator('code').textContent()
  await startConnecting(other)
  await button(other, "Enter someone's code").click()
  // Typed in small letters, the code must still be taken.
  await other.getByRole('dialog').getByRole('textbox').fill(code!.toLowerCase())
  // The outcome is left to the caller, since the same steps end in a connection the first time and
  // in a refusal after the block.
  await other.keyboard.press('Enter')
}

async function send(page: Page, to: string): Promise<void> {
  await page.getByRole('checkbox', { name: to }).check()
  await button(page, 'Send').click()
  await page.getByText('Sent to 1 musician.').waitFor()
}

test('two musicians find each other by a code, send each other songs, and part again', async () => {
  const { road, arrive } = await startServer()
  const [first, second] = [await App.start(), await App.start()]
  const library = openLibraryIn(first.home)
  await fillGig(library, library.files.support)
  // The library is filled and closed before the app starts on it.
  library.close()
  const ann = await arrive('Ann', { app: first })
  const ben = await arrive('Ben', { app: second, size: 'phone', dark: true })

  await connect(ann, ben)
  await ben.getByText('Connected with Ann.').waitFor()
  await button(ann, 'Close').click()
  await people(ann).getByText('Ben', { exact: true }).waitFor()
  expect.soft(await obstacles(ann)).toEqual([])

  await ann.getByRole('tab', { name: 'Setlists' }).click()
  await button(ann, 'New Year').click()
  await button(ann, 'Share setlist').click()
  await send(ann, 'Ben')

  await ben.getByRole('tab', { name: 'Bands: Incoming shares' }).waitFor()
  await button(ben, 'Incoming shares').click()
  await inbox(ben).getByText('2 songs · From Ann').waitFor()
  expect.soft(await obstacles(ben)).toEqual([])
  // Messages with this text get lost, so accepting breaks off part of the way and the second try
  // has to finish it.
  road.loses = /"confirm"/
  await button(ben, 'Accept').click()
  await ben.getByText('Could not reach the server.').waitFor()
  road.loses = undefined
  await button(ben, 'Accept').click()
  await ben.getByText('Added setlist "New Year" with 2 songs from Ann.').waitFor()
  await ben.getByText('No new shares.').waitFor()
  await button(ben, 'Show sidebar').click()
  await ben.getByRole('tab', { name: 'Songs' }).click()
  const songs = ben.getByRole('list', { name: 'Song list' })
  // Two songs and not four: the broken first try has left no copies behind.
  await expect.poll(() => songs.getByRole('listitem').count()).toBe(2)

  await songs.getByText('Amber Road').click()
  await button(ben, 'More actions for this song').click()
  await ben.getByRole('menuitem', { name: 'Share song' }).click()
  await send(ben, 'Ann')
  await showPeople(ann)
  await inbox(ann).getByText('Amber Road').waitFor()

  await inbox(ann).getByRole('button', { name: 'More actions' }).click()
  await ann.getByRole('menuitem', { name: 'Decline and block' }).click()
  await button(ann, 'Block').click()
  await ann.getByText('is blocked.').waitFor()
  await ann.getByText('No new shares.').waitFor()
  // This counts the list itself and not its entries, so with nobody left the whole list is gone.
  await expect.poll(() => people(ann).count()).toBe(0)

  await button(ben, 'More actions for this song').click()
  await ben.getByRole('menuitem', { name: 'Share song' }).click()
  // Ben is not told of the block; he merely has nobody to send to.
  await ben.getByText('No connections yet.').waitFor()
  await button(ben, 'Cancel').click()
  await button(ben, 'Show sidebar').click()
  await showPeople(ben)
  // Even a fresh code from Ann fails now, with words that do not name the block as the reason.
  await connect(ann, ben)
  await ben.getByText("That code didn't work.").waitFor()

  // An answer that comes after "Cancel" changes nothing.
  road.holds = /"redeem"/
  await button(ben, 'Connect').last().click()
  await button(ben, 'Cancel').click()
  const answer = ben.getByText("That code didn't work.")
  // The message of the earlier refusal has to go first, or it could be taken for a late one.
  await answer.waitFor({ state: 'hidden' })
  road.holds = undefined
  // Nothing on the screen marks the arrival of an answer that is ignored, so the test gives it
  // half a second.
  await ben.waitForTimeout(500)
  expect(await answer.count()).toBe(0)
})
