import type { UiPreferences } from '../../state/model/uiPreferences.ts'

/** What a musician has set for all songs on the screen. */
export const songViewPreferences = [
  'sourceDrivenSpacing',
  'showVerseLabel',
  'numberSectionLabels',
  'chordNotation',
] as const

export type SongViewPreferences = Pick<UiPreferences, (typeof songViewPreferences)[number]>
