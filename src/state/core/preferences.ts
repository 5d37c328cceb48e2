import { type ReadonlySignal, signal } from '@preact/signals-core'
import { CoreEvent } from '../../bridge/core/event.ts'
import type { Log } from '../../log/core/log.ts'
import type { PreferencesStore, PreferenceValue } from '../../platform/preferencesStore.ts'
import { uiPreferencesFromJson } from '../model/backedUpPreferences.ts'
import { changeOfPulledSettings, type PulledSetting } from '../model/enrolledPreferences.ts'
import { formerPreferenceKeys, loadUiPreferences } from '../model/loadUiPreferences.ts'
import {
  acceptedChange,
  type PreferenceChange,
  type PreferenceName,
  preferenceTable,
  type UiPreferences,
} from '../model/uiPreferences.ts'

interface Needs {
  readonly store: PreferencesStore
  readonly log: Pick<Log, 'logBasic' | 'logEventUngated'>
}

/**
 * What the musician sets on this device, and what the app remembers for them. A change holds at once; its promise
 * tells when it is safe on the disk, or why it is not.
 */
export function createPreferences({ store, log }: Needs) {
  const { preferences, unreadable, carriedOver } = loadUiPreferences(store.get)
  const uiPreferences = signal<UiPreferences>(preferences)
  const preferencesChosen = new CoreEvent<readonly PreferenceName[]>()

  const keep = async (values: PreferenceChange): Promise<readonly PreferenceName[]> => {
    const names = Object.keys(values) as PreferenceName[]
    if (names.length === 0) {
      // Whoever chooses the same again may do so because it could not be stored.
      await store.flush()
      return names
    }
    uiPreferences.value = { ...uiPreferences.peek(), ...values }
    await Promise.all(
      names.map((name) => store.set(preferenceTable[name].key, storedForm(name, values[name]))),
    )
    return names
  }

  const reportUnreadable = (name: PreferenceName) =>
    log.logEventUngated('prefs', 'value unreadable, default taken', undefined, { name })

  unreadable.forEach(reportUnreadable)
  const formerKeys = formerPreferenceKeys.filter((key) => store.get(key) !== undefined)
  Promise.all([keep(carriedOver), ...formerKeys.map((key) => store.set(key, undefined))]).catch((error) =>
    log.logEventUngated('prefs', 'values of an earlier build not carried over', error),
  )
  log.logBasic('prefs', 'loaded', {
    theme: preferences.themeMode,
    locale: preferences.localeCode === null ? 'system' : 'custom',
    autosave_mode: preferences.autosaveMode,
    autosave: preferences.autoSaveSeconds,
  })

  return {
    uiPreferences: uiPreferences as ReadonlySignal<UiPreferences>,

    /** Tells what the musician chose on this device, once it is stored. */
    preferencesChosen,

    /** An absent name leaves its preference; null clears one that may have no value. */
    change: async (change: PreferenceChange): Promise<void> => {
      preferencesChosen.emit(await keep(acceptedChange(uiPreferences.peek(), change)))
    },

    /** Takes over what a backup carries. What is no object changes nothing. */
    restoreUiPreferences: async (json: unknown): Promise<void> => {
      if (typeof json !== 'object' || !json || Array.isArray(json)) return
      await keep(uiPreferencesFromJson(json as Record<string, unknown>, reportUnreadable))
      log.logBasic('restore', 'preferences_restored')
    },

    /** For whoever has removed values from the store: those are as on a new device. */
    readAgain: (): void => {
      uiPreferences.value = loadUiPreferences(store.get).preferences
    },

    /** What the same musician chose on another device, as rows of `user_settings`. Only what arrived changes. */
    applyPulledSettings: async (rows: readonly PulledSetting[]): Promise<void> => {
      await keep(changeOfPulledSettings(uiPreferences.peek(), rows))
    },
  }
}

function storedForm(name: PreferenceName, value: unknown): PreferenceValue | undefined {
  if (value === null) return undefined
  return preferenceTable[name].asJsonText ? JSON.stringify(value) : (value as PreferenceValue)
}
