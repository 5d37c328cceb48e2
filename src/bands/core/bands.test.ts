/*
 * Plays through the life of a band with several musicians, each with a database of her own:
 * joining, leaving, being removed, keys that break, deleting and restoring, and a band made before
 * there is an account. What one of them does reaches the others through the server, by `syncNow`
 * or by live news. Where the moment of arrival is open, the expectation stands inside `until`.
 */
import { randomBytes, randomUUID } from 'node:crypto'
import type { Signal } from '@preact/signals-core'
import { expect, test } from 'vitest'
import {
  newBand,
  newDevice,
  newDeviceOf,
  newMusician,
  startMusicians,
  until,
} from '../../../tests/fixtures/bandMusicians.ts'
import { createE2eeKeyring } from '../../account/core/e2eeKeyring.ts'
import { saveBandSongPref } from '../../db/core/bandSongPrefRows.ts'
import { insertSongRow } from '../../db/core/songRows.ts'
import { deleteSyncedRow, insertSyncedRow } from '../../db/core/syncedRows.ts'
import { setlists } from '../../db/model/tables/setlists.ts'
import { nodeRandom } from '../../platform/node/random.ts'

startMusicians()

/** Somebody else's song, as its band shares it. */
async function shareSong(publisher: Awaited<ReturnType<typeof newMusician>>, bandId: string, title: string) {
  const key = await publisher.getBandKey(bandId)
  const payload = await createE2eeKeyring(key!, { random: nodeRandom }).encryptColumnValue(
    JSON.stringify({ title, artist: 'Nobody', chordpro_text: '[G]Amber', tempo: 90, key_of_later: 1 }),
  )
  const songId = randomUUID()
  const client = await publisher.account.ensureBackendClient()
  // Goes straight to the server, past the publisher's own database, so her device too has the song
  // only after a sync. Supabase hands errors back in its result; `throwOnError` makes a refused
  // insert fail here and not in some later expectation.
  await client
    .from('band_songs')
    .insert({ id: randomUUID(), band_id: bandId, song_id: songId, payload })
    .throwOnError()
  return songId
}

test('whoever joins with a code finds the band and its key, and one code serves one musician', async () => {
  // The awaits inside the array run one after the other, so Ann's account exists before Ben's is
  // begun.
  const [ann, ben, cat] = [await newMusician('Ann'), await newMusician('Ben'), await newMusician('Cat')]
  const bandId = await newBand(ann, ben)
  expect(ben.bands.value).toMatchObject([{ id: bandId, name: 'The Ambers', role: 'member' }])
  expect(await ben.getBandKey(bandId)).toEqual(await ann.getBandKey(bandId))
  expect(ann.roster(bandId)).toMatchObject([
    { name: 'Ann', role: 'owner', isMe: true },
    { name: 'Ben', role: 'member', isMe: false },
  ])

  // Cat uses the code up, which is why Dan is turned away with the very same one.
  const { code } = await ann.createInvite(bandId, 'viewer', 24)
  await cat.redeemInvite(code)
  const dan = await newMusician('Dan')
  await expect(dan.redeemInvite(code)).rejects.toMatchObject({ name: 'InviteError', code: 'invite_invalid' })
  // Ben is a plain member, and what he may not do is refused under the name of the right.
  // `createInvite` and `deleteBand` reject, while `editBand` throws at once and therefore needs
  // the wrapping function.
  await expect(ben.createInvite(bandId, 'member', 24)).rejects.toMatchObject({ code: 'createInvite' })
  expect(() => ben.editBand(bandId, { name: 'Mine' })).toThrow('updateBand')
  await expect(ben.deleteBand(bandId, true)).rejects.toMatchObject({ code: 'softDeleteBand' })

  // She does not wait for the owner, who is not there.
  ann.end()
  await until(async () => expect(await cat.getBandKey(bandId)).toEqual(await ben.getBandKey(bandId)))
})

