import type { MeasureText } from '../model/chooseFittedCandidate.ts'

let canvas: CanvasRenderingContext2D | null = null

/** Measures as the page draws: `font` is a CSS font, such as the computed style of an element gives. */
export function textMeasurer(font: string, letterSpacing = '0px'): MeasureText {
  canvas ??= document.createElement('canvas').getContext('2d')
  const context = canvas!
  return (text) => {
    context.font = font
    context.letterSpacing = letterSpacing
    return context.measureText(text).width
  }
}
