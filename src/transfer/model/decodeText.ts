/** Windows marks its "Unicode" files; without a mark a text is UTF-8. */
export function encodingOf([first, second]: Uint8Array): string {
  if (first === 0xff && second === 0xfe) return 'utf-16le'
  return first === 0xfe && second === 0xff ? 'utf-16be' : 'utf-8'
}

/** Nothing for what is no text: many binary files pass for UTF-8, but hold zeros. */
export async function decodeText(bytes: Uint8Array): Promise<string | undefined> {
  const text = decodeStrictly(bytes, encodingOf(bytes))
  if (text !== undefined) return text.includes('\0') ? undefined : text
  // It knows the letters of forty languages, in more than a megabyte.
  const { decodeOldText } = await import('./decodeOldText.ts')
  return decodeOldText(bytes)
}

/** Undefined for an encoding that nobody knows, and for bytes that are none of its letters. */
export function decodeStrictly(bytes: Uint8Array, encoding: string): string | undefined {
  try {
    return new TextDecoder(encoding, { fatal: true }).decode(bytes)
  } catch {
    return undefined
  }
}
