/*
 * Sums up the screens.jsonl files that the journeys left for one language. Texts are led back to
 * their keys, so that the same thing can be compared across languages whatever it is called there.
 * The English looks serve as the measure for how high a control usually is. If a language has no
 * file yet, the report is empty.
 */
import { existsSync, readFileSync } from 'node:fs'
import { type AppLocale, languageTag, tryingLocale } from '../../src/l10n/model/locales.ts'
import type { SeenScreen } from './inspectScreen.ts'
import { createOtherNames } from './otherNames.ts'

interface Look extends SeenScreen {
  readonly journey: string
  readonly width: number
  readonly picture?: string
}

/** What journeys in a language found wrong, each with the picture that shows it, and which texts they have seen. */
export async function reportScreens(locale: AppLocale) {
  // Leaves out screens on which the journey itself had chosen another language.
  const looks = readLooks(locale).filter(({ language }) => language === languageTag(locale))
  const english = readLooks('en')
  const { keyOf } = await createOtherNames(locale)
  const { keyOf: englishKeyOf } = await createOtherNames('en')

  // The description is the key, so a fault seen on many screens is told once, with its last
  // picture.
  const faults = new Map<string, string>()
  const seen = new Set<string>()
  const untranslated = new Map<string, string>()
  const heights = readHeights(english, englishKeyOf)
  for (const { width, picture = '', journey, ...look } of looks) {
    for (const { kind, text, by } of look.faults) {
      const key = keyOf(text)
      // Texts without a key, such as song titles, aren't the app's own and are passed over.
      if (key) faults.set(`${width} px, ${kind}: ${text.slice(0, 70)} (${by.slice(0, 60)})`, picture)
    }
    for (const [text, height] of Object.entries(look.heights)) {
      const key = keyOf(text)
      const usual = key && heights.get(`${width} ${key}`)
      // A control of usually 40 pixels is told from above 52 on, which mostly means that its text
      // broke into a second line.
      if (usual && height > 1.3 * usual)
        faults.set(`${width} px, grown from ${usual} to ${height}: ${text}`, journey)
    }
    for (const text of look.texts) {
      // A key without a translation has its English wording as its own, so such a text counts as
      // seen and not as untranslated.
      const key = keyOf(text)
      if (key) seen.add(key)
      else if (englishKeyOf(text) || (locale === tryingLocale && isEnglish(text)))
        untranslated.set(text, journey)
    }
  }
  return { screens: looks.length, faults, untranslated, seen }
}

/** A sentence or a name of the app that no text of the catalogue explains. */
const isEnglish = (text: string): boolean => /^[A-Z][a-z]+( [a-z]+)*[.…]?$/.test(text)

function readHeights(looks: readonly Look[], keyOf: (text: string) => string | undefined) {
  const heights = new Map<string, number>()
  for (const { width, heights: found } of looks)
    for (const [text, height] of Object.entries(found)) {
      const key = keyOf(text)
      // Keeps the greatest height for each width and key, so a control that is higher on some
      // English screen raises the measure.
      if (key) heights.set(`${width} ${key}`, Math.max(height, heights.get(`${width} ${key}`) ?? 0))
    }
  return heights
}

function readLooks(locale: AppLocale): readonly Look[] {
  const file = `.work/texts/${locale}/screens.jsonl`
  if (!existsSync(file)) return []
  return readFileSync(file, 'utf8')
    .trim()
    .split('\n')
    .map((line) => JSON.parse(line))
}
