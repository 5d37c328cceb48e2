/*
 * Draws a stepper for the text size and, in theater mode, one for the left margin. While a finger
 * drags, values go to previewSongStyle; a change itself goes to the setters of the song style.
 */
import { useRef } from 'react'
import { useValue } from '../../bridge/page/useValue.ts'
import { IndentStepper } from '../../ui/page/IndentStepper.tsx'
import { TextSizeStepper } from '../../ui/page/TextSizeStepper.tsx'
import css from './FloatingControlsFade.module.css'
import { useAwake } from './useAwake.ts'
import { useSongStyle } from './useSongStyle.ts'
import { useTheater } from './useTheater.ts'
import { useTransport } from './useTransport.ts'

/** Size and margin of the open song, for hands without a keyboard. They leave a song that plays alone. */
export function FloatingControlsFade() {
  const style = useSongStyle()
  const { scale, theaterLeftMargin } = useValue(style.effectiveSongDisplayStyle)
  // When the shown scale equals it, the stepper gets no callback for using the size in all songs,
  // because that would change nothing.
  const usualTextSize = useValue(style.usualTextSize)
  const isTheater = useValue(useTheater().theaterMode)
  const controls = useRef<HTMLDivElement>(null)
  // Ends up as an attribute that is present or absent, never "false", so styles can simply test
  // for it.
  const isAwake = useAwake(controls)
  // Hooks belong above this return, or their order would change when playback starts.
  if (useValue(useTransport().transportIsRunning)) return null

  return (
    <div ref={controls} className={css.controls} data-awake={isAwake || undefined}>
      <TextSizeStepper
        value={scale}
        onChange={style.setSongDisplayScale}
        onDrag={(scale) => style.previewSongStyle({ scale })}
        onUseForAll={scale === usualTextSize ? undefined : style.useTextSizeForAllSongs}
      />
      {isTheater && (
        <IndentStepper
          value={theaterLeftMargin}
          onChange={style.setTheaterLeftMargin}
          onDrag={(theaterLeftMargin) => style.previewSongStyle({ theaterLeftMargin })}
        />
      )}
    </div>
  )
}
