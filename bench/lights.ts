/*
 * Plays the part of a lamp on the network and notes when each level reaches it, while the app
 * fades, blacks out and imports songs. The preferences written before the start point the app's
 * output at a local UDP socket, whose list of heard levels is the source of every figure. The
 * quiet measurements come first, then the gaps between frames during an import, and last a
 * blackout during a second import.
 */
import { createSocket } from 'node:dgram'
import { once } from 'node:events'
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { setTimeout } from 'node:timers/promises'
import type { Page } from 'playwright-core'
import { makeSong } from '../tests/fixtures/makeSong.ts'
import { type Figure, median } from './figure.ts'
import { goFirst } from './goFirst.ts'
import { openApp } from './openApp.ts'

const songs = 10_000
const fade = 60_000

/** How evenly a lamp fades, and how soon it goes out, while the app has much to do. */
export async function lights(): Promise<Figure[]> {
  goFirst()
  const home = mkdtempSync(join(tmpdir(), 'versaloom-bench-'))
  const lamp = await openLamp()
  const folder = join(home, 'songs')
  mkdirSync(folder)
  // The number is in both the file name and the title, so no two of the songs coincide in either.
  for (let number = 0; number < songs; number++) {
    const { title, chordproText } = makeSong(number)
    writeFileSync(join(folder, `${number}.cho`), `{title: ${title} ${number}}\n${chordproText}`)
  }
  // The lamp has to be listening already, because its port is known only then. The settings are
  // JSON inside of JSON: this string becomes one value of the preferences.
  const output = JSON.stringify({ destinationIp: '127.0.0.1', port: lamp.port })
  const preferences = { 'features.dmx_enabled': true, 'dmx.settings_json': output }
  mkdirSync(join(home, 'support'))
  writeFileSync(join(home, 'support/preferences.json'), JSON.stringify(preferences))
  const { window, close } = await openApp({ home, viewport: { width: 1200, height: 800 } })
  try {
    await window.getByText('Your library is empty').waitFor()
    // Runs in the page, where `callCore` gives its answer as a JSON string. The path and the
    // arguments travel as one array because `evaluate` passes on a single argument.
    const call = async <Result>(path: string, ...args: unknown[]): Promise<Result> =>
      JSON.parse(
        (await window.evaluate(([path, args]) => callCore(path, ...args), [path, args] as const)) as string,
      ).result
    const fixture = await call<string>('lights.addFixture', 'Lamp')
    const scene = await call<string>('lights.addScene', 'Scene')
    await call('lights.changeLevels', scene, fixture, { 0: 255 })
    await call('lights.changeScene', scene, { fadeInMs: fade })
    const blackout = async (): Promise<number> => {
      await call('lights.showScene', scene)
      // Half a second into a fade of 60 s an even fade stands near level 2 (255 * 500 / 60,000),
      // so the lamp is no longer at 0 when the blackout is asked for.
      await setTimeout(500)
      const pressed = performance.now()
      await call('lights.blackout')
      await setTimeout(300)
      // Only a level of 0 heard after the press counts. If none came within the 300 ms, the value
      // is Infinity, which misses any limit.
      return (lamp.heard.find(({ time, level }) => time > pressed && level === 0)?.time ?? Infinity) - pressed
    }
    const atRest = await blackout()

    await call('lights.changeScene', scene, { fadeInMs: 1000 })
    const before = lamp.heard.length
    await call('lights.showScene', scene)
    await setTimeout(1200)
    // Levels 0 and 255 also stand before and after the fade, so they tell nothing about its
    // timing.
    const onTheWay = lamp.heard.slice(before).filter(({ level }) => level > 0 && level < 255)
    // Each level is traced back to the moment at which its fade would have begun: level 51 heard
    // at 5200 ms belongs 200 ms into the fade, so it gives 5000. In an even fade all these moments
    // agree, and the one farthest from their median is the figure.
    const starts = onTheWay.map(({ time, level }) => time - (1000 * level) / 255)
    const late = Math.max(...starts.map((start) => Math.abs(start - median(starts))))
    // The long fade is set again, so that it is still under way while the songs are imported.
    await call('lights.changeScene', scene, { fadeInMs: fade })
    await call('lights.blackout')

    await dropFolder(window, folder)
    await call('lights.showScene', scene)
    const begun = performance.now()
    await window.getByRole('dialog').getByRole('button', { name: 'Import' }).click()
    const imported = window.getByText('Imported ').waitFor({ timeout: 300_000 })
    // Waits for the end of the import, but for 55 s at most, so that the frames are still those of
    // the fade of 60 s.
    await Promise.race([imported, setTimeout(fade - 5000)])
    // The first 100 ms are left out, so that the start of the scene does not count as a gap.
    const times = lamp.heard.map(({ time }) => time).filter((time) => time > begun + 100)
    const gaps = times.slice(1).map((time, index) => time - times[index]!)

    // The same folder is imported once more only to keep the app busy; the blackout comes one
    // second into it.
    await dropFolder(window, folder)
    await window.getByRole('dialog').getByRole('button', { name: 'Import' }).click()
    await setTimeout(1000)
    const whileBusy = await blackout()
    return [
      {
        name: `between two frames of a fade while ${songs} songs are imported`,
        value: Math.max(...gaps),
        unit: 'ms at most',
        comparedTo: '23 ms',
        limit: 50,
      },
      {
        name: 'levels of a fade off their time by',
        value: late,
        unit: 'ms',
        comparedTo: 'the others of that fade',
        limit: 46,
      },
      { name: 'blackout', value: atRest, unit: 'ms', comparedTo: 'the press', limit: 50 },
      {
        name: 'blackout during an import',
        value: whileBusy,
        unit: 'ms',
        comparedTo: 'the press',
        limit: 150,
      },
    ]
  } finally {
    // The app is closed before the lamp it sends to, and before the folder it works in is removed.
    await close()
    lamp.close()
    rmSync(home, { recursive: true, maxRetries: 3 })
  }
}

async function openLamp() {
  const socket = createSocket('udp4')
  // Port 0 lets the system choose a free one, which can be read once the socket is listening.
  socket.bind(0, '127.0.0.1')
  await once(socket, 'listening')
  const heard: { time: number; level: number }[] = []
  socket.on('message', (packet) => {
    // Only packets with 0 in byte 14 are kept, and byte 18 is taken as the level. The time is read
    // from the same clock as the press, so the two can be subtracted.
    if (packet[14] === 0) heard.push({ time: performance.now(), level: packet[18]! })
  })
  return { port: socket.address().port, heard, close: () => void socket.close() }
}

async function dropFolder(window: Page, folder: string): Promise<void> {
  const devTools = await window.context().newCDPSession(window)
  // The browser is told of a drag that carries the folder, in the order of a real one. The
  // function returns when the dialog offers the import; pressing the button is left to the caller.
  const data = { items: [], files: [folder], dragOperationsMask: 1 }
  for (const type of ['dragEnter', 'dragOver', 'drop'] as const)
    await devTools.send('Input.dispatchDragEvent', { type, x: 300, y: 300, data })
  await window.getByRole('dialog').getByRole('button', { name: 'Import' }).waitFor()
}
