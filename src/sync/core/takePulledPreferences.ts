/*
 * Listens for writes to the settings table and hands the signed-in user's rows among them to the
 * preferences, which apply them on their own time; the caller gets back what `onChange` returns.
 */
import type { ReadonlySignal } from '@preact/signals-core'
import type { Db } from '../../db/core/db.ts'
import type { Log } from '../../log/core/log.ts'
import { errorLogFields } from '../../log/model/errorKind.ts'
import type { createPreferences } from '../../state/core/preferences.ts'
import type { PulledSetting } from '../../state/model/enrolledPreferences.ts'

interface Needs {
  readonly db: Db
  readonly log: Pick<Log, 'logBasic'>
  readonly preferences: Pick<ReturnType<typeof createPreferences>, 'applyPulledSettings'>
  readonly signedInUserId: ReadonlySignal<string | undefined>
}

/**
 * Only synced rows count, so a choice still waiting to be sent is not applied as a pulled one. A
 * null second parameter stands for "any" and lifts the limit to certain ids.
 */
const selectPulled = `
  SELECT key, value FROM user_settings
  WHERE owner_id = ?1 AND deleted_at IS NULL AND sync_status = 'synced'
    AND (?2 IS NULL OR id IN (SELECT value FROM json_each(?2)))`

/** What a musician has chosen on another device holds here as soon as the sync brings it. */
export const takePulledPreferences = ({ db, log, preferences, signedInUserId }: Needs) =>
  db.onChange('user_settings', (ids) => {
    const userId = signedInUserId.peek()
    if (!userId) return
    const rows = db.all<PulledSetting>(selectPulled, userId, ids === 'any' ? null : JSON.stringify([...ids]))
    // Nobody awaits this, so a failure has to be caught here and ends in the log.
    preferences
      .applyPulledSettings(rows)
      .catch((error) => log.logBasic('prefs', 'pulled_settings_err', errorLogFields(error)))
  })