test('whoever leaves a band or is removed takes along the songs that she wants, and nothing else stays', async () => {
  const [ann, ben, cat] = [await newMusician('Ann'), await newMusician('Ben'), await newMusician('Cat')]
  const bandId = await newBand(ann, ben, cat)
  const songId = await shareSong(ann, bandId, 'Amber Road')
  // The shared song was written on the server alone, so both members have to fetch it before they
  // can take it along.
  for (const member of [ben, cat]) await member.syncNow()
  saveBandSongPref(ben.needs, { bandId, songId, userId: ben.id }, { transposeSteps: 3, rating: 4 })
  const own = { id: 'own', ownerId: ben.id, title: 'Own' }
  insertSongRow(ben.needs, own)
  // Two cases of settings kept per band: 3 steps on a song that came from the band, -2 on one that
  // Ben owns. Both must be found on the songs themselves after he has left, when the band's own
  // rows are gone.
  saveBandSongPref(ben.needs, { bandId, songId: own.id, userId: ben.id }, { transposeSteps: -2 })
  insertSyncedRow(ben.needs, setlists, { id: 'gig', title: 'Gig', bandId })

  await ben.leaveBand(bandId, true)
  expect(ben.bands.value).toEqual([])
  expect(ben.songs()).toEqual([
    { title: 'Amber Road', text: '[G]Amber', transposeSteps: 3, rating: 4 },
    { title: 'Own', text: null, transposeSteps: -2, rating: null },
  ])
  expect(ben.db.get('SELECT count(*) AS left FROM setlists WHERE band_id IS NOT NULL')).toEqual({ left: 0 })
  // Lines about songs and artists may still wait to be sent, as those belong to Ben now. The
  // setlist and the settings that he wrote for the band must not be left in the outbox.
  expect(ben.outbox().filter((line) => !line.includes(' songs ') && !line.includes('artists'))).toEqual([])
  await until(() => expect(ann.roster(bandId).map(({ name }) => name)).toEqual(['Ann', 'Cat']))

  // Ben is gone from Ann's roster by now, as the wait above made sure, so index 1 is Cat. Before
  // that it could have been Ben.
  const { membershipId } = ann.roster(bandId)[1]!
  await ann.removeAccount(bandId, membershipId!)
  await until(() => expect(cat.bands.value).toEqual([]))
  // Cat was never asked what to keep: whoever is removed by somebody else keeps the songs, but
  // loses the key.
  expect(cat.songs()).toMatchObject([{ title: 'Amber Road' }])
  expect(await cat.getBandKey(bandId)).toBeUndefined()
})

test('a key that does not open is closed anew by another member, unless another device has what opens it', async () => {
  const [ann, ben] = [await newMusician('Ann'), await newMusician('Ben')]
  const bandId = await newBand(ann, ben)
  const key = await ann.getBandKey(bandId)
  const client = await ben.account.ensureBackendClient()
  // Reads the id of Ben's live key row. Whether that id stays or changes tells whether the row was
  // kept or replaced.
  const own = () => client.from('band_keys').select('id').eq('user_id', ben.id).is('deleted_at', null)
  const breakWrap = () => {
    // Random bytes take the place of the wrapped key, so no identity can open it.
    const wrapped_key = randomBytes(92).toString('base64')
    return client
      .from('band_keys')
      .update({ wrapped_key, wrapped_by: ben.id })
      .eq('user_id', ben.id)
      .is('deleted_at', null)
  }
  const publish = (public_key: string) =>
    client.from('profiles').update({ public_key }).eq('id', ben.id).throwOnError()
  const identity = (await ben.account.loadIdentityKeyPair())!.publicKey.toBase64()
  const { data: first } = await own()
  // First case: the profile names another identity than the one on this device, so another device
  // may hold what opens the key. The profile changes before the key breaks; the other way round,
  // Ben's device could meet the broken key while the profile still names its own identity.
  await publish('of a new identity')
  await breakWrap()
  await ben.syncNow()
  await ann.syncNow()
  // Both have synced, and the row is still the same one.
  expect((await own()).data).toEqual(first)

  // Second case: the profile names this device's identity again, so nobody else can be expected to
  // open the key. Now the row has to give way to one with another id.
  await publish(identity)
  await ben.syncNow()
  await until(async () =>
    expect((await own()).data).toMatchObject([{ id: expect.not.stringMatching(first![0]!.id) }]),
  )
  // A further device of Ben opens the new row and finds the key that Ann had at the start: it was
  // closed anew, not exchanged for another.
  const again = await newDeviceOf(ben)
  await until(async () => expect(await again.getBandKey(bandId)).toEqual(key))
})

