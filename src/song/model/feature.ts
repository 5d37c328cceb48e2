/*
 * Registers the log categories, the attachment folder and the preferences of songs as a side
 * effect of being loaded, so it has to be imported before they are used.
 */
import { defineFolder } from '../../db/model/localData.ts'
import { defineLogCategory } from '../../log/model/logCategories.ts'
import { defineDevicePreferences, definePreferences } from '../../state/model/definePreferences.ts'
import { choice, type PreferenceValues, truth } from '../../state/model/preference.ts'
import { chordProDirectiveStyles } from './chordProDirectiveStyle.ts'

defineLogCategory('chordproParser', 'chordpro_parser')
defineLogCategory('songlist', 'song')
defineFolder('support', 'song_attachments', 'content')

const sameWithin = 0
const synced = true

const preferences = definePreferences({
  chordProDirectiveStyle: choice('chordpro_directive_style', chordProDirectiveStyles, 'short', { synced }),
})

/**
 * Kept apart from the preferences above, which are marked as synced; these two belong to the
 * device.
 */
const ofDevice = defineDevicePreferences({
  /** Key, capo, transposition and play time leave the song's text and live in its fields. */
  autoRemoveFieldDirectives: truth('editor.autoremove_field_directives', true, { sameWithin }),
  autoRemoveNoticeSuppressed: truth('editor.autoremove_notice_suppressed', false, { sameWithin }),
})

/**
 * Merges the values of both groups into the shared interface, so a preference added above is typed
 * there without a further edit.
 */
declare module '../../state/model/uiPreferences.ts' {
  interface UiPreferences extends PreferenceValues<typeof preferences>, PreferenceValues<typeof ofDevice> {}
}
