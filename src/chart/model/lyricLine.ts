import { beginsFromRight } from '../../song/model/beginsFromRight.ts'
import type { ChordProSegment } from '../../song/model/chordProDocument.ts'
import { boundedMemo } from '../../ui/model/boundedMemo.ts'
import { roughTextWidth, textWords } from './textWords.ts'

/** A piece of lyric that never parts from the chord above it. */
export interface LyricCell {
  readonly chord: LyricChord | null
  readonly text: string
  /** Blanks written after a chord without lyric: musicians place chords with them. */
  readonly blanks: string
  /** Whether the word goes on in the next cell. */
  readonly continuesIntoNext: boolean
}

interface LyricChord {
  readonly chord: string
  /** Its place among the segments of its line. */
  readonly segment: number
  /** Bar lines and beat slashes stand in the row of the chords and look like them. */
  readonly isBarSymbol: boolean
}

/** Text that flows freely, or cells that stay on one line of the screen: a word with a chord change inside. */
export type LyricPiece = string | readonly LyricCell[]

export interface LyricLine {
  readonly pieces: readonly LyricPiece[]
  /** Where words are sung, a chord without a word keeps to the height of the others. */
  readonly hasLyrics: boolean
  /** The words decide, not the chords, which are always read from the left. */
  readonly readsFromRight: boolean
}

/** Phrases up to this length move to the next line whole, so that a line breaks where the chord changes. */
const longestWholePhrase = 24

/** Chords are bold and full of capitals. */
const chordWidthInLetters = 1.3

const hasWords = (lyric: string) => /[^|/:\s]/.test(lyric)

/** Nothing to sing: "- % ...", and how often it is played. */
const isOnlyMarks = (lyric: string) => !/[\p{L}\d]/u.test(lyric.replace(/\d+ ?[x×]|[x×] ?\d+/gi, ''))

/**
 * The same words and chords give the same object wherever they stand: while a musician writes, only the line that
 * changed is drawn again.
 */
export const layOutLyricLine = boundedMemo(4096, layOut, (segments: readonly ChordProSegment[]) =>
  segments.map(({ chord, lyric }) => (chord === null ? lyric : `[${chord}]${lyric}`)).join('\0'),
)

function layOut(segments: readonly ChordProSegment[]): LyricLine {
  const pieces: LyricPiece[] = []
  let isWordOpen = false
  const isPlayedOnly = segments.every(({ lyric }) => isOnlyMarks(lyric))
  // After a blank, the beats follow their chord; without one, the first of them stands below it.
  const followsChord = ({ chord, lyric }: ChordProSegment) =>
    chord !== null && /^\s+\S/.test(lyric) && (isPlayedOnly || !hasWords(lyric))

  segments.forEach((segment, index) => {
    const chord = segment.chord === null ? null : { chord: segment.chord, segment: index, isBarSymbol: false }
    const marks = { chord: segment.lyric.trim(), segment: index, isBarSymbol: true }
    const text = segment.lyric.trimEnd()
    const blanks = segment.lyric.slice(text.length)
    if (text === '') {
      if (chord) place({ chord, text, blanks, continuesIntoNext: false })
    } else if (followsChord(segment)) {
      place({ chord, text: '', blanks: ' ', continuesIntoNext: true })
      place({ chord: marks, text: '', blanks: '', continuesIntoNext: false })
    } else if (chord || hasWords(text)) {
      placePhrase(chord, text, blanks === '' && goesOn(text, segments[index + 1]))
      flow(blanks)
    } else {
      place({ chord: marks, text: '', blanks: '', continuesIntoNext: false })
    }
  })
  return {
    pieces,
    hasLyrics: segments.some(
      (segment) =>
        !followsChord(segment) &&
        (hasWords(segment.lyric) || (segment.chord !== null && segment.lyric.trim() !== '')),
    ),
    readsFromRight: beginsFromRight(segments.map(({ lyric }) => lyric).join('')),
  }

  /** Cuts a phrase into what stays below its chord, what flows after it, and the last word if that goes on. */
  function placePhrase(chord: LyricChord | null, text: string, continuesIntoNext: boolean) {
    const words = textWords(text)
    const flowingEnd = continuesIntoNext ? words.length - 1 : words.length
    const isWhole = chord !== null && !isWordOpen && roughTextWidth(text) <= longestWholePhrase
    const chordWidth = chord ? chordWidthInLetters * chord.chord.length + 1 : 0
    let held = isWhole ? flowingEnd : 0
    while (held < words.length && roughTextWidth(words.slice(0, held).join('').trimEnd()) < chordWidth) held++

    if (held > flowingEnd) return place({ chord, text, blanks: '', continuesIntoNext })
    if (held > 0) {
      const phrase = words.slice(0, held).join('')
      const head = phrase.trimEnd()
      place({ chord, text: head, blanks: '', continuesIntoNext: false })
      flow(phrase.slice(head.length))
    }
    flow(words.slice(held, flowingEnd).join(''))
    if (continuesIntoNext) place({ chord: null, text: words.at(-1)!, blanks: '', continuesIntoNext })
  }

  function place(cell: LyricCell) {
    const open = isWordOpen ? (pieces.pop() as readonly LyricCell[]) : []
    pieces.push([...open, cell])
    isWordOpen = cell.continuesIntoNext
  }

  function flow(text: string) {
    if (text === '') return
    const before = typeof pieces.at(-1) === 'string' ? (pieces.pop() as string) : ''
    pieces.push(before + text)
  }
}

/** Whether a word is not over where the next chord stands; a chord right after the last syllable belongs to it too. */
function goesOn(text: string, next: ChordProSegment | undefined): boolean {
  if (!next?.chord) return false
  if (next.lyric === '') return true
  const count = (words: string) => textWords(words).length
  return count(text + next.lyric) < count(text) + count(next.lyric) && !/^\s/.test(next.lyric)
}
