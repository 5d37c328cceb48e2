/*
 * Runs the song operations against a test library that holds one song with the id 'song'. Each
 * test changes that song through an operation, then reads the live value for what was stored and,
 * where sending matters, the outbox for what goes out. Preferences are fixed when the library is
 * opened, because they decide whether a text gains, keeps or loses its directives. Transpositions
 * that belong to a setlist entry or a band are only collected as calls, so the song row stays
 * untouched by them.
 */
import { signal } from '@preact/signals-core'
import { expect, onTestFinished, test } from 'vitest'
import { openTestLibrary } from '../../db/core/openTestLibrary.ts'
import { insertRow } from '../../db/core/writeRows.ts'
import { setlistSongs } from '../../db/model/tables/setlistSongs.ts'
import { setlists } from '../../db/model/tables/setlists.ts'
import { type Song, songs } from '../../db/model/tables/songs.ts'
import { createMemoryPlatform } from '../../platform/memory/platform.ts'
import { defaultUiPreferences, type UiPreferences } from '../../state/model/uiPreferences.ts'
import { parsePlaybackSettings } from '../model/playbackSettings.ts'
import { createSongs } from './songs.ts'

/**
 * Both parts are overrides, laid over a minimal song row and over the default preferences.
 */
interface Setting {
  readonly song?: Partial<Song>
  readonly preferences?: Partial<UiPreferences>
}

/**
 * The song is put in with `insertRow`, which leaves no entry in the outbox, so a test can demand
 * exactly the one entry that its operation makes. The old time stamp of 1 shows whether an edit
 * made the song newer.
 */
function openSong({ song, preferences }: Setting) {
  const platform = createMemoryPlatform()
  const library = openTestLibrary(platform)
  onTestFinished(library.close)
  insertRow(library.db, songs, { id: 'song', title: 'Song', updatedAt: 1, ...song })
  const written: unknown[] = []
  const operations = createSongs({
    ...library.needs,
    uiPreferences: signal({ ...defaultUiPreferences(), ...preferences }),
    transposeTargets: {
      writeTransposeStepsToTarget: (...call) => void written.push(call),
    },
  })
  return { ...library, ...operations, written, value: operations.song.of('song') }
}

/**
 * The four fields that applying a transposition may rewrite, in the order of the expected rows
 * below.
 */
const facts = ({ chordproText, songKey, capo, transposeSteps }: Song) => [
  chordproText,
  songKey,
  capo,
  transposeSteps,
]

// From G with 3 steps and capo 2: the steps alone give Bb. Folding in the capo only clears it when
// names are sounding chords, but when names are shapes its 2 frets are added, 3 + 2 = 5, which
// gives C.
test.each([
  [false, false, ['[Bb]La [F/A]la', 'Bb', 2, 0]],
  // What is heard stays the same.
  [true, false, ['[Bb]La [F/A]la', 'Bb', 0, 0]],
  [true, true, ['[C]La [G/B]la', 'C', 0, 0]],
])(
  'an applied transposition (capo folded in: %s, names are shapes: %s) arrives as one change and is never applied twice',
  (foldCapo, capoChartsUseWrittenShape, expected) => {
    const stored = { chordproText: '[G]La [D/F#]la', songKey: 'G', capo: 2, transposeSteps: 3 }
    const { value, outbox, applyTranspositionToSongText } = openSong({
      song: stored,
      preferences: { capoChartsUseWrittenShape },
    })
    // The subscriber gets the stored song at once, so exactly two entries mean one change: text,
    // key, capo and steps arrive together, and the second call finds 0 steps and adds nothing.
    const seen: unknown[] = []
    onTestFinished(value.subscribe((song) => seen.push(facts(song!))))

    applyTranspositionToSongText('song', { foldCapo })
    applyTranspositionToSongText('song', { foldCapo })

    expect(seen).toEqual([facts(stored as Song), expected])
    expect(outbox()).toEqual(['update songs song'])
  },
)

