/**
 * Reads the texts of all songs that lists show: those of the library, and those that only bands have. `select` says what
 * is read beside the song's number, in the words of `songs`.
 */
export const selectTexts = (select: string, condition = 'TRUE'): string => `
  SELECT rowid AS number, ${select} FROM songs WHERE ${condition}
  UNION ALL SELECT -rowid, ${select.replace('content_modified_at', 'NULL')} FROM shared_songs AS copy
  WHERE ${condition} AND NOT EXISTS (SELECT 1 FROM songs WHERE songs.id = copy.id)`

/** Where a list of flags has that of a song. Copies have numbers below 0. */
export const flagOf = (number: number): number => (number < 0 ? -2 * number - 1 : 2 * number)
