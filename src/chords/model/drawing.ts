import type { Color } from '../../ui/model/color.ts'

type Outline = { readonly color: Color; readonly width: number }

/**
 * One step of a drawing, to be painted in order: on the screen, in a thumbnail or on paper.
 * Lengths are in the unit of the drawing's own size, from its top left corner.
 */
export type DrawingStep =
  | {
      readonly kind: 'line'
      readonly from: readonly [x: number, y: number]
      readonly to: readonly [x: number, y: number]
      readonly outline: Outline
      readonly roundEnds?: boolean
    }
  | {
      readonly kind: 'circle'
      readonly center: readonly [x: number, y: number]
      readonly radius: number
      readonly fill?: Color
      readonly outline?: Outline
    }
  | {
      readonly kind: 'box'
      readonly left: number
      readonly top: number
      readonly width: number
      readonly height: number
      readonly radius?: number
      readonly fill?: Color
      readonly outline?: Outline
    }
  | {
      readonly kind: 'text'
      readonly text: string
      /** The middle of the text's width. */
      readonly x: number
      readonly baseline: number
      readonly fontSize: number
      readonly fontWeight: 400 | 600 | 700
      readonly color: Color
    }
