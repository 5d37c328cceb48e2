export interface ConnectCode {
  readonly code: string
  /** In milliseconds since 1970. */
  readonly expiresAt: number
}

/** Codes have six characters; shorter ones are not complete yet. */
export const shortestCode = 6
const longestCode = 8

/** What a field keeps of the typed text: people put dashes and blanks between the characters. */
export const tidyCode = (typed: string): string =>
  typed
    .replace(/[^0-9A-Za-z]/g, '')
    .slice(0, longestCode)
    .toUpperCase()

/** "2026-03-05 09:07", in the time of this place. */
export function formatCodeExpiry(time: number): string {
  const date = new Date(time)
  const two = (number: number) => String(number).padStart(2, '0')
  const day = [date.getFullYear(), two(date.getMonth() + 1), two(date.getDate())].join('-')
  return `${day} ${two(date.getHours())}:${two(date.getMinutes())}`
}
