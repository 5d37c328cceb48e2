/** Who sang or wrote a song, as a line above it says. */
export interface SongCredit {
  /** Undefined for "Written by Bea": who wrote a song is not its artist. */
  readonly performer: string | undefined
}

const performedBy =
  /^(?:as\s+|written(?:\s+by)?\s+and\s+)?(?:recorded|performed|sung|made\s+popular)\s+b[ye]\b\s*:?\s*(.+)$/i
const madeBy =
  /^(?:written|recorded|composed|writers?|words|music|lyrics)\b.*\bb[ye]\b|^words\s+(?:and|&)\s+music\b/i

/** Undefined for a line that is sung. */
export function readSongCredit(line: string): SongCredit | undefined {
  if (line.includes('[')) return undefined
  const performer = performedBy.exec(line.trim())?.[1]
  return performer || madeBy.test(line.trim()) ? { performer } : undefined
}
