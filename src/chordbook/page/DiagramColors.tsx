/*
 * Lets the musician pick note colours for light and dark themes, and previews both side by side.
 * Each pick is saved as a preference; the preferences are read back through hooks, so buttons and
 * previews are redrawn from what is stored and not from local state. One helper gathers the theme,
 * the picks and the resulting colours of a brightness, for the table and the previews alike. The
 * legend of the diagrams can ask for this section to be marked, through a flag shared in the chord
 * book.
 */
import RotateCcw from 'lucide-react/icons/rotate-ccw'
import { useEffect, useState } from 'react'
import { Drawing } from '../../chart/page/Drawing.tsx'
import {
  chordDiagramColors,
  diagramInk,
  resolveChordDiagramColors,
} from '../../chords/model/chordDiagramColors.ts'
import { defaultChordTuning } from '../../chords/model/chordTunings.ts'
import { paintChordDiagram } from '../../chords/model/paintChordDiagram.ts'
import { paintPianoKeyboard, pianoKeyboardColors } from '../../chords/model/paintPianoKeyboard.ts'
import { diagramColorPreferences, pickedDiagramColors } from '../../chords/model/pickedDiagramColors.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { ColorButton } from '../../look/page/ColorButton.tsx'
import { usePagePreferences, usePreferences } from '../../state/page/usePreference.ts'
import { cssColor } from '../../ui/model/color.ts'
import { activeColorPalette, type Brightness } from '../../ui/model/colorPalettes.ts'
import { Button } from '../../ui/page/Button.tsx'
import { Section } from '../../ui/page/Section.tsx'
import css from './DiagramColors.module.css'
import { useChordBook } from './useChordBook.ts'

const themeNames = ['lightThemeId', 'darkThemeId'] as const

/** The colours of the notes in diagrams, in the light and in the dark. */
export function DiagramColors() {
  const t = useMessages()
  const { changePreferences } = usePagePreferences()
  const picked = usePreferences(diagramColorPreferences)
  const light = useColors('light')
  const dark = useColors('dark')
  // Once label and kind are taken out of a row, what is left maps a brightness to a preference
  // name. The root row in the dark column thus reads and writes chordColorRootDark.
  const rows = [
    { label: t('Root note'), kind: 'root', light: 'chordColorRootLight', dark: 'chordColorRootDark' },
    { label: t('Bass note'), kind: 'bass', light: 'chordColorBassLight', dark: 'chordColorBassDark' },
    { label: t('Chord tone', 'colour'), kind: 'dot', light: 'chordColorDotLight', dark: 'chordColorDotDark' },
  ] as const
  const { diagramColorsWanted } = useChordBook()
  // Keeps the flag as it was on the first render. The effect below clears it at once, and without
  // this copy the mark would go with it; peek reads without subscribing.
  const [isWanted] = useState(() => diagramColorsWanted.peek())
  // Clears the request once it has been seen, so that the section is not marked again when it is
  // next opened by another way.
  useEffect(() => {
    diagramColorsWanted.value = false
  }, [diagramColorsWanted])
  // Null stands for no pick of one's own. Reset writes null to each of these names, after which
  // its button is disabled.
  const isUsual = diagramColorPreferences.every((name) => picked[name] === null)

  return (
    <Section title={t('Colors')}>
      <div className={css.colors} data-wanted={isWanted || undefined}>
        <table className={css.table}>
          <thead>
            <tr>
              <td />
              <th scope="col">{t('Light')}</th>
              <th scope="col">{t('Dark', 'theme')}</th>
            </tr>
          </thead>
          <tbody>
            {rows.map(({ label, kind, ...preference }) => (
              <tr key={kind}>
                <th scope="row">{label}</th>
                {([light, dark] as const).map(({ brightness, resolved }) => (
                  <td key={brightness}>
                    <ColorButton
                      label={`${label}, ${brightness === 'light' ? t('Light') : t('Dark', 'theme')}`}
                      color={picked[preference[brightness]]}
                      fallback={cssColor(resolved[kind])}
                      onChange={(color) => void changePreferences({ [preference[brightness]]: color })}
                    />
                  </td>
                ))}
              </tr>
            ))}
          </tbody>
        </table>
        <Preview {...light} />
        <Preview {...dark} />
      </div>
      <Button
        icon={RotateCcw}
        disabled={isUsual}
        onClick={() =>
          void changePreferences(Object.fromEntries(diagramColorPreferences.map((name) => [name, null])))
        }
      >
        {t('Reset', 'general')}
      </Button>
    </Section>
  )
}

/**
 * Calls hooks, so it must run unconditionally, once for each brightness. Its resolved colours are
 * what a colour button falls back on where nothing is picked.
 */
function useColors(brightness: Brightness) {
  const themes = usePreferences(themeNames)
  // The mode is set to the brightness asked for, so each column gets its own theme, whichever one
  // the page shows now.
  const theme = activeColorPalette({ ...themes, themeMode: brightness }, false)
  const picked = pickedDiagramColors(usePreferences(diagramColorPreferences))[brightness]
  return { brightness, theme, picked, resolved: resolveChordDiagramColors(theme, brightness, picked) }
}

/** A B flat over F, so that root and bass are two notes. */
const shape = { positions: [1, 1, 3, 3, 3, 1], fingers: [1, 1, 2, 3, 4, 1], baseFret: 1 }
/**
 * Divided by 12 these leave 5, 10 and 2: F, B flat and D. The lowest key is the bass, and 58
 * matches the root below.
 */
const keys = [53, 58, 62]
const bFlat = 10

function Preview({ brightness, theme, picked }: ReturnType<typeof useColors>) {
  // The picks of this one brightness are passed as both light and dark, so either lookup finds
  // them. Width and height must agree with those given to the Drawing below.
  const fretboard = paintChordDiagram(shape, {
    width: 104,
    height: 92,
    fretCount: 4,
    showNoteNames: false,
    capo: 0,
    showFingerNumbers: true,
    tuning: defaultChordTuning('guitar'),
    rootPitchClass: bFlat,
    colors: chordDiagramColors({ ink: diagramInk[brightness] }, theme, { light: picked, dark: picked }),
  })
  const keyboard = paintPianoKeyboard(keys, {
    width: 104,
    height: 44,
    rootPitchClass: bFlat,
    emphasizeRootAndBass: true,
    colors: pianoKeyboardColors(theme, picked),
  })
  return (
    <div
      className={css.preview}
      data-brightness={brightness}
      style={{ backgroundColor: cssColor(theme.background) }}
    >
      <Drawing steps={fretboard} width={104} height={92} />
      <Drawing steps={keyboard} width={104} height={44} />
    </div>
  )
}
