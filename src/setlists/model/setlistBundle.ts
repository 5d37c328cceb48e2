import type { SetlistSong } from '../../db/model/tables/setlistSongs.ts'
import type { Setlist } from '../../db/model/tables/setlists.ts'
import type { Song } from '../../db/model/tables/songs.ts'
import type { AttachmentDescriptor } from '../../song/model/attachmentDescriptor.ts'

/**
 * A setlist or a song as it travels to another musician, who may have none of the songs: with all of their text, and
 * without ids, owners and whatever else belongs to this library. What is absent is not written.
 */
export type SharedPayload =
  | { readonly version: 1; readonly kind: 'setlist'; readonly setlist: SharedSetlist }
  | { readonly version: 1; readonly kind: 'song'; readonly song: SharedSong }

/** A file beside the payload, which calls it by its place in the list. */
export interface BundleAttachmentPayload {
  readonly content: Uint8Array
  readonly sha256: string
  readonly mime: string
}

export type SharedSetlist = ReturnType<typeof sharedSetlist>
export type SharedSong = ReturnType<typeof sharedSong>

export interface SharedAttachment {
  readonly mime: string
  readonly originalName: string
  readonly sha256: string
  readonly bytes: number
  readonly previewKind: string
  readonly storageIndex: number
}

export const sharedSetlist = (
  setlist: Pick<Setlist, 'title' | 'description' | 'eventLocation' | 'eventDate'>,
  entries: readonly ReturnType<typeof sharedEntry>[],
) => ({
  title: setlist.title,
  description: setlist.description ?? undefined,
  eventLocation: setlist.eventLocation ?? undefined,
  eventDate: setlist.eventDate === null ? undefined : localDateTime(setlist.eventDate),
  entries,
})

/** Positions stay as they are, with their gaps. */
export const sharedEntry = (
  entry: Pick<SetlistSong, 'position' | 'keyOverride' | 'transposeSteps' | 'notes'>,
  song: SharedSong,
) => ({
  position: entry.position,
  keyOverride: entry.keyOverride ?? undefined,
  transposeSteps: entry.transposeSteps ?? undefined,
  notes: entry.notes ?? undefined,
  song,
})

export const sharedSong = (song: Song, attachment: SharedAttachment | undefined) => ({
  title: song.title,
  artist: song.artist,
  album: song.album ?? undefined,
  key: song.songKey ?? undefined,
  tempo: song.tempo ?? undefined,
  capo: song.capo ?? undefined,
  playtime: song.playtime ?? undefined,
  rating: song.rating ?? undefined,
  notes: song.notes ?? undefined,
  displaySettings: song.displaySettings ?? undefined,
  playbackSettings: song.playbackSettings ?? undefined,
  transposeSteps: song.transposeSteps,
  contentKind: song.songContentKind,
  chordproText: song.chordproText ?? undefined,
  attachment,
})

export const sharedAttachment = (
  { mime, originalName, previewKind }: AttachmentDescriptor,
  { content, sha256 }: BundleAttachmentPayload,
  storageIndex: number,
): SharedAttachment => ({
  mime,
  originalName,
  sha256,
  bytes: content.length,
  previewKind,
  storageIndex,
})

/** Without a time zone: the evening is on the same day for whoever receives it. */
function localDateTime(seconds: number): string {
  const date = new Date(seconds * 1000)
  return new Date(date.getTime() - date.getTimezoneOffset() * 60_000).toISOString().slice(0, -1)
}

export const setlistFileExtension = '.vlsl'
