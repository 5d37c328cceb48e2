/*
 * Edits one text's style without keeping a draft: the controls show the style from the props, and
 * a change goes to the caller as a whole new style, which has to come back as a prop to be seen.
 * The only state held here is the style from the first render, which the reset button hands back.
 * Bold and italic also depend on the faces of the chosen font, and dragging the line spacing
 * slider only previews until the slider reports a change.
 */
import { useState } from 'react'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { copySongBlockStyleWith, type SongBlockStyle } from '../../song/model/songBlockStyle.ts'
import { clamp } from '../../ui/model/clamp.ts'
import { unitValueEntry } from '../../ui/model/unitValue.ts'
import { Button } from '../../ui/page/Button.tsx'
import { EntryField } from '../../ui/page/EntryField.tsx'
import { Slider } from '../../ui/page/Slider.tsx'
import { Stepper } from '../../ui/page/Stepper.tsx'
import { Tooltip } from '../../ui/page/Tooltip.tsx'
import { ColorButton } from './ColorButton.tsx'
import { FontList } from './FontList.tsx'
import css from './TextStyleEditor.module.css'
import { useFontChoices } from './useFontChoices.ts'

type Props = {
  style: SongBlockStyle
  /** Called for every change: there is nothing to confirm. */
  onChange(style: SongBlockStyle): void
  /** Called while a finger moves the slider. */
  onPreview?(style: SongBlockStyle): void
  isMonospace?: boolean
  /**
   * Colour and italic are there unless the caller passes false; line spacing has no default and
   * needs an explicit true.
   */
  hasColor?: boolean
  hasItalic?: boolean
  hasLineSpacing?: boolean
}

/**
 * Shared by the entry field and the stepper, so that typing and stepping keep to the same range.
 */
const sizes = { kind: 'points', minimum: 8, maximum: 80 } as const

/** Font, size, weight, colour and line spacing of one text. */
export function TextStyleEditor(props: Props) {
  const { style, onChange, onPreview, isMonospace, hasColor = true, hasItalic = true } = props
  const t = useMessages()
  // State takes its initial value on the first render only, so later changes leave this one alone.
  // A caller that turns to another text has to mount a new editor (a different key), or Reset
  // would give that text the style of the former one.
  const [opening] = useState(style)
  const fonts = useFontChoices() ?? []
  // Undefined while the fonts are still on their way, and for a family that is not among them.
  // Both toggles are then enabled.
  const font = fonts.find(({ name }) => name === style.fontFamily)
  // The usual font has both.
  const canBeBold = !font || font.faces.bold !== undefined
  // A style can say italic while its font has no such face. The toggle then shows off and cannot
  // be pressed, but the flag in the style is not cleared.
  const canBeItalic = !font || font.faces.italic !== undefined
  const fontName = font?.name ?? ''

  // Starts from the style of this render: of two calls before the next render, the second would
  // carry the old value of what the first one changed.
  const change = (changes: Partial<SongBlockStyle>) => onChange(copySongBlockStyleWith(style, changes))
  // The clamp matters for sizes between whole steps: 79.5 plus 1 is 80.5 and becomes 80, and 8.5
  // minus 1 becomes 8.
  const resize = (fontSize: number) => change({ fontSize: clamp(fontSize, sizes.minimum, sizes.maximum) })
  // The slider's value is clamped for display only: a line height of 1.8 stands at 1.5 and stays
  // 1.8 in the style until the slider is moved. Its wording rounds, because 0.55 * 100 is not
  // exactly 55 in floating point.
  return (
    <div className={css.editor}>
      <FontList
        fonts={isMonospace ? fonts.filter((font) => font.isMonospace) : fonts}
        value={style.fontFamily}
        onChange={(fontFamily) => change({ fontFamily })}
      />
      <div className={css.row}>
        <EntryField
          label={t('Size')}
          labelHidden
          value={style.fontSize}
          rules={unitValueEntry(sizes, false)}
          onCommit={(fontSize) => change({ fontSize })}
          unit="pt"
          digits={3}
          inputMode="decimal"
        />
        <Stepper
          decreaseLabel={t('Decrease font size by 1pt')}
          increaseLabel={t('Increase font size by 1pt')}
          onDecrease={style.fontSize > sizes.minimum ? () => resize(style.fontSize - 1) : undefined}
          onIncrease={style.fontSize < sizes.maximum ? () => resize(style.fontSize + 1) : undefined}
        />
        <LetterToggle
          letter="B"
          label={
            canBeBold
              ? t('Toggle bold weight for this section')
              : t(
                  '{fontName} has no bold weight of its own, so printing would fall back to the regular one. The screen matches that.',
                  { fontName },
                )
          }
          isOn={style.bold && canBeBold}
          onToggle={canBeBold ? () => change({ bold: !style.bold }) : undefined}
        />
        {hasItalic && (
          <LetterToggle
            letter="I"
            label={
              canBeItalic
                ? t('Toggle italic style for this section')
                : t(
                    '{fontName} has no italic cut of its own, so printing would fall back to the upright one. The screen matches that.',
                    { fontName },
                  )
            }
            isOn={style.italic && canBeItalic}
            onToggle={canBeItalic ? () => change({ italic: !style.italic }) : undefined}
          />
        )}
        {hasColor && (
          <ColorButton
            label={t('Pick the text colour for this section')}
            color={style.color}
            fallback="var(--color-text)"
            onChange={(color) => change({ color })}
          />
        )}
      </div>
      {props.hasLineSpacing && (
        <Tooltip text={t('Adjust the line spacing for this section (10% – 150% of the global default)')}>
          <div className={css.row}>
            <span aria-hidden>{t('Line spacing', 'display style')}</span>
            <Slider
              label={t('Line spacing', 'display style')}
              value={clamp(style.lineHeight, 0.1, 1.5)}
              minimum={0.1}
              maximum={1.5}
              step={0.05}
              wording={(value) => `${Math.round(value * 100)} %`}
              onDrag={(lineHeight) => onPreview?.(copySongBlockStyleWith(style, { lineHeight }))}
              onChange={(lineHeight) => change({ lineHeight })}
            />
          </div>
        </Tooltip>
      )}
      <span className={css.end}>
        <Tooltip text={t('Restore the font, size and style to the values from when the popup was opened')}>
          <Button look="quiet" onClick={() => onChange(opening)}>
            {t('Reset', 'general')}
          </Button>
        </Tooltip>
      </span>
    </div>
  )
}

type ToggleProps = {
  letter: 'B' | 'I'
  label: string
  isOn: boolean
  /** Absent where the font has no such face. */
  onToggle: (() => void) | undefined
}

/**
 * Uses aria-disabled and not disabled, so that the button can still take the focus and the tooltip
 * can tell why the face is missing. Without a handler, a click does nothing.
 */
const LetterToggle = ({ letter, label, isOn, onToggle }: ToggleProps) => (
  <Tooltip text={label}>
    <button
      type="button"
      className={css.letter}
      data-letter={letter}
      aria-label={label}
      aria-pressed={isOn}
      aria-disabled={!onToggle}
      onClick={onToggle}
    >
      {letter}
    </button>
  </Tooltip>
)
