import { declaredPreferences } from './definePreferences.ts'
import type { FeatureFlags } from './featureFlags.ts'
import type { Preference } from './preference.ts'

/**
 * Everything that a musician sets on this device, and what the app remembers for them. Each feature adds its own here,
 * where it calls `definePreferences`.
 */
export interface UiPreferences extends FeatureFlags {}

export type PreferenceName = keyof UiPreferences

/** An absent name leaves its preference; null clears it, where there can be none. */
export type PreferenceChange = { readonly [Name in PreferenceName]?: UiPreferences[Name] }

export const preferenceTable = declaredPreferences as Readonly<Record<PreferenceName, Preference<unknown>>>

export const preferenceNames = (): readonly PreferenceName[] =>
  Object.keys(preferenceTable) as PreferenceName[]

export const defaultUiPreferences = (): UiPreferences =>
  valuesOf(preferenceNames(), (name) => preferenceTable[name].fallback)

/** What really changes, in its proper form. A value of the wrong kind changes nothing. */
export function acceptedChange(current: UiPreferences, change: PreferenceChange): PreferenceChange {
  const accepted: PreferenceChange = Object.fromEntries(
    preferenceNames().flatMap((name) => {
      const { read, rules } = preferenceTable[name]
      const next = read(change[name])
      return next === undefined || isSame(next, current[name], rules.sameWithin) ? [] : [[name, next]]
    }),
  )
  // Whoever sets a capo for the diagrams wants to see that one, not the song's.
  const leavesSong = accepted.chordCapo !== undefined && accepted.chordCapoFollowsSong === undefined
  return leavesSong ? { ...accepted, chordCapoFollowsSong: false } : accepted
}

function isSame(next: unknown, current: unknown, sameWithin: number | undefined): boolean {
  if (sameWithin === undefined) return false
  return next === current || Math.abs(Number(next) - Number(current)) < sameWithin
}

export function valuesOf<Name extends PreferenceName>(
  names: readonly Name[],
  choose: (name: Name) => unknown,
): Pick<UiPreferences, Name> {
  return Object.fromEntries(names.map((name) => [name, choose(name)])) as Pick<UiPreferences, Name>
}
