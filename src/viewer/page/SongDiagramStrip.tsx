import { memo } from 'react'
import type { ChordChoices } from '../../chart/page/useChordChoices.ts'
import { CapoLine } from '../../chords/page/CapoLine.tsx'
import type { SongDisplayStyle } from '../../song/model/songDisplayStyle.ts'
import { clamp } from '../../ui/model/clamp.ts'
import { SongDiagramItems } from './SongDiagramItems.tsx'
import css from './SongDiagramStrip.module.css'
import { useFingeringPicker } from './useFingeringPicker.ts'

type Props = {
  readonly choices: ChordChoices
  /** The effective style of the open song; it says on which side of the song the strip stands. */
  readonly style: SongDisplayStyle
  /** Absent where no capo makes it another one. */
  readonly shownKey: string | undefined
}

/** The chords of a song as diagrams, beside or above its text. */
export const SongDiagramStrip = memo(function SongDiagramStrip({ choices, style, shownKey }: Props) {
  const chooseOccurrenceFingering = useFingeringPicker()
  const position = style.chordChartPosition
  if (position === 'off' || position === 'topOfEachLine' || choices.diagrams.length === 0) return null

  const scale = style.chordDiagramScale * style.scale
  const nameSize = clamp(10 * scale, 9, 14) * (style.chordDiagramFontScale + 1)
  return (
    <div className={css.strip} data-position={position}>
      {style.capo > 0 && (
        <p className={css.capo}>
          <CapoLine capo={style.capo} name={shownKey} />
        </p>
      )}
      <ul className={css.chords}>
        <SongDiagramItems
          choices={choices}
          style={style}
          scale={scale}
          nameSize={nameSize}
          onChoose={chooseOccurrenceFingering}
        />
      </ul>
    </div>
  )
})
