/*
 * Runs the wipe and the sweep of preferences against a platform in memory, with a map as the
 * preference store. Machine, preferences and needs are made afresh before each test. Two tests
 * then swap in what goes wrong: a sign-out that does not settle, and a folder that refuses to
 * remove.
 */
import { beforeEach, expect, test } from 'vitest'
import { createMemoryPlatform, type MemoryPlatform } from '../../platform/memory/platform.ts'
import type { PreferenceValue } from '../../platform/preferencesStore.ts'
import { sweepPreferences } from './resetLocalState.ts'
import { wipeLocalData } from './wipeLocalData.ts'

let machine: MemoryPlatform
let needs: Parameters<typeof wipeLocalData>[0]
let preferences: Map<string, PreferenceValue>

beforeEach(() => {
  machine = createMemoryPlatform()
  preferences = new Map(['theme', 'auth_last_supabase_url', 'install_marker_v1'].map((key) => [key, '1']))
  // Here `set` removes the key whatever value comes with it, as the tests look at which keys
  // remain.
  needs = {
    ...machine,
    log: { logBasic: () => {} },
    store: { keys: () => [...preferences.keys()], set: async (key) => void preferences.delete(key) },
    signOut: async () => {},
    closeLibrary: () => {},
  }
})

test('a wipe leaves nothing that could bring the library back, also when the server does not answer', async () => {
  const { documents, support } = machine.files
  for (const ending of ['', '-wal', '-journal', '.corrupt-20260101T000000', '.spare'])
    documents.blocking.write(`vellario.db${ending}`, 'songs')
  documents.blocking.write('letter.txt', '')
  support.blocking.write('song_attachments/sheet.pdf', '')
  support.blocking.write('backups/library.db', '')

  const wipe = wipeLocalData({ ...needs, signOut: () => new Promise(() => {}) })
  // The timer is already set, since the wipe runs up to its first wait before it returns. 3000 is
  // what `longestSignOut` allows, so the timeout ends the race.
  machine.clock.advance(3000)
  await wipe
  expect(documents.blocking.names()).toEqual(['letter.txt'])
  expect(support.blocking.names()).toEqual(['backups', 'library_wiped'])
  expect([...preferences.keys()]).toEqual(['install_marker_v1'])
})

test('a wipe fails while a file of the library is still there', async () => {
  const { blocking } = machine.files.documents
  blocking.write('vellario.db', 'songs')
  Object.assign(blocking, {
    remove: () => {
      throw new Error('busy')
    },
  })
  await expect(wipeLocalData(needs)).rejects.toThrow('vellario.db')
  // Files go before preferences, so a failure there leaves these untouched.
  expect(preferences.has('theme')).toBe(true)
})

test('a reset of the preferences keeps the session and the own tunings', async () => {
  preferences.set('chord_custom_tunings_v1', '[]')
  await sweepPreferences(needs, { keepSession: true })
  expect([...preferences.keys()]).toEqual([
    'auth_last_supabase_url',
    'install_marker_v1',
    'chord_custom_tunings_v1',
  ])
})
