/*
 * Turns a list of drawing steps into SVG elements, one for each step and in the same order, so
 * that later steps paint over earlier ones. Coordinates are pixels, because the view box has the
 * same size as the element. The picture is rendered again only when its size or the array of steps
 * changes, so callers should keep that array while nothing in it differs.
 */
import { memo } from 'react'
import type { DrawingStep } from '../../chords/model/drawing.ts'
import { cssColor } from '../../ui/model/color.ts'
import type { DiagramSize } from '../model/drawChordShape.ts'
import css from './Drawing.module.css'

type Props = DiagramSize & { readonly steps: readonly DrawingStep[] }

/** A picture whose meaning stands beside it, as the name of a chord does. */
export const Drawing = memo(function Drawing({ steps, width, height }: Props) {
  return (
    <svg aria-hidden className={css.drawing} width={width} height={height} viewBox={`0 0 ${width} ${height}`}>
      {steps.map(drawStep)}
    </svg>
  )
})

/** For other drawings that hold the same shapes. */
export function drawStep(step: DrawingStep, key: number) {
  switch (step.kind) {
    case 'line': {
      const [[x1, y1], [x2, y2]] = [step.from, step.to]
      const cap = step.roundEnds ? 'round' : undefined
      return <line key={key} x1={x1} y1={y1} x2={x2} y2={y2} {...outline(step)} strokeLinecap={cap} />
    }
    case 'circle': {
      const [cx, cy] = step.center
      return <circle key={key} cx={cx} cy={cy} r={step.radius} {...fill(step)} {...outline(step)} />
    }
    case 'box': {
      const { left: x, top: y, width, height, radius: rx } = step
      return (
        <rect
          key={key}
          x={x}
          y={y}
          width={width}
          height={height}
          rx={rx}
          {...fill(step)}
          {...outline(step)}
        />
      )
    }
    case 'text': {
      const { x, baseline: y, fontSize, fontWeight } = step
      return (
        <text key={key} x={x} y={y} fontSize={fontSize} fontWeight={fontWeight} fill={cssColor(step.color)}>
          {step.text}
        </text>
      )
    }
  }
}

/**
 * SVG fills shapes with black unless told otherwise, hence the explicit 'none'. The test is for
 * undefined because 0 is a number like any other colour here.
 */
const fill = ({ fill }: { fill?: number }) => ({ fill: fill === undefined ? 'none' : cssColor(fill) })

/**
 * Without an outline this is undefined, which spreads to no attributes, and SVG then draws no
 * stroke.
 */
const outline = ({ outline }: { outline?: { color: number; width: number } }) =>
  outline && { stroke: cssColor(outline.color), strokeWidth: outline.width }