test('chosen shapes move with the chords that sound', () => {
  const displaySettings = JSON.stringify({
    chordFingeringAssignments: { 't2::occ:Am:0': 'high', 'tu/guitar/guitar_standard/::t2::G': 'open' },
  })
  const choices = (song: Song | null) => JSON.parse(song!.displaySettings!).chordFingeringAssignments
  // Applying the 2 steps sets the transposition to 0, so the choices lose their `t2::` scope. The
  // tuning in front of it stays.
  const applied = openSong({ song: { chordproText: '[Am]La', transposeSteps: 2, displaySettings } })
  applied.applyTranspositionToSongText('song', { foldCapo: false })
  expect(choices(applied.value.peek())).toEqual({
    'occ:Am:0': 'high',
    'tu/guitar/guitar_standard/::G': 'open',
  })

  // Trading 2 steps for capo 2 must leave the stored style exactly as it was. Going on to -3 steps
  // moves the scope by three, from t2 to t-1.
  const changed = openSong({ song: { transposeSteps: 2, displaySettings } })
  changed.applySongProperties('song', { songKey: null, capo: 2, transposeSteps: 0 })
  expect(changed.value.peek()).toMatchObject({ capo: 2, transposeSteps: 0, displaySettings })
  changed.applySongProperties('song', { songKey: null, capo: 2, transposeSteps: -3 })
  expect(Object.keys(choices(changed.value.peek()))).toContain('t-1::occ:Am:0')
})

test('a chosen shape waits for the capo that it was chosen with', () => {
  const displaySettings = JSON.stringify({ chordFingeringAssignments: { 'occ:G:0': 'barre' } })
  const keys = (song: Song | null) =>
    Object.keys(JSON.parse(song!.displaySettings!).chordFingeringAssignments)
  const song = openSong({ song: { chordproText: '[G]La', displaySettings } })
  // From capo 0 to 2 the shift is 0 - 2 = -2, which parks the choice under t2. Back to 0 the shift
  // is +2 and the scope is gone again.
  song.setSongCapo('song', 2)
  expect(keys(song.value.peek())).toEqual(['t2::occ:G:0'])
  song.setSongCapo('song', 0)
  expect(keys(song.value.peek())).toEqual(['occ:G:0'])

  const asWritten = { capoChartsUseWrittenShape: true }
  // When charts use the written shape, the capo does not change the names, so the shift is 0 and
  // the style is not rewritten.
  const written = openSong({ preferences: asWritten, song: { chordproText: '[G]La', displaySettings } })
  written.setSongCapo('song', 2)
  expect(keys(written.value.peek())).toEqual(['occ:G:0'])
})

test('choices of older versions find their chords when the song is opened', () => {
  // `seg:1` points at a place in the text, here the chord G, which 2 steps up is shown as A. The
  // renewed key names that chord and its first occurrence, while D only gains its scope.
  const old = { chordFingeringAssignments: { 'seg:1': 'barre', D: 'high' } }
  const stored = { chordproText: 'La[G]la', transposeSteps: 2, displaySettings: JSON.stringify(old) }
  const song = openSong({ song: stored })
  song.renewFingeringChoices('song')
  const renewed = song.value.peek()!
  expect(JSON.parse(renewed.displaySettings!)).toMatchObject({
    chordFingeringAssignments: { 't2::D': 'high', 't2::occ:A:0': 'barre' },
    chordFingeringAssignmentsScoped: true,
  })
  // `toBe` asks for the very same object: a second renewal must leave the song alone.
  song.renewFingeringChoices('song')
  expect(song.value.peek()).toBe(renewed)

  // Without a text there is no chord to look up, so the old style has to stay as it is.
  const withoutText = openSong({ song: { ...stored, chordproText: null } })
  withoutText.renewFingeringChoices('song')
  expect(withoutText.value.peek()).toMatchObject({ displaySettings: stored.displaySettings })
})

const inText = { autoRemoveFieldDirectives: false }

// By default no directive is added to a text that has none. With `inText` the value is written
// into it, at the top or, with `keyPlacementTrailing`, at the end. The first row also holds that a
// transposition alone does not move the time stamp.
test.each<[string, Partial<UiPreferences>, string, Partial<Song>]>([
  ['steps', {}, 'la', { transposeSteps: 11, chordproText: 'la', updatedAt: 1 }],
  ['steps', inText, 'la', { transposeSteps: 11, chordproText: '{transpose: 11}\nla' }],
  ['capo', {}, 'la', { capo: 3, chordproText: 'la' }],
  ['capo', { ...inText, keyPlacementTrailing: true }, 'la', { capo: 3, chordproText: 'la\n{capo: 3}' }],
  ['key', {}, 'la', { songKey: 'Em', chordproText: 'la' }],
  ['key', inText, '{key: G}\nla', { songKey: 'Em', chordproText: '{key: Em}\nla' }],
  ['no key', inText, '{key: G}\nla', { songKey: null, chordproText: 'la' }],
])('%s set with %j, in the text %j', (what, preferences, chordproText, expected) => {
  const song = openSong({ preferences, song: { chordproText, songKey: 'G' } })
  // 14, 11 and 12 are all limited to 11, so only the first call finds another value and writes.
  if (what === 'steps') for (const steps of [14, 11, 12]) song.setSongTransposeSteps('song', steps)
  if (what === 'capo') song.setSongCapo('song', 3)
  if (what === 'key') song.setSongKey('song', ' Em ')
  if (what === 'no key') song.setSongKey('song', '')
  expect(song.value.peek()).toMatchObject(expected)
  expect(song.outbox()).toEqual(['update songs song'])
})

