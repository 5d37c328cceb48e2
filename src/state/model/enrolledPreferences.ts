import {
  type PreferenceChange,
  type PreferenceName,
  preferenceNames,
  preferenceTable,
  type UiPreferences,
} from './uiPreferences.ts'

/** The preferences that follow a signed-in musician to other devices, each as one row of `user_settings`. */
export const enrolledPreferences = (): ReadonlyMap<string, PreferenceName> =>
  new Map(
    preferenceNames()
      .filter((name) => preferenceTable[name].rules.synced)
      .map((name) => [preferenceTable[name].key, name]),
  )

export interface PulledSetting {
  readonly key: string
  readonly value: string | null
}

/** What the rows of another device change here. A text that names no choice of this build changes nothing. */
export function changeOfPulledSettings(
  current: UiPreferences,
  rows: readonly PulledSetting[],
): PreferenceChange {
  const enrolled = enrolledPreferences()
  const changes = rows.flatMap(({ key, value }) => {
    const name = enrolled.get(key)
    if (!name || value === null) return []
    const next = typeof current[name] === 'boolean' ? value === 'true' : preferenceTable[name].read(value)
    return next === undefined || next === current[name] ? [] : [[name, next]]
  })
  return Object.fromEntries(changes)
}
