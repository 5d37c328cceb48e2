/*
 * Shows a chord's name with a picture of its fingering, as a button if it can be pressed. A shape
 * that is handed in is drawn at once; otherwise the chord's candidates are looked up for the
 * song's instrument, tuning and capo, and one of them is picked. Both ways end in the same picture
 * component, which turns the shape into drawing steps. While the lookup has no answer, or when it
 * finds nothing, a box of the same size takes the picture's place.
 */
import { useMemo } from 'react'
import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { fretsName } from '../../chords/model/chordFingering.ts'
import { chordNameInNamingSystem } from '../../chords/model/chordNotation.ts'
import { chordInstrumentFromKey } from '../../chords/model/chordTunings.ts'
import { pickFingering } from '../../chords/model/fingeringChoices.ts'
import type { SongDisplayStyle } from '../../song/model/songDisplayStyle.ts'
import { usePreference, usePreferences } from '../../state/page/usePreference.ts'
import { optionalCssColor } from '../../ui/model/color.ts'
import type { ChordShape } from '../model/chordShape.ts'
import {
  type DiagramSize,
  diagramPreferences,
  diagramSize,
  diagramStyle,
  drawChordShape,
} from '../model/drawChordShape.ts'
import css from './ChordDiagramTile.module.css'
import { Drawing } from './Drawing.tsx'
import { fontFamilyCss } from './textStyleForBlockStyle.ts'
import { usePalette } from './usePalette.ts'

type Props = {
  /** As the song's text writes it. */
  readonly chord: string
  /** Absent for the chord's name in the musician's notation. */
  readonly label?: string
  /** Gives instrument, tuning, capo and colours. */
  readonly style: SongDisplayStyle
  /** 1 draws a fretboard 62 pixels wide and a keyboard 100 pixels wide. */
  readonly scale: number
  /** In pixels. */
  readonly nameSize?: number
  /** The shape itself, as a song's text may define one. Without it the chord is looked up. */
  readonly shape?: ChordShape
  /** The fingering that the musician chose for this place in the song. */
  readonly fingeringId?: string
  /**
   * Gives the tile the diagram's background colour.
   */
  readonly framed?: boolean
  /** Given for one of several to choose from. */
  readonly selected?: boolean
  /**
   * Without it the tile is a plain span that cannot be focused or pressed.
   */
  readonly onPress?: () => void
}

/** A chord with the picture of how it is played. */
export function ChordDiagramTile(props: Props) {
  const { chord, style, scale, shape, fingeringId, framed, selected, onPress } = props
  const chordNotation = usePreference('chordNotation')
  const chordDiagramNameBelow = usePreference('chordDiagramNameBelow')
  const { brightness } = usePalette()
  const label = props.label ?? chordNameInNamingSystem(chord, chordNotation)
  const size = diagramSize(shape?.instrument ?? style.instrument, scale)
  // At scale 1, a font scale of 0.5 gives 9 * 1.5 = 13.5 pixels.
  const nameSize = props.nameSize ?? 9 * scale * (1 + style.chordDiagramFontScale)
  const { fontFamily, bold, italic, color } = style.chordDiagramNameStyle
  const background = framed ? diagramStyle(style, brightness).background : undefined

  const name = (
    <span
      className={css.name}
      style={{
        fontFamily: fontFamilyCss(fontFamily),
        fontSize: nameSize,
        fontWeight: bold ? 700 : 400,
        fontStyle: italic ? 'italic' : undefined,
        color: optionalCssColor(color ?? style.chordSymbolStyle.color),
      }}
    >
      {label}
    </span>
  )
  // Shapes to choose from are told apart by their frets.
  const isChoice = selected !== undefined && shape && shape.instrument !== 'piano'
  const picture = { chord, label, size, style }
  // Only a button gets a type; for a span, the expression below leaves it undefined.
  const Frame = onPress ? 'button' : 'span'
  return (
    <Frame
      className={css.tile}
      type={onPress && 'button'}
      onClick={onPress}
      aria-pressed={selected}
      aria-label={isChoice ? `${label}: ${fretsName(shape)}` : undefined}
      data-framed={framed || undefined}
      data-name-below={chordDiagramNameBelow || undefined}
      style={{ backgroundColor: optionalCssColor(background) }}
    >
      <span className={css.content} style={{ width: size.width }}>
        {name}
        {shape ? (
          <ShapePicture {...picture} shape={shape} />
        ) : (
          <SongChordDiagram {...picture} fingeringId={fingeringId} />
        )}
      </span>
    </Frame>
  )
}

type PictureProps = Pick<Props, 'chord' | 'style'> & { readonly label: string; readonly size: DiagramSize }

function SongChordDiagram({ fingeringId, ...props }: PictureProps & Pick<Props, 'fingeringId'>) {
  const { chord, label, size, style } = props
  const { chords } = useCore()
  const instrument = chordInstrumentFromKey(style.instrument)
  const { tuningId, capo } = style
  // Keeps one object while its three values stay the same, so that the lookup below is not given a
  // new argument with each render.
  const song = useMemo(() => ({ instrument, tuningId, capo }), [instrument, tuningId, capo])
  const candidates = useValue(chords.chordFingeringsFor, chord, song)
  // Asked for even without an id, and before the early return, because hooks must run in the same
  // order in every render.
  const chosen = useValue(chords.fingeringById, fingeringId ?? '')
  // No answer yet is not the same as no fingering: this box stays without text, while the one
  // further down shows the chord's label.
  if (!candidates) return <span className={css.waiting} style={size} />

  const fingering = pickFingering(candidates, fingeringId, song, () => chosen)
  if (fingering) return <ShapePicture {...props} shape={fingering} />
  // The label grows with the box: 11 pixels at a width of 62, about 17.7 at 100.
  return (
    <span className={css.missing} style={{ ...size, fontSize: (size.width / 62) * 11 }}>
      {label}
    </span>
  )
}

function ShapePicture({ shape, chord, size, style }: PictureProps & { readonly shape: ChordShape }) {
  const theme = usePalette()
  const preferences = usePreferences(diagramPreferences)
  const customTunings = useValue(useCore().chords.customChordTunings)
  const { width, height } = size
  // Width and height are compared as numbers, so an equal size in a new object draws nothing anew.
  // The unchanged array of steps also lets the memoized drawing skip its render. The empty list
  // for missing tunings is made inside, where it cannot count as a change.
  const steps = useMemo(
    () =>
      drawChordShape(
        shape,
        chord,
        { width, height },
        {
          style,
          theme,
          preferences,
          customTunings: customTunings ?? [],
        },
      ),
    [shape, chord, width, height, style, theme, preferences, customTunings],
  )
  return <Drawing steps={steps} width={width} height={height} />
}
