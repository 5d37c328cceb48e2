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

const sortArtistLine = /^[ \t]*\{[ \t]*sortartist[ \t]*:([^}]*)\}[ \t]*$/m

export function listText(id: string, chordproText: string | null): ListedText {
  const text = (chordproText ?? '').toLowerCase()
  return { id, text, sortArtist: sortArtistOfChordPro(text) }
}

function sortArtistOfChordPro(text: string): string | undefined {
  // Most texts name nobody, and this tells so much sooner than the pattern does.
  if (!text.includes('sortartist')) return undefined
  return sortArtistLine.exec(text)?.[1]?.trim() || undefined
}
