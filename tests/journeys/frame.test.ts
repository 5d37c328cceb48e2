import { expect, test } from 'vitest'
import { App } from '../app.ts'

test('a window shows the app, and recovers by itself when the core was killed and started again', async () => {
  const app = await App.start()
  const page = await app.open()
  await page.getByText('Your library is empty').waitFor()

  await app.stop('SIGKILL')
  await page.getByText('Reconnecting').waitFor()
  await app.startCore()
  await page.getByText('Reconnecting').waitFor({ state: 'detached' })
  await page.reload()
  await page.getByText('Your library is empty').waitFor()
})

test('a second start on the same data leads to the running core', async () => {
  const app = await App.start()
  const first = new URL(await app.startCore())
  const second = new URL(await app.startCore())
  expect(second.origin).toBe(first.origin)
  expect(second.pathname).not.toBe(first.pathname)
})
