import type { SyncedWriteNeeds } from '../../db/core/writeRowWithChangeLog.ts'
import { unixSeconds } from '../../db/model/unixSeconds.ts'
import type { ChordFingering } from '../model/chordFingering.ts'
import { composeSeedKey } from '../model/composeSeedKey.ts'

type NewFingering = Omit<ChordFingering, 'id' | 'isFavorite' | 'isUserCreated' | 'sortOrder'> &
  Partial<Pick<ChordFingering, 'isFavorite' | 'sortOrder'>>

/**
 * Adds fingerings that are not the user's own work, with the ids that their content gives them. Rows that exist,
 * also deleted ones, stay as they are, and no other device hears of this. Answers how many were added.
 */
export function insertMissingFingerings(
  { db, clock }: Pick<SyncedWriteNeeds, 'db' | 'clock'>,
  fingerings: readonly NewFingering[],
): number {
  // The table's default would ask the system for the time twice for each row.
  const now = unixSeconds(clock)
  return db.transaction(() => {
    let added = 0
    for (const fingering of fingerings) {
      const { chordId, instrument, tuningId, positions, fingers, baseFret, barreStrings, barreFret } =
        fingering
      added += db.write(
        { chord_fingerings: 'any' },
        `INSERT OR IGNORE INTO chord_fingerings (id, chord_id, instrument, tuning_id, positions, fingers,
         base_fret, barre_strings, barre_fret, bass_note, is_favorite, sort_order, created_at, updated_at)
         VALUES (?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?)`,
        ...[composeSeedKey(fingering), chordId, instrument, tuningId],
        ...[JSON.stringify(positions), JSON.stringify(fingers), baseFret],
        ...[barreStrings ? JSON.stringify(barreStrings) : null, barreFret ?? null],
        ...[fingering.bassNote ?? null, Number(fingering.isFavorite ?? false), fingering.sortOrder ?? 0],
        ...[now, now],
      )
    }
    return added
  })
}
