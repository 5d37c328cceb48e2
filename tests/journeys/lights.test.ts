/*
 * Follows the light levels that the app sends over UDP while songs, pages and the app itself come
 * and go. A local socket plays the lamp and keeps what it hears; the library and the preferences
 * are written before the app opens, and the rest is done in the window. A scene of 100, 255 and 0
 * is built, tied to the second song, and then expected or ruled out after each move.
 */
import { createSocket } from 'node:dgram'
import { once } from 'node:events'
import { writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import { expect, onTestFinished, test } from 'vitest'
import { insertSongRow } from '../../src/db/core/songRows.ts'
import { insertSyncedRow } from '../../src/db/core/syncedRows.ts'
import { setlistSongs } from '../../src/db/model/tables/setlistSongs.ts'
import { setlists } from '../../src/db/model/tables/setlists.ts'
import { App } from '../app.ts'
import { openLibraryIn } from '../fixtures/openLibraryIn.ts'

/** What a lamp with three channels at the first address hears. */
async function openLamp() {
  const socket = createSocket('udp4')
  // Port 0 lets the system pick a free one, which is known once the socket listens and goes into
  // the preferences later.
  socket.bind(0, '127.0.0.1')
  await once(socket, 'listening')
  onTestFinished(() => void socket.close())
  const heard: number[][] = []
  // Packets with another value in byte 14 are passed over. The end of subarray is left out, so
  // bytes 18, 19 and 20 are the three levels.
  socket.on('message', (packet) => packet[14] === 0 && heard.push([...packet.subarray(18, 21)]))
  return { port: socket.address().port, heard, levels: () => heard.at(-1) }
}

test('a lamp changes with the songs of a setlist, whatever becomes of the window, and goes out with the app', async () => {
  const app = await App.start()
  const lamp = await openLamp()
  const library = openLibraryIn(app.home)
  for (const title of ['Amber', 'Blue', 'Coral'])
    insertSongRow(library, { id: title, title, chordproText: '[G]La' })
  insertSyncedRow(library, setlists, { id: 'gig', title: 'Tonight' })
  // The entries count from 0, so Blue gets position 1.
  for (const [position, songId] of ['Amber', 'Blue', 'Coral'].entries())
    insertSyncedRow(library, setlistSongs, { id: songId, setlistId: 'gig', songId, position })
  library.close()
  // The settings are a JSON text inside the JSON of the preferences, so they are turned into text
  // twice.
  const output = JSON.stringify({ destinationIp: '127.0.0.1', port: lamp.port })
  await writeFile(
    join(app.home, 'support/preferences.json'),
    JSON.stringify({ 'features.dmx_enabled': true, 'dmx.settings_json': output }),
  )
  const page = await app.open()
  const button = (name: string) => page.getByRole('button', { name, exact: true })
  const tab = (name: string) => page.getByRole('tab', { name })

  await tab('Devices').click()
  await tab('DMX lighting').click()
  await button('Add: Fixtures').click()
  await page.getByRole('textbox', { name: 'Starting level' }).first().fill('100')
  await page.keyboard.press('Enter')
  await button('Add: Scenes').click()
  // The second slider goes to its end, 255, while the first channel keeps its starting level of
  // 100.
  await page.getByRole('slider').nth(1).press('End')
  await page.getByRole('textbox', { name: 'Name' }).fill('Warm')
  await page.keyboard.press('Enter')
  await button('Preview').click()
  await expect.poll(lamp.levels).toEqual([100, 255, 0])
  await button('Blackout').first().click()
  await expect.poll(lamp.levels).toEqual([0, 0, 0])

  await tab('Setlists').click()
  await page.getByText('Tonight').first().click()
  // The second entry is Blue, which two presses of F8 reach below.
  await button('Edit key / notes').nth(1).click()
  await button('(none)').click()
  await button('Warm').click()
  await button('Scene: Warm').waitFor()
  await page.keyboard.press('F8')
  await page.keyboard.press('F8')
  await expect.poll(lamp.levels).toEqual([100, 255, 0])

  // A page that is loaded again shows the same entry, which must not light up what was darkened.
  await tab('Devices').click()
  await button('Blackout').first().click()
  await expect.poll(lamp.levels).toEqual([0, 0, 0])
  await page.reload()
  await button('Blackout').first().waitFor()
  // The lamp is dark already, so a poll would pass at once. Only a wait gives a wrong light the
  // time to show.
  await page.waitForTimeout(1500)
  expect(lamp.levels()).toEqual([0, 0, 0])
  // Going one entry on and back again enters Blue anew, and that lights the scene.
  await page.keyboard.press('F8')
  await page.keyboard.press('F7')
  await expect.poll(lamp.levels).toEqual([100, 255, 0])
  await app.stop('SIGTERM')
  await expect.poll(lamp.levels).toEqual([0, 0, 0])
})
