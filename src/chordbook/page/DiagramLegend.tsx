import { resolveChordDiagramColors } from '../../chords/model/chordDiagramColors.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { cssColor } from '../../ui/model/color.ts'
import css from './DiagramLegend.module.css'
import { useDiagramLook } from './useDiagramLook.ts'

/** Which dot is which note. */
export function DiagramLegend({ isColored }: { isColored: boolean }) {
  const t = useMessages()
  const { theme, preferences } = useDiagramLook()
  const isDark = theme.brightness === 'dark'
  const { root, bass, dot } = resolveChordDiagramColors(theme, theme.brightness, {
    root: isDark ? preferences.chordColorRootDark : preferences.chordColorRootLight,
    bass: isDark ? preferences.chordColorBassDark : preferences.chordColorBassLight,
    dot: isDark ? preferences.chordColorDotDark : preferences.chordColorDotLight,
  })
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
