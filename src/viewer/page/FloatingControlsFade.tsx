import { useValue } from '../../bridge/page/useValue.ts'
import { IndentStepper } from '../../ui/page/IndentStepper.tsx'
import { TextSizeStepper } from '../../ui/page/TextSizeStepper.tsx'
import css from './FloatingControlsFade.module.css'
import { useAwake } from './useAwake.ts'
import { useSongScreen } from './useSongScreen.ts'

/** Size and margin of the open song, for hands without a keyboard. They leave a song that plays alone. */
export function FloatingControlsFade() {
  const screen = useSongScreen()
  const { scale, theaterLeftMargin } = useValue(screen.effectiveSongDisplayStyle)
  const isTheater = useValue(screen.theaterMode)
  const isAwake = useAwake()
  if (useValue(screen.transportIsRunning)) return null

  return (
    <div className={css.controls} data-awake={isAwake || undefined}>
      <TextSizeStepper
        value={scale}
        onChange={screen.setSongDisplayScale}
        onDrag={(scale) => screen.previewSongStyle({ scale })}
      />
      {isTheater && (
        <IndentStepper
          value={theaterLeftMargin}
          onChange={screen.setTheaterLeftMargin}
          onDrag={(theaterLeftMargin) => screen.previewSongStyle({ theaterLeftMargin })}
        />
      )}
    </div>
  )
}
