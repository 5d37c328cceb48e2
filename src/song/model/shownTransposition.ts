import { keyTransposeSteps } from '../../chords/model/transposeChord.ts'
import type { Song } from '../../db/model/tables/songs.ts'
import { clamp } from '../../ui/model/clamp.ts'

/** What a song is played from, when not from the library. */
export interface CurrentSetlistEntry {
  readonly id: string
  readonly songId: string
  readonly transposeSteps: number | null
  readonly keyOverride: string | null
  /** The member's own transposition in the band whose setlist this is. */
  readonly memberTransposeSteps: number | null
}

/** How the leader of a live session plays a song. It holds for who has not chosen a key of her own. */
export interface LeaderTransposition {
  readonly songId: string
  readonly steps: number
}

export type TransposeSource = 'song' | 'setlistEntry' | 'bandOverlay'

/** The stored transposition that holds for the open song, and whose it is. */
export function shownTransposition(
  song: Pick<Song, 'id' | 'songKey' | 'transposeSteps'> & {
    readonly bandId?: string | null
    readonly hasOwnTransposition?: boolean
  },
  entry: CurrentSetlistEntry | undefined,
  leader?: LeaderTransposition,
): { readonly steps: number; readonly source: TransposeSource } {
  const isMine =
    song.hasOwnTransposition || (entry?.songId === song.id && entry.memberTransposeSteps !== null)
  if (leader?.songId === song.id && !isMine) return { steps: leader.steps, source: 'bandOverlay' }
  if (entry?.songId === song.id) {
    const { memberTransposeSteps, transposeSteps, keyOverride } = entry
    if (memberTransposeSteps !== null) return { steps: memberTransposeSteps, source: 'bandOverlay' }
    const toKey = keyOverride && song.songKey ? keyTransposeSteps(song.songKey, keyOverride) : undefined
    // Once the song's text was rewritten in another key, only the key still says what was meant.
    const steps = isSameNote(transposeSteps, toKey) ? transposeSteps : (toKey ?? transposeSteps)
    if (steps !== null) return { steps, source: 'setlistEntry' }
  }
  return { steps: song.transposeSteps, source: song.bandId ? 'bandOverlay' : 'song' }
}

const isSameNote = (steps: number | null, other: number | undefined): boolean =>
  steps !== null && other !== undefined && (steps - other) % 12 === 0

/** Eleven steps reach every key. */
export const highestTransposition = 11

export const limitTransposition = (steps: number): number =>
  clamp(Math.trunc(steps), -highestTransposition, highestTransposition)
