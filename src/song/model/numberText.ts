/** Null for anything else than digits with an optional sign, and for more of them than a number holds exactly. */
export function parseWholeNumber(text: string): number | null {
  const number = /^[+-]?\d+$/.test(text) ? Number(text) : Number.NaN
  return Number.isSafeInteger(number) ? number : null
}

export function parseRealNumber(text: string): number | null {
  const number = text.trim() === '' ? Number.NaN : Number(text)
  return Number.isFinite(number) ? number : null
}

/** Seconds from "210", "3:30" or "1:02:03". */
export function parseDurationText(text: string): number | null {
  let seconds = 0
  for (const part of text.split(':')) {
    const number = parseWholeNumber(part.trim())
    if (number === null) return null
    seconds = seconds * 60 + number
  }
  return Number.isSafeInteger(seconds) ? seconds : null
}
