/** An entry of a setlist whose band has the song, whatever its musician does with hers: in SQL, for `setlist_songs`. */
export const isPlayedByBand = `
  setlist_id IN (SELECT id FROM setlists WHERE band_id IS NOT NULL)
  AND song_id IN (SELECT song_id FROM band_songs WHERE deleted_at IS NULL)`
