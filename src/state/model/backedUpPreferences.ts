import { isLastingPreference, isPreferenceOfDevice } from './definePreferences.ts'
import {
  type PreferenceName,
  preferenceNames,
  preferenceTable,
  type UiPreferences,
  valuesOf,
} from './uiPreferences.ts'

const backedUpPreferenceNames = (): readonly PreferenceName[] =>
  preferenceNames().filter((name) => !isPreferenceOfDevice(name))

/** Every name stands there, with null where there is no value. */
export function uiPreferencesToJson(preferences: UiPreferences) {
  return valuesOf(backedUpPreferenceNames(), (name) => preferences[name])
}

/**
 * What is missing or unreadable takes its default; `report` hears of the latter. What lasts is missing from older
 * backups, and then stays as it is.
 */
export function uiPreferencesFromJson(
  json: Readonly<Record<string, unknown>>,
  report: (name: PreferenceName) => void,
) {
  const names = backedUpPreferenceNames().filter((name) => name in json || !isLastingPreference(name))
  const values = valuesOf(names, (name) => {
    const value = preferenceTable[name].read(json[name])
    if (value === undefined && (json[name] ?? null) !== null) report(name)
    return value ?? preferenceTable[name].fallback
  })
  const followsSong =
    typeof json.chordCapoFollowsSong === 'boolean' ? json.chordCapoFollowsSong : values.chordCapo === 0
  return { ...values, chordCapoFollowsSong: followsSong }
}
