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

test('however many starts, one core keeps the library, and each address leads to it', async () => {
  const app = await App.start()
  const addresses = await Promise.all([app.startCore(), app.startCore(), app.startCore()])
  addresses.push(await app.startCore())
  expect(new Set(addresses.map((address) => new URL(address).origin)).size).toBe(1)
  expect(new Set(addresses).size).toBe(4)
})

test('a start that comes while the app ends takes its place', async () => {
  const app = await App.start()
  await app.startCore()
  const [, address] = await Promise.all([app.stop('SIGTERM'), app.startCore()])
  expect((await fetch(address)).status).toBe(200)
})
