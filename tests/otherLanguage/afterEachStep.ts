import type { Locator, Page } from 'playwright-core'

type Step = 'click' | 'tap' | 'fill' | 'press' | 'check' | 'waitFor' | 'dblclick'

/** From now on, whatever a journey does on any page in one of these ways, `look` follows it. */
export function afterEachStep(page: Page, steps: readonly Step[], look: (seen: Page) => Promise<void>): void {
  const locators = Object.getPrototypeOf(page.locator('body')) as Record<
    string,
    (...all: unknown[]) => Promise<unknown>
  >
  for (const step of steps) {
    const take = locators[step]!
    locators[step] = async function (this: Locator, ...all) {
      const result = await take.apply(this, all)
      // A page that closes or goes on meanwhile is looked at after the next step.
      await look(this.page()).catch(() => {})
      return result
    }
  }
}