test('a band ends here only once its songs can be read, or are not wanted', async () => {
  const [ann, ben] = [await newMusician('Ann'), await newMusician('Ben')]
  const bandId = await newBand(ann, ben)
  await shareSong(ann, bandId, 'Amber Road')
  await ben.syncNow()
  // The cast lets the test write the signal. Without a keyring the band's key cannot be opened, so
  // its songs cannot be read.
  const keyring = ben.account.keyring as Signal<unknown>
  const opened = keyring.peek()
  keyring.value = undefined
  // The refusal must come before anything is changed: Ben is still a member afterwards. With
  // `false` no song has to be read, and leaving works although the keyring is still missing.
  await expect(ben.leaveBand(bandId, true)).rejects.toMatchObject({ name: 'BandKeysLockedError' })
  expect(ben.bands.value).toMatchObject([{ id: bandId, role: 'member' }])
  await ben.leaveBand(bandId, false)
  expect([ben.bands.value, ben.songs()]).toEqual([[], []])
  keyring.value = opened
})

test('a band that its owner deletes leaves the songs to the members, and comes back as it was', async () => {
  const [ann, ben] = [await newMusician('Ann'), await newMusician('Ben')]
  const bandId = await newBand(ann, ben)
  await shareSong(ben, bandId, 'Amber Road')
  await ann.syncNow()
  for (const id of ['old', 'gig'])
    insertSyncedRow(ann.needs, setlists, { id: `${id} ${bandId}`, title: id, bandId })
  // This setlist is deleted by itself, before the band is. Times count whole seconds, so both
  // deletions could fall on the same one; moving this one 60 back keeps them apart. Restoring the
  // band must bring back `gig` alone.
  deleteSyncedRow(ann.needs, setlists, `old ${bandId}`, ['deleted_at'])
  ann.db.write({ setlists: 'any' }, "UPDATE setlists SET deleted_at = deleted_at - 60 WHERE title = 'old'")

  await ann.deleteBand(bandId, true)
  expect(ann.songs()).toMatchObject([{ title: 'Amber Road' }])
  await ann.syncNow()
  await ben.syncNow()
  // For Ben the band is marked as deleted but not gone, and its song copy stays live on his
  // device.
  expect(ben.bands.value).toMatchObject([{ isDeleted: true, role: 'member' }])
  expect(ben.db.get('SELECT count(*) AS copies FROM band_songs WHERE deleted_at IS NULL')).toEqual({
    copies: 1,
  })

  ann.restoreBand(bandId)
  expect(ann.bands.value).toMatchObject([{ isDeleted: false }])
  const live = () => ann.db.all('SELECT title FROM setlists WHERE deleted_at IS NULL')
  expect(live()).toEqual([{ title: 'gig' }])
})

test('a band needs no account, and belongs to the one that its maker signs in to', async () => {
  const device = newDevice()
  const bandId = device.createBand('Kitchen')
  // The spaces around the name are there to be trimmed: the other device expects it without them.
  device.editBand(bandId, { name: ' The Ambers ', description: 'Loud' })
  const dora = device.addMember(bandId, { name: 'Dora', plays: 'Drums', artistId: null })
  const ed = device.addMember(bandId, { name: 'Ed', plays: '', artistId: null })
  // Ed was added second and moves to index 0, so the roster below begins with Ed. Dora is removed
  // and restored before the edit, which has to hold as well.
  device.moveMember(ed, 0)
  device.removeMember(dora)
  device.restoreMember(dora)
  device.editMember(dora, { name: 'Dora', plays: 'Bass', artistId: null })
  await device.deleteBand(bandId, true)
  device.restoreBand(bandId)

  // Only now is there an account. The band made before must get its owner from it and reach a
  // second device with the last state of all these changes.
  await device.signUp('Ann')
  await device.syncNow()
  const other = await newDeviceOf(device)
  expect(other.bands.value).toEqual([
    {
      id: bandId,
      name: 'The Ambers',
      description: 'Loud',
      isDeleted: false,
      role: 'owner',
      isLocked: false,
      mayEdit: true,
    },
  ])
  expect(other.roster(bandId)).toMatchObject([
    { name: 'Ed', role: null },
    { name: 'Dora', plays: 'Bass' },
    { role: 'owner', isMe: true },
  ])
  // Both may make the key at once.
  await until(async () => expect(await other.getBandKey(bandId)).toBeDefined())
  // Whichever device was first, both must end up with one key, or each would close songs that the
  // other cannot open.
  expect(await other.getBandKey(bandId)).toEqual(await device.getBandKey(bandId))
})
