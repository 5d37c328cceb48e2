/*
 * Plays a setlist with devices beside the screen: a MIDI switch, a pedal that types a key, and OSC
 * messages over UDP. startEvening() writes library and preferences before the core starts. A
 * control is then learned, which means that the app waits for a signal, the test sends it, and an
 * action is chosen for it. play() brings the setlist on stage, and the words of the song shown
 * there tell whether the control worked.
 */
import { createSocket } from 'node:dgram'
import { writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import type { Page } from 'playwright-core'
import { expect, onTestFinished, test } from 'vitest'
import { insertSyncedRow } from '../../src/db/core/syncedRows.ts'
import { setlistSongs } from '../../src/db/model/tables/setlistSongs.ts'
import { setlists } from '../../src/db/model/tables/setlists.ts'
import { encodeOscMessage } from '../../src/stage/core/oscPacket.ts'
import { App } from '../app.ts'
import { fillLibrary } from '../fixtures/fillLibrary.ts'
import { plugInMidiSwitch } from '../fixtures/midiSwitch.ts'
import { openLibraryIn } from '../fixtures/openLibraryIn.ts'
import { obstacles } from '../obstacles.ts'

/**
 * exact applies to strings alone; a pattern like /^Tonight/ still matches a name that goes on
 * after it.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true })

/** A new user's app with the setlist "Tonight" of three songs. */
async function startEvening(preferences = {}): Promise<App> {
  const app = await App.start()
  const ids = fillLibrary(
    app.home,
    ['One', 'Two', 'Three'].map((title) => ({ title, chordproText: `[C]${title} for the road` })),
  )
  const library = openLibraryIn(app.home)
  insertSyncedRow(library, setlists, { id: 'tonight', title: 'Tonight' })
  // The index gives the positions 0, 1 and 2 in the order of the titles. The id of the song also
  // serves as the id of its entry, which works because each song is in the setlist once.
  for (const [position, songId] of ids.entries())
    insertSyncedRow(library, setlistSongs, { id: songId, setlistId: 'tonight', songId, position })
  library.close()
  await writeFile(join(app.home, 'support/preferences.json'), JSON.stringify(preferences))
  return app
}

async function choose(page: Page, what: string, option: string): Promise<void> {
  await page.getByRole('combobox', { name: what }).last().click()
  await page.getByRole('option', { name: option, exact: true }).click()
}

/**
 * Waits for the first song before it switches to theater mode, so a control used right after the
 * call finds the setlist at One.
 */
async function play(page: Page): Promise<void> {
  await page.getByRole('tab', { name: 'Setlists' }).click()
  await button(page, /^Tonight/).click()
  await button(page, 'Start Setlist').click()
  await page.getByText('One for the road').waitFor()
  await page.keyboard.press('Control+t')
}

/**
 * Looks for the words of the song and not for its title, which the setlist shows as well. It fails
 * by timeout and so serves as an expectation.
 */
const shows = (page: Page, song: string) => page.getByText(`${song} for the road`).waitFor()

test('a MIDI switch that was learned once plays the evening, also after it was unplugged and the page was loaded again', async () => {
  const app = await startEvening()
  const context = await app.newContext({ size: 'phone', dark: true })
  // The switch has to be in the context before a page is made, so the page is opened by hand here
  // and entered into the app's list.
  const midi = await plugInMidiSwitch(context)
  const page = await context.newPage()
  app.pages.push(page)
  await page.goto(await app.startCore())
  await button(page, 'Preferences').click()
  await button(page, 'Features').click()
  await page.getByRole('switch', { name: 'MIDI control' }).click()
  await page.keyboard.press('Escape')
  await page.keyboard.press('Escape')
  await page.getByRole('tab', { name: 'Devices' }).click()
  await page.getByRole('switch', { name: 'MIDI control' }).click()
  await page.getByText('Feet Switch').first().waitFor()
  expect.soft(await obstacles(page)).toEqual([])

  await button(page, 'Mappings').click()
  await button(page, 'Add').first().click()
  // The new mapping takes what the switch sends next. The same number is pressed later on to set
  // off this mapping.
  await midi.press(page, 64)
  await button(page, /^CC/).waitFor()
  await choose(page, 'Action', 'Theater: next page')
  // The last button of this name belongs to what the app sends: a message to the switch when the
  // entry changes.
  await button(page, 'Add').last().click()
  await choose(page, 'Event', 'Setlist entry changed')
  expect.soft(await obstacles(page)).toEqual([])
  await button(page, 'Show sidebar').click()
  await page.getByRole('checkbox', { name: 'Feet Switch' }).last().click()

  await play(page)
  await midi.press(page, 64)
  await shows(page, 'Two')
  // Going from One to Two must have sent something to the switch.
  expect((await midi.heard(page, undefined)).length).toBeGreaterThan(0)
  await midi.plug(page, false)
  await midi.plug(page, true)
  // The switch has to work again without being learned anew.
  await midi.press(page, 64)
  await shows(page, 'Three')
  // Three is the last song. Going back by keyboard leaves a next entry for the press after the
  // reload.
  await page.keyboard.press('PageUp')
  await shows(page, 'Two')
  await page.reload()
  await shows(page, 'Two')
  // The song can be on screen before the switch is connected again, and nothing visible tells when
  // it is.
  await page.waitForTimeout(1000)
  await midi.press(page, 64)
  await shows(page, 'Three')
})

test('a pedal is learned while it is off, writes no letters on stage, and "on / off" is heard by one window of two', async () => {
  // A number from 20000 to 39999, so that runs side by side hardly meet on one port.
  const port = 20000 + Math.floor(Math.random() * 20000)
  // Turns the features on beforehand. The OSC settings are a JSON string within the JSON file,
  // hence stringified on their own.
  const app = await startEvening({
    'features.footswitch_enabled': true,
    'features.osc_enabled': true,
    osc_control_enabled: true,
    'osc.settings_json': JSON.stringify({ listenPort: port }),
  })
  const context = await app.newContext({ size: 'tablet' })
  const open = async () => {
    const page = await context.newPage()
    app.pages.push(page)
    await page.goto(await app.startCore())
    return page
  }
  const page = await open()
  await page.getByRole('tab', { name: 'Devices' }).click()
  await button(page, 'Add').click()
  await button(page, 'Learn').click()
  await page.keyboard.press('b')
  await page.getByRole('listitem').getByText('B', { exact: true }).waitFor()
  await choose(page, 'Action', 'Next setlist entry')
  await button(page, 'Turn on').click()
  expect.soft(await obstacles(page)).toEqual([])

  const surface = createSocket('udp4')
  onTestFinished(() => void surface.close())
  // One press is two messages, 1 for down and 0 for up. UDP gives no answer, so a pause of 100 ms
  // follows each of them.
  const press = async () => {
    for (const value of [1, 0]) {
      surface.send(encodeOscMessage({ address: '/stage', args: [{ type: 'f', value }] }), port, '127.0.0.1')
      await page.waitForTimeout(100)
    }
  }
  await page.getByRole('tab', { name: 'OSC' }).click()
  await button(page, 'Add').first().click()
  await press()
  await button(page, /^\/stage/).waitFor()
  await choose(page, 'Action', 'Toggle Theater mode')
  expect.soft(await obstacles(page)).toEqual([])

  await page.getByRole('tab', { name: 'Songs' }).click()
  const search = page
    .getByRole('searchbox')
    .or(page.getByPlaceholder(/Search/))
    .first()
  await search.fill('')
  // The pedal is on, and yet its key has to remain a letter in a text field.
  await search.press('b')
  expect(await search.inputValue()).toBe('b')
  await search.fill('')
  await play(page)
  await page.keyboard.press('b')
  await shows(page, 'Two')
  // Leaves theater mode, so that both windows start off stage and the counts below begin at 0.
  await page.keyboard.press('Control+t')
  await button(page, 'Show sidebar').or(button(page, 'Hide sidebar')).first().waitFor()

  const second = await open()
  await second.getByRole('tab', { name: 'Songs' }).waitFor()
  await page.bringToFront()
  await press()
  await expect
    .poll(async () => (await Promise.all([isOnStage(page), isOnStage(second)])).filter(Boolean).length)
    .toBe(1)
  // The count returns to 0 only if the same window hears this press too. If the other one took it,
  // both would be on stage and the count would be 2.
  await press()
  await expect
    .poll(async () => (await Promise.all([isOnStage(page), isOnStage(second)])).filter(Boolean).length)
    .toBe(0)
})

/**
 * May stand below its uses, since the tests run after the module has been evaluated. count()
 * answers at once, which suits the polls.
 */
const isOnStage = async (page: Page) => (await page.locator('main[data-theater]').count()) > 0
