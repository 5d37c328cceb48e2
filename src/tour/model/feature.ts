/*
 * Declares which preferences of the tour, the tips and the first steps are kept for the device,
 * each with its stored key, and adds their types to the shared preferences.
 */
import { defineDevicePreferences } from '../../state/model/definePreferences.ts'
import { integer, optionalChoice, type PreferenceValues, texts, truth } from '../../state/model/preference.ts'
import { tourStatuses } from './tours.ts'

const ofDevice = defineDevicePreferences({
  tourBeginnerStep: integer('tour_beginner_step', 0, 0),
  tourBeginnerStatus: optionalChoice('tour_beginner_status', tourStatuses),
  tourProStep: integer('tour_pro_step', 0, 0),
  tourProStatus: optionalChoice('tour_pro_status', tourStatuses),
  onboardingDone: truth('onboarding_done', false),
  tipsSeen: texts('tips_seen', []),
  gettingStartedDone: texts('getting_started_done', []),
  gettingStartedDismissed: truth('getting_started_dismissed', false),
})

/**
 * Merges into the existing interface, with types derived from the definitions above, so a new
 * entry there needs no second declaration.
 */
declare module '../../state/model/uiPreferences.ts' {
  interface UiPreferences extends PreferenceValues<typeof ofDevice> {}
}
