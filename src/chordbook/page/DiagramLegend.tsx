/*
 * Shows the dots of the diagrams with their names, as one button that leads to the chord settings.
 * The colours are resolved from the current theme and the musician's picks, by the same function
 * that the colour settings use.
 */
import { resolveChordDiagramColors } from '../../chords/model/chordDiagramColors.ts'
import { pickedDiagramColors } from '../../chords/model/pickedDiagramColors.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { useSettings } from '../../shell/page/useSettings.ts'
import { cssColor } from '../../ui/model/color.ts'
import { Tooltip } from '../../ui/page/Tooltip.tsx'
import css from './DiagramLegend.module.css'
import { useChordBook } from './useChordBook.ts'
import { useDiagramLook } from './useDiagramLook.ts'

/** Which dot is which note. It leads to their colours. */
export function DiagramLegend({ isColored }: { isColored: boolean }) {
  const t = useMessages()
  const { theme, preferences } = useDiagramLook()
  const { openSettingsPanel } = useSettings()
  const { diagramColorsWanted } = useChordBook()
  const { brightness } = theme
  const { root, bass, dot } = resolveChordDiagramColors(
    theme,
    brightness,
    pickedDiagramColors(preferences)[brightness],
  )
  // Without colouring, only the chord tone is listed, since root and bass then have no dots of
  // their own to explain.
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
    <Tooltip
      text={t(
        'Custom colours for the root, bass, and chord-tone dots in every chord diagram — Chords tab, song preview, used-chords panel, and exported PDF. Each has a separate light- and dark-theme value.',
      )}
    >
      <button
        type="button"
        className={css.legend}
        onClick={() => {
          // Must be set before the panel opens: DiagramColors looks at this flag only on its first
          // render, to mark its section, and then clears it. Set later, it would be missed and
          // left over for the next opening.
          diagramColorsWanted.value = true
          openSettingsPanel('chords')
        }}
      >
        {marks.map(({ color, label }) => (
          <span key={label} className={css.note}>
            <span className={css.dot} style={{ backgroundColor: cssColor(color) }} />
            {label}
          </span>
        ))}
      </button>
    </Tooltip>
  )
}
