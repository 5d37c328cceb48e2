import { defineLogCategory } from '../../log/model/logCategories.ts'
import { defineDevicePreferences } from '../../state/model/definePreferences.ts'
import { type PreferenceValues, text, truth } from '../../state/model/preference.ts'

const ofDevice = defineDevicePreferences({
  /** After an error, a report goes out without a question. It counts for who is signed in. */
  supportAutoSend: truth('support_auto_send', true),
  /** Where the last report asked for an answer. */
  supportReporterEmail: text('support_reporter_email', ''),
  usageStatsConsent: truth('usage_stats_consent', false),
  usageStatsConsentAsked: truth('usage_stats_consent_asked', false),
})

declare module '../../state/model/uiPreferences.ts' {
  interface UiPreferences extends PreferenceValues<typeof ofDevice> {}
}

defineLogCategory('general', 'support', 'support_upload', 'support_attach', 'usage')
