import { isNonOpaqueBase64 } from './looksLikeCiphertext.ts'

/** A row for the server, without what is left of a song's artist or album that could not be decrypted. */
export function normalizeSongArtistAlbum<Row extends Readonly<Record<string, unknown>>>(
  table: string,
  row: Row,
): Row {
  if (table !== 'songs') return row
  const isDamaged = (value: unknown) => typeof value === 'string' && isNonOpaqueBase64(value)
  return {
    ...row,
    ...(isDamaged(row.artist) && { artist: '' }),
    ...(isDamaged(row.album) && { album: null }),
  }
}
