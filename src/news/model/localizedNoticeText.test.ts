/*
 * Walks the fallback from full tag to language, English, any text and at last '', passing over an
 * empty 'pt-BR' text.
 */
import { expect, test } from 'vitest'
import { localizedNoticeText } from './localizedNoticeText.ts'

test.each([
  ['pt-BR', { en: 'Hello', pt: 'Olá', 'pt-BR': 'Oi' }, 'Oi'],
  ['pt-BR', { en: 'Hello', pt: 'Olá', 'pt-BR': '' }, 'Olá'],
  ['de', { en: 'Hello', pt: 'Olá' }, 'Hello'],
  ['de', { fr: 'Salut' }, 'Salut'],
  ['de', {}, ''],
])('in %s, of %j', (tag, translations, text) => {
  expect(localizedNoticeText(translations, tag)).toBe(text)
})
