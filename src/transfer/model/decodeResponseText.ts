import { decodeStrictly, encodingOf } from './decodeText.ts'

/** A page names its letters within its first thousand bytes; some do it later. */
const searchedBytes = 4096

/**
 * The text of a web page. Servers often name other letters than the page has, or none. UTF-8 comes first: bytes that are
 * none hardly ever look like it.
 */
export function decodeResponseText(bytes: Uint8Array, contentType: string): string {
  const start = new TextDecoder('latin1').decode(bytes.subarray(0, searchedBytes))
  const named = [charsetIn(contentType), charsetIn(/<meta[^>]*charset[^>]*>/i.exec(start)?.[0] ?? '')]
  const marked = encodingOf(bytes)
  // This one is written with the bytes of plain English.
  const hidden = named.filter((label) => /^iso-2022/i.test(label))
  for (const label of [...(marked === 'utf-8' ? [] : [marked]), ...hidden, 'utf-8', ...named]) {
    const text = decodeStrictly(bytes, label)
    if (text !== undefined) return text
  }
  return new TextDecoder('windows-1252').decode(bytes)
}

const charsetIn = (text: string) => /charset\s*=\s*["']?([\w:-]+)/i.exec(text)?.[1] ?? ''
