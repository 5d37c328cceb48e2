import type { Preference } from './preference.ts'

type Preferences = Readonly<Record<string, Preference<unknown>>>

const declared: Record<string, Preference<unknown>> = {}
const namesOfDevice = new Set<string>()
const lastingNames = new Set<string>()

/** The preferences of every feature. They are complete once `app/model/features.ts` is loaded. */
export const declaredPreferences: Preferences = declared

/**
 * What a feature lets the musician set. Backups carry it and a reset clears it. Beside the call the feature adds the
 * names to `UiPreferences`, so that they are known everywhere.
 */
export function definePreferences<Declared extends Preferences>(preferences: Declared): Declared {
  Object.assign(declared, preferences)
  return preferences
}

/** What belongs to this device: no backup carries it, and it goes only when everything is set back. */
export function defineDevicePreferences<Declared extends Preferences>(preferences: Declared): Declared {
  for (const name of Object.keys(preferences)) namesOfDevice.add(name)
  return definePreferences(preferences)
}

/** What a musician has made or arranged for good. Backups carry it, and one that lacks it changes nothing of it. */
export function defineLastingPreferences<Declared extends Preferences>(preferences: Declared): Declared {
  for (const name of Object.keys(preferences)) lastingNames.add(name)
  return definePreferences(preferences)
}

export const isLastingPreference = (name: string): boolean => lastingNames.has(name)

export const isPreferenceOfDevice = (name: string): boolean => namesOfDevice.has(name)
