import { mkdtemp, rm } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { type Browser, type BrowserContext, chromium, type Page } from 'playwright-core'
import { build, type PreviewServer, preview } from 'vite'
import { afterAll, beforeAll, expect, onTestFinished, test } from 'vitest'

let folder: string
let server: PreviewServer
let browser: Browser

beforeAll(async () => {
  folder = await mkdtemp(join(tmpdir(), 'versaloom-gallery-'))
  const gallery = {
    root: import.meta.dirname,
    logLevel: 'error',
    build: { outDir: folder, emptyOutDir: true },
  } as const
  await build(gallery)
  server = await preview({ ...gallery, preview: { port: 0, strictPort: false } })
  browser = await chromium.launch({ executablePath: '/usr/bin/chromium' })
})

afterAll(async () => {
  await browser?.close()
  await server?.close()
  await rm(folder, { recursive: true, force: true })
})

async function open(section: string): Promise<{ page: Page; context: BrowserContext }> {
  const context = await browser.newContext({ viewport: { width: 600, height: 900 }, hasTouch: true })
  onTestFinished(() => context.close())
  const page = await context.newPage()
  await page.goto(`${server.resolvedUrls!.local[0]}?section=${section}`)
  return { page, context }
}

/** A finger on the glass, as the browser gets it from the machine. */
async function finger({ page, context }: { page: Page; context: BrowserContext }) {
  const machine = await context.newCDPSession(page)
  let at = { x: 0, y: 0 }
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd' | 'touchCancel') =>
    machine.send('Input.dispatchTouchEvent', { type, touchPoints: /Start|Move/.test(type) ? [at] : [] })
  const centre = async (text: string) => {
    const box = (await page.getByText(text, { exact: true }).boundingBox())!
    return { x: box.x + box.width / 2, y: box.y + box.height / 2 }
  }
  return {
    async press(text: string) {
      at = await centre(text)
      await touch('touchStart')
    },
    async moveTo(text: string) {
      const [start, end] = [at, await centre(text)]
      for (const part of [0.2, 0.4, 0.6, 0.8, 1]) {
        at = { x: start.x + (end.x - start.x) * part, y: start.y + (end.y - start.y) * part }
        await touch('touchMove')
      }
    },
    lift: () => touch('touchEnd'),
    interrupt: () => touch('touchCancel'),
  }
}

const order = (page: Page) => page.locator('main button').allInnerTexts()

test('a finger that rests on a song carries it to another setlist, or out of all', async () => {
  const gallery = await open('Dragging')
  const hand = await finger(gallery)
  const picked = gallery.page.locator('[data-dragged]')

  await hand.press('Song 2')
  await picked.waitFor()
  await hand.moveTo('Encore 2')
  await hand.lift()
  await picked.waitFor({ state: 'detached' })
  expect((await order(gallery.page)).slice(-3)).toEqual(['Encore 1', 'Song 2', 'Encore 2'])

  for (const end of ['interrupt', 'lift'] as const) {
    expect(await order(gallery.page)).toContain('Song 3')
    await hand.press('Song 3')
    await picked.waitFor()
    await hand.moveTo('Dragging')
    await hand[end]()
    await picked.waitFor({ state: 'detached' })
  }
  expect(await order(gallery.page)).not.toContain('Song 3')
})

test('the keyboard carries a song as well', async () => {
  const { page } = await open('Dragging')
  await page.getByRole('button', { name: 'Song 3' }).focus()
  for (const key of ['Alt+ArrowUp', 'ArrowUp', 'Enter']) await page.keyboard.press(key)
  expect((await order(page)).slice(0, 3)).toEqual(['Song 3', 'Song 1', 'Song 2'])
})

test('an entry is reported once, by Enter, by leaving the field or by Escape', async () => {
  const { page } = await open('Fields')
  const duration = page.getByLabel('Duration')
  const reported = page.getByTestId('durations')
  await duration.fill('3')
  await duration.press('Enter')
  await page.getByRole('heading', { name: 'Fields' }).click()
  expect(await reported.innerText()).toBe('300000 180000')
  await duration.fill('90')
  await duration.press('Escape')
  expect(await reported.innerText()).toBe('300000 180000 90000')
})

test('a long list keeps its place while songs come in above, and when it is left', async () => {
  const { page } = await open('LongList')
  const list = page.getByRole('list', { name: 'Songs' })
  await page.getByRole('button', { name: 'Song 1', exact: true }).focus()
  for (let press = 0; press < 12; press++) await page.keyboard.press('PageDown')
  const row = list.locator('[data-index]').filter({ has: page.locator(':focus') })
  const title = (await row.getByRole('button').first().innerText()).split('\n')[0]!
  const before = (await page.getByText(title, { exact: true }).boundingBox())!.y

  await page.getByText('Insert above').click()
  await page.getByText('Leave and return').click()
  await page.getByText('Leave and return').click()
  await expect.poll(async () => (await page.getByText(title, { exact: true }).boundingBox())?.y).toBe(before)
})
