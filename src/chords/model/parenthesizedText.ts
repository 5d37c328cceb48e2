/** The chord inside '(Am7)', as songs write optional chords; undefined for '()' and everything else. */
export function parenthesizedText(text: string): string | undefined {
  const trimmed = text.trim()
  if (trimmed.length < 2 || !trimmed.startsWith('(') || !trimmed.endsWith(')')) return undefined
  return trimmed.slice(1, -1).trim() || undefined
}
