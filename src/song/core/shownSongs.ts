import type { ReadonlySignal } from '@preact/signals-core'
import type { Db } from '../../db/core/db.ts'
import { readRow, readRows } from '../../db/core/readRows.ts'
import { managedBands } from '../../db/core/rolesInBands.ts'
import { selectSongByIdAnyState } from '../../db/core/songRows.ts'
import { type BandSongPref, bandSongPrefs } from '../../db/model/tables/bandSongPrefs.ts'
import { type SharedSong, sharedSongs } from '../../db/model/tables/sharedSongs.ts'
import type { Song } from '../../db/model/tables/songs.ts'
import { songFromRowMap } from '../model/songColumns.ts'

/**
 * A song as its musician plays it: one of her own, or one that a band shares with her. What a band has of it, she plays
 * in a look and a transposition of her own.
 */
export interface ShownSong extends Song {
  /** The band in which her own settings for the song stand; `null` for a song that no band has. */
  readonly bandId: string | null
  /** It is not in her library. Whoever changes it changes it for the band. */
  readonly isCopy: boolean
  /** A copy that only those who manage its band may change. Her own settings stay hers. */
  readonly isLocked: boolean
  /** She has chosen the key in which she plays it. */
  readonly hasOwnTransposition: boolean
}

export interface ShownSongNeeds {
  readonly db: Db
  readonly signedInUserId: ReadonlySignal<string | undefined>
}

/** What a live value names that shows a song. */
export const shownSongTables = [
  'songs',
  'shared_songs',
  'band_song_prefs',
  'bands',
  'band_account_memberships',
] as const

/** To show, print or copy it. Whoever changes a song writes it with `saveSongEdits`. */
export function findShownSong(needs: ShownSongNeeds, id: string): ShownSong | undefined {
  const song = findShownSongAnyState(needs, id)
  return song?.deletedAt === null ? song : undefined
}

/** Finds songs in the trash too. */
export function findShownSongAnyState(needs: ShownSongNeeds, id: string): ShownSong | undefined {
  const { db } = needs
  const own = selectSongByIdAnyState(db, id)
  const shared = readRow(db, sharedSongs, 'WHERE id = ?', id)
  if (!shared)
    return (
      own && { ...own, bandId: null, isCopy: false, isLocked: false, hasOwnTransposition: isTransposed(own) }
    )
  const userId = needs.signedInUserId.value
  const prefs = userId === undefined ? [] : readOwnSettings(db, userId, id)
  return {
    ...withOwnSettings(own ?? songOfCopy(shared), prefs),
    bandId: prefs.at(-1)?.bandId ?? shared.bandId,
    isCopy: !own,
    isLocked: !own && !managedBands(db, userId).has(shared.bandId),
    hasOwnTransposition: isTransposed(own) || prefs.some(({ transposeSteps }) => transposeSteps !== null),
  }
}

const isTransposed = (own: Song | undefined): boolean => Boolean(own?.transposeSteps)

/** How a musician plays a band's song, the newest settings last. */
export const readOwnSettings = (db: Db, userId: string, songId: string): readonly BandSongPref[] =>
  readRows(
    db,
    bandSongPrefs,
    'WHERE song_id = ? AND owner_id = ? AND deleted_at IS NULL ORDER BY updated_at, band_id DESC',
    songId,
    userId,
  )

const ownSettings = ['transposeSteps', 'displaySettings', 'playbackSettings', 'notes', 'rating'] as const

type OwnSettings = Partial<Pick<BandSongPref, (typeof ownSettings)[number]>>

/** The newest settings count, and what was never set in a band is as the song has it. */
export function withOwnSettings<Shown extends OwnSettings>(
  song: Shown,
  prefs: readonly OwnSettings[],
): Shown {
  const own: OwnSettings = {}
  for (const settings of prefs)
    for (const field of ownSettings)
      if (field in song && (settings[field] ?? null) !== null)
        Object.assign(own, { [field]: settings[field] })
  // There, 0 stands for none.
  return { ...song, ...own, ...(own.rating === 0 && { rating: null }) }
}

const songOfCopy = ({ id, updatedAt, chordproText, songKey, ...copy }: SharedSong): Song =>
  songFromRowMap(
    id,
    {
      title: copy.title,
      artist: copy.artist,
      album: copy.album,
      tempo: copy.tempo,
      capo: copy.capo,
      chordpro_text: chordproText,
      song_key: songKey,
    },
    updatedAt,
  )
