import { integer, orNull, text, time, withDefault } from '../columns.ts'
import { defineTable, type RowOf } from '../defineTable.ts'

/**
 * The songs that bands share, as this device has opened them: one row for each song, however many bands have it. A song
 * of the musician's own library stands in `songs` too; then this row holds what the song and its bands last agreed on.
 */
export const sharedSongs = defineTable(
  'shared_songs',
  {
    /** Of the song, as in `songs`. */
    id: text,
    /** Whose copy was opened. Of several bands, the one that heard of the song last. */
    bandId: text,
    /** How the payload begins that was opened: no two begin alike. */
    payloadStart: text,
    /**
     * "copy" what a band has, "edited" what the musician has made of it. Of an own song: "agreed" what it and the band had
     * in common, "apart" what the band has while nobody knows of anything in common.
     */
    standing: withDefault(text, 'copy'),
    /** The musician's own song and its band have gone different ways since then. */
    disagreesSince: orNull(time),
    updatedAt: time,
    title: text,
    artist: text,
    album: orNull(text),
    chordproText: orNull(text),
    tempo: orNull(integer),
    songKey: orNull(text),
    capo: orNull(integer),
  },
  { isOfDevice: true },
)

export interface SharedSong extends RowOf<typeof sharedSongs> {}
