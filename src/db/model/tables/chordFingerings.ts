import { boolean, integer, orNull, text, withDefault } from '../columns.ts'
import { defineSyncedTable } from '../defineSyncedTable.ts'
import type { RowOf } from '../defineTable.ts'

/** How a chord is gripped on one instrument in one tuning. Positions, fingers and barre strings are JSON lists. */
export const chordFingerings = defineSyncedTable(
  'chord_fingerings',
  'account',
  {
    chordId: { ...text, constraint: 'REFERENCES chords (id)' },
    instrument: text,
    tuningId: text,
    positions: text,
    fingers: text,
    baseFret: withDefault(integer, 1),
    barreStrings: orNull(text),
    barreFret: orNull(integer),
    isFavorite: withDefault(boolean, false),
    isUserCreated: withDefault(boolean, false),
    bassNote: orNull(text),
    sortOrder: withDefault(integer, 0),
  },
  {
    uniqueKeys: [['chordId', 'instrument', 'tuningId', 'positions', 'baseFret']],
    sentRows: 'is_user_created = 1',
  },
)

export interface ChordFingeringsTableData extends RowOf<typeof chordFingerings> {}
