/*
 * Carries the log level and the advanced categories between the preferences and the running log.
 * Loading reads both, adds late categories to an older choice and hands the result to the log.
 * Later changes go the other way: first into the log, then into the preferences, so they work at
 * once.
 */
import type { PreferencesStore } from '../../platform/preferencesStore.ts'
import { type LogCategory, logCategories } from '../model/logCategories.ts'
import type { Log } from './log.ts'

const levelKey = 'sync_debug_log_level'
const categoriesKey = 'sync_debug_log_advanced_categories'

// Categories that came after users had chosen theirs: each is switched on once.
const lateCategories = [
  { category: 'media', addedKey: 'sync_debug_log_media_area_added' },
  { category: 'wlanSync', addedKey: 'sync_debug_log_wlan_area_added' },
] as const

export function loadDebugLogSettings(preferences: PreferencesStore, log: Log): void {
  const level = preferences.get(levelKey)
  const stored = preferences.get(categoriesKey)
  const enabled = parseCategories(stored)
  for (const { category, addedKey } of lateCategories) {
    if (preferences.get(addedKey) === true) continue
    // Without a stored choice all categories are on already, and nothing needs saving. A stored
    // `general,midi` becomes `general,midi,media,wlanSync`.
    if (typeof stored === 'string' && !enabled.has(category)) {
      enabled.add(category)
      report(saveAdvancedLogCategories(preferences, enabled), log)
    }
    // Marked even if nothing was added. Otherwise a category that the user switches off later
    // would come back at the next load.
    report(preferences.set(addedKey, true), log)
  }
  log.changeLogSettings({
    currentLogLevel: level === 'basic' || level === 'advanced' ? level : 'none',
    enabledAdvancedCategories: enabled,
  })
}

function parseCategories(stored: unknown): Set<LogCategory> {
  if (typeof stored !== 'string') return new Set(logCategories)
  const names = stored.split(',').map((name) => name.trim())
  return new Set(names.filter((name) => logCategories.includes(name)))
}

function saveAdvancedLogCategories(
  preferences: PreferencesStore,
  categories: ReadonlySet<LogCategory>,
): Promise<void> {
  return preferences.set(categoriesKey, [...categories].join(','))
}

/**
 * Loading doesn't wait for these writes, so a failure is logged here instead of being left
 * unhandled.
 */
const report = (writing: Promise<void>, log: Log) =>
  void writing.catch((error) => log.logEventUngated('prefs', 'log settings not stored', error))

export async function setLogCategoryEnabled(
  preferences: PreferencesStore,
  log: Log,
  category: LogCategory,
  enabled: boolean,
): Promise<void> {
  // A copy, because the log holds this very set and should change only through
  // `changeLogSettings`.
  const categories = new Set(log.logSettings().enabledAdvancedCategories)
  if (enabled) categories.add(category)
  else categories.delete(category)
  await applyCategories(preferences, log, categories)
}

export function setAllLogCategories(preferences: PreferencesStore, log: Log, all: boolean): Promise<void> {
  return applyCategories(preferences, log, new Set(all ? logCategories : []))
}

async function applyCategories(
  preferences: PreferencesStore,
  log: Log,
  categories: ReadonlySet<LogCategory>,
) {
  // Must come before the first await: `createLogAreas` reads the log's settings as soon as it has
  // the promise.
  log.changeLogSettings({ enabledAdvancedCategories: categories })
  await saveAdvancedLogCategories(preferences, categories)
}
