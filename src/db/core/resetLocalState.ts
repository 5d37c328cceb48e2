import type { Log } from '../../log/core/log.ts'
import { classifyErrorKind } from '../../log/model/errorKind.ts'
import type { Files } from '../../platform/files.ts'
import type { PreferencesStore } from '../../platform/preferencesStore.ts'
import { foldersOf, isWork } from '../model/localData.ts'

export interface ResetNeeds {
  readonly files: Files
  readonly store: Pick<PreferencesStore, 'keys' | 'set'>
  readonly log: Pick<Log, 'logBasic'>
}

/** What belongs to this installation and to a support case that may still be open. */
const survivingKeys = new Set([
  'documents_subdir_migration_v1_done',
  'install_marker_v1',
  'support_pending_prompt',
  'support_pending_summary',
  'support_pending_report',
  'support_reporter_email',
  'support_session_running',
  'support_auto_send',
  'usage_stats_sent_as',
])

/** The session, and what a musician made: work, not a setting. */
const survivesReset = (key: string): boolean => /^(sb-|supabase\.auth|auth_)/.test(key) || isWork(key)

export async function sweepPreferences(
  { store, log }: ResetNeeds,
  { keepSession }: { keepSession: boolean },
): Promise<void> {
  const swept = store.keys().filter((key) => !survivingKeys.has(key) && !(keepSession && survivesReset(key)))
  await Promise.all(swept.map((key) => store.set(key, undefined)))
  log.logBasic('maintenance', 'sweep_prefs', { keep_session: keepSession, removed: swept.length })
}

/** What can be fetched again, and on request the files of the songs. A folder that resists is left. */
export async function wipeAssetCaches(
  { files, log }: ResetNeeds,
  { includeLibraryContent }: { includeLibraryContent: boolean },
): Promise<void> {
  for (const { root, name } of foldersOf('cache', ...(includeLibraryContent ? (['content'] as const) : []))) {
    try {
      await files[root].remove(name)
    } catch (error) {
      log.logBasic('maintenance', 'wipe_asset_cache_failed', { name, kind: classifyErrorKind(error) })
    }
  }
  log.logBasic('maintenance', 'wipe_asset_caches', { include_library_content: includeLibraryContent })
}