// -20 is limited to -11. A setlist without a band keeps the steps in its entry, one of a band in
// the member's preference. An entry id that is not found for this song falls back to the song
// itself.
test('a transposition is written to where the song is played from', () => {
  const play = (setlistBand: string | null, entryId?: string) => {
    const song = openSong({})
    insertRow(song.db, setlists, { id: 'setlist', title: 'Tonight', bandId: setlistBand })
    insertRow(song.db, setlistSongs, { id: 'entry', setlistId: 'setlist', songId: 'song', position: 0 })
    song.setSongTransposeSteps('song', -20, entryId)
    return song.value.peek()!.transposeSteps === -11 ? 'song' : song.written
  }
  expect(play(null)).toBe('song')
  expect(play(null, 'entry')).toEqual([[{ kind: 'setlistEntry', entryId: 'entry' }, 'song', -11]])
  expect(play('band', 'entry')).toEqual([[{ kind: 'bandPreference', bandId: 'band' }, 'song', -11]])
  expect(play(null, 'entry of another song')).toBe('song')
})

// The look is not among what a band hears of, so the row is sent with its old time stamp.
test('another look of a song is sent, but does not make it a newer song', () => {
  const song = openSong({})
  song.writeSongDisplaySettingsRow('song', '{"scale":2}')
  expect(song.value.peek()).toMatchObject({ displaySettings: '{"scale":2}', updatedAt: 1 })
  expect(song.outbox()).toEqual(['update songs song'])
})

// A time signature is only replaced where the text already states one; the second text must not
// gain a directive.
test.each([
  ['{time: 4/4}\n[G]La', '{time: 6/8}\n[G]La'],
  ['[G]La', '[G]La'],
])('a new time signature holds whatever the text said: %j', (chordproText, text) => {
  const { value, savePlaybackSettings } = openSong({ song: { chordproText } })
  onTestFinished(value.subscribe(() => {}))
  const signature = { metronomeTimeSignatureNumerator: 6, metronomeTimeSignatureDenominator: 8 }
  savePlaybackSettings('song', JSON.stringify(signature))
  expect(value.value!.chordproText).toBe(text)
  expect(parsePlaybackSettings(value.value!.playbackSettings)).toMatchObject(signature)
})

// 210 seconds is 3:30, and a directive that is there keeps its name and notation. With automatic
// removal the text loses it, yet the `playtime` field still gets its 210.
test.each([
  ['[G]La', true, '[G]La'],
  ['{duration: 2:00}\n[G]La', true, '[G]La'],
  ['{duration: 2:00}\n[G]La', false, '{duration: 3:30}\n[G]La'],
  ['[G]La', false, '{playtime: 210}\n[G]La'],
])('a new play time holds whatever the text said: %j', (chordproText, autoRemoveFieldDirectives, text) => {
  const { value, savePlaybackSettings } = openSong({
    song: { chordproText },
    preferences: { autoRemoveFieldDirectives },
  })
  onTestFinished(value.subscribe(() => {}))
  // The duration is given in seconds here and read back in milliseconds, 210 as 210_000, while the
  // lead time stays in seconds.
  savePlaybackSettings('song', JSON.stringify({ playbackDuration: 210, leadTimeSeconds: 4 }))
  const { playbackSettings, ...song } = value.value!
  expect(song).toMatchObject({ chordproText: text, playtime: 210 })
  expect(parsePlaybackSettings(playbackSettings)).toMatchObject({
    playbackDuration: 210_000,
    leadTimeSeconds: 4,
  })
})
