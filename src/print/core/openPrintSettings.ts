/*
 * Completes the settings that were sent with the messages of their locale, loaded where the job
 * runs.
 */
import { loadLocaleMessages } from '../../l10n/model/messages.ts'
import type { PrintSettings, SentPrintSettings } from '../model/songToPrint.ts'

export const openPrintSettings = async (sent: SentPrintSettings): Promise<PrintSettings> => ({
  ...sent,
  t: await loadLocaleMessages(sent.locale),
})
