import { parseChordProCached } from './parseChordProCached.ts'

/** A stretch of a song's text in which chords are written in one way; joined, the passages give the text again. */
export interface SongPassage {
  readonly kind: 'lyrics' | 'grid' | 'comment'
  readonly text: string
}

/**
 * Separates comment blocks, whose chords are only quoted, and grids, whose chords have no brackets. Both end where they
 * end on the screen, so that what is drawn as a chord is also treated as one.
 */
export function songPassages(text: string): SongPassage[] {
  const passages: SongPassage[] = []
  let end = 0
  for (const passage of parseChordProCached(text).passages) {
    passages.push({ kind: 'lyrics', text: text.slice(end, passage.start) })
    end = passage.end
    passages.push({
      kind: passage.type === 'grid' ? 'grid' : 'comment',
      text: text.slice(passage.start, end),
    })
  }
  return [...passages, { kind: 'lyrics', text: text.slice(end) }]
}
