import { libraryFile } from '../../db/core/libraryFile.ts'
import type { Log } from '../../log/core/log.ts'
import { runningMarker } from '../../log/core/runEnding.ts'
import type { SupportSession } from '../../log/core/supportSession.ts'
import type { Platform } from '../../platform/platform.ts'
import type { PreferencesStore } from '../../platform/preferencesStore.ts'
import { resetRestoredDatabase } from './resetRestoredDatabase.ts'

interface Needs {
  readonly platform: Pick<Platform, 'clock' | 'files' | 'sqlite' | 'system'>
  readonly store: PreferencesStore
  readonly session: Pick<SupportSession, 'discardPriorSessions'>
  readonly log: Pick<Log, 'logEventUngated'>
}

type InstallOrigin = 'normal' | 'restoredFromBackup' | 'firstRunOfThisVersion'

const markerFile = 'vlm_install_marker'
const markerKey = 'install_marker_v1'

const isDeviceBound = (key: string): boolean =>
  /^(band_live_auto_join:|versa_loom_encryption_key_slot|dev_versa_loom_|support_pending_)/.test(key) ||
  // Where the client of the accounts keeps who is signed in.
  /^(sb-.*-auth-token$|supabase\.auth)/.test(key) ||
  [
    'auth_last_supabase_url',
    'auth_pending_local_sign_out_v1',
    'support_session_running',
    'usage_stats_sent_as',
  ].includes(key)

/**
 * Preferences and library can come from another device, out of a backup or as a copy of the whole folder. Two devices
 * with one identity would undo each other's changes, so whatever belonged to the old one goes before the library opens.
 */
export function checkInstallMarker({ platform, store, session, log }: Needs): InstallOrigin {
  const { clock, files, sqlite, system } = platform
  const { blocking } = files.support
  try {
    const isKnown = store.get(markerKey) !== undefined
    const marker = blocking.read(markerFile)
    const [, markedMachine] = new TextDecoder().decode(marker).split('\n')
    const isCopied = Boolean(markedMachine && system.machine && markedMachine !== system.machine)
    const origin =
      marker && !isCopied ? 'normal' : isKnown || isCopied ? 'restoredFromBackup' : 'firstRunOfThisVersion'
    if (origin === 'restoredFromBackup') {
      const preferences = removeDeviceBoundPreferences()
      const sessions = session.discardPriorSessions()
      // How the app ended on the other device is no news here.
      const wasRunning = blocking.has(runningMarker)
      blocking.remove(runningMarker)
      // Not an empty file: opened, it would take its journal along, and the songs in it.
      const hasLibrary = files.documents.blocking.size(libraryFile) > 0
      log.logEventUngated('lifecycle', 'restored backup cleaned', undefined, {
        prefs_removed: preferences,
        sessions_dropped: sessions,
        sentinel_dropped: wasRunning,
        ...(hasLibrary && resetRestoredDatabase(sqlite, files.documents.locate(libraryFile))),
      })
    }
    // Markers of earlier versions name no machine, and count as this one's.
    if (origin !== 'normal' || (!markedMachine && system.machine))
      blocking.write(markerFile, [new Date(clock.now()).toISOString(), system.machine ?? ''].join('\n'))
    if (!isKnown) set(markerKey, '1')
    return origin
  } catch (error) {
    log.logEventUngated('lifecycle', 'restored backup guard failed', error)
    return 'normal'
  }

  function removeDeviceBoundPreferences(): number {
    const keys = store.keys().filter(isDeviceBound)
    for (const key of keys) set(key, undefined)
    return keys.length
  }

  function set(key: string, value: string | undefined) {
    store
      .set(key, value)
      .catch((error) => log.logEventUngated('lifecycle', 'restored backup guard failed', error))
  }
}
