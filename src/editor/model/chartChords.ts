import type { ChordProSegment } from '../../song/model/chordProDocument.ts'
import { parseChordProCached } from '../../song/model/parseChordProCached.ts'
import { transposeChordProText } from '../../song/model/transposeChordProText.ts'
import type { TextRange } from './editorValue.ts'

// A musician points at the chart and means the text. The chart may be transposed, but its segments are those of the
// text: only the names of the chords differ.

export interface ShownSong {
  readonly text: string
  /** How many semitones above the text the chart is. */
  readonly steps: number
  readonly showHashComments: boolean
}

const segmentsOf = ({ text, showHashComments }: ShownSong): readonly ChordProSegment[] =>
  parseChordProCached(text, showHashComments).sections.flatMap(({ lines }) =>
    lines.flatMap(({ segments }) => segments),
  )

const findSegment = (song: ShownSong, id: number) => segmentsOf(song).find((segment) => segment.id === id)

/** Where a chord of the chart stands in the text, with its brackets. Undefined when the text has changed since. */
export function chordInText(song: ShownSong, chord: string, segmentId: number): TextRange | undefined {
  const shown = findSegment({ ...song, text: transposeChordProText(song.text, song.steps) }, segmentId)
  const written = findSegment(song, segmentId)
  if (shown?.chord !== chord || written?.chordStart == null || written.chordEnd === null) return undefined
  return { from: written.chordStart, to: written.chordEnd }
}
