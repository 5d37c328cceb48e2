import type { Db } from './db.ts'

const tables = [
  'setlist_print_layouts',
  'setlist_songs',
  'setlists',
  'song_tags',
  'tags',
  'songs',
  'band_members',
  'bands',
  'dmx_scenes',
  'dmx_fixtures',
  'artists',
]
const places = [
  ...tables.map((table) => ({ table, column: 'id' })),
  { table: 'sync_change_logs', column: 'record_id' },
  { table: 'sync_dead_letter', column: 'record_id' },
]

/** Songs for the pictures of the manual came along with some libraries. They must not reach an account. */
export const removeSampleContent = (db: Db): void =>
  db.transaction(() => {
    for (const { table, column } of places) {
      const found = `FROM ${table} WHERE ${column} GLOB 'manual-shot-*'`
      if (db.get(`SELECT 1 ${found}`)) db.write({ [table]: 'any' }, `DELETE ${found}`)
    }
  })
