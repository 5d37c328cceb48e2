/*
 * Draws the deviation as a row of lamps that are tallest in the middle and shrink to 36% at both
 * ends. All lights are present, and opacity alone shows the lit one, as strongly as the level
 * says.
 */
import { clamp } from '../../ui/model/clamp.ts'
import { deviationOf } from '../model/tunerReading.ts'
import css from './TunerLeds.module.css'
import type { DisplayProps } from './TunerNeedle.tsx'

const middle = 10
const bars = Array.from({ length: 2 * middle + 1 }, (_, index) => index - middle)

/** 21 lamps, ten cents apart, of which one is lit. */
export function TunerLeds({ cents, level }: DisplayProps) {
  // 34 cents give 3, the third lamp right of the middle; beyond 100 the last lamp stays lit.
  const lit = Math.round(clamp(cents, -100, 100) / 10)
  return (
    <div aria-hidden className={css.stripe}>
      {bars.map((bar) => (
        <span
          key={bar}
          className={css.lamp}
          data-middle={bar === 0 || undefined}
          style={{ height: `calc(var(--tallest) * ${1 - 0.64 * (bar / middle) ** 2})` }}
        >
          <span
            className={css.light}
            data-deviation={deviationOf(5 * lit)}
            style={{ opacity: bar === lit ? level : 0 }}
          />
        </span>
      ))}
    </div>
  )
}
