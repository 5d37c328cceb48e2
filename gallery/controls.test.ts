/*
 * Drives the gallery's controls in a real browser by touch, mouse and keyboard, and reads the
 * results back from the page. One served gallery with its browser is shared by all tests, while
 * each test opens one section in a context of its own, so nothing a test changes reaches the next.
 * Actions are followed by a wait for an element or a poll wherever the page needs time to settle.
 * The expected texts and numbers come from the sample data of the sections, so both have to change
 * together.
 */
import type { Page } from 'playwright-core'
import { afterAll, beforeAll, expect, onTestFinished, test } from 'vitest'
import { finger } from '../tests/finger.ts'
import { type ServedGallery, serveGallery } from './serveGallery.ts'

let gallery: ServedGallery

beforeAll(async () => {
  gallery = await serveGallery()
})

// The question mark covers a failed start: gallery is then still undefined, and closing it would
// add a second error to the first.
afterAll(() => gallery?.close())

/**
 * Has to be called while a test runs, because it registers the closing of the context with that
 * test, which also happens when the test fails. Without hasTouch, tap() would throw.
 */
async function open(section: string): Promise<{ page: Page }> {
  const context = await gallery.browser.newContext({ viewport: { width: 600, height: 900 }, hasTouch: true })
  onTestFinished(() => context.close())
  context.setDefaultTimeout(60_000)
  const page = await context.newPage()
  await page.goto(gallery.addressOf(section))
  return { page }
}

/**
 * Reads both setlists as one sequence in document order, so the encores stand last.
 */
const order = (page: Page) => page.locator('main button').allInnerTexts()

test('a finger that rests on a song carries it to another setlist, or out of all', async () => {
  const { page } = await open('Dragging')
  const hand = await finger(page)
  const picked = page.locator('[data-dragged]')

  await hand.press('Song 2')
  await picked.waitFor()
  await hand.moveTo('Encore 2')
  await hand.lift()
  await picked.waitFor({ state: 'detached' })
  expect((await order(page)).slice(-3)).toEqual(['Encore 1', 'Song 2', 'Encore 2'])

  // The order matters. An interrupted drag must leave the song in place, which the check at the
  // start of the second round proves; the lift over the same spot then takes it out.
  for (const end of ['interrupt', 'lift'] as const) {
    expect(await order(page)).toContain('Song 3')
    await hand.press('Song 3')
    await picked.waitFor()
    await hand.moveTo('Dragging')
    await hand[end]()
    await picked.waitFor({ state: 'detached' })
  }
  expect(await order(page)).not.toContain('Song 3')
})

test('the keyboard carries a song as well', async () => {
  const { page } = await open('Dragging')
  await page.getByRole('button', { name: 'Song 3' }).focus()
  // Two upward keys and Enter bring the song from third place to first.
  for (const key of ['Alt+ArrowUp', 'ArrowUp', 'Enter']) await page.keyboard.press(key)
  expect((await order(page)).slice(0, 3)).toEqual(['Song 3', 'Song 1', 'Song 2'])
})

test('a finger that rests on a button gets its second answer, and not the first one too', async () => {
  const { page } = await open('Buttons')
  const answer = page.locator('main output')
  const metronome = page.getByRole('button', { name: 'Metronome' })
  await metronome.tap()
  expect(await answer.innerText()).toBe('started')
  const hand = await finger(page)
  // The tap has already left "started" in the output. If lifting the finger also counted as a
  // click, that word would replace "settings" again.
  await hand.press(metronome)
  await page.getByText('settings').waitFor()
  await hand.lift()
  expect(await answer.innerText()).toBe('settings')
})

test('the panel of a slider gives the focus back, and Tab leads through it and on', async () => {
  const { page } = await open('Sliders')
  const value = page.getByRole('button', { name: 'Text size' })
  const focused = page.locator(':focus')
  await value.focus()
  // The x between the digits is not taken, so the entry reads 125, and Enter closes the panel.
  for (const key of ['Enter', 'Tab', 'Control+a', '1', '2', 'x', '5', 'Enter']) await page.keyboard.press(key)
  await page.getByRole('dialog').waitFor({ state: 'detached' })
  expect(await focused.innerText()).toBe('125 %')
  for (const key of ['Enter', 'Tab', 'Tab', 'Tab', 'Tab', 'Tab']) await page.keyboard.press(key)
  expect(await focused.getAttribute('aria-label')).toBe('Left margin')
})

