import { resolveChordDiagramColors } from '../../chords/model/chordDiagramColors.ts'
import { pickedDiagramColors } from '../../chords/model/pickedDiagramColors.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { cssColor } from '../../ui/model/color.ts'
import css from './DiagramLegend.module.css'
import { useDiagramLook } from './useDiagramLook.ts'

/** Which dot is which note. */
export function DiagramLegend({ isColored }: { isColored: boolean }) {
  const t = useMessages()
  const { theme, preferences } = useDiagramLook()
  const { brightness } = theme
  const { root, bass, dot } = resolveChordDiagramColors(
    theme,
    brightness,
    pickedDiagramColors(preferences)[brightness],
  )
  const marks = [
    ...(isColored
      ? [
          { color: root, label: t('Root', 'chord diagrams') },
          { color: bass, label: t('Bass', 'chord diagrams') },
        ]
      : []),
    { color: dot, label: t('Chord tone', 'chord diagrams') },
  ]
  return (
    <ul className={css.legend}>
      {marks.map(({ color, label }) => (
        <li key={label}>
          <span className={css.dot} style={{ backgroundColor: cssColor(color) }} />
          {label}
        </li>
      ))}
    </ul>
  )
}
