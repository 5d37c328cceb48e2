/*
 * Runs the setlist operations against a real schema in a test library and checks three things:
 * what the live lists show, what the tables hold, and which changes are queued for the server.
 * Each test opens its own library through openSetlist, which starts signed out and without a band
 * unless told otherwise. Expected orders are written as strings of song ids, so 'abc' is a setlist
 * of three songs.
 */
import { signal } from '@preact/signals-core'
import { expect, onTestFinished, test } from 'vitest'
import { openTestLibrary } from '../../db/core/openTestLibrary.ts'
import { readRow, readRows } from '../../db/core/readRows.ts'
import { insertRow, updateRow } from '../../db/core/writeRows.ts'
import { bandAccountMemberships } from '../../db/model/tables/bandAccountMemberships.ts'
import { bandSongPrefs } from '../../db/model/tables/bandSongPrefs.ts'
import { bandSongs } from '../../db/model/tables/bandSongs.ts'
import { bands } from '../../db/model/tables/bands.ts'
import { owedBandSongs } from '../../db/model/tables/owedBandSongs.ts'
import { setlistSongs } from '../../db/model/tables/setlistSongs.ts'
import { setlists } from '../../db/model/tables/setlists.ts'
import { sharedSongs } from '../../db/model/tables/sharedSongs.ts'
import { type Song, songs } from '../../db/model/tables/songs.ts'
import { syncChangeLogs } from '../../db/model/tables/syncChangeLogs.ts'
import { createMemoryPlatform } from '../../platform/memory/platform.ts'
import { shownTransposition } from '../../song/model/shownTransposition.ts'
import { createSetlists } from './setlists.ts'

/** A library with the songs a to e, and the setlist "evening" of the given ones. */
function openSetlist(order = '', { band }: { band?: string } = {}) {
  const library = openTestLibrary(createMemoryPlatform())
  onTestFinished(library.close)
  const { db } = library
  for (const id of ['a', 'b', 'c', 'd', 'e']) insertRow(db, songs, { id, title: id })
  // Without a band the setlist is one's own, and no role is needed to change it.
  insertRow(db, setlists, { id: 'evening', title: 'Evening', bandId: band })
  // With a gap after each entry, as removals leave them.
  for (const [place, songId] of [...order].entries())
    insertRow(db, setlistSongs, { id: `entry ${songId}`, setlistId: 'evening', songId, position: place * 2 })

  // Tests switch the user or the receive-only mode by writing to these signals. The setlists read
  // them at each call, so nothing has to be created anew.
  const signedInUserId = signal<string | undefined>(undefined)
  const receivesOnly = signal(false)
  const { offered, ...rest } = createSetlists({ ...library.needs, signedInUserId, receivesOnly })
  const entries = offered.entries.of('evening')
  return {
    ...library,
    ...offered,
    ...rest,
    signedInUserId,
    receivesOnly,
    entries,
    // Joining works because most ids here are one letter long.
    songsInOrder: () => entries.value.map(({ songId }) => songId).join(''),
    // Counts the entries of every setlist in the library, so it fits tests that have just one.
    positions: () =>
      readRows(db, setlistSongs, 'WHERE deleted_at IS NULL ORDER BY position').map(
        ({ position }) => position,
      ),
    // Writes the row directly, without a queued change, so a test's outbox holds just what the
    // setlist operations did.
    changeSong: (id: string, song: Partial<Song>) => updateRow(db, songs, id, song),
    // The highest id is the latest change. The payload is parsed, but changedFields stays JSON
    // text, hence expectations such as '["notes"]'.
    newestEntry: () => {
      const { operation, recordId, payload, changedFields } = readRow(db, syncChangeLogs, 'ORDER BY id DESC')!
      return { operation, recordId, payload: JSON.parse(payload), changedFields }
    },
  }
}

test('songs come in at the end or at a place; those in the trash stay out, and one may stand there twice', () => {
  const { addSongsToSetlist, songsInOrder, positions, changeSong, outbox } = openSetlist('abc')
  changeSong('e', { deletedAt: 1 })
  // Three songs are asked for, but 'e' is in the trash, so two ids come back.
  expect(addSongsToSetlist('evening', ['d', 'e', 'a'])).toHaveLength(2)
  // The last position was 4, so the new ones get 5 and 6. Without an index nothing is renumbered,
  // and the gaps stay.
  expect([songsInOrder(), positions()]).toEqual(['abcda', [0, 2, 4, 5, 6]])
  expect(outbox().map((line) => line.split(' ')[0])).toEqual(['insert', 'insert'])

  // With an index the songs are first inserted at the end and then the whole order is written: 'd'
  // and 'b' land after the first 'a', and positions run from 0 to 6. That is why a reorder follows
  // the two inserts.
  addSongsToSetlist('evening', ['d', 'b'], 1)
  expect([songsInOrder(), positions()]).toEqual(['adbbcda', [0, 1, 2, 3, 4, 5, 6]])
  expect(
    outbox()
      .slice(2)
      .map((line) => line.split(' ')[0]),
  ).toEqual(['insert', 'insert', 'reorder'])
})

