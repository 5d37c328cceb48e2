/*
 * Checks which locale `pickAppLocale` settles on, from the system's list or from a stored choice.
 */
import { expect, test } from 'vitest'
import { pickAppLocale } from './pickAppLocale.ts'

// Only the first two usable tags count: es-419 refines es-ES, but pt-BR in third place is not
// reached.
test.each([
  [[], 'en'],
  [['C', 'xx', 'no'], 'en'],
  [['es-MX'], 'es'],
  [['es-419'], 'es_419'],
  [['pt-BR'], 'pt_BR'],
  [['pt-AO'], 'pt'],
  [['zh-Hans-CN'], 'zh_Hans'],
  [['zh-TW'], 'zh'],
  [['in-ID'], 'id'],
  [['xx', 'de-AT', 'en-US'], 'de'],
  [['fr-CA', 'en-US'], 'fr'],
  [['es-ES', 'es-419'], 'es_419'],
  [['es', 'es-419'], 'es'],
  [['pt-PT', 'pt-AO', 'pt-BR'], 'pt'],
])('the system asks for %j: %s', (systemLocales, locale) => {
  expect(pickAppLocale(undefined, systemLocales)).toBe(locale)
})

// An unknown choice such as "eo" gives English, not the system's French.
test.each([
  ['de', 'de'],
  ['pt_BR', 'pt_BR'],
  ['zh_Hans', 'zh_Hans'],
  ['in', 'id'],
  ['eo', 'en'],
])('the musician chose %s: %s, whatever the system says', (chosen, locale) => {
  expect(pickAppLocale(chosen, ['fr'])).toBe(locale)
})
