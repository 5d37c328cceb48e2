import type { Db } from '../../db/core/db.ts'

/** Where the transposition of a song as it is played now belongs. */
export type TransposeWriteTarget =
  | { readonly kind: 'song' }
  | { readonly kind: 'setlistEntry'; readonly entryId: string }
  | { readonly kind: 'bandPreference'; readonly bandId: string }

/** What setlists and bands offer to a song that is played through them. */
export interface TransposeTargets {
  readonly writeTransposeStepsToTarget: (
    target: Exclude<TransposeWriteTarget, { kind: 'song' }>,
    songId: string,
    steps: number,
  ) => void
}

/** A member's transposition in a band's setlist is her own: the shared entry stays as it is. */
export function resolveTransposeWriteTarget(
  db: Db,
  songId: string,
  setlistEntryId: string | undefined,
): TransposeWriteTarget {
  const entry = setlistEntryId ? entryOf(db, setlistEntryId, songId) : undefined
  if (!entry) return { kind: 'song' }
  return entry.bandId === null
    ? { kind: 'setlistEntry', entryId: entry.id }
    : { kind: 'bandPreference', bandId: entry.bandId }
}

const entryOf = (db: Db, id: string, songId: string): { id: string; bandId: string | null } | undefined =>
  db.get(
    `SELECT entry.id, setlists.band_id AS bandId
     FROM setlist_songs AS entry LEFT JOIN setlists ON setlists.id = entry.setlist_id
     WHERE entry.id = ? AND entry.song_id = ?`,
    id,
    songId,
  )
