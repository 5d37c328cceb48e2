import { memo } from 'react'
import { fingeringOccurrenceKey } from '../../chords/model/fingeringChoices.ts'
import type { SongDisplayStyle } from '../../song/model/songDisplayStyle.ts'
import { usePreference } from '../../state/page/usePreference.ts'
import { clamp } from '../../ui/model/clamp.ts'
import { chordLabel } from '../model/chordLabel.ts'
import { ChordDiagramTile } from './ChordDiagramTile.tsx'
import css from './SongDiagramStrip.module.css'
import type { ChordChoices } from './useChordChoices.ts'
import { useFingeringPicker } from './useFingeringPicker.ts'

type Props = {
  readonly choices: ChordChoices
  /** The effective style of the open song; it says on which side of the song the strip stands. */
  readonly style: SongDisplayStyle
}

/** The chords of a song as diagrams, beside or above its text. */
export const SongDiagramStrip = memo(function SongDiagramStrip({ choices, style }: Props) {
  const notation = usePreference('chordNotation')
  const chooseOccurrenceFingering = useFingeringPicker()
  const position = style.chordChartPosition
  if (position === 'off' || position === 'topOfEachLine' || choices.diagrams.length === 0) return null

  const scale = style.chordDiagramScale * style.scale
  const nameSize = clamp(10 * scale, 9, 14) * (style.chordDiagramFontScale + 1)
  return (
    <ul className={css.strip} data-position={position}>
      {choices.diagrams.map((place) => (
        <li key={fingeringOccurrenceKey(place)} data-diagram={place.chord}>
          <ChordDiagramTile
            chord={place.chord}
            label={chordLabel(place, notation, choices.subscripts)}
            style={style}
            scale={scale}
            nameSize={nameSize}
            {...choices.pictureOf(place)}
            framed={style.chordDiagramShowFrame}
            onPress={
              chooseOccurrenceFingering &&
              (() =>
                chooseOccurrenceFingering(
                  place,
                  choices.places.filter(({ chord }) => chord === place.chord),
                ))
            }
          />
        </li>
      ))}
    </ul>
  )
})
