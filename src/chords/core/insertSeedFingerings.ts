import type { SyncedWriteNeeds } from '../../db/core/writeRowWithChangeLog.ts'
import { unixSeconds } from '../../db/model/unixSeconds.ts'
import type { ChordFingering } from '../model/chordFingering.ts'
import { composeSeedKey } from '../model/composeSeedKey.ts'

type NewFingering = Omit<ChordFingering, 'id' | 'isFavorite' | 'isUserCreated' | 'sortOrder'> &
  Partial<Pick<ChordFingering, 'isFavorite' | 'sortOrder'>>

/**
 * Adds fingerings that are not the user's own work, with the ids that their content gives them. Rows that exist,
 * also deleted ones, stay as they are, and no other device hears of this. Returns how many were added.
 */
export function insertSeedFingerings(
  { db, clock }: Pick<SyncedWriteNeeds, 'db' | 'clock'>,
  fingerings: readonly NewFingering[],
): number {
  const now = unixSeconds(clock)
  const rows = fingerings.map((fingering) => ({ ...fingering, id: composeSeedKey(fingering) }))
  // One statement for all: the built-in library has thousands.
  return db.write(
    { chord_fingerings: 'any' },
    `INSERT OR IGNORE INTO chord_fingerings (id, chord_id, instrument, tuning_id, positions, fingers, base_fret,
     barre_strings, barre_fret, bass_note, is_favorite, sort_order, created_at, updated_at)
     SELECT value ->> 'id', value ->> 'chordId', value ->> 'instrument', value ->> 'tuningId',
     value ->> 'positions', value ->> 'fingers', value ->> 'baseFret', value ->> 'barreStrings',
     value ->> 'barreFret', value ->> 'bassNote', coalesce(value ->> 'isFavorite', 0),
     coalesce(value ->> 'sortOrder', 0), ?, ? FROM json_each(?)`,
    now,
    now,
    JSON.stringify(rows),
  )
}
