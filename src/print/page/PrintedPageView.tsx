/*
 * Draws one laid-out page as an SVG. The viewBox uses the page's own units, so marks keep their
 * coordinates and the browser scales them to whatever size the element gets. Marks are drawn in
 * array order, which in SVG puts later ones on top of earlier ones.
 */
import { memo } from 'react'
import { drawStep } from '../../chart/page/Drawing.tsx'
import { cssColor } from '../../ui/model/color.ts'
import type { Mark, PrintedPage } from '../model/figure.ts'
import { printFontFamily } from './createPrintFonts.ts'
import css from './PrintedPageView.module.css'

/** Draws what is printed, mark by mark, at any size. */
export const PrintedPageView = memo(function PrintedPageView({ page }: { page: PrintedPage }) {
  const { width, height, marks } = page
  return (
    <svg aria-hidden className={css.page} viewBox={`0 0 ${width} ${height}`}>
      {marks.map(drawMark)}
    </svg>
  )
})

function drawMark(mark: Mark, key: number) {
  switch (mark.kind) {
    case 'run': {
      const { text, x, baseline: y, width, size, face, color, readsFromRight } = mark
      // Text that runs from right to left starts at its right edge in SVG, so x moves there: a run
      // at 100 with width 50 starts at 150.
      const direction = readsFromRight ? { x: x + width, direction: 'rtl' } : { x }
      return (
        <text
          key={key}
          {...direction}
          y={y}
          fontSize={size}
          fontFamily={printFontFamily(face)}
          fill={cssColor(color)}
          data-width={width}
        >
          {text}
        </text>
      )
    }
    case 'image':
      return (
        <image
          key={key}
          href={mark.image}
          x={mark.left}
          y={mark.top}
          width={mark.width}
          height={mark.height}
        />
      )
    // A link has nothing visible of its own, so it adds nothing to the drawing.
    case 'link':
      return null
    default:
      return drawStep(mark, key)
  }
}
