/*
 * Checks which song fields follow from a text and which of them need writing. A plan is made from
 * a stored song and a new text; some tests feed its changes back in as the stored song, to show
 * that a second run settles. The switch for automatic removal decides whether a missing directive
 * may clear its field.
 */
import { expect, test } from 'vitest'
import { planSongFieldsFromChordPro, type SongTextFields } from './planSongFieldsFromChordPro.ts'

const emptySong: SongTextFields = {
  chordproText: null,
  title: '',
  artist: '',
  album: null,
  songKey: null,
  capo: null,
  tempo: null,
  transposeSteps: 0,
  playtime: null,
  playbackSettings: null,
  displaySettings: null,
}
const plan = (text: string, song: Partial<SongTextFields> = {}, autoRemove = true) =>
  planSongFieldsFromChordPro({ ...emptySong, ...song }, text, autoRemove)

// A later title replaces an earlier one, but for the artist the rank of the directive name
// decides: composer goes before subtitle. `120 bpm` and `0/4` are unreadable and state nothing.
test.each([
  ['{t: Song}\n{title: Other}', { title: 'Other' }],
  ['{title: A \\\n  long one}', { title: 'A long one' }],
  ['{subtitle: Live}', { artist: 'Live' }],
  ['{subtitle: Live}\n{composer: X}', { artist: 'X' }],
  ['{al: Album}', { album: 'Album' }],
  ['{k: }\n{Key: G}', { songKey: 'G' }],
  ['{tempo: 120 bpm}', {}],
  ['{tempo: 120}', { tempo: 120 }],
  ['{time: 0/4}', {}],
  ['{capo: 3}\n{transpose: -20}', { capo: 3, transposeSteps: -11 }],
])('%j states %j', (text, fields) => {
  const { chordproText, ...found } = plan(text).fullChanges
  expect(found).toEqual(fields)
})

test('duration and time signature go into the playback settings, beside what stands there', () => {
  // The 3:30 becomes 210 seconds in both places. The duration directive leaves the text, while the
  // time signature stays in it.
  const { changes } = plan('{duration: 3:30}\n{time: 6 / 8}\nla', { playbackSettings: '{"newer":1}' })
  expect(changes).toMatchObject({ chordproText: '{time: 6 / 8}\nla', playtime: 210 })
  expect(JSON.parse(changes.playbackSettings!)).toMatchObject({
    playbackDuration: 210,
    metronomeTimeSignatureNumerator: 6,
    metronomeTimeSignatureDenominator: 8,
    newer: 1,
  })
  // A length that nobody has set would be printed.
  expect(plan('{time: 6/8}').changes.playbackSettings).not.toContain('playbackDuration')
})

test('style directives change the style that the song has', () => {
  const { changes, cleanedText } = plan('{print_chords: no}\n{nonsense: 1}\nla', {
    displaySettings: '{"scale":2}',
  })
  expect(cleanedText).toBe('la')
  expect(JSON.parse(changes.displaySettings!)).toMatchObject({ scale: 2, showChords: false })
})

test('a song whose fields say what its text says needs no write', () => {
  const text =
    '{title: A}\n{artist: B}\n{album: C}\n{key: G}\n{tempo: 90}\n{capo: 2}\n{duration: 10}\n{time: 3/4}\nla'
  // With removal, the second text no longer has capo and duration, and the fields must stay;
  // without it, the directives state the same values again.
  for (const autoRemove of [true, false]) {
    const first = plan(text, {}, autoRemove)
    expect(first).toMatchObject({ needsWrite: true, textChanged: true, artistFilled: true })
    const second = plan(first.cleanedText, first.changes, autoRemove)
    expect(second).toMatchObject({ needsWrite: false, textChanged: false, artistFilled: false, changes: {} })
  }
})

test('numbers that another device writes in another form are no change', () => {
  const text = '{time: 3/4}'
  const link = '"mediaLink":{"identifier":"/a.mp3","gain":1}'
  const { playbackSettings } = plan(text, { playbackSettings: `{${link}}` }).changes
  // Only the spelling of the number changes here, so a comparison of the strings would report a
  // write.
  const stored = playbackSettings!.replace('"gain":1', '"gain":1.0')
  expect(plan(text, { chordproText: text, playbackSettings: stored }).changes).toEqual({})
})

test('a directive that the user deletes clears its field, unless the app had taken it out itself', () => {
  const song = {
    chordproText: '{key: G}\n{capo: 3}\n{tempo: 90}\n{transpose: 2}\nla',
    songKey: 'G',
    capo: 3,
    tempo: 90,
  }
  const stored = { ...song, transposeSteps: 2, artist: 'B', album: 'C' }
  // Capo and transposition fall back to 0, the others to null. The artist stays, although the text
  // names none.
  expect(plan('la', stored, false).changes).toEqual({
    chordproText: 'la',
    songKey: null,
    capo: 0,
    tempo: null,
    transposeSteps: 0,
    album: null,
  })
  // With removal on, a missing capo, tempo or transposition may be the app's own doing, so these
  // stay. Key and album are cleared in both modes.
  expect(plan('la', stored, true).changes).toEqual({ chordproText: 'la', songKey: null, album: null })
})

test('an artist that is a broken ciphertext is cleared when the text names none', () => {
  // 27 bytes encode without padding and 28 with it; the third value has white space around it.
  // Below, 12 bytes are too short to count, and the last name has 20 letters without its spaces, a
  // length that base64 could have.
  const base64 = (bytes: number) => btoa('x'.repeat(bytes))
  for (const artist of [base64(27), base64(28), ` ${base64(60)}\n`]) {
    expect(plan('la', { artist }).changes).toMatchObject({ artist: '' })
  }
  for (const artist of ['The Beatles', base64(12), 'Seven Long Winter Night']) {
    expect(plan('la', { artist }).changes).not.toHaveProperty('artist')
  }
})
