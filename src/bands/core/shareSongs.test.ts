/*
 * Runs whole bands of simulated musicians through sharing, editing, clashing and unsharing songs.
 * Nearly all steps go through the helpers: a song is inserted and owed to its band, syncing passes
 * it on, and `findShownSong` tells what a musician then sees. Sending and receiving finish in
 * their own time, so expectations that depend on them sit in `until`, while bare ones check what
 * must hold at once on the device.
 */
import { expect, test } from 'vitest'
import {
  newBand,
  newDeviceOf,
  newMusician,
  startMusicians,
  until,
} from '../../../tests/fixtures/bandMusicians.ts'
import { insertSongRow } from '../../db/core/songRows.ts'
import { oweSongs } from '../../song/core/owedBandSongs.ts'
import { SongLockedError, saveSongEdits } from '../../song/core/saveSongEdits.ts'
import { findShownSong } from '../../song/core/shownSongs.ts'

startMusicians()

type Musician = Awaited<ReturnType<typeof newMusician>>

/**
 * Looks the song up anew for each edit, so the edit starts from what the musician sees at that
 * moment; the song must already be shown to her.
 */
function write(musician: Musician, id: string, text: string) {
  saveSongEdits(musician.needs, findShownSong(musician.needs, id)!, { chordproText: text })
}

const textOf = ({ needs }: Pick<Musician, 'needs'>, id: string) => findShownSong(needs, id)?.chordproText

/** Each has all that the others have sent. */
async function syncAll(...musicians: Musician[]) {
  // One round is not enough: what the last musician sends in the first round reaches those before
  // her only in the second.
  for (let round = 0; round < 2; round++) for (const musician of musicians) await musician.syncNow()
}

/**
 * Song and debt are written in one transaction, then the empty debt table shows that the song was
 * sent. The id holds title and band, so a title can be shared once per band.
 */
async function shareSong(owner: Musician, bandId: string, title: string) {
  const id = `${title} of ${bandId}`
  owner.db.transaction(() => {
    insertSongRow(owner.needs, { id, title, chordproText: '[G]Amber', ownerId: owner.id, songKey: 'G' })
    oweSongs(owner.needs, bandId, [id])
  })
  await until(() => expect(owner.db.get('SELECT 1 FROM owed_band_songs')).toBeUndefined())
  return id
}

test('a band mends a song once for all, and everybody plays it in a way of her own', async () => {
  const [ann, ben, cat] = [await newMusician('Ann'), await newMusician('Ben'), await newMusician('Cat')]
  const bandId = await newBand(ann, ben, cat)
  const { membershipId } = ann.roster(bandId)[1]!
  // The second in the roster is Ben; as admin he may change the text, while Cat stays a member and
  // finds the song locked.
  await ann.changeRole(bandId, membershipId!, 'admin')
  const id = await shareSong(ann, bandId, 'Amber Road')
  await syncAll(ben, cat)
  await until(() => expect(textOf(cat, id)).toBe('[G]Amber'))

  const song = findShownSong(cat.needs, id)!
  expect(song).toMatchObject({ title: 'Amber Road', isCopy: true, isLocked: true, bandId })
  // The capo belongs to the shared song and is refused, whereas transposing and rating are Cat's
  // own and pass despite the lock.
  expect(() => saveSongEdits(cat.needs, song, { capo: 2 })).toThrow(SongLockedError)
  saveSongEdits(cat.needs, song, { transposeSteps: 3, rating: 4 })
  expect(findShownSong(cat.needs, id)).toMatchObject({ transposeSteps: 3, rating: 4, capo: null })

  await until(() => expect(textOf(ben, id)).toBe('[G]Amber'))
  write(ben, id, '[G]Amber [D]Road')
  await until(() => expect(ben.db.get('SELECT 1 FROM owed_band_songs')).toBeUndefined())
  await syncAll(ann, cat)
  await until(() => {
    for (const musician of [ann, cat]) expect(textOf(musician, id)).toBe('[G]Amber [D]Road')
  })
  // Ben's text arrived, but Cat's 3 steps and her rating of 4 did not leak into Ann's song.
  expect(findShownSong(ann.needs, id)).toMatchObject({ isCopy: false, transposeSteps: 0, rating: null })
  const tablet = await newDeviceOf(cat)
  await until(() => expect(findShownSong(tablet.needs, id)).toMatchObject({ transposeSteps: 3, rating: 4 }))
})

test('two who write the same song at once lose no word, and a song that leaves the band can come back', async () => {
  const [ann, ben] = [await newMusician('Ann'), await newMusician('Ben')]
  const bandId = await newBand(ann, ben)
  await ann.changeRole(bandId, ann.roster(bandId)[1]!.membershipId!, 'admin')
  const id = await shareSong(ann, bandId, 'Amber Road')
  await syncAll(ben)
  await until(() => expect(findShownSong(ben.needs, id)).toMatchObject({ isLocked: false }))

  // No sync lies between the two edits, so both go on from "[G]Amber" and neither knows of the
  // other.
  write(ann, id, '[G]Amber by Ann')
  write(ben, id, '[G]Amber by Ben')
  // Exactly one of the two is told of a conflict copy; a second message would make the list too
  // long and fail.
  await until(() => expect([...ann.told, ...ben.told]).toMatchObject([{ kind: 'conflictCopy' }]))
  await syncAll(ann, ben)
  await until(() => expect(textOf(ann, id)).toBe(textOf(ben, id)))
  const texts = JSON.stringify([ann.songs(), ben.songs()])
  for (const name of ['Ann', 'Ben']) expect(texts).toContain(`Amber by ${name}`)

  const removed = ben.unshareSong(bandId, id)
  expect(findShownSong(ben.needs, id)).toBeUndefined()
  // The removal has to be sent before the song is shared again, or the way back from the server's
  // state would not be tested.
  await until(() => expect(ben.db.get('SELECT 1 FROM owed_band_songs')).toBeUndefined())
  ben.shareSongAgain(removed)
  await until(() => expect(textOf(ben, id)).toBe(textOf(ann, id)))

  // For the owner the song stays visible and only loses its band, unlike Ben's copy, which
  // vanished.
  const removedByOwner = ann.unshareSong(bandId, id)
  await until(() => expect(findShownSong(ann.needs, id)).toMatchObject({ bandId: null }))
  ann.shareSongAgain(removedByOwner)
  expect(findShownSong(ann.needs, id)).toMatchObject({ bandId })
})
