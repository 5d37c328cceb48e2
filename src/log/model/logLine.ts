import { errorText, stackText } from './errorText.ts'

export type LogData = Readonly<Record<string, unknown>>

interface LogLine {
  readonly area: string
  readonly message: string
  readonly error?: unknown
  readonly data?: LogData
  readonly stack?: string
}

export function formatLogLine(time: number, { area, message, error, data, stack }: LogLine): string {
  let line = `${logTimestamp(time)}Z [${area}] ${message}`
  if (error !== undefined && error !== null) line += ` | error: ${errorText(textOf(error))}`
  if (data && Object.keys(data).length) line += ` | ${textOf(data)}`
  if (stack) line += `\n${stackText(stack)}`
  return line
}

/** ISO 8601 in UTC to the millisecond, without the closing "Z". */
export function logTimestamp(time: number): string {
  return new Date(time).toISOString().slice(0, 23)
}

/** Whatever it is given, also what holds itself or has no text form: a log call never fails its caller. */
function textOf(value: unknown): string {
  try {
    return plainText(value)
  } catch {
    return '[unreadable]'
  }
}

function plainText(value: unknown): string {
  if (Array.isArray(value)) return `[${value.map(plainText).join(', ')}]`
  if (typeof value !== 'object' || value === null || value instanceof Error) return String(value)
  const prototype = Object.getPrototypeOf(value)
  if (prototype !== Object.prototype && prototype !== null) return String(value)
  return `{${Object.entries(value)
    .map(([key, item]) => `${key}: ${plainText(item)}`)
    .join(', ')}}`
}
