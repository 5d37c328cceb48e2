/*
 * Lets journeys written in English run in the language that OTHER_LANGUAGE names. watchScreens
 * changes the finders that all pages share, so that they look for the translated names, and has
 * inspectScreen run after each step. What it sees goes line by line into a file per language, with
 * a picture when something new is wrong. chooseLanguage puts the language into the preferences of
 * a home.
 */
import { appendFileSync, existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import type { Page } from 'playwright-core'
import { expect } from 'vitest'
import type { AppLocale } from '../../src/l10n/model/locales.ts'
import { afterEachStep } from './afterEachStep.ts'
import { inspectScreen, type ScreenFault } from './inspectScreen.ts'
import { createOtherNames } from './otherNames.ts'

/** The language in which journeys go through the app, when a developer names one. */
export const otherLanguage = process.env.OTHER_LANGUAGE as AppLocale | undefined

/** Those into which every new screen of an English journey turns. */
export const otherLanguages = (process.env.OTHER_LANGUAGES?.split(',') ?? []) as readonly AppLocale[]

export function chooseLanguage(home: string): void {
  const file = join(home, 'support/preferences.json')
  const before = existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')) : {}
  mkdirSync(join(home, 'support'), { recursive: true })
  // What was in the file comes last and wins, so a journey that sets its own locale keeps it.
  // Without a language, JSON leaves the undefined locale out.
  writeFileSync(file, JSON.stringify({ locale: otherLanguage, ...before }))
}

const steps = ['click', 'tap', 'fill', 'press', 'check', 'waitFor', 'dblclick'] as const
let isWatching = false

/** From now on journeys find things by what they are called in that language, and each screen on the way is looked at. */
export async function watchScreens(page: Page): Promise<void> {
  // The finders are changed for the whole process, so this may happen only once. A second time
  // would translate names that are translated already.
  if (isWatching || !otherLanguage) return
  // Set before the first await, or two pages opened together would both get past the check.
  isWatching = true
  const { otherName } = await createOtherNames(otherLanguage)
  const folder = `.work/texts/${otherLanguage}`
  mkdirSync(folder, { recursive: true })

  const anyLocator = page.locator('body')
  // A page hands its finders on to its main frame, so the prototypes of locator and frame cover
  // pages too.
  for (const prototype of [anyLocator, page.mainFrame()].map(Object.getPrototypeOf)) {
    for (const finder of ['getByText', 'getByLabel', 'getByPlaceholder', 'getByTitle'] as const) {
      const find = prototype[finder]
      // A function and not an arrow, because `this` has to be the locator or frame that was asked.
      prototype[finder] = function (text: string | RegExp, options?: { exact?: boolean }) {
        return find.call(this, otherName(text, options?.exact), options)
      }
    }
    const findRole = prototype.getByRole
    prototype.getByRole = function (role: string, options?: { name?: string | RegExp; exact?: boolean }) {
      const name = options?.name
      return findRole.call(this, role, name ? { ...options, name: otherName(name, options.exact) } : options)
    }
  }

  const told = new Set<string>()
  let pictures = 0
  const look = async (seen: Page) => {
    const width = seen.viewportSize()?.width ?? 0
    // The width belongs to it: the same fault in a window of another size is told again.
    const idOf = ({ kind, text, by }: ScreenFault) => `${width} ${kind} ${text} ${by}`
    let screen = await seen.evaluate(inspectScreen)
    let news = screen.faults.filter((fault) => !told.has(idOf(fault)))
    if (news.length > 0) {
      // What still moves is in order a moment later.
      await seen.waitForTimeout(400)
      // The second look replaces the first entirely, so faults that were gone after 400 ms are
      // never recorded.
      screen = await seen.evaluate(inspectScreen)
      news = screen.faults.filter((fault) => !told.has(idOf(fault)))
    }
    for (const fault of news) told.add(idOf(fault))
    const { currentTestName: journey } = expect.getState()
    // Several processes may write into this folder, and the process id keeps their pictures apart.
    const picture = news.length > 0 ? `${folder}/${process.pid}-${++pictures}.png` : undefined
    if (picture) await seen.screenshot({ path: picture })
    // A line is written even without faults, because the texts and heights are needed as well.
    // `faults` has to follow the spread, to replace all faults by the new ones.
    appendFileSync(
      `${folder}/screens.jsonl`,
      `${JSON.stringify({ journey, width, picture, ...screen, faults: news })}\n`,
    )
  }
  afterEachStep(page, steps, look)
}
