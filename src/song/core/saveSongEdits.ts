import type { ReadonlySignal } from '@preact/signals-core'
import { saveBandSongPref } from '../../db/core/bandSongPrefRows.ts'
import { updateSongRow } from '../../db/core/songRows.ts'
import { updateRow } from '../../db/core/writeRows.ts'
import type { SyncedWriteNeeds } from '../../db/core/writeRowWithChangeLog.ts'
import { sharedSongs } from '../../db/model/tables/sharedSongs.ts'
import type { Song } from '../../db/model/tables/songs.ts'
import { unixSeconds } from '../../db/model/unixSeconds.ts'
import { sharedFieldNames } from '../model/bandSongContent.ts'
import { changesBandCopies } from '../model/songPropertyChange.ts'
import { oweChange } from './owedBandSongs.ts'
import type { ShownSong } from './shownSongs.ts'

export interface SongEditNeeds extends SyncedWriteNeeds {
  readonly signedInUserId: ReadonlySignal<string | undefined>
}

/** In a band, each member has her own. */
const ownSettings = ['transposeSteps', 'displaySettings', 'playbackSettings', 'notes', 'rating'] as const

/** Told apart by its name: `log/model/userFacingErrorText.ts` has the words. */
export class SongLockedError extends Error {
  override readonly name = 'SongLockedError'
}

/**
 * What a musician changes in a song. Her own settings for a band's song stay hers; the rest is the band's, which hears
 * of it. The time stamps of an own song move only then.
 */
export function saveSongEdits(needs: SongEditNeeds, song: ShownSong, changes: Partial<Song>): void {
  const { db, signedInUserId } = needs
  const { id: songId, bandId, isCopy, isLocked } = song
  const userId = signedInUserId.peek()
  const isMembers = bandId !== null && userId !== undefined
  const settings = isMembers ? pick(changes, ownSettings) : {}
  const rest = isMembers ? omit(changes, ownSettings) : changes
  const isHeard = changesBandCopies(song, rest)
  db.transaction(() => {
    if (isMembers && Object.keys(settings).length) {
      // There, none is 0: an empty one is as the song has it.
      const rating = settings.rating === undefined ? {} : { rating: settings.rating ?? 0 }
      saveBandSongPref(needs, { bandId, userId, songId }, { ...settings, ...rating })
    }
    if (isHeard && isLocked) throw new SongLockedError()
    if (isHeard) oweChange(needs, song)
    if (!isCopy) updateSongRow(needs, songId, rest, { touch: isHeard })
    else if (isHeard)
      updateRow(db, sharedSongs, songId, {
        ...pick(rest, sharedFieldNames),
        standing: 'edited',
        updatedAt: unixSeconds(needs.clock),
      })
  })
}

const pick = <Field extends keyof Song>(changes: Partial<Song>, fields: readonly Field[]) =>
  Object.fromEntries(
    fields.flatMap((field) => (changes[field] === undefined ? [] : [[field, changes[field]]])),
  ) as Partial<Pick<Song, Field>>

const omit = (changes: Partial<Song>, fields: readonly string[]): Partial<Song> =>
  Object.fromEntries(Object.entries(changes).filter(([field]) => !fields.includes(field)))
