import type { Db } from '../../db/core/db.ts'
import { readRow, readRows } from '../../db/core/readRows.ts'
import { deleteSyncedRow, insertSyncedRow, updateSyncedRow } from '../../db/core/syncedRows.ts'
import { updateRow } from '../../db/core/writeRows.ts'
import { recordChangeLogEntry, type SyncedWriteNeeds } from '../../db/core/writeRowWithChangeLog.ts'
import { toServerRow } from '../../db/model/serverRow.ts'
import { type ChordFingeringsTableData, chordFingerings } from '../../db/model/tables/chordFingerings.ts'
import { fingeringFavorites } from '../../db/model/tables/fingeringFavorites.ts'
import { unixSeconds } from '../../db/model/unixSeconds.ts'
import type { Log } from '../../log/core/log.ts'
import {
  type ChordFingering,
  chordFingeringFromRow,
  dedupeFingerings,
  fretsKey,
} from '../model/chordFingering.ts'
import { type ChordRecord, chordIdAliases } from '../model/chordRecord.ts'
import type { ChordTuning } from '../model/chordTunings.ts'
import { insertSeedFingerings } from './insertSeedFingerings.ts'

type Needs = SyncedWriteNeeds & { readonly log: Pick<Log, 'logEvent'> }
type ChordInTuning = Pick<ChordFingering, 'chordId' | 'instrument' | 'tuningId'>

/** The shapes of the chord library: built-in ones stay on this device, the user's own go to the others too. */
export function createFingeringStore(needs: Needs) {
  const { db, clock, log } = needs
  const reported = new Set<string>()

  const fromRow = (row: ChordFingeringsTableData): ChordFingering | undefined => {
    const fingering = chordFingeringFromRow(row)
    if (!fingering && !reported.has(row.id)) {
      reported.add(row.id)
      log.logEvent('chord', 'unreadable fingering left out', undefined, { fingering_id: row.id })
    }
    return fingering
  }

  const listFingeringsForChord = ({ chordId, instrument, tuningId }: ChordInTuning): ChordFingering[] => {
    const rows = readRows(
      db,
      chordFingerings,
      `WHERE chord_id IN (SELECT value FROM json_each(?)) AND instrument = ? AND tuning_id = ?
       AND deleted_at IS NULL ORDER BY sort_order, rowid`,
      JSON.stringify(chordIdAliases(chordId)),
      instrument,
      tuningId,
    )
    const fingerings = rows.flatMap((row) => fromRow(row) ?? [])
    return dedupeFingerings(fingerings, ({ isUserCreated, isFavorite }) => isUserCreated || isFavorite)
  }

  /** Another fingering of the chord that looks the same. */
  const findDuplicateFingering = (fingering: ChordFingering, idToSkip?: string): ChordFingering | undefined =>
    listFingeringsForChord(fingering).find(
      (other) => other.id !== idToSkip && fretsKey(other) === fretsKey(fingering),
    )

  const operations = {
    listFingeringsForChord,
    findDuplicateFingering,

    fingeringById: (id: string): ChordFingering | undefined => {
      const row = readRow(db, chordFingerings, 'WHERE id = ? AND deleted_at IS NULL', id)
      return row && fromRow(row)
    },

    /** Returns the id under which the shape is stored: one that was deleted before comes back under its old id. */
    insertCustomFingering: (fingering: ChordFingering): string =>
      db.transaction(() => {
        const row = { ...toRow(fingering), isUserCreated: true }
        const deleted = findDeletedTwin(db, row)
        if (deleted) reviveDeletedFingering(needs, deleted, row)
        else insertSyncedRow(needs, chordFingerings, row)
        return deleted?.id ?? row.id
      }),

    /**
     * Adds shapes from a file to a chord. Chord and tuning come as records, so that whoever looks the chord up finds
     * them under the same ids. Returns how many were new.
     */
    insertFingeringsBatch: (
      chord: ChordRecord,
      tuning: ChordTuning,
      shapes: readonly Pick<ChordFingering, 'positions' | 'fingers' | 'baseFret' | 'isFavorite'>[],
    ): number =>
      db.transaction(() => {
        const place = { chordId: chord.id, instrument: tuning.instrument, tuningId: tuning.id }
        const known = listFingeringsForChord(place)
        const frets = new Set(known.map(fretsKey))
        return insertSeedFingerings(
          needs,
          shapes
            .filter((shape) => !frets.has(fretsKey(shape)))
            .map((shape, index) => ({ ...shape, ...place, sortOrder: known.length + index })),
        )
      }),

    updateCustomFingering: (fingering: ChordFingering): void =>
      db.transaction(() => {
        const { id, ...changes } = toRow(fingering)
        const row = readRow(db, chordFingerings, 'WHERE id = ? AND deleted_at IS NULL', id)
        if (!row?.isUserCreated) throw new Error('Only custom chord diagrams can be edited.')
        // No two rows may hold one shape, not even deleted ones: a deleted twin takes the shape that is given up.
        const deleted = findDeletedTwin(db, changes)
        if (deleted) updateRow(db, chordFingerings, deleted.id, { positions: deleted.id })
        updateSyncedRow(needs, chordFingerings, id, changes)
        const { chordId, instrument, tuningId, positions, baseFret } = row
        const givenUp = { chordId, instrument, tuningId, positions, baseFret }
        if (deleted) updateRow(db, chordFingerings, deleted.id, givenUp)
      }),

    softDeleteFingering: (id: string): void =>
      db.transaction(() => {
        const row = readRow(db, chordFingerings, 'WHERE id = ?', id)
        if (row?.isUserCreated) deleteSyncedRow(needs, chordFingerings, id)
        else if (row) {
          const now = unixSeconds(clock)
          updateRow(db, chordFingerings, id, { updatedAt: now, deletedAt: now, syncStatus: 'pending' })
        }
      }),

    setFingeringFavorite: (fingeringId: string, isFavorite: boolean): void =>
      db.transaction(() => {
        updateRow(db, chordFingerings, fingeringId, { isFavorite, updatedAt: unixSeconds(clock) })
        const mark = readRow(db, fingeringFavorites, 'WHERE fingering_id = ?', fingeringId)
        if (mark) updateSyncedRow(needs, fingeringFavorites, mark.id, { isFavorite, deletedAt: null })
        else insertSyncedRow(needs, fingeringFavorites, { id: needs.random.uuid(), fingeringId, isFavorite })
      }),
  }

  return {
    ...operations,

    /** Keeps what the musician drew: a new shape, or one of her own that she changed. */
    saveDrawnShape: (fingering: ChordFingering, isChange: boolean): DrawnShapeResult =>
      db.transaction(() => {
        if (findDuplicateFingering(fingering, isChange ? fingering.id : undefined))
          return { outcome: 'duplicate' }
        if (!isChange) return { outcome: 'saved', id: operations.insertCustomFingering(fingering) }
        operations.updateCustomFingering(fingering)
        return { outcome: 'saved', id: fingering.id }
      }),
  }
}

