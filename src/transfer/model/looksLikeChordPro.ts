const directiveLine = /^\{[a-zA-Z][\w-]*(?:\s*:[^}]*)?\}$/
const bracketChord =
  /\[[A-G][#b]?(?:m|maj|min|sus|dim|aug|add|°|ø)?\d{0,2}(?:sus\d?|add\d+|maj\d+|m\d+)?(?:\/[A-G][#b]?)?\]/

/** One directive on a line of its own is enough; chords in brackets must stand on two lines. */
export function looksLikeChordPro(text: string): boolean {
  let chordLines = 0
  for (const line of text.split(/\r\n|\r|\n/)) {
    const trimmed = line.trim()
    if (directiveLine.test(trimmed)) return true
    if (bracketChord.test(trimmed) && ++chordLines === 2) return true
  }
  return false
}
