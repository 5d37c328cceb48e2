/*
 * Checks the catalogue itself, then each translation for faults and for missing texts, and at last
 * the checker, with Russian samples that are wrong on purpose.
 */
import { expect, test } from 'vitest'
import { locales } from '../../src/l10n/model/locales.ts'
import { loadTranslations } from '../../src/l10n/model/messages.ts'
import { missingTexts } from './missingTexts.ts'
import { keysByText, translationFaults } from './translationFaults.ts'

test('the catalogue holds each text once, and shared texts only with their roles', () => {
  // A text with a single key passes. Among several, 'Reset' beside 'Reset|tuner' fails because one
  // has no role, and 'Reset|tuner' twice fails because the set is smaller than the list.
  const confused = [...keysByText].filter(
    ([text, shared]) => shared.length > 1 && (shared.includes(text) || new Set(shared).size < shared.length),
  )
  expect(confused).toEqual([])
})

/**
 * English is left out, since its texts are the keys themselves.
 */
const translated = locales.filter((locale) => locale !== 'en')

test.each(translated)('the texts in %s are sound', async (locale) => {
  expect(translationFaults(locale, await loadTranslations(locale))).toEqual([])
})

test.each(translated)('a musician who chose %s reads no English', async (locale) => {
  expect(await missingTexts(locale)).toEqual([])
})

test('the check finds what a translator may get wrong', () => {
  const faults = translationFaults('ru', {
    'Could not read file: {error}': 'Не удалось прочитать файл',
    '{count} chords': { one: '1 аккорд', few: '{count} аккорда', other: '{count} аккорда' },
    'Dark them': 'Тёмная тема',
    'Workflow status: {status}': { red: 'красный', other: 'нет' },
    ' - offline': '- не в сети',
    Apply: '"Применить"',
  })
  // The order counts: faults follow the entries, and within an entry placeholders come before
  // forms and forms before edges. 21 is reported because Russian puts it under 'one', whose fixed
  // "1 аккорд" does not contain 21.
  expect(faults).toEqual([
    'Could not read file: {error}: other placeholders in "Не удалось прочитать файл"',
    '{count} chords: no form "many"',
    '{count} chords: 21 reads "1 аккорд"',
    'Dark them: not in the catalogue',
    'Workflow status: {status}: no form "yellow"',
    'Workflow status: {status}: no form "green"',
    ' - offline: other spaces or lines in "- не в сети"',
    'Apply: straight quotation marks in ""Применить""',
  ])
})
