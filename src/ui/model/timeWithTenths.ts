/*
 * Turns milliseconds into text such as "1:23.4" and typed text back into milliseconds, bundled as
 * the rules of an entry field. Reading splits at the colon, falls back to plain seconds when there
 * is not exactly one, and then clamps the result. `null` stands for no time, `undefined` for text
 * that cannot be read.
 */
import { clamp } from './clamp.ts'
import type { EntryRules } from './entry.ts'
import { readNumber } from './readNumber.ts'
import { readWholeNumber } from './wholeNumber.ts'

/** Reads "1:23.4" and plain seconds such as "83.4" as milliseconds. */
function parseTimeWithTenths(text: string): number | undefined {
  const parts = text.split(':')
  if (parts.length !== 2) return parseSecondsNumber(text)
  const [whole = '', fraction = ''] = (parts[1] ?? '').trim().split('.')
  const minutes = readWholeNumber(parts[0] ?? '')
  const seconds = readWholeNumber(whole)
  if (minutes === undefined || seconds === undefined) return undefined
  // Only the first digit after the point counts, so "1:23.47" gives 83400; with no digit there the
  // tenths are 0.
  const tenths = readWholeNumber(fraction.trim().charAt(0)) ?? 0
  return (minutes * 60 + seconds) * 1000 + tenths * 100
}

function parseSecondsNumber(text: string): number | undefined {
  const seconds = readNumber(text)
  return seconds === undefined ? undefined : Math.round(seconds * 1000)
}

/** No time is an empty text. */
function formatTimeWithTenths(milliseconds: number | null): string {
  if (milliseconds === null) return ''
  // Cut, not rounded: 83460 is 834 tenths and shows as "1:23.4".
  const tenths = Math.trunc(milliseconds / 100)
  const seconds = Math.trunc(tenths / 10)
  return `${Math.trunc(seconds / 60)}:${String(seconds % 60).padStart(2, '0')}.${tenths % 10}`
}

export function timeWithTenthsEntry(longest: number | null): EntryRules<number | null> {
  return {
    write: formatTimeWithTenths,
    read: (text) => {
      if (text.trim() === '') return null
      const time = parseTimeWithTenths(text)
      return time === undefined ? undefined : clamp(time, 0, longest ?? Number.POSITIVE_INFINITY)
    },
  }
}
