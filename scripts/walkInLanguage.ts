// Lets journeys go through the app in a language and says what has no room there, or is still English.
// npm run texts -- walk fi tests/journeys/setlists.test.ts   (en_XA: English, half as long again)
import { spawnSync } from 'node:child_process'
import { rmSync } from 'node:fs'
import { type AppLocale, locales, tryingLocale } from '../src/l10n/model/locales.ts'
import { reportScreens } from '../tests/otherLanguage/report.ts'
import { buildPage, node } from './setUp.mjs'

export async function walkInLanguage(locale: AppLocale, journeys: readonly string[]): Promise<void> {
  const fault = buildPage()
  if (fault) throw new Error(fault)
  rmSync(`.work/texts/${locale}`, { recursive: true, force: true })
  // Where a journey compares what it reads with English words it ends early: what it saw until then counts.
  spawnSync(
    node,
    [
      'node_modules/vitest/vitest.mjs',
      'run',
      '--project',
      'journeys',
      '--expect.poll.timeout=8000',
      ...journeys,
    ],
    {
      env: { ...process.env, OTHER_LANGUAGE: locale },
      stdio: 'ignore',
    },
  )
  const { screens, faults, untranslated, seen } = await reportScreens(locale)
  console.log(`${screens} screens, ${seen.size} texts`)
  for (const [fault, picture] of faults) console.log(`  ${fault}\n      ${picture}`)
  console.log(`\nStill English: ${untranslated.size}`)
  for (const [text, journey] of untranslated) console.log(`  ${text}\n      ${journey}`)
}

export const isWalkable = (name: string | undefined): name is AppLocale =>
  name === tryingLocale || locales.some((locale) => locale === name)
