import { shownTransposition } from '../../song/model/shownTransposition.ts'
import type { SetlistEntry } from './setlistEntry.ts'

/** How many semitones above its text the song is played here. */
export const effectiveEntryTranspose = (entry: SetlistEntry): number =>
  shownTransposition(
    { id: entry.songId, songKey: entry.songKey, transposeSteps: entry.songTransposeSteps },
    entry,
  ).steps
