import { memo } from 'react'
import type { ChordChoices } from '../../chart/page/useChordChoices.ts'
import type { SongDisplayStyle } from '../../song/model/songDisplayStyle.ts'
import { clamp } from '../../ui/model/clamp.ts'
import { SongDiagramItems } from './SongDiagramItems.tsx'
import css from './SongDiagramStrip.module.css'
import { useFingeringPicker } from './useFingeringPicker.ts'

type Props = {
  readonly choices: ChordChoices
  /** The effective style of the open song; it says on which side of the song the strip stands. */
  readonly style: SongDisplayStyle
}

/** The chords of a song as diagrams, beside or above its text. */
export const SongDiagramStrip = memo(function SongDiagramStrip({ choices, style }: Props) {
  const chooseOccurrenceFingering = useFingeringPicker()
  const position = style.chordChartPosition
  if (position === 'off' || position === 'topOfEachLine' || choices.diagrams.length === 0) return null

  const scale = style.chordDiagramScale * style.scale
  const nameSize = clamp(10 * scale, 9, 14) * (style.chordDiagramFontScale + 1)
  return (
    <ul className={css.strip} data-position={position}>
      <SongDiagramItems
        choices={choices}
        style={style}
        scale={scale}
        nameSize={nameSize}
        onChoose={chooseOccurrenceFingering}
      />
    </ul>
  )
})
