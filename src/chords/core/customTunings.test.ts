/*
 * Tests the user's own tunings through the three places they live in: the signal, the device store
 * and the synced row of an account. The store map and the database outlast a call of start, so
 * calling it again stands for the next start of the app, perhaps with another user. Pulls are
 * imitated by writing the synced row directly, to which the running tunings react at once.
 */
import { signal } from '@preact/signals-core'
import { afterEach, beforeEach, expect, test } from 'vitest'
import { openTestLibrary } from '../../db/core/openTestLibrary.ts'
import { readUserSetting, upsertUserSettingRow, userSettingRowId } from '../../db/core/userSettingRow.ts'
import { createMemoryPlatform } from '../../platform/memory/platform.ts'
import type { PreferenceValue } from '../../platform/preferencesStore.ts'
import { createCustomTunings } from './customTunings.ts'

const key = 'chord_custom_tunings_v1'
/**
 * Open notes as pitch classes with C as 0: D is 2, G is 7 and A is 9.
 */
const dadgad = [2, 9, 2, 7, 9, 2]

let library: ReturnType<typeof openTestLibrary>
let stored: Map<string, PreferenceValue | undefined>
let noted: string[]

beforeEach(() => {
  library = openTestLibrary(createMemoryPlatform())
  stored = new Map()
  noted = []
})
afterEach(() => library.close())

/**
 * Without a user id nobody is signed in, and edits stay on the device.
 */
function start(userId?: string) {
  const signedInUserId = signal(userId)
  const tunings = createCustomTunings({
    ...library.needs,
    store: {
      get: (name) => stored.get(name),
      set: async (name, value) => void stored.set(name, value),
    },
    signedInUserId,
    noteUnreadableData: (where) => noted.push(where),
  })
  return { ...tunings, signedInUserId, names: () => tunings.customChordTunings.value.map(({ name }) => name) }
}

const synced = (userId: string) => readUserSetting(library.db, userId, key)
const pull = (userId: string, text: string) => upsertUserSettingRow(library.needs, userId, key, text)

test('tunings are added, changed and removed, and are there at the next start', async () => {
  const tunings = start()
  // The blank name is trimmed to nothing, so the tuning is called by its notes. The empty name two
  // lines on keeps DADGAD, although the notes have changed.
  const id = await tunings.addCustomTuning('guitar', ' ', dadgad)
  await tunings.addCustomTuning('ukulele', 'Beach', [7, 0, 4, 9])
  await tunings.updateCustomTuning(id, '', [2, 9, 2, 6, 9, 2])
  expect(tunings.names()).toEqual(['DADGAD', 'Beach'])
  await tunings.updateCustomTuning(id, 'Open D', dadgad)
  // No custom tuning has this id, so the list stays equal and nothing is saved.
  await tunings.removeCustomTuning('guitar_standard')

  expect(start().customChordTunings.value).toEqual(tunings.customChordTunings.value)
  await tunings.removeCustomTuning(id)
  expect(start().names()).toEqual(['Beach'])
  expect(library.outbox()).toEqual([])
})

test("another device's list takes the place of this one, another account's does not", async () => {
  const tunings = start('ann')
  await tunings.addCustomTuning('guitar', 'Here', dadgad)
  expect(synced('ann')).toBe(stored.get(key))

  pull('bob', '[]')
  expect(tunings.names()).toEqual(['Here'])
  // The second entry cannot be read as a tuning. It is reported and kept, and the last check finds
  // it behind the readable ones when the list is written again.
  pull('ann', '[{"id":"custom_x","name":"There","openNotes":[1]},{"id":"later"}]')
  expect(tunings.names()).toEqual(['There'])
  expect(noted).toEqual([`user_settings.${key}`])

  await tunings.addCustomTuning('guitar', 'Here', dadgad)
  expect(synced('ann')).toMatch(/There.*Here.*\{"id":"later"\}\]$/)
})

test('those of a backup come to those of here, in place of earlier forms of their own', async () => {
  const tunings = start()
  const id = await tunings.addCustomTuning('guitar', 'Here', dadgad)
  // The entry with the known id replaces the local one in its place, so Then comes before There.
  await tunings.takeEncodedTunings(
    `[{"id":"${id}","name":"Then","openNotes":[1]},{"id":"custom_x","name":"There","openNotes":[1]},{"id":"later"}]`,
  )
  expect(tunings.names()).toEqual(['Then', 'There'])
  await tunings.addCustomTuning('ukulele', 'Beach', [7, 0, 4, 9])
  await tunings.takeEncodedTunings('[{"id":"later"}]')
  expect(start().encodedTunings()).toMatch(/Then.*There.*Beach.*"later"\}\]$/)
  // The unreadable entry came in two backups but is kept once.
  expect(start().encodedTunings().match(/later/g)).toHaveLength(1)
})

test('an edit waits for the server before it is on the disk, so that no pulled list takes its place', async () => {
  const tunings = start('ann')
  // Deliberately not awaited: the row must be there as soon as the call returns its promise,
  // before the save has settled.
  const added = tunings.addCustomTuning('guitar', 'Here', dadgad)
  expect(synced('ann')).toContain('Here')
  await added
})

test('a list made while signed out goes to the account at the next start, unless that has one', async () => {
  await start().addCustomTuning('guitar', 'Mine', dadgad)
  start('ann')
  expect(synced('ann')).toContain('Mine')
  // An empty list is still a list. As bob's row exists, it replaces the tunings on this device
  // instead of being filled from them.
  pull('bob', '[]')
  expect(start('bob').names()).toEqual([])
})

test('a newer format is never overwritten', async () => {
  // Both copies are unreadable here, so the edit is kept on the device, the row stays as it was
  // and the old local text moves to a second key.
  stored.set(key, '{"format":2}')
  pull('ann', '{"format":2}')
  const tunings = start('ann')
  await tunings.addCustomTuning('guitar', 'Mine', dadgad)

  expect(tunings.names()).toEqual(['Mine'])
  expect(synced('ann')).toBe('{"format":2}')
  expect(stored.get(`${key}.unreadable`)).toBe('{"format":2}')
  // The part after the dash is cut off. The order follows the run: loading, then the pulled row,
  // then the edit.
  expect(library.logged.map((line) => line.split(' — ')[0])).toEqual([
    'custom_tunings: stored blob unreadable by this build',
    'custom_tunings: pulled blob unreadable by this build',
    'custom_tunings: edit kept on this device',
  ])
})

test('a setting has one row for each account, which keeps its age', () => {
  expect(userSettingRowId('ann', key)).toBe('4989604b-eb1b-53ed-9663-accd7db8e344')
  pull('ann', 'a')
  // Gives the row an age and a deletion mark. The next write must keep the first, clear the second
  // and mark the row as pending.
  library.db.write({ user_settings: 'any' }, 'UPDATE user_settings SET created_at = 5, deleted_at = 6')
  pull('ann', 'b')
  expect(library.db.all('SELECT created_at, deleted_at, value, sync_status FROM user_settings')).toEqual([
    { created_at: 5, deleted_at: null, value: 'b', sync_status: 'pending' },
  ])
})
