/*
 * Turns a line of pieces, plain strings or words cut into cells, into chords above lyrics.
 * Settings come from the chart context, which must be provided above. They are handed down as
 * arguments, because drawPiece and drawCell are plain functions and call no hooks.
 */
import { type ReactNode, use } from 'react'
import { chordLabel } from '../model/chordLabel.ts'
import type { LyricCell, LyricLine, LyricPiece } from '../model/lyricLine.ts'
import { ChartContext, type ChartSettings } from './chartContext.ts'
import { inOrder } from './inOrder.ts'
import css from './LyricLineRow.module.css'

/** The browser lays the cells out like words: each is as wide as its chord or its lyric, whichever is wider. */
export function LyricLineRow({ line: { pieces, hasLyrics } }: { line: LyricLine }) {
  const settings = use(ChartContext)!
  // Without chords the line becomes one string: cells "Hel" and "lo" join to "Hello", and the
  // blanks beside chords are left out.
  if (!settings.showChords) return pieces.map(lyricOf).join('')
  return inOrder(pieces, (piece) => drawPiece(piece, hasLyrics, settings))
}

const lyricOf = (piece: LyricPiece) =>
  typeof piece === 'string' ? piece : piece.map(({ text }) => text).join('')

// Songs have hundreds of these: functions that return elements cost less than components.

function drawPiece(piece: LyricPiece, hasLyrics: boolean, settings: ChartSettings): ReactNode {
  if (typeof piece === 'string') return piece
  const draw = (cell: LyricCell, index: number) => drawCell(cell, piece[index + 1], hasLyrics, settings)
  // Only a word of several cells needs a span that holds it together.
  return piece.length === 1 ? draw(piece[0]!, 0) : <span className={css.word}>{inOrder(piece, draw)}</span>
}

function drawCell(
  { chord, text, blanks }: LyricCell,
  next: LyricCell | undefined,
  hasLyrics: boolean,
  { notation, voicingSubscripts, diagrams }: ChartSettings,
): ReactNode {
  if (!chord) return text
  // Bar symbols are printed as written; they get neither notation nor a diagram.
  const label = chord.isBarSymbol ? chord.chord : chordLabel(chord, notation, voicingSubscripts)
  const diagram = !chord.isBarSymbol && diagrams.aboveLyric?.(chord, label)
  // A syllable whose word goes on in the next cell gets its own span. An empty text becomes a
  // no-break space, but only in lines with lyrics, so a line of chords alone gets no lyric row.
  return (
    <span className={text === '' ? css.alone : css.cell}>
      <span className={diagram ? css.diagram : css.chord} data-segment={chord.segmentId}>
        {diagram || label}
        {blanks}
      </span>
      {next?.text ? <span className={css.syllable}>{text}</span> : text || (hasLyrics && '\u00a0')}
    </span>
  )
}
