import { spawnSync } from 'node:child_process'
import { rmSync } from 'node:fs'
import type { AppLocale } from '../src/l10n/model/locales.ts'
import { reportScreens } from '../tests/otherLanguage/report.ts'
import { buildPage, node } from './setUp.mjs'

/**
 * Says what has no room on the screens of a language, or is still English. `en_XA` is English, half as long again. With
 * one language, journeys find their way by its words; with several, they go in English, and each new screen turns into all
 * of them.
 */
export async function walkInLanguages(
  locales: readonly AppLocale[],
  journeys: readonly string[],
): Promise<void> {
  const fault = buildPage()
  if (fault) throw new Error(fault)
  for (const locale of locales) rmSync(`.work/texts/${locale}`, { recursive: true, force: true })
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
      env: {
        ...process.env,
        [locales.length === 1 ? 'OTHER_LANGUAGE' : 'OTHER_LANGUAGES']: locales.join(),
      },
      stdio: 'ignore',
    },
  )
  for (const locale of locales) await describeScreens(locale)
}

async function describeScreens(locale: AppLocale): Promise<void> {
  const { screens, faults, untranslated, seen } = await reportScreens(locale)
  console.log(`\n${locale}: ${screens} screens, ${seen.size} texts`)
  for (const [fault, picture] of faults) console.log(`  ${fault}\n      ${picture}`)
  console.log(`\nStill English: ${untranslated.size}`)
  for (const [text, journey] of untranslated) console.log(`  ${text}\n      ${journey}`)
}
