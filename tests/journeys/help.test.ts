/*
 * Uses the built-in guide as a musician would, first on a dark phone and then on a desktop page.
 * The first test goes from the demo songs through two searches to the pages they find, and back
 * out again. The second counts and steps through the matches of a word, opens the manual in a
 * window of its own and ends in the preferences. Along the way both look for obstacles with soft
 * checks, which record a failure and let the journey go on.
 */
import { expect, test } from 'vitest'
import { App } from '../app.ts'
import { obstacles } from '../obstacles.ts'

test('a musician who is stuck finds the answer on her phone, and songs to try it with', async () => {
  const page = await (await App.start()).open({ size: 'phone', dark: true })
  const button = (name: string) => page.getByRole('button', { name, exact: true })
  await button('Download free demo songs').click()
  await page.getByRole('list', { name: 'Song list' }).getByText('Drunken Sailor').waitFor()

  await button('Help').click()
  const guide = page.getByRole('dialog')
  // The word does not occur in the title that is clicked next, so the search has to look further
  // than titles.
  await guide.getByRole('searchbox').fill('grips')
  await guide.getByText('Play with a capo').click()
  await guide.locator('img').waitFor()
  expect.soft(await obstacles(page)).toEqual([])
  await button('Back').click()
  await guide.getByRole('searchbox').fill('first')
  await guide.getByText('Write your first song').click()
  // An exact name also minds the case, so this is the lower-case button, and one called "Theater
  // mode" would not match.
  await button('theater mode').click()
  await guide.getByText('Double-tap the song').waitFor()
  await button('Back').click()
  await button('Close').click()
  await guide.waitFor({ state: 'detached' })
})

test('the guide shows each place of a word, opens as a book, and says whose work it is', async () => {
  const page = await (await App.start()).open()
  const button = (name: string) => page.getByRole('button', { name, exact: true })
  await button('Help').waitFor()
  await page.keyboard.press('F1')
  const guide = page.getByRole('dialog', { name: 'User guide' })
  await guide.getByRole('searchbox').fill('chord')
  await guide.getByText('Write chords and sections').click()
  const place = guide.getByText(/^\d+\/\d+$/)
  const count = Number((await place.textContent())!.split('/')[1])
  expect(count).toBeGreaterThan(3)
  for (const expected of [1, 2]) {
    await button('Next match').click()
    expect(await place.textContent()).toBe(`${expected}/${count}`)
  }
  // Two steps back from the second match pass the first and wrap round to the last. With 12
  // matches the place reads 2/12, then 1/12, then 12/12. The check for more than 3 above keeps the
  // last match apart from those already visited.
  for (let step = 0; step < 2; step++) await button('Previous match').click()
  expect(await place.textContent()).toBe(`${count}/${count}`)
  expect.soft(await obstacles(page)).toEqual([])

  // The wait for the popup stands first in the array, so it is listening before the click happens.
  const [manual] = await Promise.all([page.waitForEvent('popup'), button('PDF manual').click()])
  // This is handed to the page and runs there, so the manual is fetched with the origin and
  // cookies of the app's own window.
  const type = (address: string) => fetch(address).then(({ headers }) => headers.get('content-type'))
  expect(await page.evaluate(type, manual.url())).toBe('application/pdf')
  await manual.close()
  await button('Close').click()

  await button('Preferences').click()
  await page.getByRole('tab', { name: 'About' }).click()
  await button('Privacy Policy').click()
  await page.getByText('The key is protected by your password').waitFor()
  await button('Clear downloaded help media').click()
  await button('Clear downloaded help media').waitFor({ state: 'detached' })
  expect.soft(await obstacles(page)).toEqual([])
})
