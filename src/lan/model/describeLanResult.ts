/*
 * Turns the result of a run into one sentence, where a failure takes the place of the counts, even
 * if some files were copied.
 */
import type { Messages } from '../../l10n/model/messages.ts'
import { describeLanFailure } from './describeLanFailure.ts'
import type { LanSyncResult } from './lanSyncRun.ts'

export const describeLanResult = (t: Messages, result: LanSyncResult): string => {
  const { failure, copied, skipped: upToDate, failures: failed } = result
  return failure
    ? describeLanFailure(t, failure)
    : t('Done — {copied} copied, {upToDate} already up to date, {failed} failed', {
        copied,
        upToDate,
        failed,
      })
}
