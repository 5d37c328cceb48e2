/*
 * Turns what is typed into a duration field into milliseconds, and milliseconds back into minutes
 * and seconds. The text is parsed first and clamped after, so a duration out of range is corrected
 * while an unreadable text stays undefined.
 */
import { clamp } from './clamp.ts'
import type { EntryRules } from './entry.ts'
import { readWholeNumber } from './wholeNumber.ts'

const longest = 3 * 60 * 60

/** Reads "3:05", "3" (minutes, up to 59) and "90" (seconds, from 60) as milliseconds. */
function parseMinutesSeconds(text: string): number | undefined {
  const parts = text.split(':').map(readWholeNumber)
  const [first, second] = parts
  if (first === undefined || parts.length > 2) return undefined
  if (parts.length === 1) return first > 0 ? (first < 60 ? first * 60 : first) * 1000 : undefined
  if (second === undefined || first < 0 || second < 0) return undefined
  // Surplus seconds are cut rather than carried: "4:75" gives 240 + 59 = 299 seconds.
  return (first * 60 + Math.min(second, 59)) * 1000
}

export function formatMinutesSeconds(milliseconds: number): string {
  // Cut, not rounded: 59,999 ms show as "0:59".
  const seconds = Math.trunc(milliseconds / 1000)
  return `${Math.trunc(seconds / 60)}:${String(seconds % 60).padStart(2, '0')}`
}

/** Whole seconds from one second to three hours. */
function clampDurationSeconds(milliseconds: number): number {
  return clamp(Math.trunc(milliseconds / 1000), 1, longest) * 1000
}

export const durationEntry: EntryRules<number> = {
  write: formatMinutesSeconds,
  read: (text) => {
    const duration = parseMinutesSeconds(text)
    return duration === undefined ? undefined : clampDurationSeconds(duration)
  },
}
