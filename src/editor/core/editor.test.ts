/*
 * Plays the life of unsaved edits against a library and a disk in memory: they are kept per
 * window, reach a draft file after a delay, and are saved, offered again or dropped. A restart is
 * a further editor on the same folder and library, so it knows just what the files and rows tell
 * it. Tests therefore let time pass between keeping a draft and starting again, or the file would
 * not be there yet.
 */
import { signal } from '@preact/signals-core'
import { expect, onTestFinished, test } from 'vitest'
import { openTestLibrary } from '../../db/core/openTestLibrary.ts'
import { updateSongRow } from '../../db/core/songRows.ts'
import { insertRow } from '../../db/core/writeRows.ts'
import { songs } from '../../db/model/tables/songs.ts'
import { createMemoryPlatform } from '../../platform/memory/platform.ts'
import { defaultUiPreferences } from '../../state/model/uiPreferences.ts'
import { createEditor } from './editor.ts'

function openEditor(texts: Readonly<Record<string, string>>) {
  const platform = createMemoryPlatform()
  const { clock } = platform
  const folder = platform.files.support
  const library = openTestLibrary(platform)
  onTestFinished(library.close)
  for (const [id, chordproText] of Object.entries(texts))
    insertRow(library.db, songs, { id, title: id, chordproText, updatedAt: 1 })
  const uiPreferences = signal(defaultUiPreferences())
  const copies: string[] = []

  /** As after a crash: what was not on the disk is gone. */
  const start = () =>
    createEditor({
      ...library.needs,
      clock,
      folder,
      uiPreferences,
      songs: {
        writeSongDisplaySettingsRow: (id, displaySettings) =>
          void updateSongRow(library.needs, id, { displaySettings }),
        savePlaybackSettings: () => {},
      },
      // Dropping the close callback matters: closing would write the waiting drafts at once, and
      // no crash could be played.
      onClose: () => {},
      keepConflictCopy: (_, text) => copies.push(text),
    })

  const song = (id: string) =>
    library.db.get<Record<string, unknown>>('SELECT * FROM songs WHERE id = ?', id)!
  /** Time passes, and the disk does its work. */
  const pass = async (milliseconds: number) => {
    clock.advance(milliseconds)
    // The timers only queue the writes. These run in chained promises, and each turn lets the
    // chains move on.
    for (let turn = 0; turn < 10; turn++) await null
  }
  return { ...library, folder, start, song, pass, copies }
}

/**
 * Asking for a window's drafts already hands them to it. Peeking doesn't subscribe, so the window
 * isn't counted as open. A draft without unsaved text shows up as "undefined".
 */
const leftIn = (editor: ReturnType<typeof createEditor>, window = 'next') =>
  editor.leftDrafts
    .of(window)
    .peek()
    .map(({ songId, chordproText }) => `${songId}: ${chordproText}`)

test('after a crash the next window gets the words of half a second ago, also from somebody who never paused', async () => {
  // The slash and the space in the id have to survive the way into a file name and back.
  const { start, pass } = openEditor({ 'a/b c': 'La' })
  const editor = start()
  for (let letters = 1; letters <= 30; letters++) {
    editor.keepDraft('first', 'a/b c', { chordproText: 'x'.repeat(letters), baseText: 'La' })
    await pass(50)
  }
  const [left] = leftIn(start())
  // A letter comes every 50 ms, so half a second is worth 10 of them and at least 20 of the 30
  // must be there. A delay that began anew with each letter would not run out while typing goes
  // on.
  expect(left!.length - 'a/b c: '.length).toBeGreaterThanOrEqual(30 - 500 / 50)
})

test('only what waits is kept, and a draft that cannot be read is set aside', async () => {
  const { start, pass, folder, db, logged, song } = openEditor({
    saved: 'La',
    typed: 'La',
    deleted: 'La',
    styled: 'La',
  })
  const editor = start()
  // Differs from the text stored below just by white space at its ends, which is trimmed before
  // comparing, so the draft counts as saved.
  editor.keepDraft('first', 'saved', { chordproText: ' La la\n', baseText: 'La' })
  // Its text gets stored too, but the display settings still wait and keep the draft alive.
  editor.keepDraft('first', 'styled', {
    chordproText: 'La la',
    baseText: 'La',
    displaySettings: '{"scale":2}',
  })
  editor.keepDraft('first', 'deleted', { chordproText: 'Oh', baseText: 'La' })
  editor.keepDraft('first', 'typed', { chordproText: 'Oh', baseText: 'La' })
  await pass(300)
  // An edit with nothing in it takes back the earlier one, and the file goes with it.
  editor.keepDraft('first', 'typed', {})
  await pass(300)
  db.write({ songs: 'any' }, "UPDATE songs SET chordpro_text = 'La la' WHERE id IN ('saved', 'styled')")
  db.write({ songs: 'any' }, "UPDATE songs SET deleted_at = 1 WHERE id = 'deleted'")
  // Half a JSON text makes reading throw, so the file is renamed. The list is valid JSON, gives no
  // draft and keeps its name.
  await folder.write('drafts/torn.json', '{"songId": "to')
  await folder.write('drafts/list.json', '[1, 2]')

  const restarted = start()
  expect(leftIn(restarted)).toEqual(['styled: undefined'])
  // Removing the file of the saved draft is queued, so it needs some turns though no time.
  await pass(0)
  expect(folder.blocking.names('drafts').sort()).toEqual([
    'deleted.json',
    'list.json',
    'styled.json',
    expect.stringMatching(/^torn.*unreadable$/),
  ])
  expect(logged.join('\n')).toMatch(/drafts restored from disk/)
  // Has to be the window that took the draft above; another one would find nothing under its name.
  restarted.saveDraft('next', 'styled')
  expect(song('styled')).toMatchObject({ chordpro_text: 'La la', display_settings: '{"scale":2}' })
})

