/*
 * Reads which songs a band plays and which of one's own could still be added. The first is a live
 * query per band, run over the four tables it depends on; the second is read once per call. Both
 * order by id in SQL and then by title for the current language, so songs with equal titles keep a
 * fixed order.
 */
import type { ReadonlySignal } from '@preact/signals-core'
import { Family } from '../../bridge/core/family.ts'
import type { Db } from '../../db/core/db.ts'
import type { Messages } from '../../l10n/model/messages.ts'
import { orderBy } from '../../l10n/model/textOrder.ts'
import type { BandSongRow } from '../model/bandSongRow.ts'

interface Needs {
  readonly db: Db
  readonly appMessages: ReadonlySignal<Messages>
}

/** What the bands play. */
export function createRepertoire({ db, appMessages }: Needs) {
  return {
    /** Those that this device can read, by title; also what is still on its way to the band. */
    songsOfBand: new Family((bandId: string) =>
      db.live(['band_songs', 'shared_songs', 'owed_band_songs', 'songs'], () =>
        db
          .all<Omit<BandSongRow, 'isInTrash'> & { isInTrash: number }>(selectSongsOfBand, bandId)
          .sort(orderBy('title', appMessages.value))
          .map((song): BandSongRow => ({ ...song, isInTrash: song.isInTrash === 1 })),
      ),
    ),

    /** Songs of one's own that the band does not have, by title. */
    findSongsToLink: (bandId: string): readonly Omit<BandSongRow, 'isInTrash'>[] =>
      db
        .all<Omit<BandSongRow, 'isInTrash'>>(
          `SELECT id, title, artist FROM songs WHERE deleted_at IS NULL
             AND id NOT IN (SELECT song_id FROM band_songs WHERE band_id = ? AND deleted_at IS NULL)
           ORDER BY id`,
          bandId,
        )
        .sort(orderBy('title', appMessages.peek())),
  }
}

/**
 * SQLite applies UNION and EXCEPT from left to right, so a wish to unshare is taken off last. If
 * the band has songs 1 and 2, and 3 is owed as 'share' and 2 as 'unshare', 1 and 3 remain. The
 * band's copy provides title and artist before one's own song does; a song with neither is left
 * out.
 */
const selectSongsOfBand = `
  WITH
    owed AS (SELECT song_id, wish FROM owed_band_songs WHERE band_id = ?1),
    played AS (
      SELECT song_id FROM band_songs WHERE band_id = ?1 AND deleted_at IS NULL
      UNION SELECT song_id FROM owed WHERE wish = 'share'
      EXCEPT SELECT song_id FROM owed WHERE wish = 'unshare'
    )
  SELECT song_id AS id, COALESCE(copy.title, song.title) AS title, COALESCE(copy.artist, song.artist) AS artist,
    song.deleted_at IS NOT NULL AS isInTrash
  FROM played LEFT JOIN shared_songs AS copy ON copy.id = song_id LEFT JOIN songs AS song ON song.id = song_id
  WHERE COALESCE(copy.id, song.id) IS NOT NULL ORDER BY song_id`
