import type { ComponentProps } from 'react'
import { chordLabel } from '../../chart/model/chordLabel.ts'
import { ChordDiagramTile } from '../../chart/page/ChordDiagramTile.tsx'
import type { ChordChoices } from '../../chart/page/useChordChoices.ts'
import { fingeringOccurrenceKey } from '../../chords/model/fingeringChoices.ts'
import { usePreference } from '../../state/page/usePreference.ts'
import type { useFingeringPicker } from './useFingeringPicker.ts'

type Props = Pick<ComponentProps<typeof ChordDiagramTile>, 'style' | 'scale' | 'nameSize'> & {
  readonly choices: ChordChoices
  /** Without it, the diagrams are only looked at. */
  readonly onChoose: ReturnType<typeof useFingeringPicker>
}

/** The chords of a song as entries of a list. A press chooses the shape for all places that show the same one. */
export function SongDiagramItems({ choices, onChoose, ...look }: Props) {
  const notation = usePreference('chordNotation')
  return choices.diagrams.map((place) => (
    <li key={fingeringOccurrenceKey(place)} data-diagram={place.chord}>
      <ChordDiagramTile
        chord={place.chord}
        label={chordLabel(place, notation, choices.subscripts)}
        {...look}
        {...choices.pictureOf(place)}
        framed={look.style.chordDiagramShowFrame}
        onPress={
          onChoose &&
          (() =>
            onChoose(
              place,
              choices.places.filter(({ chord }) => chord === place.chord),
            ))
        }
      />
    </li>
  ))
}
