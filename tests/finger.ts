/*
 * Sends touch events through the DevTools protocol of the browser, with a position and a clock
 * that are kept between the calls. Press sets the position, moveTo starts from it, and lift or
 * interrupt ends the touch, so press has to come first.
 */
import type { Locator, Page } from 'playwright-core'

interface Place {
  readonly x: number
  readonly y: number
}

/** In milliseconds. A busy machine can stall between two moves for longer than a whole swipe takes. */
const moveTime = 10

/** A finger on the glass, as the browser gets it from the machine. */
export async function finger(page: Page) {
  const machine = await page.context().newCDPSession(page)
  let at: Place = { x: 0, y: 0 }
  let time = 0
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd' | 'touchCancel') => {
    // Moves are always ten milliseconds apart, however long the machine takes, so the speed of a
    // swipe stays the same. The other events follow the real clock but never step back behind the
    // last one.
    time = type === 'touchMove' ? time + moveTime : Math.max(time + moveTime, Date.now())
    // The protocol wants an empty list of points when a touch ends or is cancelled.
    const touchPoints = /Start|Move/.test(type) ? [at] : []
    return machine.send('Input.dispatchTouchEvent', { type, touchPoints, timestamp: time / 1000 })
  }
  const placeOf = async (place: string | Locator | Place): Promise<Place> => {
    if (typeof place === 'object' && 'x' in place) return place
    const element = typeof place === 'string' ? page.getByText(place, { exact: true }) : place
    const box = (await element.boundingBox())!
    return { x: box.x + box.width / 2, y: box.y + box.height / 2 }
  }
  return {
    async press(place: string | Locator | Place) {
      at = await placeOf(place)
      await touch('touchStart')
    },
    async moveTo(place: string | Locator | Place) {
      const [start, end] = [at, await placeOf(place)]
      time = Math.max(time, Date.now())
      for (const part of [0.2, 0.4, 0.6, 0.8, 1]) {
        at = { x: start.x + (end.x - start.x) * part, y: start.y + (end.y - start.y) * part }
        await touch('touchMove')
      }
    },
    lift: () => touch('touchEnd'),
    interrupt: () => touch('touchCancel'),
  }
}
