const dateTime = /^\d{4}-\d\d-\d\d[T ]\d\d:\d\d/
const dateAlone = /^\d{4}-\d\d-\d\d$/

/**
 * The milliseconds of an ISO 8601 text. Without an offset it means this device's time. `Date.parse` by itself takes
 * "5" for a day in May and a date alone for midnight in London.
 */
export function tryParseDateTime(text: string): number | undefined {
  if (!dateTime.test(text) && !dateAlone.test(text)) return undefined
  const milliseconds = Date.parse(dateAlone.test(text) ? `${text}T00:00` : text)
  return Number.isNaN(milliseconds) ? undefined : milliseconds
}
