import { recordingAudioFormats } from '../../audio/model/recordingAudioFormat.ts'
import { syncDebugLogLevels } from '../../log/model/logCategories.ts'
import { choice, jsonOf, optionalText, texts, truth } from './preference.ts'

const sameWithin = 0

/** What single features remember on this device. */
export const savedChoiceTable = {
  /** Key, capo, transposition and play time leave the song's text and live in its fields. */
  autoRemoveFieldDirectives: truth('editor.autoremove_field_directives', true, { sameWithin }),
  autoRemoveNoticeSuppressed: truth('editor.autoremove_notice_suppressed', false, { sameWithin }),
  separateFiltersPerTab: truth('filters.separate_per_tab', false, { sameWithin }),
  keyPlacementTrailing: truth('export.key_placement_trailing', false, { sameWithin }),
  autoDetectedKeyExport: truth('export.auto_detected_key', false, { sameWithin }),
  recordingAudioFormat: choice('recording_audio_format', recordingAudioFormats, 'aac'),
  setlistOrderFilter: truth('song_list_setlist_order_filter', false),
  /** How closely the log follows the machinery. */
  syncDebugLogLevel: choice('sync_debug_log_level', syncDebugLogLevels, 'none'),
  /** The latest colours that the musician saved, oldest first. */
  fontColorPalette: jsonOf(readColors)('font_color_palette_argb_v1', []),
  lastAudioPickDirectory: optionalText('last_audio_pick_directory'),
  /** Newest first. */
  recentAudioImportUrls: texts('recent_audio_import_urls', []),
}

function readColors(value: object): readonly number[] | undefined {
  const isColors = Array.isArray(value) && value.every(Number.isFinite)
  return isColors ? [...new Set(value.map((color) => color >>> 0))].slice(-16) : undefined
}
