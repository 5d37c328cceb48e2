import type { SongListRow } from './songListRow.ts'

/** A song as the filter and the order of a list want it, read once. What is searched is lower-cased. */
export interface ListedSong {
  readonly row: SongListRow
  readonly title: string
  readonly artist: string
  readonly album: string
  readonly modifiedAt: number
  readonly hasAudio: boolean
}

export interface ListedText {
  readonly id: string
  readonly text: string
  /** Under whom the text wants the song sorted. */
  readonly sortArtist: string | undefined
}

const sortArtistLine = /^[ \t]*\{[ \t]*sortartist[ \t]*:([^}]*)\}[ \t]*$/im

export function listText(id: string, chordproText: string | null): ListedText {
  const text = chordproText ?? ''
  // Most texts name nobody, and this tells so much sooner than the pattern does.
  const sortArtist = text.includes('ort') ? sortArtistLine.exec(text)?.[1]?.trim().toLowerCase() : undefined
  return { id, text: text.toLowerCase(), sortArtist: sortArtist || undefined }
}
