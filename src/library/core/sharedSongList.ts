/*
 * Keeps two live views of the songs that bands share: the copies that the library lacks, and for
 * every shared song its band with the signed-in musician's settings. Both rest on live queries
 * over the tables they name. The settings come sorted from SQL and are then grouped by song, which
 * keeps their order.
 */
import { computed, type ReadonlySignal } from '@preact/signals-core'
import type { Db } from '../../db/core/db.ts'
import type { BandSongPref } from '../../db/model/tables/bandSongPrefs.ts'
import type { SharedSong } from '../../db/model/tables/sharedSongs.ts'

type OwnSettings = Pick<BandSongPref, 'transposeSteps' | 'playbackSettings' | 'rating'>

/** What bands make of a song in a list: whose it is, and how the musician plays it there. */
export interface BandFacts {
  readonly id: string
  readonly bandId: string
  /** The newest ones last. */
  readonly settings: readonly OwnSettings[]
}

export type StoredCopy = Pick<
  SharedSong,
  'id' | 'title' | 'artist' | 'album' | 'songKey' | 'bandId' | 'updatedAt'
> & {
  /**
   * The row id with its sign turned: row 7 of `shared_songs` is -7, so it does not meet row 7 of
   * `songs` where both stand in one list.
   */
  readonly number: number
}

const selectSettings = `
  SELECT song_id AS songId, transpose_steps AS transposeSteps, playback_settings AS playbackSettings, rating
  FROM band_song_prefs WHERE owner_id = ? AND deleted_at IS NULL ORDER BY updated_at, band_id DESC`

/** The songs that bands share, as lists want them. */
export function createSharedSongList(db: Db, signedInUserId: ReadonlySignal<string | undefined>) {
  const facts = db.live(['shared_songs', 'band_song_prefs'], () => {
    // With nobody signed in, the query compares with null, which matches no row, and all songs
    // have empty settings.
    const settings = db.all<OwnSettings & { songId: string }>(selectSettings, signedInUserId.value ?? null)
    const bySong = Map.groupBy(settings, ({ songId }) => songId)
    return db
      .all<Omit<BandFacts, 'settings'>>('SELECT id, band_id AS bandId FROM shared_songs')
      .map((song): BandFacts => ({ ...song, settings: bySong.get(song.id) ?? [] }))
  })
  const all = db.liveRows<StoredCopy>({
    table: 'shared_songs',
    select: `
      SELECT -rowid AS number, id, title, artist, album, song_key AS songKey, band_id AS bandId, updated_at AS updatedAt
      FROM shared_songs`,
  })
  const own = db.live(['songs', 'shared_songs'], () =>
    db.all<{ id: string }>(
      'SELECT id FROM shared_songs AS copy WHERE EXISTS (SELECT 1 FROM songs WHERE id = copy.id)',
    ),
  )
  return {
    /** Those that are not in the library. */
    copies: computed((): readonly StoredCopy[] => {
      // Without an overlap the array itself is passed on, with no filtering and no copy.
      if (own.value.length === 0) return all.value
      const ids = new Set(own.value.map(({ id }) => id))
      return all.value.filter(({ id }) => !ids.has(id))
    }),
    factsOfBands: computed(() => new Map(facts.value.map((each) => [each.id, each]))),
  }
}
