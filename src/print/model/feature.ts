/*
 * Declares, as it is loaded, a cache folder for printed files, a log category for the export and
 * one true-or-false preference.
 */
import { defineFolder } from '../../db/model/localData.ts'
import { defineLogCategory } from '../../log/model/logCategories.ts'
import { definePreferences } from '../../state/model/definePreferences.ts'
import { type PreferenceValues, truth } from '../../state/model/preference.ts'

defineFolder('support', 'printed', 'cache')
defineLogCategory('pdfExport', 'pdf_export', 'help_pdf')

const preferences = definePreferences({
  printVisibilityCollapsed: truth('print_visibility_collapsed', false, { sameWithin: 0 }),
})

/**
 * Derives the type from the definition above, so the two cannot drift apart.
 */
declare module '../../state/model/uiPreferences.ts' {
  interface UiPreferences extends PreferenceValues<typeof preferences> {}
}