test('a move writes 0 to n - 1 and is one entry for the server; one that moves nothing writes nothing', () => {
  const { moveSetlistSong, songsInOrder, positions, outbox, newestEntry } = openSetlist('abcde')
  // The index is the place the entry has afterwards: 'a' taken out leaves bcde, and place 2 in it
  // gives bcade.
  moveSetlistSong('entry a', 2)
  expect([songsInOrder(), positions()]).toEqual(['bcade', [0, 1, 2, 3, 4]])
  moveSetlistSong('entry e', 1)
  expect(songsInOrder()).toBe('becad')
  // 99 lies beyond the end and means the end.
  moveSetlistSong('entry b', 99)
  expect(songsInOrder()).toBe('ecadb')
  // Already last, so the order would not change; the next id does not exist. Neither may add to
  // the three reorders expected below.
  moveSetlistSong('entry b', 99)
  moveSetlistSong('gone', 0)
  // A reorder is recorded under the id of the setlist, not of the entry that moved.
  expect(outbox()).toEqual(Array(3).fill('reorder setlist_songs evening'))
  expect(newestEntry().payload).toEqual({
    setlist_id: 'evening',
    ordered_ids: ['e', 'c', 'a', 'd', 'b'].map((song) => `entry ${song}`),
  })
})

test('what was removed comes back to where it stood, also after the setlist changed', () => {
  const { removeSetlistSongs, undoRemoveSetlistSongs, moveSetlistSong, songsInOrder, newestEntry } =
    openSetlist('abcde')
  // The result follows the order of the setlist, not that of the request, and leaves out the
  // unknown id. Each index is the place before anything was removed.
  const removed = removeSetlistSongs('evening', ['entry d', 'entry b', 'gone'])
  expect([songsInOrder(), removed]).toEqual([
    'ace',
    [
      { id: 'entry b', index: 1 },
      { id: 'entry d', index: 3 },
    ],
  ])
  // Entries are deleted in setlist order, so 'd' is the last one recorded. Without a band no
  // changed fields are named.
  expect(newestEntry()).toMatchObject({
    operation: 'delete',
    payload: { id: 'entry d' },
    changedFields: null,
  })
  // Putting back in rising order makes the old indexes fit again: ace, with b at 1, is abce, and
  // with d at 3 it is abcde.
  undoRemoveSetlistSongs('evening', removed)
  expect(songsInOrder()).toBe('abcde')

  // 'e' stood at 4. After the further changes only d and c are left, so 4 is beyond the end and
  // 'e' comes last.
  const last = removeSetlistSongs('evening', ['entry e'])
  removeSetlistSongs('evening', ['entry a', 'entry b'])
  moveSetlistSong('entry d', 0)
  undoRemoveSetlistSongs('evening', last)
  expect(songsInOrder()).toBe('dce')
})

test('an entry has a key of its own, and the song stays as it is', () => {
  const { addSongsToSetlist, setSetlistEntryTranspose, entries, changeSong, db } = openSetlist()
  // G raised by 2 is shown as A, and this is the key the entry keeps. 'b' has no key, so its entry
  // stores none and follows the steps of the song.
  changeSong('a', { songKey: 'G', transposeSteps: 2 })
  changeSong('b', { transposeSteps: 3 })
  addSongsToSetlist('evening', ['a', 'b'])
  // Pairs the stored key with the steps that a reader of the entry would see.
  const shown = () =>
    entries.value.map((entry) => [
      entry.keyOverride,
      shownTransposition(
        { id: entry.songId, songKey: entry.songKey, transposeSteps: entry.songTransposeSteps },
        entry,
      ).steps,
    ])
  expect(shown()).toEqual([
    ['A', 2],
    [null, 3],
  ])

  // What the library does later is not for this evening.
  changeSong('a', { transposeSteps: 0 })
  // The song is back at 0, but from G to the kept A it is still 2 steps.
  expect(shown()[0]).toEqual(['A', 2])

  const [a, b] = entries.value.map(({ id }) => id)
  // Steps count from the song's own key: G lowered by 3 is E.
  setSetlistEntryTranspose(a!, -3)
  // Without a key just the steps remain, and 99 is cut to 11.
  setSetlistEntryTranspose(b!, 99)
  expect(shown()).toEqual([
    ['E', -3],
    [null, 11],
  ])
  // Choosing what the song itself has, now 0 for 'a' and 3 for 'b', clears the entry's own values
  // instead of storing equal ones.
  setSetlistEntryTranspose(a!, 0)
  setSetlistEntryTranspose(b!, 3)
  expect(entries.value.map(({ keyOverride, transposeSteps }) => [keyOverride, transposeSteps])).toEqual([
    [null, null],
    [null, null],
  ])
  expect(readRow(db, songs, 'WHERE id = ?', 'a')).toMatchObject({ songKey: 'G', transposeSteps: 0 })
})

