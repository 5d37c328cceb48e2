/*
 * Registers the log categories, folders and preferences of import and export. The calls run when
 * the module is loaded, so it has to be imported for its effects, even where none of its types are
 * needed.
 */
import { defineFolder } from '../../db/model/localData.ts'
import { defineLogCategory } from '../../log/model/logCategories.ts'
import { defineDevicePreferences, definePreferences } from '../../state/model/definePreferences.ts'
import { type PreferenceValues, truth } from '../../state/model/preference.ts'

defineLogCategory('fileImport', 'import_song', 'import_chord')
defineLogCategory('fileExport', 'chordpro_export', 'setlist_bundle')

defineFolder('support', 'exported', 'cache')
defineFolder('support', 'exported_setlists', 'cache')
defineFolder('support', 'waiting_imports', 'content')

const sameWithin = 0

const preferences = definePreferences({
  exportArchivedSongs: truth('export_archived_songs', false, { sameWithin }),
})

const ofDevice = defineDevicePreferences({
  keyPlacementTrailing: truth('export.key_placement_trailing', false, { sameWithin }),
  autoDetectedKeyExport: truth('export.auto_detected_key', false, { sameWithin }),
})

/**
 * Merges with the existing interface. The types derive from the two objects above, so a new
 * preference there needs no edit here.
 */
declare module '../../state/model/uiPreferences.ts' {
  interface UiPreferences extends PreferenceValues<typeof preferences>, PreferenceValues<typeof ofDevice> {}
}
