import type { Song } from '../../db/model/tables/songs.ts'

/** How a song is played, besides what its text says. The key is that of the text, before any transposition. */
export type SongPitch = Pick<Song, 'songKey' | 'capo' | 'transposeSteps'>
