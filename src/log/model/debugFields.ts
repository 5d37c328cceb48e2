export type DebugFields = Readonly<Record<string, unknown>>

const safeShapes = [
  /^lb=(e|s|m|l|xl|xxl) op=(true|false)$/,
  /^out_lb=(e|s|m|l|xl|xxl)$/,
  /^[0-9a-f]{2}( [0-9a-f]{2}){0,15}$/,
  /^[A-Za-z0-9._:-]{1,64}$/,
  /^\/[A-Za-z0-9._/-]{0,127}$/,
  /^[0-9A-Fa-f:.]{2,45}%(25)?[A-Za-z0-9._-]{1,32}$/,
]

/** True for a text that names a thing of ours (an id, a state, an address), never for what a person wrote. */
export function isSafeLogToken(text: string): boolean {
  return safeShapes.some((shape) => shape.test(text))
}

export function redactLogFields(fields: DebugFields): DebugFields {
  return Object.fromEntries(
    Object.entries(fields).map(([key, value]) => [key, isPlain(value) ? value : '[redacted]']),
  )
}

const isPlain = (value: unknown): boolean =>
  value === null ||
  value === undefined ||
  typeof value === 'boolean' ||
  typeof value === 'number' ||
  (typeof value === 'string' && isSafeLogToken(value))

/** Tells how long a text is, and whether it looks encrypted, without telling the text. */
export function sizeClassToken(text: string | null | undefined): string {
  if (text === null || text === undefined) return 'null'
  return `lb=${sizeClass(text.length)} op=${looksEncrypted(text)}`
}

export function sizeClass(length: number): string {
  if (length === 0) return 'e'
  if (length <= 16) return 's'
  if (length <= 64) return 'm'
  if (length <= 256) return 'l'
  return length <= 4096 ? 'xl' : 'xxl'
}

// A nonce of 12 bytes and a tag of 16.
const shortestCiphertext = 28

function looksEncrypted(text: string): boolean {
  const trimmed = text.trim()
  if (trimmed.length % 4 !== 0 || !/^[A-Za-z0-9+/_-]+={0,2}$/.test(trimmed)) return false
  const padding = trimmed.endsWith('==') ? 2 : trimmed.endsWith('=') ? 1 : 0
  return (trimmed.length / 4) * 3 - padding >= shortestCiphertext
}
