/*
 * Photographs the running app for the help pages. A core is started with an empty home folder, a
 * browser opens its address and loads the demo songs, and then one page goes through a list of
 * scenes, with a screenshot after each. The scenes share that page and its state, so their order
 * matters: one that is moved, added or removed changes where the next begins. Browser, core and
 * folder are cleared away even when a scene fails.
 */
import { mkdtemp, rm } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import type { Page } from 'playwright-core'
import { knowTheApp } from '../tests/fixtures/knowTheApp.ts'
import { launchBrowser } from '../tests/launchBrowser.ts'
import { spawnCore } from '../tests/spawnCore.ts'

/** The help shows all pictures in this shape. */
const window = { width: 800, height: 500 }
/**
 * 800 by 500 points become pictures of 1200 by 750 pixels.
 */
const pixelsPerPoint = 1.5

/** In milliseconds. By then notices have gone, and what floats over a song has faded. */
const untilQuiet = 5000

type Picture = readonly [name: string, prepare: (page: Page) => Promise<void>]

/**
 * Exact, so that "Close" does not also find a button whose longer name contains it. Of several
 * with the same name the first is clicked.
 */
const press = (name: string) => (page: Page) =>
  page.getByRole('button', { name, exact: true }).first().click()
/**
 * Needs the sidebar with its tabs, so a scene that follows a hidden sidebar has to show it first.
 */
const openSong = async (page: Page, title: string): Promise<void> => {
  await page.getByRole('tab', { name: 'Songs' }).click()
  await page.getByRole('list', { name: 'Song list' }).getByText(title).click()
}

/** Each goes on from where the one before has left the app. */
const pictures: readonly Picture[] = [
  ['getting_started/layout', (page) => openSong(page, 'Amazing Grace')],
  [
    'songs/editor',
    async (page) => {
      await openSong(page, 'Auld Lang Syne')
      await press('Hide sidebar')(page)
      await press('Edit ChordPro')(page)
    },
  ],
  [
    'songs/capo',
    async (page) => {
      // Undoes the scene before: the editor is closed and the sidebar brought back, without which
      // no song could be chosen.
      await press('Close')(page)
      await press('Show sidebar')(page)
      await openSong(page, 'Drunken Sailor')
      await page.getByRole('button', { name: /^Key\/Capo/ }).click()
    },
  ],
  [
    'songs/shapes',
    async (page) => {
      // Closes what the Key/Capo button opened, so that it is not in this picture.
      await page.keyboard.press('Escape')
      await page.locator('main article').getByText('Dm', { exact: true }).first().click()
    },
  ],
  [
    'stage/theater',
    async (page) => {
      await page.keyboard.press('Escape')
      await openSong(page, 'Amazing Grace')
      await press('Theater mode')(page)
    },
  ],
  [
    'stage/setlist',
    async (page) => {
      // Theater mode has to be left before the tabs can be used again.
      await press('Exit theater mode')(page)
      await page.getByRole('tab', { name: 'Setlists' }).click()
      await press('New Setlist')(page)
      await page.keyboard.type('Friday at the Harbour')
      await page.keyboard.press('Enter')
      await press('Add songs')(page)
      for (const title of ['Scarborough Fair', 'Greensleeves', 'Drunken Sailor'])
        await page.getByText(title).filter({ visible: true }).last().click()
      await press('Done')(page)
    },
  ],
]

/** What the app looks like with the demo songs, as the help pages show it: PNG files by their names. */
export async function takeHelpPictures(): Promise<Readonly<Record<string, Uint8Array>>> {
  const home = await mkdtemp(join(tmpdir(), 'versaloom-pictures-'))
  knowTheApp(home)
  const { core, address } = spawnCore(home)
  const browser = await launchBrowser()
  const taken: Record<string, Uint8Array> = {}
  try {
    const page = await browser.newPage({
      viewport: window,
      deviceScaleFactor: pixelsPerPoint,
      reducedMotion: 'reduce',
    })
    await page.goto(await address)
    await press('Download free demo songs')(page)
    for (const [name, prepare] of pictures) {
      await prepare(page)
      // The pointer rests where the last scene clicked. It goes to the right edge at half height,
      // 799 by 250, so that nothing is shown as hovered.
      await page.mouse.move(window.width - 1, window.height / 2)
      await page.waitForTimeout(untilQuiet)
      taken[name] = await page.screenshot()
    }
  } finally {
    await browser.close()
    core.kill()
    // The core is gone before its home is deleted, so that it cannot write into a folder that is
    // being removed.
    await new Promise((resolve) => core.on('exit', resolve))
    await rm(home, { recursive: true, force: true })
  }
  return taken
}
