/*
 * Registers the log category, folders and preferences of audio as a side effect of being loaded.
 * The types of both preference groups are then merged into the shared `UiPreferences`, so a
 * preference added to either group appears there without further typing.
 */
import { defineFolder } from '../../db/model/localData.ts'
import { defineLogCategory } from '../../log/model/logCategories.ts'
import { defineDevicePreferences, definePreferences } from '../../state/model/definePreferences.ts'
import {
  choice,
  integer,
  optionalText,
  type PreferenceValues,
  real,
  texts,
  truth,
  within,
} from '../../state/model/preference.ts'
import { recordingAudioFormats } from './recordingAudioFormat.ts'

defineLogCategory('media', 'media')
// The downloaded sound bank lies here.
defineFolder('support', 'soundfonts', 'cache')
// This folder and the next must agree in name and root with `recordingFolders`, by which the
// recordings of songs are found.
defineFolder('support', 'audio_imports', 'content')
defineFolder('documents', 'synced_audio', 'content')

const preferences = definePreferences({
  metronomeVolume: real('metronome_volume', 0.8, within(0, 1)),
  metronomeLastBpm: integer('metronome_last_bpm', 120, 30, 300),
  metronomeEnabled: truth('metronome_enabled', false),
})

const ofDevice = defineDevicePreferences({
  recordingAudioFormat: choice('recording_audio_format', recordingAudioFormats, 'aac'),
  lastAudioPickDirectory: optionalText('last_audio_pick_directory'),
  /** Newest first. */
  recentAudioImportUrls: texts('recent_audio_import_urls', []),
})

/**
 * Exists for the type checker alone and registers nothing.
 */
declare module '../../state/model/uiPreferences.ts' {
  interface UiPreferences extends PreferenceValues<typeof preferences>, PreferenceValues<typeof ofDevice> {}
}
