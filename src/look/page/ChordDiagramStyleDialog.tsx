/*
 * Edits the look of chord diagrams on a draft copy of the song's style, with a live preview for
 * the chosen light theme and the chosen dark theme side by side. Controls write to the draft, the
 * previews and colour buttons read from it, and confirming hands only its diagram fields to
 * `onAnswer`. Colours are stored per brightness, and a pick for the brightness now on screen can
 * carry over to the other one.
 */
import RotateCcw from 'lucide-react/icons/rotate-ccw'
import { type CSSProperties, useState } from 'react'
import { diagramStyle } from '../../chart/model/drawChordShape.ts'
import { ChordDiagramTile } from '../../chart/page/ChordDiagramTile.tsx'
import { PaletteContext, usePalette } from '../../chart/page/usePalette.ts'
import { chordDiagramColors } from '../../chords/model/chordDiagramColors.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import {
  copySongDisplayStyle,
  defaultSongDisplayStyle,
  type SongDisplayStyle,
} from '../../song/model/songDisplayStyle.ts'
import { usePreference } from '../../state/page/usePreference.ts'
import { cssColor } from '../../ui/model/color.ts'
import {
  type AppColorPalette,
  darkColorPalettes,
  lightColorPalettes,
  paletteById,
} from '../../ui/model/colorPalettes.ts'
import { Button } from '../../ui/page/Button.tsx'
import { Dialog } from '../../ui/page/Dialog.tsx'
import { SettingRow } from '../../ui/page/SettingRow.tsx'
import { Slider } from '../../ui/page/Slider.tsx'
import { SwitchRow } from '../../ui/page/SwitchRow.tsx'
import type { StyleChanges } from '../../viewer/model/shownSongStyle.ts'
import { type DiagramPart, diagramColor, diagramParts, withDiagramColor } from '../model/diagramColors.ts'
import css from './ChordDiagramStyleDialog.module.css'
import { ColorButton } from './ColorButton.tsx'
import { TextStyleButton } from './TextStyleButton.tsx'
import { TextStyleEditor } from './TextStyleEditor.tsx'

type Props = {
  style: SongDisplayStyle
  /** Called with what the diagrams look like from now on. */
  onAnswer(changes: StyleChanges): void
}

