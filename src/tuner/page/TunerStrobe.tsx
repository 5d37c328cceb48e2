import { useEffect, useRef } from 'react'
import { clamp } from '../../ui/model/clamp.ts'
import { deviationOf } from '../model/tunerReading.ts'
import type { DisplayProps } from './TunerNeedle.tsx'
import css from './TunerStrobe.module.css'

/** In pixels, as in the style sheet. */
const barDistance = 28

/** In pixels a second, for each cent. */
const speed = 112 / 30

/** Bars that run to the side where the note is, and stand still when it is in tune. */
export function TunerStrobe({ cents, level }: DisplayProps) {
  const bars = useRef<HTMLDivElement>(null)
  const latest = useRef(0)
  latest.current = clamp(cents, -50, 50)
  useEffect(() => {
    let [place, before, frame] = [0, performance.now(), 0]
    const run = (now: number) => {
      // Only the way that was made since counts: another speed must not move the bars at once.
      place = (place + (latest.current * speed * (now - before)) / 1000) % barDistance
      before = now
      bars.current!.style.translate = `${place}px`
      frame = requestAnimationFrame(run)
    }
    frame = requestAnimationFrame(run)
    return () => cancelAnimationFrame(frame)
  }, [])
  const deviation = deviationOf(cents)
  return (
    <div aria-hidden className={css.place}>
      <div className={css.panel} data-in-tune={(deviation === 'inTune' && level > 0.5) || undefined}>
        <div ref={bars} className={css.bars} data-deviation={deviation} style={{ opacity: 0.75 * level }} />
        <div className={css.pointer} />
      </div>
    </div>
  )
}
