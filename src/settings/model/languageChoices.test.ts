/*
 * Checks the language choices built from the English messages, both their count and the order of
 * the first few.
 */
import { expect, test } from 'vitest'
import { english } from '../../l10n/model/messages.ts'
import { languageChoices } from './languageChoices.ts'

test('the system comes first, then every language by its name here and its own name', () => {
  const choices = languageChoices(english)
  // The 23 languages of the table plus the system choice.
  expect(choices).toHaveLength(24)
  expect(choices[0]).toEqual({ code: null, label: 'System default' })
  // English has the same name twice, so its label is not doubled.
  expect(choices.slice(1, 5).map(({ label }) => label)).toEqual([
    'Czech / Čeština',
    'Danish / Dansk',
    'Dutch / Nederlands',
    'English',
  ])
})
