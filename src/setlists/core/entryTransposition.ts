import { transposeChordName } from '../../chords/model/transposeChord.ts'
import { saveBandSongPref } from '../../db/core/bandSongPrefRows.ts'
import { updateSyncedRow } from '../../db/core/syncedRows.ts'
import { setlistSongs } from '../../db/model/tables/setlistSongs.ts'
import type { TransposeTargets } from '../../song/core/resolveTransposeWriteTarget.ts'
import { findShownSong } from '../../song/core/shownSongs.ts'
import { limitTransposition } from '../../song/model/shownTransposition.ts'
import type { SetlistNeeds } from './setlists.ts'

/**
 * How a song is transposed where it is played from a setlist. In a setlist of one's own that is the entry's; in a
 * band's it is the member's alone, and needs no right to change the setlist.
 */
export function createEntryTransposition(needs: SetlistNeeds) {
  const { db, signedInUserId } = needs

  const saveMemberTransposition = (bandId: string, songId: string, transposeSteps: number): void => {
    const userId = signedInUserId.peek()
    if (userId) saveBandSongPref(needs, { bandId, userId, songId }, { transposeSteps })
  }

  const setSetlistEntryTranspose = (id: string, requested: number): void => {
    const steps = limitTransposition(requested)
    db.transaction(() => {
      const entry = db.get<{ songId: string; bandId: string | null }>(
        `SELECT entry.song_id AS songId, setlists.band_id AS bandId
         FROM setlist_songs AS entry LEFT JOIN setlists ON setlists.id = entry.setlist_id WHERE entry.id = ?`,
        id,
      )
      if (!entry) return
      if (entry.bandId) saveMemberTransposition(entry.bandId, entry.songId, steps)
      else updateSyncedRow(needs, setlistSongs, id, entryTransposition(needs, entry.songId, steps))
    })
  }

  return {
    setSetlistEntryTranspose,

    writeTransposeStepsToTarget: ((target, songId, steps) => {
      if (target.kind === 'setlistEntry') setSetlistEntryTranspose(target.entryId, steps)
      else saveMemberTransposition(target.bandId, songId, steps)
    }) satisfies TransposeTargets['writeTransposeStepsToTarget'],
  }
}

/** An entry that is played as the song stands in the library follows the song from then on. */
function entryTransposition(needs: SetlistNeeds, songId: string, steps: number) {
  const song = findShownSong(needs, songId)
  if (steps === (song?.transposeSteps ?? 0)) return { keyOverride: null, transposeSteps: null }
  const key = song?.songKey
  return { keyOverride: key ? transposeChordName(key, steps, key) : null, transposeSteps: steps }
}
