import { memo, type ReactNode, use } from 'react'
import { isKnownChordName } from '../../chords/model/chordSymbols.ts'
import { chordLabel } from '../model/chordLabel.ts'
import type { LyricCell, LyricLine, LyricPiece } from '../model/lyricLine.ts'
import { ChartContext, type ChartSettings } from './chartContext.ts'
import { inOrder } from './inOrder.ts'
import css from './LyricLineRow.module.css'

/** By segment: how many equal chords stand before this one in the song. */
export type Occurrences = readonly (number | null)[]

type Props = {
  line: LyricLine
  /** Only where a chord's place in the song changes how it looks. */
  occurrences: Occurrences | undefined
}

/** The browser lays the cells out like words: each is as wide as its chord or its lyric, whichever is wider. */
export const LyricLineRow = memo(function LyricLineRow({ line: { pieces, hasLyrics }, occurrences }: Props) {
  const settings = use(ChartContext)!
  if (!settings.showChords) return pieces.map(lyricOf).join('')
  return inOrder(pieces, (piece) => drawPiece(piece, hasLyrics, settings, occurrences))
})

/** The blank below a chord without a word parts the words around it, with and without the chord. */
const lyricOf = (piece: LyricPiece) =>
  typeof piece === 'string' ? piece : piece.map(({ text, blanks }) => text + (blanks && ' ')).join('')

// Songs have hundreds of these: functions that return elements cost less than components.

function drawPiece(
  piece: LyricPiece,
  hasLyrics: boolean,
  settings: ChartSettings,
  occurrences: Occurrences | undefined,
): ReactNode {
  if (typeof piece === 'string') return piece
  const draw = (cell: LyricCell, index: number) =>
    drawCell(cell, piece[index + 1], hasLyrics, settings, occurrences)
  return piece.length === 1 ? draw(piece[0]!, 0) : <span className={css.word}>{inOrder(piece, draw)}</span>
}

function drawCell(
  { chord, text, blanks }: LyricCell,
  next: LyricCell | undefined,
  hasLyrics: boolean,
  { notation, voicingSubscripts, diagrams, hasChordKeys }: ChartSettings,
  occurrences: Occurrences | undefined,
): ReactNode {
  if (!chord) return text
  const place = { chord: chord.chord, occurrence: occurrences?.[chord.segment] ?? 0 }
  const label = chord.isBarSymbol ? chord.chord : chordLabel(place, notation, voicingSubscripts)
  const canFocus = hasChordKeys && isKnownChordName(chord.chord)
  const diagram = !chord.isBarSymbol && diagrams.aboveLyric?.(place, label)
  return (
    <span className={text === '' ? css.alone : css.cell}>
      <span
        className={diagram ? css.diagram : css.chord}
        data-segment={chord.segment}
        data-chord={canFocus || undefined}
      >
        {diagram || label}
        {blanks}
      </span>
      {next?.text ? <span className={css.syllable}>{text}</span> : text || (hasLyrics && '\u00a0')}
    </span>
  )
}
