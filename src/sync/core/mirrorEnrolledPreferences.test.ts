/*
 * Follows preferences in both directions: a choice goes through the listener into user_settings
 * and the outbox, and pulled settings go into the preferences without coming back. The library and
 * the preferences meet only in mirrorEnrolledPreferences, so it has to run before the choices that
 * it should see.
 */
import { signal } from '@preact/signals-core'
import { expect, onTestFinished, test } from 'vitest'
import { openTestLibrary } from '../../db/core/openTestLibrary.ts'
import { userSettingRowId } from '../../db/core/userSettingRow.ts'
import { createMemoryFolder } from '../../platform/memory/files.ts'
import { createMemoryPlatform } from '../../platform/memory/platform.ts'
import { openPreferencesStore } from '../../platform/preferencesStore.ts'
import { createPreferences } from '../../state/core/preferences.ts'
import { mirrorEnrolledPreferences } from './mirrorEnrolledPreferences.ts'

function open() {
  const log = { logBasic: () => {}, logEventUngated: () => {} }
  const preferences = createPreferences({ store: openPreferencesStore(createMemoryFolder(), () => {}), log })
  return { ...preferences, value: preferences.uiPreferences }
}

test('what a signed-in musician chooses becomes a synced row, and theirs from elsewhere a preference', async () => {
  const library = openTestLibrary(createMemoryPlatform())
  onTestFinished(library.close)
  const signedInUserId = signal<string | undefined>(undefined)
  const preferences = open()
  const { change, applyPulledSettings, value } = preferences
  mirrorEnrolledPreferences({ ...library.needs, preferences, signedInUserId })
  const rows = () => library.db.all('SELECT key, value, sync_status, version FROM user_settings ORDER BY key')

  // Nobody is signed in yet, so the listener returns early. Signing in does not make up for it: no
  // loop setting turns up among the rows below.
  await change({ loopSetlist: false })
  signedInUserId.value = 'ann'
  // The sidebar width is not enrolled, so these two choices leave one outbox entry. Choosing the
  // same notation again adds none.
  await change({ chordNotation: 'german', sidebarWidth: 300 })
  await change({ chordNotation: 'german' })
  expect(library.outbox()).toHaveLength(1)
  await change({ showVoicingSubscripts: true })
  expect(library.outbox()).toHaveLength(2)
  expect(rows()).toEqual([
    { key: 'chord_notation', value: 'german', sync_status: 'pending', version: 1 },
    { key: 'show_voicing_subscripts', value: 'true', sync_status: 'pending', version: 1 },
  ])
  const [entry] = library.db.all<{ payload: string }>('SELECT payload FROM sync_change_logs')
  expect(JSON.parse(entry!.payload)).toEqual({
    id: userSettingRowId('ann', 'chord_notation'),
    key: 'chord_notation',
    value: 'german',
    owner_id: 'ann',
    deleted_at: null,
  })

  // "TRUE" in capitals does not switch the spacing on, the notation stays german, and the width,
  // which is not enrolled, stays at 300.
  await applyPulledSettings([
    { key: 'chord_notation', value: 'numbers' },
    { key: 'show_verse_label', value: 'true' },
    { key: 'source_driven_spacing', value: 'TRUE' },
    { key: 'sidebar_width', value: '200' },
    { key: 'number_section_labels', value: null },
  ])
  expect(value.value).toMatchObject({
    chordNotation: 'german',
    showVerseLabel: true,
    sourceDrivenSpacing: false,
    sidebarWidth: 300,
    loopSetlist: false,
  })
  // Pulled values must not end up in the outbox, or a device would send back what it has just
  // received.
  expect(library.outbox()).toHaveLength(2)
})

test('a row deleted elsewhere comes back with its age, and a library that fails costs only the sync', async () => {
  const library = openTestLibrary(createMemoryPlatform())
  onTestFinished(library.close)
  const preferences = open()
  mirrorEnrolledPreferences({ ...library.needs, preferences, signedInUserId: signal('ann') })
  const { change, value } = preferences
  await change({ loopSetlist: false })
  // Puts the row into the state that a deletion elsewhere leaves. The next choice has to revive
  // this same row: deleted_at becomes null, while created_at stays 5 and version stays 7.
  library.db.write(
    { user_settings: 'any' },
    'UPDATE user_settings SET created_at = 5, deleted_at = 6, version = 7',
  )
  await change({ loopSetlist: true })
  expect(library.db.all('SELECT value, created_at, deleted_at, version FROM user_settings')).toEqual([
    { value: 'true', created_at: 5, deleted_at: null, version: 7 },
  ])

  // Makes the upsert throw. The mirror catches and logs that, so the choice itself still holds.
  library.db.write({ user_settings: 'any' }, 'DROP TABLE user_settings')
  await change({ loopSetlist: false })
  expect(value.value.loopSetlist).toBe(false)
  expect(library.logged).toContain('prefs: enrolled_sync_err')
})
