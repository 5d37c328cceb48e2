/*
 * Checks the preferences against a store in a memory folder: what a value becomes when it is
 * stored, chosen, read at the next start or restored from a backup, and how older keys and failed
 * writes are handled. The helper open starts a device, and handing its folder to a second open
 * acts as a restart. The table gives one odd value for each preference in it, which the first test
 * sends along all these ways.
 */
import { expect, test } from 'vitest'
import { createMemoryFolder } from '../../platform/memory/files.ts'
import { openPreferencesStore, type PreferenceValue } from '../../platform/preferencesStore.ts'
import { uiPreferencesToJson } from '../model/backedUpPreferences.ts'
import type { PreferenceChange, PreferenceName } from '../model/uiPreferences.ts'
import { createPreferences } from './preferences.ts'

/**
 * An empty stored writes no file, so a folder that is passed on keeps what the first device wrote.
 * The value returned is the signal itself, hence value.value for the preferences.
 */
function open(stored: Record<string, PreferenceValue> = {}, folder = createMemoryFolder()) {
  if (Object.keys(stored).length > 0) folder.blocking.write('preferences.json', JSON.stringify(stored))
  const logged: string[] = []
  const log = {
    logBasic: () => {},
    logEventUngated: (_: string, message: string) => void logged.push(message),
  }
  const store = openPreferencesStore(folder, () => {})
  const preferences = createPreferences({ store, log })
  return { ...preferences, store, folder, logged, value: preferences.uiPreferences }
}

const grids = { guitar: 1, ukulele: 1, mandolin: 1, banjo: 1, piano: 1 }

