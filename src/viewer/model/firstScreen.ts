import type { SectionBody } from './sectionBody.ts'
import type { SongItem } from './songItems.ts'

/** The least that a line of text takes at scale 1, and a line with chords above it. */
const textLine = 16
const chordLine = 32

/** The items that fill a screen of this many pixels, so that they can be drawn before the rest of a long song. */
export function firstScreen(items: readonly SongItem[], height: number): readonly SongItem[] {
  let filled = 0
  const end = items.findIndex((item) => {
    if (item.type === 'section') filled += leastHeight(item.body)
    return filled >= height
  })
  return end < 0 ? items : items.slice(0, end + 1)
}

function leastHeight(body: SectionBody): number {
  if (body.type === 'grid') return body.rows.length * textLine
  if (body.type === 'tab') return body.parts.length * textLine
  const isSungToChords = (line: (typeof body.lines)[number]) =>
    line.type === 'lyric' && line.line.pieces.some((piece) => typeof piece !== 'string')
  return body.lines.reduce((height, line) => height + (isSungToChords(line) ? chordLine : textLine), 0)
}
