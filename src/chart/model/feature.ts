/*
 * Defines four on/off preferences for a chart and adds their value types to the shared
 * `UiPreferences`, so that code reading that interface sees them typed.
 */
import { definePreferences } from '../../state/model/definePreferences.ts'
import { type PreferenceValues, truth } from '../../state/model/preference.ts'

const sameWithin = 0
const synced = true

/**
 * Only the one for hash comments goes without `sameWithin`.
 */
const preferences = definePreferences({
  showHashComments: truth('show_hash_comments_render_pdf', false, { synced }),
  showVerseLabel: truth('show_verse_label', false, { sameWithin, synced }),
  numberSectionLabels: truth('number_section_labels', false, { sameWithin, synced }),
  /** The spacing of the song follows the empty lines of its text. */
  sourceDrivenSpacing: truth('source_driven_spacing', true, { sameWithin, synced }),
})

declare module '../../state/model/uiPreferences.ts' {
  interface UiPreferences extends PreferenceValues<typeof preferences> {}
}
