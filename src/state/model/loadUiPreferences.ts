import type { StoredValues } from './preference.ts'
import {
  type PreferenceChange,
  type PreferenceName,
  preferenceNames,
  preferenceTable,
  valuesOf,
} from './uiPreferences.ts'

/** Keys of earlier builds, whose values now stand under others. */
export const formerPreferenceKeys = [
  'ui_scale_compact',
  'ui_scale_medium',
  'ui_scale_expanded',
  'chord_grid_scale',
] as const

/** A value of the wrong kind counts as never stored. */
export function loadUiPreferences(stored: StoredValues) {
  const unreadable: PreferenceName[] = []
  const carriedOver: Record<string, unknown> = {}

  const preferences = valuesOf(preferenceNames(), (name) => {
    const { key, read, fallback, rules } = preferenceTable[name]
    const value = read(stored(key))
    if (value !== undefined) return value
    if (stored(key) !== undefined) unreadable.push(name)
    const former = read(rules.former?.(stored))
    if (former !== undefined) carriedOver[name] = former
    return former ?? rules.atFirst ?? fallback
  })
  return { preferences, unreadable, carriedOver: carriedOver as PreferenceChange }
}
