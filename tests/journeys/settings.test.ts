import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { App } from '../app.ts'

const choose = async (page: Page, setting: string, option: string) => {
  await page.getByRole('combobox', { name: setting, exact: true }).click()
  await page.getByRole('option', { name: option }).click()
}
const look = (page: Page) =>
  page.evaluate(() => {
    const { lang } = document.documentElement
    return { lang, brightness: getComputedStyle(document.documentElement).colorScheme }
  })
/** The background with which the next start begins. */
const firstPaint = (page: Page) => page.evaluate(() => JSON.parse(localStorage.firstPaint).background)

test('theme, language and hidden features show at once, in every window, and are there at the next start', async () => {
  const app = await App.start()
  const page = await app.open()
  const other = await app.open({ size: 'phone' })
  await page.keyboard.press('Control+,')
  await choose(page, 'Theme', 'Dark')
  await choose(page, 'Dark theme', 'one-dark')
  await expect.poll(() => firstPaint(page)).toBe('#282c34')
  await choose(page, 'Language', 'German')
  await page.getByRole('tab', { name: 'Features' }).click()
  const workflowStatus = (page: Page) => page.getByRole('switch', { name: 'Workflow status' })
  await workflowStatus(page).click()
  await page.getByRole('switch', { name: 'Marker after the song title' }).waitFor()

  const chosen = { lang: 'de', brightness: 'dark' }
  for (const window of [page, other]) await expect.poll(() => look(window)).toEqual(chosen)

  await app.stop('SIGTERM')
  const nextDay = await app.open({ size: 'phone' })
  await nextDay.getByRole('button', { name: 'Preferences' }).tap()
  expect(await look(nextDay)).toEqual(chosen)
  await nextDay.getByRole('tab', { name: 'Features' }).tap()
  expect(await workflowStatus(nextDay).isChecked()).toBe(true)
  await nextDay.getByRole('button', { name: 'Close' }).tap()
  await nextDay.getByRole('dialog').waitFor({ state: 'detached' })
})
