import { directiveName, sectionMarker } from './directives.ts'

/** A stretch of a song's text in which chords are written in one way; joined, the passages give the text again. */
export interface SongPassage {
  readonly kind: 'lyrics' | 'grid' | 'comment'
  readonly text: string
}

/** Separates comment blocks, whose chords are only quoted, and grids, whose chords have no brackets. */
export function songPassages(text: string): SongPassage[] {
  const markers = [...text.matchAll(/\{([^{}]*)\}/g)].flatMap((directive) => {
    const marker = sectionMarker(directiveName(directive[1]!.trim()))
    return marker ? { ...marker, from: directive.index, to: directive.index + directive[0].length } : []
  })
  const lastGridEnd = markers.findLastIndex(({ role, section }) => role === 'end' && section === 'grid')

  const passages: SongPassage[] = []
  let kind: SongPassage['kind'] = 'lyrics'
  let outside: SongPassage['kind'] = 'lyrics'
  let start = 0
  const turnTo = (next: SongPassage['kind'], at: number) => {
    passages.push({ kind, text: text.slice(start, at) })
    kind = next
    start = at
  }
  markers.forEach(({ role, section, from, to }, index) => {
    if (kind === 'comment') {
      if (role === 'end' && (section === 'commentBlock' || section === 'lyrics')) turnTo(outside, from)
    } else if (role === 'start' && section === 'commentBlock') {
      outside = kind
      turnTo('comment', to)
    } else if (section === 'grid') {
      if (role === 'end') turnTo('lyrics', from)
      else if (index < lastGridEnd) turnTo('grid', to)
    }
  })
  turnTo(kind, text.length)
  return passages
}