test('an entry says when its song is in the trash or gone', () => {
  const { entries, changeSong, db } = openSetlist('abc')
  // A trashed song keeps its row and so its title. A deleted row leaves an empty title, and the
  // entry is still listed.
  changeSong('b', { deletedAt: 1 })
  db.write({ songs: ['c'] }, "DELETE FROM songs WHERE id = 'c'")
  expect(entries.value.map(({ songState, title }) => `${songState} ${title}`)).toEqual([
    'there a',
    'trashed b',
    'missing ',
  ])
})

test('details are written once, and only what changed', () => {
  const { editSetlistDetails, setSetlistEntryNotes, outbox, newestEntry } = openSetlist('a')
  editSetlistDetails('evening', { title: ' Friday ', description: ' Loud ' })
  // Texts are trimmed, and the payload names the changed fields beside the id.
  expect(newestEntry().payload).toEqual({ id: 'evening', title: 'Friday', description: 'Loud' })
  // Equal values and a blank location, which is none already, change nothing. A blank title is
  // ignored, as the next call shows. So there is still one entry.
  editSetlistDetails('evening', { title: 'Friday', description: 'Loud', eventLocation: ' ' })
  editSetlistDetails('evening', { title: '  ' })
  expect(outbox()).toHaveLength(1)
  // An empty description is stored as null.
  editSetlistDetails('evening', { description: '' })
  expect(newestEntry().payload).toEqual({ id: 'evening', description: null })

  setSetlistEntryNotes('entry a', ' capo! ')
  // Trimmed, the text equals what is stored, so no second change is queued. The three entries are
  // two edits of the details and one of the notes.
  setSetlistEntryNotes('entry a', 'capo!')
  expect(newestEntry()).toMatchObject({ payload: { notes: 'capo!' }, changedFields: '["notes"]' })
  expect(outbox()).toHaveLength(3)
})

test('a setlist goes to the archive and the trash with its songs, and comes back', () => {
  const { setlists, ...evening } = openSetlist('ab')
  const shelf = () => setlists.value[0]!.shelf
  evening.archiveSetlist('evening')
  expect(shelf()).toBe('archive')
  evening.deleteSetlist('evening')
  // The setlist is archived and deleted at once here, and the trash decides the shelf.
  expect([shelf(), evening.newestEntry().changedFields]).toEqual(['trash', null])
  // A setlist in the trash cannot be copied; the answer is null, not an error.
  expect(evening.duplicateSetlist('evening')).toBe(null)
  evening.restoreSetlistFromTrash('evening')
  // Archive and trash are separate marks, so both are taken back before the setlist is current
  // again.
  evening.unarchiveSetlist('evening')
  expect([shelf(), evening.songsInOrder()]).toEqual(['current', 'ab'])
})

test('a copy has all that its entries hold but the lights; one that fails leaves nothing', () => {
  const { duplicateSetlist, setlists, db, needs } = openSetlist('ab')
  // Every field a copy could lose gets a value, including the cue that it must leave out.
  updateRow(db, setlistSongs, 'entry b', {
    transposeSteps: -2,
    keyOverride: 'F',
    notes: 'slow',
    dmxCueRef: 'scene:1',
  })
  const id = duplicateSetlist('evening')!
  // Positions are copied as they are, with the gap between 0 and 2.
  expect(readRows(db, setlistSongs, 'WHERE setlist_id = ? ORDER BY position', id)).toMatchObject([
    { songId: 'a', position: 0, transposeSteps: null },
    { songId: 'b', position: 2, transposeSteps: -2, keyOverride: 'F', notes: 'slow', dmxCueRef: null },
  ])

  // Each row takes one, and so does its entry for the server: it ends with the last row.
  let drawn = 0
  // A copy of two entries writes three rows and three changes, so it draws six ids. The sixth draw
  // throws, when nearly everything has been written.
  const random = {
    uuid: () => {
      if (++drawn > 5) throw new Error('no id')
      return `copy ${drawn}`
    },
  }
  const nobody = signal(undefined)
  const failing = createSetlists({
    ...needs,
    random,
    signedInUserId: nobody,
    receivesOnly: signal(false),
  })
  expect(() => failing.offered.duplicateSetlist('evening')).toThrow('no id')
  // These are the original and the first copy. The transaction took back what the failed one had
  // written.
  expect(setlists.value).toHaveLength(2)
})

