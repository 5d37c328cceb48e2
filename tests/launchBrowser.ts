import { type Browser, chromium } from 'playwright-core'

/** The browser that the script before this found, else the one where Debian puts it. */
export const executablePath = process.env.CHROMIUM ?? '/usr/bin/chromium'

export const launchBrowser = (args: string[] = []): Promise<Browser> =>
  chromium.launch({ executablePath, args })
