/*
 * One SQL statement fetches the live entries of a setlist in their order, each with what the
 * library, the copies shared by bands and the member's own preferences hold about its song. The
 * function then reshapes the rows: SQLite's 0 and 1 become booleans, and the member's key replaces
 * that of the entry. An entry whose song is found nowhere still comes back, marked as missing.
 */
import type { SetlistEntry } from '../model/setlistEntry.ts'
import type { SetlistNeeds } from './setlists.ts'

interface StoredEntry extends Omit<SetlistEntry, 'isSheet' | 'isCopy'> {
  readonly isSheet: 0 | 1
  readonly isCopy: 0 | 1
  readonly memberKeyOverride: string | null
}

/** The entries with their songs. A member's own key and transposition stand above those of the band's setlist. */
export function resolveSetlist(
  { db, signedInUserId }: Pick<SetlistNeeds, 'db' | 'signedInUserId'>,
  setlistId: string,
): readonly SetlistEntry[] {
  // Signed out, null is bound as ?2. In SQL, owner_id = NULL is true for no row, so nobody's
  // preferences apply.
  return db
    .all<StoredEntry>(selectEntries, setlistId, signedInUserId.value ?? null)
    .map(({ memberKeyOverride, isSheet, isCopy, keyOverride, ...entry }) => ({
      ...entry,
      isSheet: isSheet === 1,
      isCopy: isCopy === 1,
      keyOverride: memberKeyOverride ?? keyOverride,
    }))
}

/**
 * A row in songs goes before a shared copy, even from the trash: the copy then gives neither state
 * nor key. The left joins keep entries without a song, and IS 'sheet' yields 0 for them where =
 * would yield NULL. In own, SQLite takes the bare columns from the row with the highest
 * updated_at, so max must stay although nothing reads it.
 */
const selectEntries = `
  SELECT entry.id, entry.song_id AS songId, entry.transpose_steps AS transposeSteps,
    entry.key_override AS keyOverride, entry.notes, entry.dmx_cue_ref AS dmxCueRef,
    own.transpose_steps AS memberTransposeSteps, own.key_override AS memberKeyOverride,
    CASE WHEN COALESCE(songs.id, copy.id) IS NULL THEN 'missing' WHEN songs.deleted_at IS NULL THEN 'there'
      ELSE 'trashed' END AS songState,
    CASE WHEN COALESCE(songs.id, copy.id, CASE WHEN setlists.band_id IS NULL THEN '' END) IS NOT NULL THEN NULL
      WHEN EXISTS (SELECT 1 FROM band_songs WHERE song_id = entry.song_id AND deleted_at IS NULL) THEN 'key'
      ELSE 'song' END AS waitsFor,
    songs.id IS NULL AND copy.id IS NOT NULL AS isCopy,
    COALESCE(songs.title, copy.title, '') AS title, COALESCE(songs.artist, copy.artist, '') AS artist,
    CASE WHEN songs.id IS NULL THEN copy.song_key ELSE songs.song_key END AS songKey,
    CASE WHEN songs.id IS NULL THEN copy.tempo ELSE songs.tempo END AS tempo,
    COALESCE(CASE WHEN copy.id IS NOT NULL THEN (
      SELECT transpose_steps FROM band_song_prefs
      WHERE song_id = entry.song_id AND owner_id = ?2 AND deleted_at IS NULL AND transpose_steps IS NOT NULL
      ORDER BY updated_at DESC, band_id LIMIT 1
    ) END, songs.transpose_steps, 0) AS songTransposeSteps,
    COALESCE(songs.workflow_status, 0) AS workflowStatus, songs.song_content_kind IS 'sheet' AS isSheet
  FROM setlist_songs AS entry
    LEFT JOIN setlists ON setlists.id = entry.setlist_id
    LEFT JOIN songs ON songs.id = entry.song_id
    LEFT JOIN shared_songs AS copy ON copy.id = entry.song_id
    LEFT JOIN (
      SELECT song_id, transpose_steps, key_override, max(updated_at) FROM band_song_prefs
      WHERE band_id = (SELECT band_id FROM setlists WHERE id = ?1) AND owner_id = ?2 AND deleted_at IS NULL
      GROUP BY song_id
    ) AS own ON own.song_id = entry.song_id
  WHERE entry.setlist_id = ?1 AND entry.deleted_at IS NULL
  ORDER BY entry.position, entry.id`
