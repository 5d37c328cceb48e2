import type { Song } from '../../db/model/tables/songs.ts'
import { bandCopyFields } from './songColumns.ts'
import type { SongPitch } from './songPitch.ts'

/** What the song screen lets a musician set: empty or null is no key. */
export interface SongProperties extends SongPitch {
  readonly capo: number
}

interface SongPropertyChange {
  /** The columns of the song to write; only those that changed. */
  readonly song: Partial<SongPitch>
  /** The transposition that a band member keeps for himself; the band's song stays as it is. */
  readonly memberTransposeSteps?: number
  /** How far stored fingering choices move so that they stay with the chords that sound. */
  readonly fingeringShift: number
}

/**
 * Tells what to write when key, capo and transposition become `next`; undefined when they already are. `shownSteps`
 * is the transposition in force for this user, `inBand` whether it is his own in a band.
 */
export function songPropertyChange(
  song: Pick<Song, 'songKey' | 'capo'>,
  shownSteps: number,
  inBand: boolean,
  next: SongProperties,
): SongPropertyChange | undefined {
  const capo = song.capo ?? 0
  const keyChanged = (song.songKey ?? '') !== (next.songKey ?? '')
  const capoChanged = capo !== next.capo
  const stepsChanged = shownSteps !== next.transposeSteps
  if (!keyChanged && !capoChanged && !stepsChanged) return undefined
  return {
    song: {
      ...(keyChanged && { songKey: next.songKey }),
      ...(capoChanged && { capo: next.capo }),
      ...(stepsChanged && !inBand && { transposeSteps: next.transposeSteps }),
    },
    ...(stepsChanged && inBand && { memberTransposeSteps: next.transposeSteps }),
    fingeringShift: capo + shownSteps - (next.capo + next.transposeSteps),
  }
}

/** Whether bands must hear of an edit: only then do its time stamps move and its copies go out again. */
export function changesBandCopies(song: Song, changes: Partial<Song>): boolean {
  return Object.values(bandCopyFields).some(
    (field) => changes[field] !== undefined && changes[field] !== song[field],
  )
}