test('in a setlist of a band only its owner and admins change what others see; a key of one’s own everybody sets', () => {
  const { signedInUserId, receivesOnly, ...evening } = openSetlist('ab', { band: 'band' })
  const { db } = evening
  insertRow(db, bands, { id: 'band', name: 'The Band', ownerId: 'owner' })
  // The owner gets no membership row: that role comes from the ownerId of the band.
  for (const role of ['admin', 'member'])
    insertRow(db, bandAccountMemberships, { id: role, bandId: 'band', userId: role, role })

  // The order matters: the removal is undone, and the deletion is followed by the restore, so the
  // next user finds the setlist usable. Texts with the user's name make each round a real change.
  const changes: readonly (() => unknown)[] = [
    () => evening.addSongsToSetlist('evening', ['c']),
    () => evening.moveSetlistSong('entry b', 0),
    () => evening.undoRemoveSetlistSongs('evening', evening.removeSetlistSongs('evening', ['entry a'])),
    () => evening.setSetlistEntryNotes('entry a', `loud ${signedInUserId.value}`),
    () => evening.editSetlistDetails('evening', { description: `for ${signedInUserId.value}` }),
    () => evening.duplicateSetlist('evening'),
    () => evening.archiveSetlist('evening'),
    () => evening.deleteSetlist('evening'),
    () => evening.restoreSetlistFromTrash('evening'),
  ]
  // Runs every change, also after one has failed, and reduces the outcomes to the distinct ones. A
  // single name therefore means that all of them ended alike.
  const refusals = () => {
    const names = changes.map((change) => {
      try {
        change()
        return 'done'
      } catch (error) {
        return (error as Error).name
      }
    })
    return [...new Set(names)]
  }
  // Looked up by id, since the allowed users add copies to the list.
  const mayEdit = () => evening.setlists.value.find(({ id }) => id === 'evening')!.mayEdit

  // Undefined is nobody signed in. A member sees the setlist but is refused like a stranger.
  for (const [user, allowed] of [
    [undefined, false],
    ['member', false],
    ['admin', true],
    ['owner', true],
  ] as const) {
    signedInUserId.value = user
    expect([user, mayEdit()]).toEqual([user, allowed])
    expect([user, ...refusals()]).toEqual([user, allowed ? 'done' : 'SetlistNotEditableByMeError'])
  }
  // The owner is still signed in, so this shows that receive-only mode outranks the role.
  receivesOnly.value = true
  expect([mayEdit(), ...refusals()]).toEqual([false, 'ReceiveOnlyLockedError'])

  signedInUserId.value = 'member'
  // Receive-only mode is still on and a member has no right to the setlist, yet this works: it
  // writes the member's own preference, not the shared entry. The second call updates the same
  // row.
  evening.setSetlistEntryTranspose('entry a', 4)
  evening.setSetlistEntryTranspose('entry a', 5)
  expect(readRows(db, bandSongPrefs)).toMatchObject([{ ownerId: 'member', songId: 'a', transposeSteps: 5 }])
  const ofSongA = () => evening.entries.value.find(({ id }) => id === 'entry a')!
  expect(ofSongA()).toMatchObject({ transposeSteps: null, memberTransposeSteps: 5 })
  // For another user the preference does not exist.
  signedInUserId.value = 'owner'
  expect(ofSongA().memberTransposeSteps).toBe(null)

  receivesOnly.value = false
  evening.deleteSetlist('evening')
  // In a band's setlist the deletion names its field, unlike in one's own, where changedFields is
  // null.
  expect(evening.newestEntry().changedFields).toBe('["deleted_at"]')
})

