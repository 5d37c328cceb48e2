/*
 * Lets two devices of one account drift apart and checks what each of them holds after they meet
 * again on the server. startAccount creates the musician and hands out signIn, which starts an app
 * against that server, signs in and sets syncing to manual. From then on the tests choose which
 * device syncs and when, and the outcome depends on that order. The small locators at the top take
 * a page, as two windows are always in play.
 */
import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { App, type PageOptions } from '../app.ts'
import { enterAccount } from '../fixtures/enterAccount.ts'
import { fillLibrary } from '../fixtures/fillLibrary.ts'
import { openServerRoad } from '../fixtures/openServerRoad.ts'
import { obstacles } from '../obstacles.ts'

/**
 * The exact name matters: without it, a short one such as "Close" would also match longer names
 * that contain it.
 */
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true })
const songs = (page: Page) => page.getByRole('list', { name: 'Song list' }).getByRole('listitem')
const chart = (page: Page) => page.locator('main article')
const songText = (page: Page) => page.getByRole('textbox', { name: 'Song text' })

/** One musician, whose devices reach the server by a road that can be cut. */
async function startAccount() {
  const { road, environment, addMusician } = await openServerRoad()
  const { email, password, client } = await addMusician('Ann')
  const signIn = async (app: App, options: PageOptions): Promise<Page> => {
    // The core has to know the server's environment before the window opens and the account is
    // entered.
    await app.startCore(environment)
    const page = await app.open(options)
    await enterAccount(page, { email, password })
    // She syncs by hand here.
    await page.getByRole('combobox', { name: 'Auto-sync' }).click()
    await page.getByRole('option', { name: 'Manual — never ask' }).click()
    await button(page, 'Close').click()
    return page
  }
  // single() fails unless exactly one song comes back, so this works only while the account has
  // one song on the server. The first test therefore reads it before the second copy exists.
  const lastRevision = async (): Promise<number> =>
    (await client.from('songs').select('sync_rev').single().throwOnError()).data.sync_rev
  return { road, signIn, lastRevision }
}

/**
 * Adds the word at the very end of the song, after a space, so "Over the hill" becomes "Over the
 * hill tonight". It returns once the chart shows the word, so the edit has arrived in the app
 * before a test goes on to sync. The list must hold a single Amber Road, as a click on two matches
 * throws.
 */
async function addWord(page: Page, word: string): Promise<void> {
  await songs(page).getByText('Amber Road').click()
  await button(page, 'Edit ChordPro').click()
  await songText(page).click()
  await page.keyboard.press('Control+End')
  await page.keyboard.type(` ${word}`)
  await button(page, 'Close').click()
  await chart(page).getByText(word).waitFor()
}

test('a song that was edited on two devices without a network keeps the words of both', async () => {
  const { road, signIn, lastRevision } = await startAccount()
  const [laptop, tablet] = [await App.start(), await App.start()]
  // Only the laptop starts with the song. The tablet receives it by signing in afterwards, so both
  // edit the same one.
  fillLibrary(laptop.home, [{ title: 'Amber Road', chordproText: 'Over the hill' }])
  const onLaptop = await signIn(laptop, {})
  const onTablet = await signIn(tablet, { size: 'tablet', dark: true })

  // This pattern matches every string, so nothing gets through until it is set back to undefined.
  road.loses = /^/
  await addWord(onLaptop, 'tonight')
  await addWord(onTablet, 'tomorrow')
  await button(onTablet, 'Sync now').click()
  const syncAgain = onTablet.getByRole('button', { name: 'No network connection' })
  await syncAgain.waitFor()
  road.loses = undefined

  // The laptop's words must reach the server before the tablet tries again. The revision is noted
  // first, and the poll waits until it has risen; otherwise either device could come first, and
  // with it the choice of whose words go into the copy.
  const revision = await lastRevision()
  await button(onLaptop, 'Sync now').click()
  await expect.poll(lastRevision).toBeGreaterThan(revision)
  await syncAgain.click()
  // The word about her copy stays for some seconds only.
  await button(onTablet, 'Show').click()
  await chart(onTablet).getByText('Over the hill tomorrow').waitFor()
  // A soft expectation marks the test as failed but lets it run on, so the syncing is still
  // checked.
  expect.soft(await obstacles(onTablet)).toEqual([])

  // The laptop has to fetch the copy that arose on the tablet.
  await button(onLaptop, 'Sync now').click()
  for (const page of [onLaptop, onTablet]) {
    await expect.poll(() => songs(page).count()).toBe(2)
    // The index is also the row in the list: on both devices the laptop's version comes first and
    // the tablet's second.
    for (const [place, words] of ['Over the hill tonight', 'Over the hill tomorrow'].entries()) {
      await songs(page).nth(place).getByText('Amber Road').first().click()
      await chart(page).getByText(words).waitFor()
    }
  }
})

test('a library that one device has repaired is taken over by the next one, which can go back', async () => {
  const { signIn } = await startAccount()
  const [laptop, phone] = [await App.start(), await App.start()]
  fillLibrary(laptop.home, [{ title: 'Amber Road', chordproText: '' }])
  fillLibrary(phone.home, [{ title: 'Harbour', chordproText: '' }])
  const onLaptop = await signIn(laptop, {})
  const onPhone = await signIn(phone, { size: 'phone', dark: true })
  // The phone brought Harbour and must now have received Amber Road as well.
  await expect.poll(() => songs(onPhone).count()).toBe(2)

  await button(onLaptop, 'Preferences').click()
  await onLaptop.getByRole('tab', { name: 'Maintenance' }).click()
  await button(onLaptop, 'Devices').click()
  await button(onLaptop, 'Repair…').click()
  const costs = onLaptop.getByRole('dialog', { name: 'Repair library across devices?' })
  // No "Sync now" was pressed on the laptop since the phone signed in with Harbour. The repair
  // makes the laptop's library the one that counts, so its dialog has to name the song that would
  // be lost.
  await costs.getByText('Harbour').waitFor()
  expect.soft(await obstacles(onLaptop)).toEqual([])
  await button(onLaptop, 'Start repair').click()
  const end = onLaptop.getByRole('dialog', { name: 'Repair complete' })
  // The laptop is done and the phone is not. The dialog stays open, and the same locator later
  // sees it change once the phone has followed.
  await end.getByText('1 of 2 devices up to date').waitFor()

  await button(onPhone, 'Sync now').tap()
  const question = onPhone.getByRole('dialog', { name: "Update this device's library?" })
  await question.getByText('Harbour').waitFor()
  expect.soft(await obstacles(onPhone)).toEqual([])
  await button(onPhone, 'Update now').tap()
  // Harbour is gone from the phone and Amber Road is left.
  await expect.poll(() => songs(onPhone).count()).toBe(1)
  await end.getByText('All your devices are up to date.').waitFor()

  // Taking over the repaired library left a safety copy on the phone, and restoring it has to
  // bring Harbour back.
  await button(onPhone, 'Safety copies').tap()
  await onPhone.getByText('Before a repair').waitFor()
  await button(onPhone, 'Restore').first().tap()
  const goingBack = onPhone.getByRole('dialog', { name: 'Restore from auto-backup?' })
  await goingBack.getByRole('button', { name: 'Restore' }).tap()
  await onPhone.getByText('The safety copy is back.').waitFor()
  await onPhone.keyboard.press('Escape')
  await songs(onPhone).getByText('Harbour').waitFor()
})
