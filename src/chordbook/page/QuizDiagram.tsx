/*
 * Draws a quiz chord as a diagram in one of two fixed sizes. The chord's root and quality are
 * joined into a symbol, the core is asked for the shapes of that symbol in the given tuning, and
 * the first shape is drawn.
 */
import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { drawChordShape } from '../../chart/model/drawChordShape.ts'
import { Drawing } from '../../chart/page/Drawing.tsx'
import { formatChordSymbol } from '../../chords/model/chordSymbols.ts'
import type { ChordTuning } from '../../chords/model/chordTunings.ts'
import type { QuizChord } from '../model/flashcards.ts'
import css from './Flashcards.module.css'
import { useDiagramLook } from './useDiagramLook.ts'

type Props = {
  readonly chord: QuizChord
  readonly tuning: ChordTuning
  readonly size: 'small' | 'large'
}

/**
 * Both sizes have the same proportions: 100 to 92 and 150 to 138 each give a height of 0.92 times
 * the width.
 */
const sizes = { small: { width: 100, height: 92 }, large: { width: 150, height: 138 } }

/** The first shape of a chord, without its name. */
export function QuizDiagram({ chord, tuning, size }: Props) {
  const look = useDiagramLook()
  const { width, height } = sizes[size]
  const symbol = formatChordSymbol(chord.root, chord.quality)
  const { instrument, id: tuningId } = tuning
  const shapes = useValue(useCore().chords.shapesOfChord, symbol, { instrument, tuningId, capo: 0 }, 0)
  // No answer yet. The placeholder is given the drawing's width and height, so that the card
  // needn't shift when the diagram arrives.
  if (!shapes) return <span className={css.waiting} style={{ width, height }} />
  // The answer came but holds no shapes, so the symbol is shown as text instead of a diagram.
  if (!shapes[0]) return <span className={css.name}>{symbol}</span>
  return (
    <Drawing
      steps={drawChordShape(shapes[0], symbol, { width, height }, look)}
      width={width}
      height={height}
    />
  )
}
