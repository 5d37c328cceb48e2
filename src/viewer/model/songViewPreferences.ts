import type { UiPreferences } from '../../state/model/uiPreferences.ts'

/** What a musician has set for all songs on the screen. */
export type SongViewPreferences = Pick<
  UiPreferences,
  'sourceDrivenSpacing' | 'showVerseLabel' | 'numberSectionLabels' | 'chordNotation'
>
