/*
 * Shows four sliders for the measures of a whole song: overall size, line spacing, the gap between
 * chords and lyrics, and chord size. It keeps no state and stores nothing itself: each slider gets
 * its present value from `style` and a `change` function that turns a number into the style fields
 * to change.
 */
import { useMessages } from '../../l10n/page/useMessages.ts'
import { copySongBlockStyleWith } from '../../song/model/songBlockStyle.ts'
import type { SongDisplayStyle } from '../../song/model/songDisplayStyle.ts'
import { StyleSlider } from './StyleSlider.tsx'

/** The sizes and distances of the whole song. */
export function AppearanceSettings({ style }: { style: SongDisplayStyle }) {
  const t = useMessages()
  // The first three are plain factors on the style, but the chord size sits inside a block style.
  // Its slider therefore hands back a copy of `chordSymbolStyle` with a new `fontSize`, which
  // leaves the chords' font and colour as they are.
  const { scale, lineSpacing, chordSpacing, chordSymbolStyle } = style
  return (
    <>
      <StyleSlider
        label={t('Size')}
        help={t('Resizes the whole song sheet at once.')}
        kind="percent"
        minimum={0.5}
        maximum={4}
        value={scale}
        change={(scale) => ({ scale })}
      />
      <StyleSlider
        label={t('Line spacing', 'song view')}
        help={t('Vertical gap between every line.')}
        kind="percent"
        minimum={0.5}
        maximum={3}
        value={lineSpacing}
        change={(lineSpacing) => ({ lineSpacing })}
      />
      <StyleSlider
        label={t('Chord-to-lyric spacing')}
        help={t('Gap between chords and the lyrics beneath them.')}
        kind="percent"
        minimum={0}
        maximum={3.9}
        value={chordSpacing}
        change={(chordSpacing) => ({ chordSpacing })}
      />
      <StyleSlider
        label={t('Chord size')}
        help={t('Text size of the chord names above the lyrics.')}
        kind="points"
        minimum={8}
        maximum={40}
        value={chordSymbolStyle.fontSize}
        change={(fontSize) => ({ chordSymbolStyle: copySongBlockStyleWith(chordSymbolStyle, { fontSize }) })}
      />
    </>
  )
}
