import { letterWidth } from './letterWidth.ts'
import type { PlacedLine } from './placedLine.ts'

export interface OfficeStyle {
  readonly font?: string | undefined
  /** In points. */
  readonly size?: number | undefined
  /** What it does not say itself stands there. */
  readonly parent?: string | undefined
}

/** The style of everything that has none. */
export const plainStyle = ''

/** What no style says at all. */
export const documentDefaults = ' '

/** Of styles in each other. No program writes more, and without an end a small file would take minutes. */
export const deepestNesting = 30

export type OfficeLines = ReturnType<typeof createOfficeLines>

export interface OfficeLine extends PlacedLine {
  /** Of its first letter, in points; 0 for an empty line. */
  readonly size: number
}

/** Gathers the lines of a text document. Every letter gets the place where its font puts it. */
export function createOfficeLines() {
  const styles = new Map<string, OfficeStyle>()
  const lines: OfficeLine[] = []
  let text = ''
  let places: number[] = []
  let end = 0
  let lineSize = 0

  /** What the first of the styles says that says anything about it. */
  const find = <Fact extends 'font' | 'size'>(fact: Fact, ids: readonly string[]): OfficeStyle[Fact] => {
    for (const id of [...ids, plainStyle, documentDefaults]) {
      let next: string | undefined = id
      for (let depth = 0; next !== undefined && depth < deepestNesting; depth++) {
        const style = styles.get(next)
        if (style?.[fact] !== undefined) return style[fact]
        next = style?.parent
      }
    }
    return undefined
  }

  return {
    lines,
    hasText: () => text !== '',
    addStyle: (id: string, style: OfficeStyle): void => void styles.set(id, { ...styles.get(id), ...style }),

    /** The styles are named from the closest one outwards; `own` is what the letters say themselves. */
    write: (written: string, ids: readonly string[], own: OfficeStyle = {}): void => {
      const font = own.font ?? find('font', ids) ?? ''
      const size = own.size ?? find('size', ids) ?? 12
      for (const character of written) {
        for (let unit = 0; unit < character.length; unit++) places.push(end)
        end += letterWidth(character, font) * size
      }
      if (!text.trim()) lineSize = size
      text += written
    },

    /** The next letters stand at the next stop, as in the columns of a table. */
    tab: (distance: number): void => {
      const stop = (Math.floor(end / distance + 0.01) + 1) * distance
      const spaces = Math.max(1, Math.round((stop - end) / 6))
      for (let space = 0; space < spaces; space++) places.push(end + ((stop - end) * space) / spaces)
      text += ' '.repeat(spaces)
      end = stop
    },

    endLine: (): void => {
      lines.push({ text: text.trimEnd(), places: [...places, end], size: text.trim() ? lineSize : 0 })
      text = ''
      places = []
      end = 0
    },
  }
}
