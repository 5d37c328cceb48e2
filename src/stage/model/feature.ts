/*
 * Loading this module registers four log categories and two groups of preferences, and adds the
 * types of both groups to the shared UiPreferences. The mapping lists are kept as raw rows,
 * whereas the DMX and OSC settings pass through their readers.
 */
import { defineLogCategory } from '../../log/model/logCategories.ts'
import { defineDevicePreferences, defineLastingPreferences } from '../../state/model/definePreferences.ts'
import { jsonOf, type PreferenceValues, texts, truth } from '../../state/model/preference.ts'
import { defaultDmxOutput, readDmxOutput } from './dmxOutput.ts'
import { defaultOscSettings, readOscSettings } from './oscSettings.ts'
import type { StoredRows } from './storedRows.ts'

defineLogCategory('midi', 'midi')
defineLogCategory('osc', 'osc')
defineLogCategory('dmx', 'dmx')
defineLogCategory('controls', 'footswitch', 'keyboard')

/**
 * Checks only that the value is an array. Its entries stay untouched, so a row that a parser such
 * as parseFootswitchBinding turns down is still in the list when it is stored again.
 */
const rows = jsonOf<StoredRows>((value) => (Array.isArray(value) ? value : undefined))

const lasting = defineLastingPreferences({
  footswitchRows: rows('footswitch_mappings_json', []),
  midiRows: rows('midi_mappings_json', []),
  oscRows: rows('osc_mappings_json', []),
  dmxOutput: jsonOf(readDmxOutput)('dmx.settings_json', defaultDmxOutput),
  oscSettings: jsonOf(readOscSettings)('osc.settings_json', defaultOscSettings),
})

const ofDevice = defineDevicePreferences({
  footswitchControlEnabled: truth('footswitch_enabled', false, { sameWithin: 0 }),
  midiControlEnabled: truth('midi_control_enabled', false, { sameWithin: 0 }),
  oscControlEnabled: truth('osc_control_enabled', false, { sameWithin: 0 }),
  /** A device is remembered by its name, as it is called by another number every time. */
  midiInputs: texts('midi_connected_input_names', []),
  midiOutputs: texts('midi_connected_output_names', []),
  oscInputs: texts('osc_connected_inputs', []),
  oscOutputs: texts('osc_connected_outputs', []),
})

/**
 * Merges into the existing interface, so a key added to either object above gets its type without
 * a change here.
 */
declare module '../../state/model/uiPreferences.ts' {
  interface UiPreferences extends PreferenceValues<typeof lasting>, PreferenceValues<typeof ofDevice> {}
}
