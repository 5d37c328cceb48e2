/*
 * Checks how a `Messages` function turns an English text into what the screen shows: it builds the
 * key from text and role, picks the wording and its plural form, and fills in the values.
 * `english` and bundles built by hand need no loading, while the cases with `loadLocaleMessages`
 * read the real translations and so depend on their exact words. Each `Messages` remembers what it
 * has said, so a message must go back to the same `t` that made it.
 */
import { expect, test } from 'vitest'
import type { AppLocale } from './locales.ts'
import { createLocaleMessages, english, loadLocaleMessages } from './messages.ts'

test('English needs no data: the text is its own wording', () => {
  expect(english('Dark theme')).toBe('Dark theme')
  expect(english('Reset', 'tuner')).toBe('Reset')
  // The value holds both a replacement pattern of `String.replace` and the name of its own
  // placeholder. It has to come out untouched, neither expanded nor filled a second time.
  expect(english('Could not read file: {error}', { error: '$& {error}' })).toBe(
    'Could not read file: $& {error}',
  )
  // Numbers go in as bare digits, without a separator for thousands.
  expect(english('{count} selected', { count: 1500 })).toBe('1500 selected')
})

// The counts sit where the plural rules part: Polish 12 goes with 5 but 22 with 2, Russian 21 goes
// with 1 but 11 does not, and French and Brazilian Portuguese treat 0 as singular.
test.each<[AppLocale, Record<number, string>]>([
  ['en', { 0: '0 songs', 1: '1 song', 2: '2 songs', 1500: '1500 songs' }],
  ['cs', { 1: '1 píseň', 3: '3 písně', 5: '5 písní' }],
  ['pl', { 1: '1 utwór', 2: '2 utwory', 5: '5 utworów', 12: '12 utworów', 22: '22 utwory' }],
  ['ru', { 1: '1 песня', 11: '11 песен', 21: '21 песня', 22: '22 песни' }],
  ['fr', { 0: '0 morceau', 2: '2 morceaux', 1000000: '1000000 morceaux' }],
  ['ja', { 0: '曲 0 件', 1: '曲 1 件' }],
  ['pt_BR', { 0: '0 música', 2: '2 músicas' }],
  ['zh_Hans', { 2: '2 首歌曲' }],
])('plurals in %s', async (locale, expected) => {
  const t = await loadLocaleMessages(locale)
  for (const [count, text] of Object.entries(expected)) {
    // Object keys are strings, and only a number goes through the plural rules, hence
    // `Number(count)`.
    expect(t('{count} songs', 'layout', { count: Number(count) })).toBe(text)
  }
})

test('a form for exactly 0 or 1 wins in every language', () => {
  // Japanese has the single plural category "other", so `zero` can be reached only by comparing
  // the count itself, before the rules are asked.
  const japanese = createLocaleMessages('ja', {
    '{count} songs will be affected': { zero: '該当する曲はありません', other: '{count}曲に適用されます' },
  })
  expect(japanese('{count} songs will be affected', { count: 0 })).toBe('該当する曲はありません')
  expect(english('{count} songs will be affected', { count: 0 })).toBe('No songs match')
})

test('the last placeholder decides where no {count} stands, and a word can decide too', () => {
  // `total` decides, being last: 1 gives "device", although `upToDate` is 0.
  expect(english('{upToDate} of {total} devices up to date', { upToDate: 0, total: 1 })).toBe(
    '0 of 1 device up to date',
  )
  expect(english('Workflow status: {status}', { status: 'red' })).toBe('Workflow status: red')
  // "blue" has no form of its own, so `other` answers.
  expect(english('Workflow status: {status}', { status: 'blue' })).toBe('Workflow status: none')
})

// The variant's texts are laid over those of "pt", so a key that "pt_BR" lacks keeps the wording
// of its language.
test('a variant says what its parent says, and English fills the gaps by its own rules', async () => {
  const brazilian = await loadLocaleMessages('pt_BR')
  expect(brazilian('{count} files', { count: 2 })).toBe('2 arquivos')
  expect(brazilian('{count} chords', { count: 2 })).toBe('2 acordes')

  // With no translations the wording is English, and the plural rules must be English too. Russian
  // rules put 21 in the category "one", which would give "21 song".
  const russian = createLocaleMessages('ru', {})
  expect(russian('{count} songs', 'layout', { count: 21 })).toBe('21 songs')
})

test('a log reads what was said in English, with its numbers and without its names', async () => {
  const t = await loadLocaleMessages('de')
  const message = t('{title} deleted', { title: 'Amber Road' })
  expect(message).toContain('Amber Road')
  // The title is a string, so its placeholder stays open; a number would be filled in.
  expect(t.withoutNames(message)).toBe('{title} deleted')
  const counted = t('{count} songs', 'layout', { count: 3 })
  // Two known texts are found inside one longer message and told in the order in which they stand
  // there. What lies between and after them, here the line break and the name in brackets, is
  // dropped.
  expect(t.withoutNames(`${counted}\n${t('Dark theme')} (Amber Road)`)).toBe('3 songs Dark theme')
  // A message in which no known text is found gives a fixed notice instead of its own words.
  expect(t.withoutNames('Amber Road')).not.toContain('Amber')
})

test('the compiler refuses what the catalogue does not hold', () => {
  // @ts-expect-error: no such text
  english('Dark them')
  // @ts-expect-error: several messages share this text, so it needs its role
  english('Reset')
  // @ts-expect-error: no such role
  english('Reset', 'tuning')
  // @ts-expect-error: the value is missing
  english('Could not read file: {error}')
  // @ts-expect-error: no such placeholder
  english('Could not read file: {error}', { reason: '' })
  // @ts-expect-error: a count is a number
  expect(english('{count} chords', { count: '1' })).toBe('1 chords')
})

// Only the English word is given, without a role, so the first key with that text answers. "Ctrl"
// has no translation and comes back as it is.
test('a text in English can name controls as the screen does', async () => {
  const t = await loadLocaleMessages('de')
  expect([t.nameOfControl('Setlists'), t.nameOfControl('Tags'), t.nameOfControl('Ctrl')]).toEqual([
    t('Setlists', 'general'),
    t('Tags', 'filter'),
    'Ctrl',
  ])
})
