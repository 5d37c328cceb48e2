import type { Messages } from '../../l10n/model/messages.ts'

/** What to say of a service that the makers have closed to this version of the app, unless they give a reason. */
export const closedServiceTexts = {
  sync: (t: Messages) => t('Sync is disabled — please update the app.'),
  updateCheck: (t: Messages) => t('Update check is disabled — please update the app.'),
  supportUpload: (t: Messages) => t('Sending diagnostics is disabled — please update the app.'),
  bandRealtime: (t: Messages) => t('Band real-time sync is disabled — please update the app.'),
  liveSession: (t: Messages) => t('Live sessions are disabled — please update the app.'),
} as const

export type ServiceKind = keyof typeof closedServiceTexts