/** The colours, the frame and the names of chord diagrams. Nothing changes before it is confirmed. */
export function ChordDiagramStyleDialog({ style: opening, onAnswer }: Props) {
  const t = useMessages()
  // The draft. It is taken from the prop once, so changes to the song's style while the dialog is
  // open do not reach it.
  const [style, setStyle] = useState(opening)
  // Parts whose colour was picked here for the brightness that is not on screen. The set begins
  // empty whenever the dialog is mounted, so colours stored earlier do not count as picked.
  const [ownOthers, setOwnOthers] = useState<ReadonlySet<DiagramPart>>(new Set())
  // Both hooks run on every render in the same order, as React requires. The light theme comes
  // first and so stands first in the dialog.
  const themes = [
    paletteById(lightColorPalettes, usePreference('lightThemeId')),
    paletteById(darkColorPalettes, usePreference('darkThemeId')),
  ]
  // Read outside the `PaletteContext` of the previews, so this is the brightness of the app itself
  // and not of a previewed theme.
  const { brightness: onScreen } = usePalette()
  // Merges into the draft of the current render; the song itself stays untouched.
  const change = (changes: StyleChanges) => setStyle(copySongDisplayStyle(style, changes))
  const labels: Readonly<Record<DiagramPart, string>> = {
    Background: t('Background'),
    Line: t('Lines'),
    Dot: t('Chord tone', 'colour'),
    Root: t('Root', 'chord diagrams'),
    Bass: t('Bass', 'chord diagrams'),
  }
  // When the dots take the colour of the lines, only the first two parts are offered. This relies
  // on the order of `diagramParts`: a part that should stay editable in that case must be among
  // its first two.
  const parts = style.chordDiagramDotsMatchLines ? diagramParts.slice(0, 2) : diagramParts

  /** The colour for the other brightness follows until it was chosen itself. */
  const pick = (part: DiagramPart, { brightness }: AppColorPalette, color: number | null) => {
    // Suppose the app is light. Picking Root in the light column also sets it for dark; once Root
    // has been picked in the dark column it is in `ownOthers`, and later light picks leave dark
    // alone. A new set is built because React compares state by identity and would miss a change
    // made in place.
    if (brightness !== onScreen) setOwnOthers(new Set([...ownOthers, part]))
    // A pick for the brightness off screen never spreads, whatever the set holds. Each part is
    // followed separately, so a dark Root of its own does not stop Line from carrying over.
    const alsoOther = brightness === onScreen && !ownOthers.has(part)
    setStyle(withDiagramColor(style, part, brightness, color, alsoOther))
  }

  // Reset puts the default diagram fields into the draft only and leaves the dialog open, so it
  // still needs Apply to take effect and Cancel discards it.
  return (
    <Dialog
      title={t('Chord diagram appearance')}
      size="wide"
      leaveLabel={t('Cancel')}
      dismissible="escape"
      actions={
        <>
          <Button
            look="quiet"
            icon={RotateCcw}
            onClick={() => change(diagramFields(defaultSongDisplayStyle))}
          >
            {t('Reset', 'general')}
          </Button>
          <Button look="primary" onClick={() => onAnswer(diagramFields(style))}>
            {t('Apply')}
          </Button>
        </>
      }
    >
      <SettingRow label={t('Chord name size')}>
        <div className={css.name}>
          <Slider
            label={t('Chord name size')}
            value={style.chordDiagramFontScale}
            minimum={0}
            maximum={1.5}
            step={0.05}
            wording={(value) => `${Math.round(value * 100) + 100} %`}
            onDrag={(chordDiagramFontScale) => change({ chordDiagramFontScale })}
            onChange={(chordDiagramFontScale) => change({ chordDiagramFontScale })}
          />
          <TextStyleButton title={t('Chord name')} style={style.chordDiagramNameStyle}>
            <TextStyleEditor
              style={style.chordDiagramNameStyle}
              onChange={(chordDiagramNameStyle) => change({ chordDiagramNameStyle })}
            />
          </TextStyleButton>
        </div>
      </SettingRow>
      <SwitchRow
        label={t('Show diagram frame')}
        checked={style.chordDiagramShowFrame}
        onChange={(chordDiagramShowFrame) => change({ chordDiagramShowFrame })}
      />
      <SwitchRow
        label={t('Match dots to line colour')}
        checked={style.chordDiagramDotsMatchLines}
        onChange={(chordDiagramDotsMatchLines) => change({ chordDiagramDotsMatchLines })}
      />
      <div className={css.themes}>
        {themes.map((theme) => {
          // Worked out with empty entries for light and dark in place of picked colours. It is
          // computed for each theme, so the two columns can have different fallbacks.
          const usual = chordDiagramColors(diagramStyle(style, theme.brightness), theme, {
            light: {},
            dark: {},
          })
          // What a colour button shows while the draft has no colour for that part. The background
          // falls back to the surface of the previewed theme, the rest to the computed colours.
          const fallbacks: Readonly<Record<DiagramPart, number>> = {
            Background: theme.surface,
            Line: usual.line,
            Dot: usual.dot,
            Root: usual.root,
            Bass: usual.bass,
          }
          // The context and the CSS variables together give the tile the previewed theme instead
          // of the app's, so a dark preview can stand in a light app. A piano diagram is drawn at
          // scale 1.2, others at 1.6.
          return (
            <section key={theme.brightness}>
              <h3 className={css.heading}>
                {theme.brightness === 'light' ? t('Light') : t('Dark', 'theme')}
              </h3>
              <div className={css.preview} style={themeCss(theme)}>
                <PaletteContext value={theme}>
                  <ChordDiagramTile
                    chord="C"
                    style={style}
                    scale={style.instrument === 'piano' ? 1.2 : 1.6}
                    framed={style.chordDiagramShowFrame}
                  />
                </PaletteContext>
              </div>
              {parts.map((part) => (
                <SettingRow key={part} label={labels[part]}>
                  <ColorButton
                    label={labels[part]}
                    color={diagramColor(style, part, theme.brightness)}
                    fallback={cssColor(fallbacks[part])}
                    onChange={(color) => pick(part, theme, color)}
                  />
                </SettingRow>
              ))}
            </section>
          )
        })}
      </div>
    </Dialog>
  )
}

/** What a diagram takes from the app around it. */
const themeCss = ({ background, surface, accent, divider }: AppColorPalette) =>
  ({
    backgroundColor: cssColor(background),
    '--color-surface': cssColor(surface),
    '--color-text-accent': cssColor(accent),
    '--color-divider': cssColor(divider),
  }) as CSSProperties

/** What of a look is about diagrams: the rest may have changed while the dialog was open. */
const diagramFields = (style: SongDisplayStyle): StyleChanges => ({
  ...Object.fromEntries(
    diagramParts.flatMap((part) => [
      [`chordDiagram${part}Color`, style[`chordDiagram${part}Color`]],
      [`chordDiagram${part}ColorDark`, style[`chordDiagram${part}ColorDark`]],
    ]),
  ),
  chordDiagramDotsMatchLines: style.chordDiagramDotsMatchLines,
  chordDiagramShowFrame: style.chordDiagramShowFrame,
  chordDiagramFontScale: style.chordDiagramFontScale,
  chordDiagramNameStyle: style.chordDiagramNameStyle,
})
