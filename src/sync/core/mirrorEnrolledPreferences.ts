/*
 * Listens for chosen preferences and writes each enrolled one as a synced setting of the signed-in
 * user. The event carries just the names, so the values are read from uiPreferences when it
 * arrives.
 */
import type { ReadonlySignal } from '@preact/signals-core'
import { upsertUserSettingRow } from '../../db/core/userSettingRow.ts'
import type { SyncedWriteNeeds } from '../../db/core/writeRowWithChangeLog.ts'
import type { Log } from '../../log/core/log.ts'
import { classifyErrorKind } from '../../log/model/errorKind.ts'
import type { createPreferences } from '../../state/core/preferences.ts'
import { enrolledPreferences } from '../../state/model/enrolledPreferences.ts'

interface Needs extends SyncedWriteNeeds {
  readonly log: Pick<Log, 'logBasic'>
  readonly preferences: Pick<ReturnType<typeof createPreferences>, 'uiPreferences' | 'preferencesChosen'>
  readonly signedInUserId: ReadonlySignal<string | undefined>
}

/** Hands what the musician chooses to the sync, while somebody is signed in. */
export function mirrorEnrolledPreferences(needs: Needs) {
  const { log, preferences, signedInUserId } = needs

  return preferences.preferencesChosen.listen((names) => {
    // Read at the moment of the choice, without subscribing: what was chosen while signed out is
    // not written at a later sign-in.
    const userId = signedInUserId.peek()
    if (!userId) return
    for (const [key, name] of enrolledPreferences()) {
      if (!names.includes(name)) continue
      // Caught for each key, so that one failed row does not keep the others from being written.
      try {
        upsertUserSettingRow(needs, userId, key, String(preferences.uiPreferences.peek()[name]))
      } catch (error) {
        log.logBasic('prefs', 'enrolled_sync_err', { key, kind: classifyErrorKind(error) })
      }
    }
  })
}
