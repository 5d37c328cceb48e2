/*
 * Maps English interface strings on instruments, tunings and tags to Brazilian Portuguese; the
 * import is type-only and leaves nothing at run time.
 */
import type { Translations } from '../../messages.ts'

/**
 * `satisfies` checks the table against Translations but keeps its own key types. The `|full`
 * suffix belongs to the key alone.
 */
export default {
  '–4th': '–4ª',
  '–5th': '–5ª',
  Bouzouki: 'Bouzouki',
  'course {course} octave': 'ordem {course} em oitava',
  'Default instrument|full': 'Instrumento padrão',
  'Instrument and tuning used for newly created songs, and for any song you have not given its own instrument yet. You can still change the instrument and tuning per song in the Format panel.':
    'Instrumento e afinação das músicas novas e das que ainda não têm os seus. Em cada música você pode mudar no painel Formato.',
  Ionian: 'Jônia',
  'No tags defined yet.': 'Nenhuma etiqueta ainda.',
  Plectrum: 'Palheta',
  'Tap a tag to include, tap again to exclude, tap once more to clear.':
    'Toque em uma etiqueta para incluir, de novo para excluir do filtro e mais uma vez para limpar.',
} satisfies Translations
