/*
 * Draws a slider for the text size and, in theater mode, a second one for the left margin. Both
 * read their value from openSongStyle and write through the setters of songStyle, so they hold no
 * copy that could drift from the song.
 */
import { computed } from '@preact/signals-core'
import AArrowDown from 'lucide-react/icons/a-arrow-down'
import AArrowUp from 'lucide-react/icons/a-arrow-up'
import ALargeSmall from 'lucide-react/icons/a-large-small'
import ListIndentDecrease from 'lucide-react/icons/list-indent-decrease'
import ListIndentIncrease from 'lucide-react/icons/list-indent-increase'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import css from './FloatingControls.module.css'
import { FloatingSlider } from './FloatingSlider.tsx'
import { openSongStyle, setSongDisplayScale, setTheaterLeftMargin } from './songStyle.ts'
import { theaterMode } from './theaterMode.ts'
import { transport } from './transport.ts'

/**
 * The lead-in counts as running, so the controls are gone before the song itself starts. Being
 * computed, it tells its readers only when the answer flips: the step from leadIn to playing stays
 * true and causes no new drawing.
 */
const isRunning = computed(() => ['playing', 'leadIn'].includes(transport.value.phase))

/** Size and margin of the open song, for hands without a keyboard. They leave a song that plays alone. */
export function FloatingControls() {
  const t = useMessages()
  const { scale, theaterLeftMargin } = useValue(openSongStyle)
  const isTheater = useValue(theaterMode)
  // No hook may be added below this return, as React needs the same hooks in each rendering.
  if (useValue(isRunning)) return null

  // Rounding hides floating-point remains: a scale of 1.1 gives 110.00000000000001 and is read out
  // as 110%.
  const percent = Math.round(scale * 100)
  const margin = Math.round(theaterLeftMargin)
  return (
    <div className={css.controls} data-theater={isTheater || undefined}>
      <FloatingSlider
        icons={{ open: ALargeSmall, less: AArrowDown, more: AArrowUp }}
        label={t('Text size: {percent}% — tap for the slider', { percent })}
        range={{ value: scale, minimum: 0.5, maximum: 4, step: 0.1 }}
        wording={(scale) => `${Math.round(scale * 100)}%`}
        onChange={setSongDisplayScale}
      />
      {isTheater && (
        <FloatingSlider
          icons={{ open: ListIndentIncrease, less: ListIndentDecrease, more: ListIndentIncrease }}
          label={t('Left margin: {margin} px — tap for the slider', { margin })}
          range={{ value: theaterLeftMargin, minimum: 0, maximum: 600, step: 10 }}
          wording={(margin) => `${Math.round(margin)}px`}
          onChange={setTheaterLeftMargin}
        />
      )}
    </div>
  )
}
