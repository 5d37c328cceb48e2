import type { Log } from '../../log/core/log.ts'
import { classifyErrorKind } from '../../log/model/errorKind.ts'
import type { Files } from '../../platform/files.ts'
import type { PreferencesStore } from '../../platform/preferencesStore.ts'

export interface ResetNeeds {
  readonly files: Files
  readonly store: Pick<PreferencesStore, 'keys' | 'set'>
  readonly log: Pick<Log, 'logBasic'>
}

/** What belongs to this installation and to a support case that may still be open. */
const survivingKeys = new Set([
  ...['documents_subdir_migration_v1_done', 'install_marker_v1'],
  ...['support_pending_prompt', 'support_pending_summary', 'support_reporter_email'],
  ...['support_session_running', 'support_auto_send'],
])

/** The session, and the tunings that a musician made: work, not a setting. */
const survivesReset = (key: string): boolean =>
  /^(sb-|supabase\.auth|auth_)/.test(key) || key === 'chord_custom_tunings_v1'

export async function sweepPreferences(
  { store, log }: ResetNeeds,
  { keepSession }: { keepSession: boolean },
): Promise<void> {
  const swept = store.keys().filter((key) => !survivingKeys.has(key) && !(keepSession && survivesReset(key)))
  await Promise.all(swept.map((key) => store.set(key, undefined)))
  log.logBasic('maintenance', 'sweep_prefs', { keep_session: keepSession, removed: swept.length })
}

const caches = [
  ['documents', 'downloaded_fonts'],
  ['support', 'soundfonts'],
  ['documents', 'help_assets'],
  ['documents', 'manuals'],
] as const

const libraryContent = [
  ['support', 'audio_imports'],
  ['support', 'song_attachments'],
  ['documents', 'synced_audio'],
] as const

/** What can be fetched again, and on request the files of the songs. A folder that resists is left. */
export async function wipeAssetCaches(
  { files, log }: ResetNeeds,
  { includeLibraryContent }: { includeLibraryContent: boolean },
): Promise<void> {
  for (const [place, name] of [...caches, ...(includeLibraryContent ? libraryContent : [])]) {
    try {
      await files[place].remove(name)
    } catch (error) {
      log.logBasic('maintenance', 'wipe_asset_cache_failed', { name, kind: classifyErrorKind(error) })
    }
  }
  log.logBasic('maintenance', 'wipe_asset_caches', { include_library_content: includeLibraryContent })
}
