/*
 * Offers one slider for each inset field of the style, from 0 to 144 pixels.
 */
import { useMessages } from '../../l10n/page/useMessages.ts'
import type { SongDisplayStyle } from '../../song/model/songDisplayStyle.ts'
import { StyleSlider } from './StyleSlider.tsx'

/** How far some kinds of sections stand in. */
export function IndentSettings({ style }: { style: SongDisplayStyle }) {
  const t = useMessages()
  // The first entry of each pair is a key of the style, both read and written: moving the chorus
  // slider to 40 yields { chorusInset: 40 }.
  const insets = [
    ['preChorusInset', t('Pre-Chorus')],
    ['chorusInset', t('Chorus')],
    ['bridgeInset', t('Bridge')],
    ['customBlockInset', t('Custom blocks')],
  ] as const
  return insets.map(([field, label]) => (
    <StyleSlider
      key={field}
      label={label}
      help={t("Indents this section's lines from the left.")}
      kind="pixels"
      minimum={0}
      maximum={144}
      value={style[field]}
      change={(inset) => ({ [field]: inset })}
    />
  ))
}