// Name, key in the store, value on a new device, an odd value that comes in, what becomes of it.
// biome-ignore format: a table reads best as a table
const table: [PreferenceName, string, unknown, PreferenceValue, unknown][] = [
  ['sidebarWidth', 'sidebar_width', 260, 1000, 390],
  ['sidebarDividerFraction', 'sidebar_divider_fraction', 0.6, 2, 2],
  ['setlistPickerVisible', 'setlist_picker_visible', true, false, false],
  ['setlistSplitFraction', 'setlist_split_fraction', 0.5, 0, 0.1],
  ['chordGridScalesByInstrument', 'chord_grid_scales_by_instrument_json', grids, '{"ukulele":1.4}', { ukulele: 1.4 }],
  ['chordCapo', 'chord_capo', 0, 2.9, 2],
  ['chordCapoFollowsSong', 'chord_capo_follows_song', true, 'no', true],
  ['chordCount', 'chord_count', 50, 200, 200],
  ['lastSongId', 'last_song_id', null, 'a', 'a'],
  ['activeMainTab', 'active_main_tab', null, 'attic', null],
  ['activeFormatTabIndex', 'active_format_tab_index', 0, 7, 2],
  ['themeMode', 'theme_mode', 'system', 'Dark', 'system'],
  ['autosaveMode', 'autosave_mode', 'debounced', 'off', 'off'],
  ['chordProDirectiveStyle', 'chordpro_directive_style', 'short', 'long', 'long'],
  ['autoSaveSeconds', 'auto_save_seconds', 2, 10, 10],
  ['localeCode', 'locale', null, 'pt_BR', 'pt_BR'],
  ['chordProInsertSidebarPinned', 'chordpro_insert_sidebar_pinned', true, false, false],
  ['chordDiagramShowFrame', 'chord_diagram_show_frame', true, false, false],
  ['chordTabShowRootBassDiagramColors', 'chord_tab_root_bass_diagram_colors', true, false, false],
  ['coloredChordDiagramsInSongPreviewAndPdf', 'colored_chord_diagrams_song_preview_pdf', false, true, true],
  ['showFingerNumbersInSongPreviewAndPdf', 'show_finger_numbers_song_preview_pdf', false, true, true],
  ['capoChartsUseWrittenShape', 'capo_charts_use_written_shape', false, true, true],
  ['chordDiagramNameBelow', 'chord_diagram_name_below', false, true, true],
  ['showVoicingSubscripts', 'show_voicing_subscripts', true, false, false],
  ['workflowStatusAfterTitle', 'workflow_status_after_title', false, true, true],
  ['showHashComments', 'show_hash_comments_render_pdf', false, true, true],
  ['showInlineLineSpacing', 'show_inline_line_spacing_sliders', false, true, true],
  ['showMainMenu', 'show_main_menu_linux_windows', true, false, false],
  ['showVerseLabel', 'show_verse_label', false, true, true],
  ['numberSectionLabels', 'number_section_labels', false, 1, false],
  ['sourceDrivenSpacing', 'source_driven_spacing', true, false, false],
  ['chordNotation', 'chord_notation', 'western', 'latin', 'latin'],
  ['formatOpenSection', 'format_open_section', null, 'fonts', 'fonts'],
  ['formatLockedSections', 'format_locked_sections', [], ['a', 'b', 'a'], ['a', 'b']],
  ['uiScale', 'ui_scale', 1, 7, 1.5],
  ['editorFontScale', 'editor_font_scale', 1, 1.25, 1.3],
  ['keepAwakeDuringTheater', 'theater_keep_awake', true, false, false],
  ['lockChordsInTheater', 'theater_lock_chords', true, false, false],
  ['theaterSingleTapGestures', 'theater_single_tap_gestures', false, true, true],
  ['startSetlistEntersTheater', 'start_setlist_enters_theater', false, true, true],
  ['theaterAdvanceMode', 'theater_advance_mode', 'autoscroll', 'manualPageTurn', 'manualPageTurn'],
  ['useTheaterLayout', 'theater_use_specific_layout', false, true, true],
  ['theaterLayoutId', 'theater_layout_id', null, 5, null],
  ['autoCheckForUpdates', 'auto_check_for_updates', true, false, false],
  ['metronomeVolume', 'metronome_volume', 0.8, -1, 0],
  ['metronomeLastBpm', 'metronome_last_bpm', 120, 10, 30],
  ['metronomeEnabled', 'metronome_enabled', false, true, true],
  ['chordColorRootLight', 'chord_color_root_light', null, -65536, 0xffff0000],
  ['chordColorRootDark', 'chord_color_root_dark', null, 'red', null],
  ['chordColorBassLight', 'chord_color_bass_light', null, 0xff0000ff, 0xff0000ff],
  ['chordColorBassDark', 'chord_color_bass_dark', null, 0xff0000ff, 0xff0000ff],
  ['chordColorDotLight', 'chord_color_dot_light', null, 0xff0000ff, 0xff0000ff],
  ['chordColorDotDark', 'chord_color_dot_dark', null, 0xff0000ff, 0xff0000ff],
  ['lightThemeId', 'light_theme_id', 'vellarioLight', 'oneLight', 'oneLight'],
  ['darkThemeId', 'dark_theme_id', 'vellarioDark', 'oneDark', 'oneDark'],
  ['defaultSongInstrument', 'default_song_instrument', 'guitar', 'banjo', 'banjo'],
  ['defaultSongTuningId', 'default_song_tuning_id', 'guitar_standard', 'guitar_dadgad', 'guitar_dadgad'],
  ['showStickyNotesOutsideTheater', 'show_sticky_notes_outside_theater', false, true, true],
  ['stickyNotePinMode', 'sticky_note_pin_mode', 'screen', 'songSheet', 'songSheet'],
  ['exportArchivedSongs', 'export_archived_songs', false, true, true],
  ['loopSetlist', 'loop_setlist', true, false, false],
]

test('each preference has its key, its first value, and one proper form for whatever comes in', async () => {
  const fresh = open()
  expect(Object.keys(uiPreferencesToJson(fresh.value.value))).toEqual(
    expect.arrayContaining(table.map(([name]) => name)),
  )
  expect(await fresh.folder.read('preferences.json')).toBeUndefined()

  for (const [name, key, first, odd, expected] of table) {
    // Each way opens a device with a new folder, so no odd value reaches the next check.
    expect(open().value.value[name], name).toEqual(first)
    // The limits apply on reading: a stored width of 1000 comes out as 390, and a stored colour of
    // -65536 as 0xffff0000, the same 32 bits without a sign.
    expect(open({ [key]: odd }).value.value[name], `${name} stored`).toEqual(expected)

    const device = open()
    // The cast lets values of a wrong type through, such as the text "no" for a preference that is
    // true or false.
    await device.change({ [name]: odd } as PreferenceChange)
    expect(device.value.value[name], `${name} chosen`).toEqual(expected)
    // The file must be written before a second device reads the folder.
    await device.store.flush()
    // The form that was stored must also read back unchanged: an editor scale of 1.25 is chosen as
    // 1.3 and is still 1.3 after the restart.
    expect(open({}, device.folder).value.value[name], `${name} at the next start`).toEqual(expected)

    const restored = open()
    // A whole backup with one field replaced, so that a logged message can be put down to the odd
    // value.
    await restored.restoreUiPreferences({ ...uiPreferencesToJson(fresh.value.value), [name]: odd })
    // A value that the restore refuses is logged, and the expected form is then not compared.
    if (restored.logged.length === 0) expect(restored.value.value[name], `${name} restored`).toEqual(expected)
  }
})

