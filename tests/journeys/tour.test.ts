/*
 * Walks through the app's guided tours and checks at each step that the card fits the window and
 * that the control it speaks of is visible and uncovered. walk moves from card to card and
 * collects the titles, calling lookAtStep on each unless told otherwise. walkThereAndBack goes to
 * the end and returns to the first card, so whatever follows it starts from there. The titles are
 * then compared with the lists below, which depend on whether the library holds songs.
 */
import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { App } from '../app.ts'
import { showSettings } from '../showSettings.ts'

/**
 * Told apart from other dialogs, such as the settings, by the words that a tour's card carries.
 */
const card = (page: Page) => page.getByRole('dialog').filter({ hasText: /Stop tour|Maybe later/ })

const titleOf = (page: Page) => card(page).getByRole('heading').innerText()

/**
 * The title of the step that shows. What it is about must be lit, whole, and not below its card.
 */
async function lookAtStep(page: Page): Promise<string> {
  const title = await titleOf(page)
  const seen = () =>
    page.evaluate(() => {
      // A step may light nothing. The frame is then undefined, and both checks on the control
      // count as passed.
      const frame = document.querySelector('[data-lit]')?.getBoundingClientRect()
      const text = document.querySelector('[role=dialog]:has(footer)')!.getBoundingClientRect()
      // Two pixels of overhang are allowed on each side. An element without width never counts as
      // inside, so a collapsed control cannot pass as lit.
      const isInside = (inner: DOMRect, outer: DOMRect) =>
        inner.width > 0 &&
        inner.left >= outer.left - 2 &&
        inner.right <= outer.right + 2 &&
        inner.top >= outer.top - 2 &&
        inner.bottom <= outer.bottom + 2
      // It is enough that one lies wholly to one side of the other. Touching edges count as apart:
      // a frame that ends at 100 and a card that begins at 100 do not overlap.
      const isApart = (one: DOMRect, other: DOMRect) =>
        one.left >= other.right ||
        one.right <= other.left ||
        one.top >= other.bottom ||
        one.bottom <= other.top
      // Controls that are hidden or lie in an inert part of the page are left out, as a newcomer
      // could not use them.
      const controls = [...document.querySelectorAll('[data-tour]')].filter(
        (control) => control.checkVisibility({ visibilityProperty: true }) && !control.closest('[inert]'),
      )
      return {
        isCardWhole: isInside(text, new DOMRect(0, 0, innerWidth, innerHeight)),
        isControlLit: !frame || controls.some((control) => isInside(control.getBoundingClientRect(), frame)),
        isControlFree: !frame || isApart(frame, text),
      }
    })
  // Polled, because card and frame may still be on their way to their places. The title serves as
  // the message, so a failure names its step.
  await expect
    .poll(seen, { message: title })
    .toEqual({ isCardWhole: true, isControlLit: true, isControlFree: true })
  return title
}

/** Walks on until nothing follows, and gives the titles on the way. */
async function walk(page: Page, button: RegExp, look = lookAtStep): Promise<string[]> {
  const titles: string[] = []
  for (;;) {
    titles.push(await look(page))
    const onwards = card(page).getByRole('button', { name: button })
    // isVisible answers at once without waiting. The last card in a direction has no such button,
    // which ends the walk.
    if (!(await onwards.isVisible())) return titles
    await onwards.click()
    // Until the old heading is gone, the next look could read the same title again. This relies on
    // neighbouring steps having different titles.
    await card(page)
      .getByRole('heading', { name: titles.at(-1)!, exact: true })
      .waitFor({ state: 'hidden' })
  }
}

const next = /^(Next|Show me)$/

async function walkThereAndBack(page: Page): Promise<string[]> {
  const titles = await walk(page, next)
  // The way back begins on the last card, so its title comes first and the whole list is reversed.
  expect(await walk(page, /^Back$/)).toEqual(titles.toReversed())
  return titles
}

const introduction = ['Welcome to Versaloom', 'Find your way around', 'Search and filter', 'Import songs']
const ofEmptyLibrary = [
  ...[...introduction, 'Create a song', 'Chord diagrams', 'Build setlists'],
  ...['Settings and help', "You're all set!"],
]
/**
 * Three steps more than with an empty library, 12 instead of 9: transposing, editing and
 * performing need a song to point at.
 */
const ofSongs = [
  ...[...introduction, 'Create a song', 'Key and transpose', 'Edit the song', 'Chord diagrams'],
  ...['Build setlists', 'Play and perform', 'Settings and help', "You're all set!"],
]

test.for(['phone', 'tablet', 'desktop'] as const)(
  'on a %s, a newcomer is shown around, and finds each control that a tour speaks of',
  async (size) => {
    const app = await App.start({ isNewcomer: true })
    const page = await app.open({ size })
    expect(await walkThereAndBack(page)).toEqual(ofEmptyLibrary)
    // The way back ended on the first card, but the download is offered on the last. The steps
    // have been checked already, so this time only the titles are read.
    await walk(page, next, titleOf)
    await card(page).getByRole('button', { name: 'Download free demo songs' }).click()
    await page.getByRole('list', { name: 'Song list' }).getByText('Greensleeves').waitFor()

    const help = await showSettings(page, 'Help')
    await help.getByRole('button', { name: 'Restart app tour' }).click()
    // The demo songs are in the library now, so the restarted tour has to include the steps about
    // a song.
    expect(await walkThereAndBack(page)).toEqual(ofSongs)
    await card(page).getByRole('button', { name: 'Maybe later' }).click()

    await (await showSettings(page, 'Help')).getByRole('button', { name: 'Start Pro features tour' }).click()
    expect(await walkThereAndBack(page)).toEqual([
      ...['Setlists', 'Tags', 'Sticky notes', 'Metronome & tuner', 'Theater mode', 'Bands & people'],
      'Make it yours',
    ])
  },
)
