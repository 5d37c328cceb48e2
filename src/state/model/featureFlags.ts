import { defineLastingPreferences } from './definePreferences.ts'
import { type PreferenceValues, type StoredValues, truth } from './preference.ts'

/**
 * Whole features that a musician can hide. Nothing is deleted and sync goes on. The order is that of
 * the page where they are switched.
 */
const flags = defineLastingPreferences({
  tagsFeatureEnabled: flag('tags', true),
  metronomeFeatureEnabled: flag('metronome', true),
  tunerFeatureEnabled: flag('tuner', true),
  bandsFeatureEnabled: flag('bands', true),
  stickyNotesFeatureEnabled: flag('sticky_notes', true),
  progressionBuilderFeatureEnabled: flag('progression_builder', true),
  flashcardsFeatureEnabled: flag('flashcards', true),
  midiFeatureEnabled: flag('midi', false, usedBefore('midi_control_enabled', 'midi_mappings_json')),
  footswitchFeatureEnabled: flag(
    'footswitch',
    false,
    usedBefore('footswitch_enabled', 'footswitch_mappings_json'),
  ),
  dmxFeatureEnabled: flag('dmx', false),
  oscFeatureEnabled: flag('osc', false),
  workflowStatusFeatureEnabled: flag('workflow_status', false),
})

export type FeatureFlags = PreferenceValues<typeof flags>
export type FeatureFlag = keyof FeatureFlags

function flag(name: string, fallback: boolean, former?: (stored: StoredValues) => true | undefined) {
  return truth(`features.${name}_enabled`, fallback, { sameWithin: 0, former })
}

/** Whoever has mappings from before the feature could be hidden must find them working. */
function usedBefore(enabledKey: string, mappingsKey: string) {
  return (stored: StoredValues) =>
    stored(enabledKey) === true || hasEntries(stored(mappingsKey)) ? true : undefined
}

function hasEntries(json: unknown): boolean {
  try {
    const list: unknown = JSON.parse(String(json))
    return Array.isArray(list) && list.length > 0
  } catch {
    return false
  }
}