test('a value of the wrong kind costs only itself, and is told', () => {
  const device = open({ sidebar_width: 'wide', chord_capo: 'two', theme_mode: 'dark' })
  // Both refused values give way to their first values, while dark is kept. A refused capo counts
  // as none, so the diagrams go on following the song.
  expect(device.value.value).toMatchObject({
    sidebarWidth: 260,
    themeMode: 'dark',
    chordCapo: 0,
    chordCapoFollowsSong: true,
  })
  expect(device.logged).toHaveLength(2)
})

test('what earlier builds stored under other keys is carried over once', async () => {
  const device = open({
    ui_scale_medium: 1.2,
    ui_scale_expanded: 1.5,
    chord_grid_scale: 1.3,
    auto_save_seconds: 0,
    chord_capo: 2,
    midi_mappings_json: '[{"id":"a"}]',
    footswitch_mappings_json: '[',
  })
  // A single grid scale spreads to the instruments, 0 seconds turns into immediate saving, and a
  // stored capo without a word on following the song ends the following. A list with one MIDI row
  // shows the feature; a footswitch list that cannot be parsed does not.
  expect(device.value.value).toMatchObject({
    uiScale: 1.15,
    chordGridScalesByInstrument: { guitar: 1.3, piano: 1.3 },
    autosaveMode: 'immediate',
    chordCapoFollowsSong: false,
    midiFeatureEnabled: true,
    footswitchFeatureEnabled: false,
  })
  // The list is empty now, yet MIDI stays shown at the next start: what the first start found is
  // not worked out again.
  await device.store.set('midi_mappings_json', '[]')
  expect(device.store.get('ui_scale_medium')).toBeUndefined()
  expect(open({}, device.folder).value.value).toMatchObject({ uiScale: 1.15, midiFeatureEnabled: true })
})

test('a capo for the diagrams leaves the song, null clears, and a tiny move of the sidebar is none', async () => {
  const { change, value, store } = open({ locale: 'de', last_song_id: 'a', sidebar_width: 390 })
  // 389.7 lies 0.3 from the stored 390 and is not taken over. undefined leaves a preference alone,
  // while null takes the key of the locale out of the store.
  await change({ chordCapo: 3, localeCode: null, sidebarWidth: 389.7, themeMode: undefined })
  expect(value.value).toMatchObject({ chordCapo: 3, chordCapoFollowsSong: false, localeCode: null })
  expect(store.get('locale')).toBeUndefined()
  expect(store.get('sidebar_width')).toBe(390)
  // Following the song again does not wipe the number: the 3 stays.
  await change({ chordCapoFollowsSong: true })
  expect(value.value).toMatchObject({ chordCapo: 3, chordCapoFollowsSong: true, lastSongId: 'a' })
})

test('a change that cannot be stored holds for this run, and choosing it again stores it', async () => {
  const { change, value, folder } = open()
  const { write } = folder
  folder.write = async () => {
    throw new Error('The disk is full')
  }
  await expect(change({ loopSetlist: false })).rejects.toThrow('full')
  expect(value.value.loopSetlist).toBe(false)
  // The value is already false in memory, yet the change must try to write again rather than pass
  // as no change.
  await expect(change({ loopSetlist: false })).rejects.toThrow('full')
  folder.write = write
  await change({ loopSetlist: false })
  // Reads the folder anew, so this proves the file and not the memory.
  expect(open({}, folder).value.value.loopSetlist).toBe(false)
})

test('a backup brings all that it carries, and changes nothing else', async () => {
  const { restoreUiPreferences, value, logged } = open({
    locale: 'de',
    'features.tags_enabled': false,
    chord_instrument: 'banjo',
  })
  await restoreUiPreferences({ chordCapo: 3, uiScale: 'big', showMainMenu: false })
  // A capo in a backup ends the following, as a chosen one does. The missing locale is reset to
  // null, and the missing pin reads false although a new device starts with true. Tags and the
  // instrument keep what the device had stored.
  expect(value.value).toMatchObject({
    chordCapo: 3,
    chordCapoFollowsSong: false,
    uiScale: 1,
    localeCode: null,
    showMainMenu: false,
    chordProInsertSidebarPinned: false,
    tagsFeatureEnabled: false,
    chordInstrument: 'banjo',
  })
  // Told once, for the scale that is a word; fields that are missing are not told.
  expect(logged).toHaveLength(1)
})
