import { clamp } from './clamp.ts'
import type { EntryRules } from './entry.ts'
import { readNumber } from './readNumber.ts'

/** How a number is shown, typed and stepped. `percent` keeps fractions: 1.25 is shown as 125. */
export type SliderValueKind = 'percent' | 'points' | 'pixels' | 'raw'

export type SliderRange = {
  readonly kind: SliderValueKind
  readonly minimum: number
  readonly maximum: number
}

const units = { percent: '%', points: 'pt', pixels: 'px', raw: '' } as const

export function unitOf(kind: SliderValueKind): string {
  return units[kind]
}

export function formatUnitValue(value: number, kind: SliderValueKind): string {
  if (kind === 'percent') return String(Math.round(value * 100))
  // Ten digits hide what adding up steps leaves behind (0.30000000000000004).
  return kind === 'raw' ? String(Number(value.toFixed(10))) : String(Math.round(value))
}

export function valueWithUnit(value: number, kind: SliderValueKind): string {
  return `${formatUnitValue(value, kind)} ${unitOf(kind)}`.trimEnd()
}

export function parseTypedValue(text: string, kind: SliderValueKind): number | undefined {
  const number = readNumber(text.replaceAll('%', '').replaceAll(',', '.'))
  return number !== undefined && kind === 'percent' ? number / 100 : number
}

/** The distance of round values, `null` where none are offered. */
export function snapStep({ kind, minimum, maximum }: SliderRange): number | null {
  if (kind === 'pixels') return null
  return kind === 'percent' ? 0.05 : (maximum - minimum) / 20
}

export function snapToStep(value: number, range: SliderRange): number {
  const inside = clamp(value, range.minimum, range.maximum)
  const step = snapStep(range)
  if (!step || step < 0) return inside
  const steps = Math.round((inside - range.minimum) / step)
  return clamp(range.minimum + steps * step, range.minimum, range.maximum)
}

/** What one press of plus or minus adds, and the grid of the slider itself. */
export function buttonStep({ kind, minimum, maximum }: SliderRange): number {
  if (kind === 'percent') return 0.01
  return kind === 'raw' ? (maximum - minimum) / 100 : 1
}

export function unitValueEntry(range: SliderRange, snaps: boolean): EntryRules<number> {
  return {
    write: (value) => formatUnitValue(value, range.kind),
    rejects: /[^-.,\d]/g,
    read: (text) => {
      const value = parseTypedValue(text, range.kind)
      if (value === undefined) return undefined
      return snaps ? snapToStep(value, range) : clamp(value, range.minimum, range.maximum)
    },
  }
}
