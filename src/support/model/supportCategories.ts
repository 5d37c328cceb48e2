import type { Messages } from '../../l10n/model/messages.ts'

/** What a report can be about, in the order in which it is offered. */
export const supportCategories = {
  crash: (t) => t('Crash / freeze'),
  sync: (t) => t('Sync / cloud'),
  data: (t) => t('Data loss / library'),
  chordpro: () => 'ChordPro',
  chords: (t) => t('Chords'),
  other: (t) => t('Other'),
} satisfies Readonly<Record<string, (t: Messages) => string>>

export type SupportCategory = keyof typeof supportCategories
