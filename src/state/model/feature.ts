/*
 * Declares the general preferences of the interface and registers them as soon as the module is
 * loaded. The calls fill the shared table at run time, and the module declaration at the end gives
 * the same names their types.
 */
import { syncDebugLogLevels } from '../../log/model/logCategories.ts'
import { themeModes } from '../../ui/model/colorPalettes.ts'
import { defineDevicePreferences, definePreferences } from './definePreferences.ts'
import {
  choice,
  optionalChoice,
  optionalText,
  type PreferenceValues,
  real,
  type StoredValues,
  text,
  truth,
  within,
} from './preference.ts'
import './featureFlags.ts'
import { snapUiScale } from './snapUiScale.ts'
import { tabTypes } from './tabType.ts'

/**
 * None of these is lasting, so restoring a backup that lacks one sets it to its fallback.
 */
const preferences = definePreferences({
  sidebarWidth: real('sidebar_width', 260, within(130, 390), { sameWithin: 0.5 }),
  sidebarDividerFraction: real('sidebar_divider_fraction', 0.6),
  lastSongId: optionalText('last_song_id'),
  activeMainTab: optionalChoice('active_main_tab', tabTypes),
  themeMode: choice('theme_mode', themeModes, 'system'),
  /** The language that the musician chose; none follows the system. */
  localeCode: optionalText('locale'),
  showMainMenu: truth('show_main_menu_linux_windows', true),
  uiScale: real('ui_scale', 1, snapUiScale, { former: formerUiScale }),
  autoCheckForUpdates: truth('auto_check_for_updates', true),
  lightThemeId: text('light_theme_id', 'vellarioLight'),
  darkThemeId: text('dark_theme_id', 'vellarioDark'),
})

/**
 * Registered as belonging to the device as well, which is how backups come to skip it.
 */
const ofDevice = defineDevicePreferences({
  /** How closely the log follows the machinery. */
  syncDebugLogLevel: choice('sync_debug_log_level', syncDebugLogLevels, 'none'),
})

/**
 * Derived from the two constants, so a preference added above is typed without a change here.
 */
declare module './uiPreferences.ts' {
  interface UiPreferences extends PreferenceValues<typeof preferences>, PreferenceValues<typeof ofDevice> {}
}

function formerUiScale(stored: StoredValues): number | undefined {
  // The first number wins, in this order: with no compact scale, medium 1.2 is taken before
  // expanded 1.5.
  return ['ui_scale_compact', 'ui_scale_medium', 'ui_scale_expanded']
    .map(stored)
    .find((scale) => typeof scale === 'number')
}
