/*
 * Checks that cut-off ciphertext is cleared from a song's artist and album, while ordinary names
 * pass.
 */
import { expect, test } from 'vitest'
import { normalizeSongArtistAlbum } from './normalizeSongArtistAlbum.ts'

test('no remains of a ciphertext are sent as the artist or album of a song', () => {
  // 27 and 20 bytes give 36 and 28 characters: long enough for a piece, too few bytes for a whole
  // value.
  const damaged = { title: 'A', artist: btoa('x'.repeat(27)), album: btoa('x'.repeat(20)) }
  expect(normalizeSongArtistAlbum('songs', damaged)).toEqual({ title: 'A', artist: '', album: null })
  expect(normalizeSongArtistAlbum('artists', damaged)).toEqual(damaged)
  const named = { artist: 'Seven Long Winter Night', album: null }
  expect(normalizeSongArtistAlbum('songs', named)).toEqual(named)
})
