/*
 * Offers the followed log categories as a signal, and the calls that change them. The log's own
 * settings stay the source: the signal is a copy, taken anew after each change.
 */
import { type ReadonlySignal, signal } from '@preact/signals-core'
import type { PreferencesStore } from '../../platform/preferencesStore.ts'
import type { LogCategory } from '../model/logCategories.ts'
import type { Log } from './log.ts'
import { setAllLogCategories, setLogCategoryEnabled } from './logSettings.ts'

/** Which areas the advanced log follows. */
export function createLogAreas({ store, log }: { readonly store: PreferencesStore; readonly log: Log }) {
  const enabled = () => [...log.logSettings().enabledAdvancedCategories]
  const followed = signal<readonly LogCategory[]>(enabled())
  // The log has its new settings by the time the promise arrives here, so the signal changes at
  // once, before the storing is done and even if it fails.
  const change = async (stored: Promise<void>): Promise<void> => {
    followed.value = enabled()
    await stored
  }
  return {
    followed: followed as ReadonlySignal<readonly LogCategory[]>,
    follow: (area: LogCategory, isFollowed: boolean) =>
      change(setLogCategoryEnabled(store, log, area, isFollowed)),
    followAll: (all: boolean) => change(setAllLogCategories(store, log, all)),
  }
}
