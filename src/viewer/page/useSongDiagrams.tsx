/*
 * Gives the chart two ways to draw a chord diagram: one for a chord above its lyric, one for a
 * chord that the song defines itself. The first exists only when the style puts diagrams at the
 * top of each line, and gives false for a chord name that is not known. Both multiply their own
 * scale by that of the song: 0.5 in a song at 1.2 gives 0.6.
 */
import { useMemo } from 'react'
import { isKnownChordName } from '../../chords/model/chordSymbols.ts'
import { type FingeringAssignments, fingeringAssignmentFor } from '../../chords/model/fingeringChoices.ts'
import type { SongDisplayStyle } from '../../song/model/songDisplayStyle.ts'
import { definedShape } from '../model/chordShape.ts'
import { ChordDiagramTile } from './ChordDiagramTile.tsx'
import type { SongDiagrams } from './chartContext.ts'

/** The diagrams that stand inside a song's chart. */
export function useSongDiagrams(style: SongDisplayStyle, assignments: FingeringAssignments): SongDiagrams {
  return useMemo(
    () => ({
      aboveLyric:
        style.chordChartPosition === 'topOfEachLine'
          ? (place, label) =>
              isKnownChordName(place.chord) && (
                <ChordDiagramTile
                  chord={place.chord}
                  label={label}
                  style={style}
                  scale={style.chordDiagramScale * style.scale}
                  fingeringId={fingeringAssignmentFor(assignments, place)}
                  framed={style.chordDiagramShowFrame}
                />
              )
          : undefined,
      // Takes its shape from the definition itself, so neither the assigned fingerings nor the
      // check for a known name play a part.
      ofDefinition: (definition) => (
        <ChordDiagramTile
          chord={definition.name}
          label={definition.display}
          style={style}
          scale={style.inlineChordDirectiveScale * style.scale}
          shape={definedShape(definition)}
        />
      ),
    }),
    [style, assignments],
  )
}