test('a setlist goes to a band with its songs, and only those who manage the band give and take', () => {
  const { signedInUserId, db, ...evening } = openSetlist('abc')
  signedInUserId.value = 'ann'
  insertRow(db, bands, { id: 'own', name: 'The Ambers', ownerId: 'ann' })
  insertRow(db, bands, { id: 'other', name: 'Kitchen', ownerId: 'ben' })
  insertRow(db, bands, { id: 'gone', name: 'Gone', ownerId: 'ann', deletedAt: 1 })
  insertRow(db, bands, { id: 'unknown', name: 'Unknown', ownerId: 'cat' })
  insertRow(db, bandAccountMemberships, { id: 'm', bandId: 'other', userId: 'ann', role: 'member' })
  // 'own' comes through ownership and 'other' through membership. The deleted band and the one
  // without a role are left out. The order is by name, so Kitchen precedes The Ambers although it
  // was inserted later.
  expect(evening.setlistBands.value).toEqual([
    { id: 'other', name: 'Kitchen', mayEdit: false },
    { id: 'own', name: 'The Ambers', mayEdit: true },
  ])
  const notMine = expect.objectContaining({ name: 'SetlistNotEditableByMeError' })
  const owed = () => readRows(db, owedBandSongs, 'ORDER BY id').map(({ id }) => id)
  const bandOfEvening = () => evening.setlists.value.find(({ id }) => id === 'evening')!.bandId
  const assign = (bandId: string | null) => () => evening.assignSetlistToBand('evening', bandId)

  // Ann is just a member there, so the move is refused before the band or any owed song is
  // written.
  expect(assign('other')).toThrow(notMine)
  expect([bandOfEvening(), owed()]).toEqual([null, []])
  assign('own')()
  // Adding to a band's setlist owes its songs as well. 'a' was owed already and stays a single
  // row.
  evening.addSongsToSetlist('evening', ['d', 'a'])
  expect([bandOfEvening(), owed()]).toEqual(['own', ['own a', 'own b', 'own c', 'own d']])

  // Ben has no role in the band that holds the setlist now, so he cannot take it away.
  signedInUserId.value = 'ben'
  expect(assign(null)).toThrow(notMine)
  signedInUserId.value = 'ann'
  assign(null)()
  expect(bandOfEvening()).toBe(null)
  // Taking a setlist back is queued as a change of this one field.
  expect(evening.newestEntry()).toMatchObject({ changedFields: '["band_id"]', payload: { band_id: null } })
})

test('the songs of other musicians stand in a setlist as their bands share them', () => {
  const { signedInUserId, db, entries, ...evening } = openSetlist('ab', { band: 'own' })
  signedInUserId.value = 'ann'
  insertRow(db, bands, { id: 'own', name: 'The Ambers', ownerId: 'ann' })
  insertRow(db, bands, { id: 'new', name: 'Kitchen', ownerId: 'ann' })
  const copy = { payloadStart: '', updatedAt: 1, bandId: 'own', artist: 'Ben', songKey: 'G', tempo: 90 }
  insertRow(db, sharedSongs, { ...copy, id: 'harbour', title: 'Blue Harbour' })
  // This row says that the band has the song; the copy above holds its title, key and tempo. The
  // library itself has no song 'harbour'.
  insertRow(db, bandSongs, { id: 'b', bandId: 'own', songId: 'harbour', payload: '' })
  insertRow(db, bandSongPrefs, {
    id: 'p',
    bandId: 'own',
    songId: 'harbour',
    ownerId: 'ann',
    transposeSteps: 2,
  })
  evening.addSongsToSetlist('evening', ['harbour'])
  const entry = () => entries.value.at(-1)
  expect(entry()).toMatchObject({
    title: 'Blue Harbour',
    artist: 'Ben',
    songState: 'there',
    isCopy: true,
    tempo: 90,
    // Her own transposition is not the band's.
    keyOverride: 'G',
    memberTransposeSteps: 2,
  })
  // Nothing is missing for the band that shares the song, while the other band has no row for it.
  expect(evening.findLeftBehind('evening', 'own')).toEqual([])
  expect(evening.findLeftBehind('evening', 'new')).toEqual([
    { songId: 'harbour', title: 'Blue Harbour', reason: 'otherBand' },
  ])

  evening.assignSetlistToBand('evening', null)
  // Without a band there is no member preference to join, so the steps stored for the band count
  // as the song's own: 2 moves from one field to the other.
  expect(entry()).toMatchObject({ songTransposeSteps: 2, memberTransposeSteps: null })
  db.write({ shared_songs: 'any' }, 'DELETE FROM shared_songs')
  // With the copy gone the song is missing. A setlist without a band waits for nothing.
  expect(entry()).toMatchObject({ songState: 'missing', isCopy: false, waitsFor: null })
  evening.assignSetlistToBand('evening', 'own')
  // The band still lists the song, so what is awaited is the key. Once that row is gone too, it is
  // the song itself.
  expect(entry()).toMatchObject({ waitsFor: 'key' })
  db.write({ band_songs: 'any' }, 'DELETE FROM band_songs')
  expect(entry()).toMatchObject({ waitsFor: 'song' })
})
