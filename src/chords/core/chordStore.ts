import type { Db } from '../../db/core/db.ts'
import { readRow } from '../../db/core/readRows.ts'
import { upsertRow } from '../../db/core/writeRows.ts'
import { type SyncedWriteNeeds, writeRowWithChangeLog } from '../../db/core/writeRowWithChangeLog.ts'
import { toServerRow } from '../../db/model/serverRow.ts'
import { chords } from '../../db/model/tables/chords.ts'
import type { ChordQualityKey } from '../model/chordQualities.ts'
import { type ChordRecord, chordRowInsertValues, createChordRecord } from '../model/chordRecord.ts'
import { enharmonicSpellings, normalizeNoteSpelling } from '../model/noteSpelling.ts'

/** The library's chord, under any name of its root. */
function findChordByRootQuality(db: Db, root: string, quality: string): ChordRecord | undefined {
  const [spelling = root, other = spelling] = enharmonicSpellings(root)
  const row = readRow(
    db,
    chords,
    'WHERE root IN (?, ?) AND quality = ? AND deleted_at IS NULL ORDER BY root = ? DESC',
    spelling,
    other,
    quality,
    spelling,
  )
  return row && { ...createChordRecord(row.root, row.quality), id: row.id }
}

/** Adds the chord when the library lacks it, as everything that stores a fingering must do first. */
export function ensureChordRecord(
  needs: SyncedWriteNeeds,
  root: string,
  quality: ChordQualityKey,
): ChordRecord {
  return (
    findChordByRootQuality(needs.db, root, quality) ??
    insertChordRow(needs, normalizeNoteSpelling(root), quality)
  )
}

function insertChordRow(needs: SyncedWriteNeeds, root: string, quality: string): ChordRecord {
  const chord = createChordRecord(root, quality)
  const row = chordRowInsertValues(chord)
  // A chord that was deleted comes back under its old id.
  const values = { ...row, deletedAt: null, syncStatus: 'pending' }
  const entry = {
    table: 'chords',
    recordId: chord.id,
    operation: 'insert',
    payload: toServerRow(chords, row),
  } as const
  writeRowWithChangeLog(needs, entry, () => upsertRow(needs.db, chords, values))
  return chord
}
