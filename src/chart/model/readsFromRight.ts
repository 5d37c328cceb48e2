import type { LyricLine } from './lyricLine.ts'
import type { SongItem } from './songItems.ts'

/** Whether most of what is sung is read from the right; undefined where nothing is sung. */
export function mostReadFromRight(lines: readonly LyricLine[]): boolean | undefined {
  const sung = lines.filter(({ hasLyrics }) => hasLyrics)
  if (sung.length === 0) return undefined
  return 2 * sung.filter(({ readsFromRight }) => readsFromRight).length > sung.length
}

export const lyricLines = (item: SongItem): readonly LyricLine[] =>
  item.type === 'section' && item.body.type === 'lines'
    ? item.body.lines.flatMap((line) => (line.type === 'lyric' ? line.line : []))
    : []
