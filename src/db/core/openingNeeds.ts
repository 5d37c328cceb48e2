/*
 * Gathers what the steps of opening a library need from outside; clock and log are narrowed to one
 * method each, so little has to be supplied.
 */
import type { AppLog } from '../../log/core/appLog.ts'
import type { CaptureIncident } from '../../log/core/uncaughtErrors.ts'
import type { Clock } from '../../platform/clock.ts'
import type { Files } from '../../platform/files.ts'
import type { Sqlite } from '../../platform/sqlite.ts'

export interface OpeningNeeds {
  readonly sqlite: Sqlite
  readonly files: Files
  readonly clock: Pick<Clock, 'now'>
  readonly log: Pick<AppLog, 'logEvent'>
  readonly captureIncident: CaptureIncident
}
