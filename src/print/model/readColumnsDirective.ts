import { clamp } from '../../ui/model/clamp.ts'

/** How many columns a song's own text asks for. */
export function readColumnsDirective(text: string): number | undefined {
  const digits = /\{\s*col(?:umns?)?\s*:\s*(\d+)\s*\}/i.exec(text)?.[1]
  return digits === undefined ? undefined : clamp(Number(digits), 1, 4)
}
