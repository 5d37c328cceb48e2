/*
 * Holds one colour while it is edited through several controls that must agree: a shade field, a
 * hue slider, a hex field, three channel sliders and two rows of swatches. The shade is the source
 * from which the shown colour and its channels are derived, while the hex text is kept beside it.
 * Controls that yield a finished colour go through `choose`, those that yield a shade through
 * `pull`, and typing through `type`. The result leaves only through `onAnswer`.
 */
import Plus from 'lucide-react/icons/plus'
import { useState } from 'react'
import { usePalette } from '../../chart/page/usePalette.ts'
import { resolveChordDiagramColors } from '../../chords/model/chordDiagramColors.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { usePagePreferences, usePreference } from '../../state/page/usePreference.ts'
import { type Color, channelsOf, cssColor, parseHexColor, rgbColor } from '../../ui/model/color.ts'
import { colorOfHsv, hsvOf } from '../../ui/model/hsv.ts'
import { themeColors, thirdAccent } from '../../ui/model/themeColors.ts'
import { Button } from '../../ui/page/Button.tsx'
import { Dialog } from '../../ui/page/Dialog.tsx'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { Slider } from '../../ui/page/Slider.tsx'
import { TextField } from '../../ui/page/TextField.tsx'
import { ColorField } from './ColorField.tsx'
import css from './ColorPickerDialog.module.css'
import { ColorSwatch } from './ColorSwatch.tsx'

type Props = {
  title: string
  color: Color
  /** A colour; null for none of its own; undefined when everything shall stay as it is. */
  onAnswer(color: Color | null | undefined): void
}

/**
 * When the palette grows beyond this, `keep` drops colours from its front, which are the oldest
 * since new ones are appended.
 */
const mostSaved = 16
const colorToHex = (color: Color) => cssColor(color).toUpperCase()

/** Any colour: pulled, typed, from the theme, or one that the musician has kept. */
export function ColorPickerDialog({ title, color: startingColor, onAnswer }: Props) {
  const t = useMessages()
  const [shade, setShade] = useState(() => hsvOf(startingColor))
  // Kept apart from the shade, because half-typed text such as "#ff8" on the way to "#ff8800" must
  // stay as typed and not be rewritten from the colour.
  const [hex, setHex] = useState(() => colorToHex(startingColor))
  const color = colorOfHsv(shade)
  const channels = channelsOf(color)
  const themeColors = useThemeColors()
  const saved = usePreference('fontColorPalette')
  const { changePreferences } = usePagePreferences()

  const choose = (next: Color) => {
    // A grey has no hue of its own, so the present one is handed over to keep the hue slider and
    // the field where they are.
    setShade(hsvOf(next, shade.hue))
    setHex(colorToHex(next))
  }
  // Stores the shade as given instead of deriving it from a colour. At value 0 every hue and
  // saturation is the same black, and a detour through the colour would lose both in the middle of
  // a drag.
  const pull = (next: typeof shade) => {
    setShade(next)
    setHex(colorToHex(colorOfHsv(next)))
  }
  // Does not go through `choose`, which would replace the text under the cursor.
  const type = (text: string) => {
    setHex(text)
    const digits = text.trim().replace(/^#/, '')
    // Three digits are each doubled, so "#f80" becomes "ff8800". Text of any length but three or
    // six, or that cannot be read as a colour, changes the field alone and leaves the last valid
    // shade, which is also what OK then answers.
    const typed = digits.length === 3 ? digits.replace(/./g, '$&$&') : digits
    const read = typed.length === 6 ? parseHexColor(typed) : null
    if (read !== null) setShade(hsvOf(read, shade.hue))
  }
  // With 17 colours, `slice(-16)` leaves out the first. The palette is a preference and changes at
  // once, so cancelling the dialog does not undo a colour that was saved or removed.
  const keep = (colors: readonly Color[]) =>
    void changePreferences({ fontColorPalette: colors.slice(-mostSaved) })

  // Submitting answers with the derived `color`, not with the hex text. Reset answers null and
  // closes the matter without regard to the shade being edited.
  return (
    <Dialog
      open
      fromPopover
      title={title}
      onDismiss={() => onAnswer(undefined)}
      onSubmit={() => onAnswer(color)}
      actions={
        <>
          <Button look="quiet" onClick={() => onAnswer(null)}>
            {t('Reset', 'general')}
          </Button>
          <Button look="quiet" onClick={() => onAnswer(undefined)}>
            {t('Cancel')}
          </Button>
          <Button type="submit" look="primary">
            {t('OK')}
          </Button>
        </>
      }
    >
      <div className={css.picker}>
        <ColorField shade={shade} onChange={pull} />
        <div className={css.hue}>
          <Slider
            label={t('Hue')}
            value={Math.round(shade.hue)}
            minimum={0}
            maximum={359}
            onDrag={(hue) => pull({ ...shade, hue })}
            onChange={(hue) => pull({ ...shade, hue })}
          />
        </div>
        <div className={css.typed}>
          <ColorSwatch color={cssColor(color)} />
          <TextField label="Hex" labelHidden value={hex} onChange={type} maxLength={9} spellCheck={false} />
        </div>
        {(['R', 'G', 'B'] as const).map((letter, index) => {
          // `with` returns a copy with one entry replaced: for G, index 1, a value of 200 turns
          // 10, 20, 30 into 10, 200, 30. The cast is needed because the copy is typed as an array
          // of unknown length, while `rgbColor` takes three numbers.
          const set = (channel: number) =>
            choose(rgbColor(...(channels.with(index, channel) as [number, number, number])))
          return (
            <div key={letter} className={css.channel}>
              <span aria-hidden>{letter}</span>
              <Slider
                label={letter}
                value={channels[index]!}
                minimum={0}
                maximum={255}
                onDrag={set}
                onChange={set}
              />
              <output className={css.amount}>{channels[index]}</output>
            </div>
          )
        })}
        <h3 className={css.heading}>{t('Theme colors')}</h3>
        <div className={css.swatches}>
          {themeColors.map((color) => (
            <ColorSwatch
              key={color}
              color={cssColor(color)}
              label={colorToHex(color)}
              onPress={() => choose(color)}
            />
          ))}
        </div>
        <h3 className={css.heading}>
          {t('Colors')}
          <IconButton
            icon={Plus}
            label={t('Save current color to palette')}
            onClick={() => saved.includes(color) || keep([...saved, color])}
          />
        </h3>
        <div className={css.swatches}>
          {saved.length === 0 && <p className={css.none}>{t('No saved colors yet')}</p>}
          {saved.map((color) => (
            <ColorSwatch
              key={color}
              color={cssColor(color)}
              label={`${colorToHex(color)}: ${t('Tap to use, long-press to remove')}`}
              onPress={() => choose(color)}
              onLongPress={() => keep(saved.filter((other) => other !== color))}
            />
          ))}
        </div>
      </div>
    </Dialog>
  )
}

/** What fits the app's own colours. */
function useThemeColors(): readonly Color[] {
  const theme = usePalette()
  const { root, bass } = resolveChordDiagramColors(theme, theme.brightness, {})
  const { accent, mutedText, foreground } = theme
  const danger = themeColors(theme)['danger-fill']
  // Two roles of a theme may share a colour. The set leaves one of each, which also keeps the
  // React keys unique, as the swatches use the colour itself as key.
  return [...new Set([accent, danger, thirdAccent(theme), mutedText, foreground, root, bass])]
}
