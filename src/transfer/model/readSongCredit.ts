/** Who sang or wrote a song, as a line above it says. */
export interface SongCredit {
  /** Undefined for "Written by Bea": who wrote a song is not its artist. */
  readonly performer: string | undefined
}

const performedBy =
  /^(?:as\s+|written(?:\s+by)?\s+and\s+)?(?:recorded|performed|sung|made\s+popular)\s+by\b\s*:?\s*(.+)$/i
const madeBy = /^(?:written|recorded|composed|words|music|lyrics|writers?)\b.*\b(?:by|and)\b/i

export function readSongCredit(line: string): SongCredit | undefined {
  const performer = performedBy.exec(line.trim())?.[1]
  return performer || madeBy.test(line.trim()) ? { performer } : undefined
}
