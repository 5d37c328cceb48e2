import type { DrawingStep } from '../../chords/model/drawing.ts'
import type { Color } from '../../ui/model/color.ts'

/** Letters of one font and one direction, set on a baseline. */
export interface TextRun {
  readonly kind: 'run'
  readonly text: string
  readonly x: number
  readonly baseline: number
  readonly width: number
  /** The file of the font, as the font book names it. */
  readonly face: string
  readonly size: number
  readonly color: Color
  readonly readsFromRight: boolean
}

export interface PlacedImage {
  readonly kind: 'image'
  /** Names the image among those that belong to the document. */
  readonly image: string
  readonly left: number
  readonly top: number
  readonly width: number
  readonly height: number
}

/** A place that leads to another page, counted from 0. */
interface PageLink {
  readonly kind: 'link'
  readonly page: number
  readonly left: number
  readonly top: number
  readonly width: number
  readonly height: number
}

/** What a painter draws, in order. Lengths are points from the top left corner. */
export type Mark = Exclude<DrawingStep, { kind: 'text' }> | TextRun | PlacedImage | PageLink

/** Something with a size that can stand anywhere on a page. */
export interface Figure {
  readonly width: number
  readonly height: number
  readonly marks?: readonly Mark[]
  readonly parts?: readonly PlacedFigure[]
}

interface PlacedFigure {
  readonly x: number
  readonly y: number
  readonly figure: Figure
  readonly scale?: number
}

export interface PrintedPage {
  readonly width: number
  readonly height: number
  readonly marks: readonly Mark[]
}

export const isBlank = ({ marks, parts }: Figure): boolean => !marks?.length && !parts?.length

export const space = (height: number, width = 0): Figure => ({ width, height })

export type Alignment = 'start' | 'middle' | 'end'

/** Which part of the room that is left stands before a figure. */
export const shares: Readonly<Record<Alignment, number>> = { start: 0, middle: 0.5, end: 1 }

/** One below the other. */
export function stack(
  figures: readonly Figure[],
  { width = Math.max(0, ...figures.map((figure) => figure.width)), align = 'start' as Alignment } = {},
): Figure {
  let y = 0
  const parts = figures.map((figure) => {
    const part = { x: (width - figure.width) * shares[align], y, figure }
    y += figure.height
    return part
  })
  return { width, height: y, parts }
}

/** One beside the other. */
export function row(figures: readonly Figure[], gap = 0): Figure {
  let x = 0
  const parts = figures.map((figure) => {
    const part = { x, y: 0, figure }
    x += figure.width + gap
    return part
  })
  const height = Math.max(0, ...figures.map((figure) => figure.height))
  return { width: Math.max(0, x - gap), height, parts }
}

/** Rows of figures, each as full as the width allows. */
export function wrap(figures: readonly Figure[], width: number, gap: number): Figure[][] {
  const rows: Figure[][] = []
  let used = 0
  for (const figure of figures) {
    const isFull = used > 0 && used + gap + figure.width > width + 0.001
    if (isFull || rows.length === 0) rows.push([figure])
    else rows.at(-1)!.push(figure)
    used = isFull || used === 0 ? figure.width : used + gap + figure.width
  }
  return rows
}

export function padded(figure: Figure, { top = 0, bottom = 0, left = 0, right = 0 }): Figure {
  return {
    width: figure.width + left + right,
    height: figure.height + top + bottom,
    parts: [{ x: left, y: top, figure }],
  }
}

export function scaled(figure: Figure, scale: number): Figure {
  return {
    width: figure.width * scale,
    height: figure.height * scale,
    parts: [{ x: 0, y: 0, figure, scale }],
  }
}

/** A thin line across the width. */
export function rule(width: number): Figure {
  const height = 0.5
  return { width, height, marks: [{ kind: 'box', left: 0, top: 0, width, height, fill: 0xffbdbdbd }] }
}

/** All marks of a figure that stands at a place, as a painter needs them. */
export function marksOf(figure: Figure, x = 0, y = 0, scale = 1, into: Mark[] = []): Mark[] {
  for (const mark of figure.marks ?? []) into.push(placeMark(mark, x, y, scale))
  for (const part of figure.parts ?? []) {
    marksOf(part.figure, x + part.x * scale, y + part.y * scale, scale * (part.scale ?? 1), into)
  }
  return into
}

/** Nobody sees a thousandth of a point, but a book of pages would be twice as long with all digits. */
const rounded = (value: number): number => Math.round(value * 1000) / 1000

function placeMark(mark: Mark, x: number, y: number, scale: number): Mark {
  const point = ([px, py]: readonly [number, number]) =>
    [rounded(x + px * scale), rounded(y + py * scale)] as const
  switch (mark.kind) {
    case 'run':
      return {
        ...mark,
        x: rounded(x + mark.x * scale),
        baseline: rounded(y + mark.baseline * scale),
        width: rounded(mark.width * scale),
        size: rounded(mark.size * scale),
      }
    case 'line':
      return { ...mark, from: point(mark.from), to: point(mark.to), outline: thicker(mark.outline, scale) }
    case 'circle': {
      const outline = mark.outline && thicker(mark.outline, scale)
      return { ...mark, center: point(mark.center), radius: mark.radius * scale, outline }
    }
    default: {
      const { left, top, width, height } = mark
      const place = {
        left: x + left * scale,
        top: y + top * scale,
        width: width * scale,
        height: height * scale,
      }
      if (mark.kind !== 'box') return { ...mark, ...place }
      const radius = mark.radius && mark.radius * scale
      return { ...mark, ...place, radius, outline: mark.outline && thicker(mark.outline, scale) }
    }
  }
}

const thicker = <Outline extends { readonly width: number }>(outline: Outline, scale: number): Outline => ({
  ...outline,
  width: outline.width * scale,
})
