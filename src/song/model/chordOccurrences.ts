import { keepIdentity } from '../../bridge/model/keepIdentity.ts'
import { isKnownChordName } from '../../chords/model/chordSymbols.ts'
import type { ChordPlace } from '../../chords/model/fingeringChoices.ts'
import { boundedMemo } from '../../ui/model/boundedMemo.ts'
import type { ChordProDocument } from './chordProDocument.ts'
import { gridLineChordTokens } from './gridLine.ts'
import { parseChordProCached } from './parseChordProCached.ts'

export interface ChordOccurrence extends ChordPlace {
  /** The id of the chord's segment; chords in grids have none and count down from -1. */
  readonly position: number
}

let last: readonly ChordOccurrence[] = []

/**
 * Every chord of a song in order; brackets that hold no chord are left out. While only words change, the list stays the
 * same object, and so does all that follows from it.
 */
export const songChordOccurrences = boundedMemo(8, (text) => {
  last = keepIdentity(last, chordOccurrencesInDocument(parseChordProCached(text)))
  return last
})

/** Chords in grids are numbered after all equal ones over lyrics, wherever the grid stands. */
function chordOccurrencesInDocument({ sections }: ChordProDocument): ChordOccurrence[] {
  const counts = new Map<string, number>()
  for (const { chord } of segmentsOf(sections.filter(({ type }) => type !== 'grid'))) {
    if (chord !== null) counts.set(chord, (counts.get(chord) ?? 0) + 1)
  }

  let gridChords = 0
  return sections.flatMap((section) => {
    if (section.type !== 'grid') {
      return segmentsOf([section]).flatMap(({ id, chord, chordOccurrence }) =>
        chord !== null && isKnownChordName(chord)
          ? { chord, position: id, occurrence: chordOccurrence ?? 0 }
          : [],
      )
    }
    const lines = section.lines.map(({ segments }) => segments.map(({ lyric }) => lyric).join(''))
    return lines
      .flatMap(gridLineChordTokens)
      .filter(isKnownChordName)
      .map((chord) => {
        const occurrence = counts.get(chord) ?? 0
        counts.set(chord, occurrence + 1)
        return { chord, position: --gridChords, occurrence }
      })
  })
}

export const segmentsOf = (sections: ChordProDocument['sections']) =>
  sections.flatMap(({ lines }) => lines.flatMap(({ segments }) => segments))
