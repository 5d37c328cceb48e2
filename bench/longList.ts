/*
 * Scrolls the gallery's long list by a gesture that the browser itself makes, and reports the
 * script time of the middle and of the last frame, which relies on the frames being sorted from
 * short to long.
 */
import { serveGallery } from '../gallery/serveGallery.ts'
import { type Figure, frame } from './figure.ts'
import { scriptPerFrame } from './scriptPerFrame.ts'

/** 10,000 rows scrolled from end to end in nine seconds: how long does each frame spend in scripts? */
export async function longList(): Promise<Figure[]> {
  const gallery = await serveGallery()
  const page = await gallery.browser.newPage({ viewport: { width: 600, height: 700 } })
  await page.goto(gallery.addressOf('LongList'))
  await page.locator('[data-index]').first().waitFor()
  const machine = await page.context().newCDPSession(page)
  // 530,000 pixels at 60,000 a second take about 8.8 s, some 1000 pixels for each frame at 60 Hz.
  // A negative distance scrolls down.
  const frames = await scriptPerFrame(page, () =>
    machine.send('Input.synthesizeScrollGesture', { x: 200, y: 400, yDistance: -530_000, speed: 60_000 }),
  )
  await gallery.close()

  const comparedTo = 'the time of a frame at 60 Hz, 16.7 ms'
  return [
    { name: 'script in a usual frame', value: frames[frames.length >> 1]!, unit: 'ms', comparedTo },
    { name: 'script in the longest frame', value: frames.at(-1)!, unit: 'ms', comparedTo, limit: frame },
  ]
}
