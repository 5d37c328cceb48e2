/*
 * Draws the deviation as a needle over a half-circle scale in SVG. Ticks, labels and needle take
 * their direction from angleOf, so they agree on where a given number of cents lies.
 */
import { clamp } from '../../ui/model/clamp.ts'
import { deviationOf } from '../model/tunerReading.ts'
import css from './TunerNeedle.module.css'

export type DisplayProps = { readonly cents: number; readonly level: number }

// In the units of the drawing, which is 320 wide and 200 high.
const [middle, ground, radius] = [160, 156, 118]
const farthest = 50
/**
 * From -50 to 50 in steps of 5; the 0 falls on the eleventh.
 */
const ticks = Array.from({ length: 21 }, (_, index) => 5 * index - farthest)

/**
 * In degrees clockwise from the left end: -50 gives 0, 0 gives 90 and 50 gives 180.
 */
const angleOf = (cents: number) => ((cents + farthest) / 100) * 180

function pointAt(cents: number, distance: number) {
  // The half turn makes 0 degrees point left. As y grows downwards in SVG, 0 cents lead to an
  // angle of 270 degrees, a point straight above the hub.
  const angle = Math.PI + (angleOf(cents) * Math.PI) / 180
  return { x: middle + distance * Math.cos(angle), y: ground + distance * Math.sin(angle) }
}

/** A half circle from 50 cents flat to 50 cents sharp. */
export function TunerNeedle({ cents, level }: DisplayProps) {
  const shown = clamp(cents, -farthest, farthest)
  // The needle is drawn lying to the left, which is 0 degrees of angleOf, and then turned about
  // the hub; pointing it elsewhere would shift it against the ticks.
  return (
    <svg aria-hidden className={css.gauge} viewBox="0 0 320 172">
      <path
        className={css.arc}
        d={`M ${middle - radius} ${ground} A ${radius} ${radius} 0 0 1 ${middle + radius} ${ground}`}
      />
      {ticks.map((tick) => {
        // True for -50, -25, 0, 25 and 50, which get longer ticks and a label.
        const isMain = tick % 25 === 0
        const inner = pointAt(tick, radius * (tick === 0 ? 0.78 : isMain ? 0.83 : 0.88))
        const outer = pointAt(tick, radius)
        const label = pointAt(tick, radius + 16)
        return (
          <g key={tick} data-tick={tick === 0 ? 'zero' : isMain ? 'main' : 'other'}>
            <line x1={inner.x} y1={inner.y} x2={outer.x} y2={outer.y} />
            {isMain && (
              <text x={label.x} y={label.y}>
                {tick > 0 ? `+${tick}` : tick}
              </text>
            )}
          </g>
        )
      })}
      <line
        className={css.needle}
        data-deviation={deviationOf(cents)}
        x1={middle}
        y1={ground}
        x2={middle - 0.9 * radius}
        y2={ground}
        style={{ opacity: level, rotate: `${angleOf(shown)}deg`, transformOrigin: `${middle}px ${ground}px` }}
      />
      <circle className={css.hub} cx={middle} cy={ground} r="8" style={{ opacity: 0.4 + 0.6 * level }} />
    </svg>
  )
}
