import { clamp } from './clamp.ts'
import type { EntryRules } from './entry.ts'

export function readWholeNumber(text: string): number | undefined {
  const digits = text.trim()
  return /^[+-]?\d+$/.test(digits) ? Number(digits) + 0 : undefined
}

type Range = {
  readonly minimum: number
  readonly maximum: number
  /** What an emptied field stands for. Without it the field returns to the number that it had. */
  readonly whenEmpty?: number
}

export function wholeNumberEntry({ minimum, maximum, whenEmpty }: Range): EntryRules<number> {
  return {
    write: String,
    rejects: minimum < 0 ? /[^-\d]/g : /\D/g,
    read: (text) => {
      const value = text.trim() === '' ? whenEmpty : readWholeNumber(text)
      return value === undefined ? undefined : clamp(value, minimum, maximum)
    },
  }
}

/** How often or how many: 0 to 999. */
export const countEntry = wholeNumberEntry({ minimum: 0, maximum: 999, whenEmpty: 0 })
