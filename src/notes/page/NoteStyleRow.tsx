/*
 * Offers bold, italic, size, color and font for a piece of note text. The row holds no state: each
 * control builds a whole new style from the one it was given and hands it to onChange, so the
 * parent must pass the result back for it to show.
 */
import Bold from 'lucide-react/icons/bold'
import Italic from 'lucide-react/icons/italic'
import Type from 'lucide-react/icons/type'
import { useFontShelf } from '../../fonts/page/useFontShelf.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { clamp } from '../../ui/model/clamp.ts'
import { ColorSwatchButton } from '../../ui/page/ColorSwatchButton.tsx'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { Stepper } from '../../ui/page/Stepper.tsx'
import css from './NoteStyleRow.module.css'

export interface NoteTextStyle {
  /**
   * May be null, but the font button never sets it back to null, as it ignores an empty pick.
   */
  readonly fontFamily: string | null
  /**
   * Kept between 8 and 72 by the stepper, which moves it by 2.
   */
  readonly fontSize: number
  readonly fontColor: number
  readonly isBold: boolean
  readonly isItalic: boolean
}

type Props = { style: NoteTextStyle; onChange(style: NoteTextStyle): void }

/** How the title or the text of a note looks. */
export function NoteStyleRow({ style, onChange }: Props) {
  const t = useMessages()
  const { pickFont } = useFontShelf()
  const { fontSize, fontColor, isBold, isItalic } = style
  // The clamp matters for odd sizes: 71 + 2 gives 73 and becomes 72, 9 - 2 gives 7 and becomes 8.
  // At either limit the stepper gets no handler for that direction.
  const resize = (step: number) => onChange({ ...style, fontSize: clamp(fontSize + step, 8, 72) })
  return (
    <div className={css.row}>
      <IconButton
        icon={Bold}
        label={t('Bold')}
        selected={isBold}
        onClick={() => onChange({ ...style, isBold: !isBold })}
      />
      <IconButton
        icon={Italic}
        label={t('Italic')}
        selected={isItalic}
        onClick={() => onChange({ ...style, isItalic: !isItalic })}
      />
      <Stepper
        decreaseLabel={t('Smaller text')}
        increaseLabel={t('Larger text')}
        onDecrease={fontSize > 8 ? () => resize(-2) : undefined}
        onIncrease={fontSize < 72 ? () => resize(2) : undefined}
      />
      <ColorSwatchButton
        label={t('Text color', 'notes')}
        color={fontColor}
        onChange={(fontColor) => onChange({ ...style, fontColor })}
      />
      <IconButton
        icon={Type}
        label={t('Font', 'notes')}
        onClick={async () => {
          // A pick without a result leaves the style as it was.
          const fontFamily = await pickFont()
          if (fontFamily) onChange({ ...style, fontFamily })
        }}
      />
    </div>
  )
}
