import { computed } from '@preact/signals-core'
import { useValue } from '../../bridge/page/useValue.ts'
import { IndentStepper } from '../../ui/page/IndentStepper.tsx'
import { TextSizeStepper } from '../../ui/page/TextSizeStepper.tsx'
import { isTransportRunning } from '../model/transport.ts'
import css from './FloatingControlsFade.module.css'
import { playbackTransport } from './playbackTransport.ts'
import { effectiveSongDisplayStyle, setSongDisplayScale, setTheaterLeftMargin } from './songStyle.ts'
import { theaterMode } from './theaterMode.ts'

const isRunning = computed(() => isTransportRunning(playbackTransport.value.phase))

/** Size and margin of the open song, for hands without a keyboard. They leave a song that plays alone. */
export function FloatingControlsFade() {
  const { scale, theaterLeftMargin } = useValue(effectiveSongDisplayStyle)
  const isTheater = useValue(theaterMode)
  if (useValue(isRunning)) return null

  return (
    <div className={css.controls} data-theater={isTheater || undefined}>
      <TextSizeStepper value={scale} onChange={setSongDisplayScale} />
      {isTheater && <IndentStepper value={theaterLeftMargin} onChange={setTheaterLeftMargin} />}
    </div>
  )
}
