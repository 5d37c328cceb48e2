/**
 * What `app_meta` holds. Values are text: flags "1" or "done", times as ISO text, numbers in decimal, lists and
 * objects as JSON. In composed keys the account is the id of the signed-in user.
 */
export type MetaKey =
  // This installation
  | 'device_id'
  | 'device_roster_registered_id'
  | 'device_roster_registered_user'
  | 'last_app_version'
  | 'usage_install_id'
  | 'usage_stats_v1'
  | 'usage_stats_last_upload'
  | 'info_cache_v1'
  | 'info_dismissal_v1'
  | 'share_imported_unconfirmed'
  // Accounts and keys
  | 'last_signed_in_email'
  | 'involuntary_signout_prompted'
  | `band_leaving:${string}`
  | `e2ee_rekey_pending:${string}`
  | `e2ee_closed_with:${string}`
  // A library that came from a backup
  | 'restored_library_rows'
  | 'restored_library_prompt_account'
  | 'reconcile_foreign_prompt_account'
  | 'post_restore_outbox_reconcile_pending'
  | 'post_restore_purge_skip'
  | 'restored_from'
  | 'restored_until'
  | 'restored_without'
  | 'restored_preferences'
  // Sync
  | 'sync_direction'
  | 'sync_interval'
  | 'sync_last_success_at'
  | 'outbox_owners'
  | 'receive_only_baseline_v2'
  | `receive_only_effect:${string}`
  | `library_generation:${string}`
  | `library_repair:${string}`
  | `bands_read:user:${string}`
  | `cursor:user:${string}:${string}`
  | `cursor_rev:user:${string}:${string}`
  | `last_sync_ts:${string}`
  | `sync_passed:user:${string}:${string}`
  | `sync_times:user:${string}`
  | `sync_pending_post_pull:user:${string}`
  | `sync_withheld:user:${string}:${string}`
  | `sync_withheld_seed_v1:user:${string}`
  // Work that is done once in the life of a library
  | 'shared_plaintext_backfill_done_v2'
  | 'sync_rev_cursor_migration_v1'
  | 'sync_rev_cursor_seed_from_server_v2'
  | 'sync_rev_cursor_undo_head_seed_v3'
  | 'reconcile_band_junction_heal_v1'
  | `chord_fingerings_seed_server_cleanup_v1_${string}`
  | 'outbox_without_texts'
  | 'chord_seed_version'
  | 'chords_seeded'
  | 'artist_directive_heal_sweep_v2'
  | 'sheet_annotation_flatten_sweep_v2'

/** What a library that comes from another device loses. */
export const deviceBoundMetaKeys: readonly MetaKey[] = [
  'device_id',
  'device_roster_registered_id',
  'device_roster_registered_user',
  'reconcile_foreign_prompt_account',
  'restored_library_prompt_account',
  'last_signed_in_email',
  'involuntary_signout_prompted',
  'receive_only_baseline_v2',
  'post_restore_outbox_reconcile_pending',
  'post_restore_purge_skip',
  'sync_direction',
  'sync_last_success_at',
  'usage_install_id',
  'usage_stats_v1',
  'usage_stats_last_upload',
]
