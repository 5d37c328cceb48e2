// npm run texts                  what the translations lack
// npm run texts -- de            what one language lacks, and what is wrong in it
// npm run texts -- unused        what nothing says
// npm run texts -- walk de FILES journeys go through the app in a language and tell what has no room there
// npm run texts -- walk de,fr FILES  the same in several languages at once
import { missingTexts } from '../lint/texts/missingTexts.ts'
import { otherTerms } from '../lint/texts/otherTerms.ts'
import { keys, translationFaults } from '../lint/texts/translationFaults.ts'
import { type AppLocale, locales } from '../src/l10n/model/locales.ts'
import { loadTranslations } from '../src/l10n/model/messages.ts'

const [wanted, ...more] = process.argv.slice(2)
const locale = locales.find((name) => name === wanted)

if (wanted === 'unused') await listUnused()
else if (wanted === 'walk') await walk()
else if (locale) await describe(locale)
else await Promise.all(locales.filter((name) => name !== 'en').map(summarize))

async function summarize(locale: AppLocale): Promise<void> {
  const missing = await missingTexts(locale)
  const faults = translationFaults(locale, await loadTranslations(locale))
  console.log(`${locale.padEnd(8)}${missing.length} of ${keys.length} texts missing, ${faults.length} faults`)
}

async function describe(locale: AppLocale): Promise<void> {
  const translations = await loadTranslations(locale)
  list('Missing', await missingTexts(locale))
  list(
    'Another word than the one in terms.ts',
    (await otherTerms(locale, translations)).map(({ term, key, wording }) => `${term}: ${key} → ${wording}`),
  )
  list('Wrong', translationFaults(locale, translations))
}

async function walk(): Promise<void> {
  const { walkInLanguages } = await import('./walkInLanguages.ts')
  const [names = '', ...journeys] = more
  await walkInLanguages(names.split(',') as AppLocale[], journeys)
}

async function listUnused(): Promise<void> {
  const { findTextUses } = await import('../lint/texts/textUses.ts')
  const uses = findTextUses()
  list(
    'Nothing says',
    [...uses].filter(([, places]) => places.length === 0).map(([key]) => key),
  )
}

function list(title: string, lines: readonly string[]): void {
  console.log(`\n${title}: ${lines.length}`)
  for (const line of lines) console.log(`  ${line.replaceAll('\n', '\\n')}`)
}
