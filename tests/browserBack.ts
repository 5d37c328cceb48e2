import type { Page } from 'playwright-core'

/**
 * Presses the browser's own Back, as the button of a phone does: the page hears of no touch, and the browser passes over
 * entries that were added without one. `page.goBack()` passes over none.
 */
export async function pressBack(page: Page): Promise<void> {
  const browser = await page.context().newCDPSession(page)
  const key = {
    key: 'BrowserBack',
    code: 'BrowserBack',
    windowsVirtualKeyCode: 166,
    nativeVirtualKeyCode: 166,
  }
  await browser.send('Input.dispatchKeyEvent', { type: 'rawKeyDown', ...key })
  await browser.send('Input.dispatchKeyEvent', { type: 'keyUp', ...key })
  await browser.detach()
}
