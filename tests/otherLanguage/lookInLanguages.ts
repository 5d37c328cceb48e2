import { appendFileSync, mkdirSync } from 'node:fs'
import type { Page } from 'playwright-core'
import { expect } from 'vitest'
import { type AppLocale, languageTag } from '../../src/l10n/model/locales.ts'
import { afterEachStep } from './afterEachStep.ts'
import { inspectScreen } from './inspectScreen.ts'
import { createOtherNames } from './otherNames.ts'

const steps = ['click', 'tap', 'press', 'check', 'waitFor', 'dblclick'] as const
/** A screen on which fewer texts are new is one that was seen already, with another value. */
const fewestNews = 3
let isLooking = false

/**
 * The journey itself stays English. Each screen that it comes to for the first time turns into all these languages, one
 * after the other, and is looked at in each.
 */
export async function lookInLanguages(page: Page, languages: readonly AppLocale[]): Promise<void> {
  await page.addInitScript(keepSocket)
  if (isLooking) return
  isLooking = true
  const { keyOf } = await createOtherNames('en')
  const seenKeys = new Set<string>()
  const told = new Set<string>()
  let screens = 0

  const inspect = async (seen: Page, locale: AppLocale) => {
    const width = seen.viewportSize()?.width ?? 0
    const screen = await seen.evaluate(inspectScreen)
    const faults = screen.faults.filter(({ kind, text, by }) => {
      const id = `${locale} ${width} ${kind} ${text} ${by}`
      return !told.has(id) && told.add(id)
    })
    const folder = `.work/texts/${locale}`
    mkdirSync(folder, { recursive: true })
    // Of all, for an eye that knows the language.
    const picture = `${folder}/${process.pid}-${screens}.png`
    await seen.screenshot({ path: picture })
    const { currentTestName: journey } = expect.getState()
    const line = JSON.stringify({ journey, width, picture, ...screen, faults })
    appendFileSync(`${folder}/screens.jsonl`, `${line}\n`)
  }

  const look = async (seen: Page) => {
    const { texts, language } = await seen.evaluate(inspectScreen)
    const width = seen.viewportSize()?.width
    const news = texts
      .map(keyOf)
      .filter((key) => key !== undefined)
      .map((key) => `${width} ${key}`)
      .filter((key) => !seenKeys.has(key))
    if (language !== 'en' || news.length < fewestNews) return
    for (const key of news) seenKeys.add(key)
    screens++
    // What still moves has come to rest.
    await seen.waitForTimeout(300)
    await inspect(seen, 'en')
    try {
      for (const locale of languages) {
        await showLanguage(seen, locale)
        await inspect(seen, locale)
      }
    } finally {
      await showLanguage(seen, 'en')
    }
  }

  afterEachStep(page, steps, look)
}

/** Runs in the page before the app does. */
function keepSocket(): void {
  const Native = window.WebSocket
  window.WebSocket = class extends Native {
    constructor(address: string | URL) {
      super(address)
      Object.assign(window, { socketToCore: this })
    }
  }
}

async function showLanguage(page: Page, locale: AppLocale): Promise<void> {
  await page.evaluate((localeCode) => {
    const { socketToCore } = window as unknown as { readonly socketToCore: WebSocket }
    // No call of the app itself has this number.
    const call = { type: 'call', id: 1e9, path: 'preferences.change', args: { 0: { localeCode } } }
    socketToCore.send(JSON.stringify(call))
  }, locale)
  await page.waitForFunction((tag) => document.documentElement.lang === tag, languageTag(locale), {
    timeout: 5000,
  })
  await page.evaluate(() => new Promise((drawn) => requestAnimationFrame(() => setTimeout(drawn, 30))))
}
