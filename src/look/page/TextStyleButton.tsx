/*
 * Draws a small "Aa" in the given style as a button that opens a popover with the editor passed as
 * children. If the style names a font that is not among the known choices, the button carries a
 * warning sign and its tooltip says so.
 */
import TriangleAlert from 'lucide-react/icons/triangle-alert'
import type { ComponentProps, ReactNode } from 'react'
import { textStyleForBlockStyle } from '../../chart/page/textStyleForBlockStyle.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import type { SongBlockStyle } from '../../song/model/songBlockStyle.ts'
import { Popover } from '../../ui/page/Popover.tsx'
import { Tooltip } from '../../ui/page/Tooltip.tsx'
import css from './TextStyleButton.module.css'
import { useFontChoices } from './useFontChoices.ts'

type Props = {
  title: string
  style: SongBlockStyle
  /** The editor of the style. */
  children: ReactNode
}

/** Shows how a text looks, and opens what changes that. */
export function TextStyleButton({ title, style, children }: Props) {
  const t = useMessages()
  const { fontFamily } = style
  const fonts = useFontChoices()
  // A style without a font family is never missing one, and while the font list is still undefined
  // no warning appears.
  const isMissing =
    Boolean(fontFamily) && fonts !== undefined && !fonts.some(({ name }) => name === fontFamily)
  const help = isMissing
    ? t('Font "{fontName}" is not installed — click to pick another font or browse for it', {
        fontName: fontFamily!,
      })
    : t('Font settings')
  return (
    <Popover
      title={title}
      staysBelow
      trigger={
        <Sample
          help={help}
          aria-label={`${title}: ${t('Font settings')}`}
          data-missing={isMissing || undefined}
        >
          {isMissing && <TriangleAlert aria-hidden />}
          <span style={textStyleForBlockStyle(style)}>Aa</span>
        </Sample>
      }
    >
      {children}
    </Popover>
  )
}

/**
 * Passes on whatever props it is given, including those the popover may add to its trigger. The
 * class name comes after them, so it cannot be overridden from outside.
 */
const Sample = ({ help, ...button }: ComponentProps<'button'> & { readonly help: string }) => (
  <Tooltip text={help}>
    <button type="button" {...button} className={css.sample} />
  </Tooltip>
)
