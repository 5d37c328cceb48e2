import type { Messages } from '../../l10n/model/messages.ts'

/** Who made a song besides its artist, as its text names them. */
export const creditRoles = ['composer', 'lyricist', 'arranger'] as const
export type CreditRole = (typeof creditRoles)[number]

const texts = {
  composer: 'Composer: {name}',
  lyricist: 'Lyricist: {name}',
  arranger: 'Arranger: {name}',
} as const

export const creditText = (t: Messages, role: CreditRole, name: string): string => t(texts[role], { name })