test('words whose song is gone are offered once at each start, until somebody decides', async () => {
  const { start, pass, db, folder } = openEditor({ 'Amber Road': 'La', styled: 'La' })
  const editor = start()
  editor.keepDraft('first', 'Amber Road', { chordproText: 'La la', baseText: 'La' })
  editor.keepDraft('first', 'styled', { displaySettings: '{"scale":2}' })
  await pass(300)
  // With its song gone, the draft of "styled" has no words to offer and is discarded at the next
  // start.
  db.write({ songs: 'any' }, 'DELETE FROM songs')

  const words = { name: 'Amber Road', title: 'Amber Road', text: 'La la' }
  // Both start before either is asked. That the second offers the words as well shows that
  // offering them leaves the file in place.
  for (const restarted of [start(), start()]) {
    expect(restarted.takeLostWords()).toEqual([words])
    expect(restarted.takeLostWords()).toEqual([])
  }
  const last = start()
  last.forgetLostWords('Amber Road')
  await pass(0)
  expect(folder.blocking.names('drafts')).toEqual([])

  last.keepDraft('first', 'Amber Road', { chordproText: 'La la la', baseText: 'La' })
  await pass(300)
  // The song is back in the library, so its words are an ordinary draft again and no longer lost.
  db.write({ songs: 'any' }, "INSERT INTO songs (id, title, chordpro_text) VALUES ('Amber Road', '', 'La')")
  expect(start().takeLostWords()).toEqual([])
  expect(leftIn(start())).toEqual(['Amber Road: La la la'])
})

test('what two windows write in one song is kept apart, and the second text becomes a song of its own', async () => {
  const { start, pass, copies } = openEditor({ song: 'La' })
  const editor = start()
  // Subscribing is what marks a window as open, until the returned function is called.
  const release = [editor.leftDrafts.of('one'), editor.leftDrafts.of('two')].map((left) =>
    left.subscribe(() => {}),
  )
  editor.keepDraft('one', 'song', { chordproText: 'One', baseText: 'La' })
  // Window "one" holds the draft named "song", so this one is stored as "song two", in a file of
  // its own.
  editor.keepDraft('two', 'song', { chordproText: 'Two', baseText: 'La' })
  editor.keepDraft('one', 'song', { chordproText: 'One more', baseText: 'La' })
  await pass(300)

  // Closing a window copies nothing yet. That happens when another window takes over what is left:
  // the shorter name "song" goes first, and the text of "song two" then finds its place taken.
  release[1]!()
  expect(copies).toEqual([])
  expect(leftIn(start())).toEqual(['song: One more'])
  expect(copies).toEqual(['Two'])
})

test('the first edit of a song keeps what only its text says about capo and length', () => {
  const text = '{capo: 2}\n{duration: 3:42}\n[C]La'
  const { start, song } = openEditor({ song: text })
  const editor = start()
  editor.keepDraft('window', 'song', { chordproText: `${text} la`, baseText: text })
  editor.saveDraft('window', 'song')
  // Both directives leave the text for their columns, though the edit touched just the lyrics;
  // 3:42 is 3 × 60 + 42 = 222 seconds.
  expect(song('song')).toMatchObject({ chordpro_text: '[C]La la', capo: 2, playtime: 222 })
})

test('a save carries along what was changed elsewhere, moves fields out of the text, and never writes over other words', () => {
  const { start, song, needs } = openEditor({ song: '{key: C}\n[C]La' })
  const editor = start()
  const save = (text: string, baseText: string, force = false) => {
    editor.keepDraft('window', 'song', { chordproText: text, baseText })
    return editor.saveDraft('window', 'song', { force })
  }

  updateSongRow(needs, 'song', { chordproText: '{key: D}\n[C]La' })
  // The key changed in the library, the capo and the words in the edit, so both sides merge. The
  // capo line then moves to its column, while the key line stays in the text and also fills
  // song_key.
  expect(save('{key: C}\n{capo: 3}\n[C]La la', '{key: C}\n[C]La')).toEqual({
    outcome: 'saved',
    text: '{key: D}\n[C]La la',
    merged: '{key: D}\n{capo: 3}\n[C]La la',
    movedFields: ['capo'],
  })
  expect(song('song')).toMatchObject({ chordpro_text: '{key: D}\n[C]La la', song_key: 'D', capo: 3 })
  // The save emptied the draft, so nothing is left to save.
  expect(editor.saveDraft('window', 'song')).toBeUndefined()

  // The edit began with a text that the song doesn't hold, and both differ in the words
  // themselves.
  expect(save('Mine', 'Old')).toEqual({ outcome: 'conflict', storedText: '{key: D}\n[C]La la' })
  expect(song('song').chordpro_text).toBe('{key: D}\n[C]La la')
  // Works without keeping the draft again, as a text in conflict goes on waiting. Even by force
  // the stored key line survives; the words are what gets replaced.
  expect(editor.saveDraft('window', 'song', { force: true })).toMatchObject({
    outcome: 'saved',
    text: '{key: D}\nMine',
  })

  needs.db.write({ songs: 'any' }, 'UPDATE songs SET deleted_at = 1')
  expect(save('More', '')).toEqual({ outcome: 'gone' })
})
