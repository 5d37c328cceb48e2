/** Reads "84", "-3" and "83.4"; `undefined` for any other text. */
export function readNumber(text: string): number | undefined {
  const number = text.trim()
  return /^[+-]?(\d+\.?\d*|\.\d+)$/.test(number) ? Number(number) : undefined
}
