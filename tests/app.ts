import type { ChildProcess } from 'node:child_process'
import { once } from 'node:events'
import { mkdtemp, rm } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import type { Browser, BrowserContext, Page } from 'playwright-core'
import { afterAll, onTestFailed, onTestFinished } from 'vitest'
import { knowTheApp } from './fixtures/knowTheApp.ts'
import { launchBrowser } from './launchBrowser.ts'
import { lookInLanguages } from './otherLanguage/lookInLanguages.ts'
import { chooseLanguage, otherLanguage, otherLanguages, watchScreens } from './otherLanguage/watchScreens.ts'
import { spawnCore } from './spawnCore.ts'

const sizes = {
  phone: { width: 360, height: 740, touch: true },
  tablet: { width: 820, height: 1180, touch: true },
  // Texts that have no room are found where there is little.
  desktop: { width: otherLanguages.length > 0 ? 1180 : 1400, height: 900, touch: false },
}

export interface PageOptions {
  readonly size?: keyof typeof sizes
  readonly dark?: boolean
  /** The one that the browser asks for. */
  readonly language?: string
}

let browser: Promise<Browser> | undefined

afterAll(async () => {
  await (await browser)?.close()
  browser = undefined
})

/** The app as a user has it: a core of its own with its own data, and pages in a real browser. */
export class App {
  readonly home: string
  readonly #isNewcomer: boolean
  readonly pages: Page[] = []
  readonly #cores = new Set<ChildProcess>()

  private constructor(home: string, isNewcomer: boolean) {
    this.home = home
    this.#isNewcomer = isNewcomer
  }

  /** An app without songs; it is closed, and its data removed, when the test ends. A newcomer is shown around. */
  static async start({ isNewcomer = false } = {}): Promise<App> {
    const app = new App(await mkdtemp(join(tmpdir(), 'versaloom-')), isNewcomer)
    onTestFailed(async ({ task }) => {
      const name = task.name.replace(/\W+/g, '-')
      for (const [index, page] of app.pages.entries())
        await page.screenshot({ path: `.work/failed/${name}-${index + 1}.png` }).catch(() => {})
    })
    onTestFinished(async () => {
      for (const page of app.pages) await page.context().close()
      await app.stop('SIGTERM')
      await rm(app.home, { recursive: true, force: true, maxRetries: 3 })
    })
    return app
  }

  /** Starts the core, or finds the running one, and returns the address that it prints. */
  async startCore(environment?: Readonly<Record<string, string>>): Promise<string> {
    if (!this.#isNewcomer) knowTheApp(this.home)
    const { core, address } = spawnCore(this.home, environment)
    this.#cores.add(core)
    core.on('exit', () => this.#cores.delete(core))
    return address
  }

  async stop(signal: NodeJS.Signals): Promise<void> {
    await Promise.all(
      [...this.#cores].map((core) => {
        core.kill(signal)
        return once(core, 'exit')
      }),
    )
  }

  /** Opens a window of the app. */
  async open(options: PageOptions = {}): Promise<Page> {
    const page = await (await this.newContext(options)).newPage()
    this.pages.push(page)
    if (otherLanguage) {
      chooseLanguage(this.home)
      await watchScreens(page)
    }
    if (otherLanguages.length > 0) await lookInLanguages(page, otherLanguages)
    await page.goto(await this.startCore())
    return page
  }

  async newContext({
    size = 'desktop',
    dark = false,
    language = 'en-US',
  }: PageOptions = {}): Promise<BrowserContext> {
    browser ??= launchBrowser()
    const { width, height, touch } = sizes[size]
    const context = await (await browser).newContext({
      viewport: { width, height },
      hasTouch: touch,
      locale: language,
      colorScheme: dark ? 'dark' : 'light',
      reducedMotion: 'reduce',
    })
    context.setDefaultTimeout(otherLanguage ? 25_000 : 60_000)
    return context
  }
}