type DrawnShapeResult = { readonly outcome: 'saved'; readonly id: string } | { readonly outcome: 'duplicate' }

export type FingeringStore = ReturnType<typeof createFingeringStore>

function findDeletedTwin(
  db: Db,
  row: Pick<ChordFingeringsTableData, 'chordId' | 'instrument' | 'tuningId' | 'positions' | 'baseFret'>,
): ChordFingeringsTableData | undefined {
  return readRow(
    db,
    chordFingerings,
    `WHERE chord_id = ? AND instrument = ? AND tuning_id = ? AND positions = ? AND base_fret = ?
     AND deleted_at IS NOT NULL`,
    row.chordId,
    row.instrument,
    row.tuningId,
    row.positions,
    row.baseFret,
  )
}

/** The whole row goes to the server: it never saw the shape when that was a built-in one. */
function reviveDeletedFingering(
  needs: SyncedWriteNeeds,
  deleted: ChordFingeringsTableData,
  changes: Partial<ChordFingeringsTableData>,
): void {
  const row = { ...deleted, ...changes, id: deleted.id, deletedAt: null }
  const updatedAt = unixSeconds(needs.clock)
  updateRow(needs.db, chordFingerings, row.id, { ...row, updatedAt, syncStatus: 'pending' })
  const payload = toServerRow(chordFingerings, row)
  recordChangeLogEntry(needs, { table: 'chord_fingerings', recordId: row.id, operation: 'update', payload })
}

/**
 * Equal lists must give equal texts: the database tells twins apart by them. The star is left out: whoever draws
 * a shape knows nothing of it, and it must survive.
 */
function toRow(fingering: ChordFingering) {
  const { isFavorite: _, isUserCreated: __, ...values } = fingering
  return {
    ...values,
    positions: JSON.stringify(fingering.positions),
    fingers: JSON.stringify(fingering.fingers),
    barreStrings: fingering.barreStrings ? JSON.stringify(fingering.barreStrings) : null,
    barreFret: fingering.barreFret ?? null,
    bassNote: fingering.bassNote ?? null,
  }
}
