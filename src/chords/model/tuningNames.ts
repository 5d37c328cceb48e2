import type { Messages } from '../../l10n/model/messages.ts'
import { type ChordTuning, isCustomTuningId } from './chordTunings.ts'

// A "–" before an interval is a dash, not a hyphen.
// biome-ignore format: a list reads best in lines
const phrases = [
  'Chromatic', 'Half Step Down', 'Whole Step Down', 'Baritone', 'Tenor', 'Tenor Standard', 'Irish Tenor', 'Irish',
  'Plectrum', 'Alto', 'Orchestral', 'Solo', 'Octave Mandolin', 'Mandola', 'Cross-Tuning', 'Brazilian', 'Venezuelan',
  'Puerto Rican', 'Arabic', 'Greek Tetrachordo', 'Greek Trichordo', 'Mixolydian', 'Ionian', 'Aeolian', '–4th', '–5th',
  '–M3', '+1 step', 'Prima', 'Sekunda', 'Honchoshi', 'Niagari', 'Sansagari', 'Piano',
] as const

const tuningPhrases = ['Standard', 'Portuguese', 'Turkish'] as const

const phrasesWithValues = [
  'Double Drop {note}',
  'Drop {note}',
  'Open {note}',
  'Double {note}',
  'Standard High {note}',
  'Standard Low {note}',
  '{note} Standard',
  '{note} Tuning',
  'Low {note}',
  'High {note}',
  '{note} Modal',
  '{count}-Course {note}',
  'Mala {count}-string',
  'course {course} octave',
] as const

const patterns = phrasesWithValues.map((phrase) => {
  const source = phrase.replace('{note}', '(?<note>[A-G][#b]?)').replace(/\{(count|course)\}/, '(?<$1>\\d+)')
  return [phrase, new RegExp(`^${source}$`)] as const
})

/** The musician's own tunings are called as she calls them. */
export function localizedTuningName(t: Messages, { id, name }: Pick<ChordTuning, 'id' | 'name'>): string {
  return isCustomTuningId(id) ? name : localizeTuningNameText(t, name)
}

/** For the head of a song. */
export const tuningLine = (t: Messages, tuning: ChordTuning): string =>
  `${t('Tuning')}: ${localizedTuningName(t, tuning)}`

/**
 * The English name of a built-in tuning in the language of the texts, phrase by phrase: in "Open G / Bluegrass
 * (gDGBD)" only "Open G" is translated. The user's own tunings keep their names: don't pass them.
 */
export function localizeTuningNameText(t: Messages, name: string): string {
  const [, title = name, details] = /^(.*?) \((.*)\)$/.exec(name) ?? []
  const localize = (text: string, separator: string) =>
    text
      .split(separator)
      .map((phrase) => localizeTuningPhrase(t, phrase))
      .join(separator)
  const localized = localize(title, ' / ')
  return details === undefined ? localized : `${localized} (${localize(details, ', ')})`
}

function localizeTuningPhrase(t: Messages, phrase: string): string {
  const fixed = phrases.find((known) => known === phrase)
  if (fixed) return t(fixed)
  const tuning = tuningPhrases.find((known) => known === phrase)
  if (tuning) return t(tuning, 'tuning')
  if (phrase === 'Bass') return t('Bass', 'instrument')

  for (const [text, pattern] of patterns) {
    const values = pattern.exec(phrase)?.groups
    if (!values) continue
    const { note = '', count, course } = values
    return t(text, { note, count: Number(count), course: Number(course) })
  }
  return phrase
}
