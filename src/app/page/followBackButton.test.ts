/*
 * Checks how the Back button closes layers, with a small imitation of a browser window instead of
 * a real one. `openBrowserWindow` keeps the history entries and the current place, and `pressBack`
 * goes one step back and reports what is still open. History steps arrive later, so a test that
 * closes something itself waits for `settled` before it presses Back.
 */
import { expect, onTestFinished, test } from 'vitest'
import { createLayers } from '../../ui/page/layers.ts'
import { type BackWindow, followBackButton } from './followBackButton.ts'

/** A browser window that tells of each step through its history later, as real ones do. */
function openBrowserWindow({ entries = [null] as unknown[], isTouched = true } = {}) {
  const target = new EventTarget()
  const shown = { entries, place: entries.length - 1 }
  const userActivation = { hasBeenActive: isTouched }
  const go = (steps: number) =>
    queueMicrotask(() => {
      // Steps past either end are ignored, as browsers do. `in` tests the index: from place 0, a
      // step of -1 asks for index -1, which does not exist.
      if (!(shown.place + steps in shown.entries)) return
      shown.place += steps
      target.dispatchEvent(new Event('popstate'))
    })
  const window: BackWindow = {
    addEventListener: target.addEventListener.bind(target),
    navigator: { userActivation },
    history: {
      get state() {
        return shown.entries[shown.place]
      },
      go: (steps = 0) => go(steps),
      pushState: (state) => {
        // Drops what lay ahead of the current place. Pushing `c` onto `[null, a, b]` at place 1
        // leaves `[null, a, c]` at place 2. As in a browser, no `popstate` follows.
        shown.entries = [...shown.entries.slice(0, shown.place + 1), state]
        shown.place++
      },
    },
  }
  const layers = createLayers()
  onTestFinished(followBackButton(layers, window))
  // A timer runs after the queued microtasks, so the steps asked for until then have been told.
  const settled = () => new Promise((resolve) => setTimeout(resolve))
  return {
    layers,
    /** Returns what is open then; `left` when the browser has left the app. */
    pressBack: async () => {
      // Nothing lies before the first entry, so a real Back would leave the page here.
      if (shown.place === 0) return 'left'
      go(-1)
      await settled()
      return layers.open.value.map(({ height }) => height).join()
    },
    touch: () => {
      userActivation.hasBeenActive = true
      target.dispatchEvent(new Event('pointerup'))
    },
    settled,
  }
}

const show = (layers: ReturnType<typeof createLayers>, height: 'screen' | 'stage' | 'popup') => {
  // `close` may name `release` before it is assigned, because it is called only after `show` has
  // returned.
  const release = layers.show({ height, close: () => release() })
  return release
}

// The stage is opened before the screen and still closes first, so the height decides and not the
// order of opening.
test('each Back closes what lies on top, whatever was opened last, and then leaves', async () => {
  const { layers, pressBack } = openBrowserWindow()
  show(layers, 'stage')
  show(layers, 'screen')
  show(layers, 'popup')
  expect([await pressBack(), await pressBack(), await pressBack(), await pressBack()]).toEqual([
    'screen,stage',
    'screen',
    '',
    'left',
  ])
})

test('what was closed by its own button costs no Back', async () => {
  const { layers, pressBack, settled } = openBrowserWindow()
  // The second round shows that the first left no entry behind.
  for (let time = 0; time < 2; time++) {
    const close = show(layers, 'popup')
    close()
    await settled()
    expect(await pressBack()).toBe('left')
  }
})

test('a dialog that needs an answer stays, and one that asks another question is followed by it', async () => {
  const { layers, pressBack, settled } = openBrowserWindow()
  let release = layers.show({ height: 'popup', close: () => {} })
  expect([await pressBack(), await pressBack()]).toEqual(['popup', 'popup'])
  release()
  await settled()
  release = layers.show({
    height: 'popup',
    // Takes the dialog away and opens the next one in the same step, so the first Back still
    // reports a popup and the second closes it.
    close: () => {
      release()
      show(layers, 'popup')
    },
  })
  await settled()
  expect([await pressBack(), await pressBack(), await pressBack()]).toEqual(['popup', '', 'left'])
})

test('a page that was loaded again goes on: with its entry, or with one from the first touch', async () => {
  // The window starts at place 1. `left` on the first press shows that the entry was stepped back
  // from while settling, as no layer is open.
  const again = openBrowserWindow({ entries: [null, { closesLayers: true }], isTouched: false })
  await again.settled()
  expect(await again.pressBack()).toBe('left')

  const { layers, pressBack, touch } = openBrowserWindow({ isTouched: false })
  show(layers, 'screen')
  expect(await pressBack()).toBe('left')
  // Before the touch, Back leaves although a screen is open; from the touch on there is an entry
  // to go back from, and Back closes the screen first.
  touch()
  expect([await pressBack(), await pressBack()]).toEqual(['', 'left'])
})
