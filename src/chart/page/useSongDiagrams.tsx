/*
 * Makes the two render functions by which a chart draws chord diagrams. The one for the place
 * above the lyric exists when the style puts diagrams at the top of each line, and takes its
 * picture from the musician's choices through pictureOf. The one for a definition takes its shape
 * from the definition itself, whatever position the style names.
 */
import { useMemo } from 'react'
import { isKnownChordName } from '../../chords/model/chordSymbols.ts'
import type { SongDisplayStyle } from '../../song/model/songDisplayStyle.ts'
import { definedShape } from '../model/chordShape.ts'
import { ChordDiagramTile } from './ChordDiagramTile.tsx'
import type { SongDiagrams } from './chartContext.ts'
import type { ChordChoices } from './useChordChoices.ts'
import css from './useSongDiagrams.module.css'

/** The diagrams that stand inside a song's chart. */
export function useSongDiagrams(style: SongDisplayStyle, { pictureOf }: ChordChoices): SongDiagrams {
  // The object keeps its identity while style and pictureOf keep theirs; a new object for either
  // one makes both functions anew.
  return useMemo(
    () => ({
      aboveLyric:
        style.chordChartPosition === 'topOfEachLine'
          ? (place, label) =>
              isKnownChordName(place.chord) && (
                <span className={css.diagram}>
                  <ChordDiagramTile
                    chord={place.chord}
                    label={label}
                    style={style}
                    scale={1}
                    {...pictureOf(place)}
                    framed={style.chordDiagramShowFrame}
                  />
                </span>
              )
          : undefined,
      ofDefinition: (definition) => (
        <span className={css.definition}>
          <ChordDiagramTile
            chord={definition.name}
            label={definition.display}
            style={style}
            scale={1}
            shape={definedShape(definition)}
          />
        </span>
      ),
    }),
    [style, pictureOf],
  )
}