test('the header of a list leaves with the rows and comes back on the way up', async () => {
  const { page } = await open('Scrolling')
  const search = page.getByRole('searchbox')
  const top = async () => (await search.boundingBox())!.y
  const atFirst = await top()
  // The wheel acts on whatever lies under the mouse, so the mouse must be over the list first.
  await page.getByRole('button', { name: 'Song 5', exact: true }).hover()
  await page.mouse.wheel(0, 2000)
  await expect.poll(top).toBeLessThan(atFirst)
  // A short way back is enough: 300 of the 2000 pixels, still far from the top.
  await page.mouse.wheel(0, -300)
  await expect.poll(top).toBe(atFirst)
  await search.focus()
  await page.keyboard.press('Tab')
  await page.keyboard.press('End')
  await page.getByRole('button', { name: 'Song 1000' }).waitFor()
})

test('an entry is reported once, by Enter, by leaving the field or by Escape', async () => {
  const { page } = await open('Fields')
  const duration = page.getByLabel('Duration')
  const reported = page.getByTestId('durations')
  // A bare 3 counts as minutes and gives 180000 milliseconds, while 90 further down counts as
  // seconds and gives 90000. The click on the heading takes the focus away after Enter and must
  // not report the value again.
  await duration.fill('3')
  await duration.press('Enter')
  await page.getByRole('heading', { name: 'Fields' }).click()
  expect(await reported.innerText()).toBe('300000 180000')
  await duration.fill('90')
  await duration.press('Escape')
  expect(await reported.innerText()).toBe('300000 180000 90000')
})

test('a colour that is being picked outlasts a change of the page around it', async () => {
  const { page } = await open('Settings')
  const swatch = page.locator('input[type=color]').first()
  // Setting the property from a script sends no event, so the page does not learn of the colour
  // and could overwrite it when it draws again.
  await swatch.evaluate((input: HTMLInputElement) => {
    input.value = '#123456'
  })
  await page.getByRole('radio', { name: 'Auto' }).press('ArrowLeft')
  await page.getByRole('radio', { name: 'Dark', checked: true }).waitFor()
  expect(await swatch.inputValue()).toBe('#123456')
})

test('a long list keeps its place while songs come in above, and when it is left', async () => {
  const { page } = await open('LongList')
  const list = page.getByRole('list', { name: 'Songs' })
  await page.getByRole('button', { name: 'Song 1', exact: true }).focus()
  for (let press = 0; press < 12; press++) await page.keyboard.press('PageDown')
  const row = list.locator('[data-index]').filter({ has: page.locator(':focus') })
  // The button's text holds the artist on a further line; the title alone finds the row again
  // after its index has moved.
  const title = (await row.getByRole('button').first().innerText()).split('\n')[0]!
  const before = (await page.getByText(title, { exact: true }).boundingBox())!.y

  await page.getByText('Insert above').click()
  // The first click takes the list off the page, the second one brings it back.
  await page.getByText('Leave and return').click()
  await page.getByText('Leave and return').click()
  await expect.poll(async () => (await page.getByText(title, { exact: true }).boundingBox())?.y).toBe(before)
})

test('a dialog that cannot be drawn says so and leaves the screen standing', async () => {
  const { page } = await open('Dialogs')
  await page.getByRole('button', { name: 'Broken' }).click()
  await page.getByRole('dialog', { name: 'Something went wrong' }).getByRole('button').click()
  await page.getByRole('dialog').waitFor({ state: 'detached' })
  // Opening it a second time shows that the first failure did not put the dialogs out of action.
  await page.getByRole('button', { name: 'Broken' }).click()
  await page.getByRole('dialog').waitFor()
})
