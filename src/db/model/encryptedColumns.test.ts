import { expect, test } from 'vitest'
import { syncedTables } from './allTables.ts'
import { encryptedColumns } from './encryptedColumns.ts'

// Written out once more, because a mark that gets lost in a declaration would send the column in the clear.
test('what musicians write leaves the device encrypted', () => {
  const columns = syncedTables().map(({ name }) => [name, encryptedColumns(name)] as const)
  expect(Object.fromEntries(columns.filter(([, names]) => names.length))).toEqual({
    genres: ['name'],
    artists: ['name'],
    songs: [
      'title',
      'artist',
      'album',
      'chordpro_text',
      'notes',
      'display_settings',
      'playback_settings',
      'attachment_json',
    ],
    display_layouts: ['name', 'settings_json'],
    print_layouts: ['name', 'settings_json'],
    tags: ['name'],
    dmx_fixtures: ['name', 'manufacturer', 'model', 'notes'],
    dmx_scenes: ['name', 'description'],
    dmx_chases: ['name'],
  })
})
