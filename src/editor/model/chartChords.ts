import { transposeChordName } from '../../chords/model/transposeChord.ts'
import { segmentsOf } from '../../song/model/chordOccurrences.ts'
import type { ChordProSegment } from '../../song/model/chordProDocument.ts'
import { parseChordProCached } from '../../song/model/parseChordProCached.ts'
import { firstPresentDirectiveValue, readHeaderDirectives } from '../../song/model/readHeaderDirectives.ts'
import { transposeChordProText } from '../../song/model/transposeChordProText.ts'
import { clamp } from '../../ui/model/clamp.ts'
import { type EditorValue, replaceRange, type TextRange } from './editorValue.ts'

// A musician points at the chart and means the text. The chart may be transposed, but its segments are those of the
// text: only the names of the chords differ.

export interface ShownSong {
  readonly text: string
  /** How many semitones above the text the chart is. */
  readonly steps: number
  readonly showHashComments: boolean
}

/** A chord on its way to a syllable. */
export interface ChordDragPayload {
  /** As the chart shows it. */
  readonly chord: string
  /** How many equal ones the song has before it. */
  readonly occurrence: number
  /** As the text writes it, with its brackets. */
  readonly written: string
  /** Where it was taken from, and out of which text. A new one comes from nowhere. */
  readonly from?: TextRange & { readonly text: string }
}

const segmentsIn = ({ text, showHashComments }: ShownSong): readonly ChordProSegment[] =>
  segmentsOf(parseChordProCached(text, showHashComments).sections)

const segmentById = (song: ShownSong, id: number) => segmentsIn(song).find((segment) => segment.id === id)

const asShown = (song: ShownSong): ShownSong => ({
  ...song,
  text: transposeChordProText(song.text, song.steps),
})

/** The chord of a segment; undefined where none stands. */
export function takeChord(song: ShownSong, segmentId: number): ChordDragPayload | undefined {
  const { chord, chordOccurrence } = segmentById(asShown(song), segmentId) ?? {}
  const { chordStart = null, chordEnd = null } = segmentById(song, segmentId) ?? {}
  if (!chord || chordStart === null || chordEnd === null) return undefined
  const { text } = song
  return {
    chord,
    occurrence: chordOccurrence ?? 0,
    written: text.slice(chordStart, chordEnd),
    from: { from: chordStart, to: chordEnd, text },
  }
}

/** A chord that is written as the chart would show it. */
export function newChord(song: ShownSong, chord: string): ChordDragPayload {
  const key = firstPresentDirectiveValue(readHeaderDirectives(asShown(song).text), ['key', 'k'])
  return { chord, occurrence: 0, written: `[${transposeChordName(chord, -song.steps, key)}]` }
}

/** Puts a chord before a letter of a segment's lyric. Undefined when there is no such place, or the text has changed. */
export function dropChordOnSegment(
  song: ShownSong,
  { written, from }: ChordDragPayload,
  segmentId: number,
  letter: number,
): EditorValue | undefined {
  const target = offsetOf(segmentById(song, segmentId), letter)
  if (target === undefined || (from && from.text !== song.text)) return undefined
  const rest = from ? removeRange(song.text, from) : song.text
  const isBehind = from !== undefined && target > from.from
  const at = snapOutOfChordBracket(rest, isBehind ? Math.max(target - written.length, from.from) : target)
  return replaceRange(rest, { from: at, to: at }, written)
}

/** Undefined for a chord that stands nowhere, or when the text has changed. */
export function removeChord({ text }: ShownSong, { from }: ChordDragPayload): EditorValue | undefined {
  return from?.text === text ? replaceRange(text, from, '') : undefined
}

const removeRange = (text: string, { from, to }: TextRange) => text.slice(0, from) + text.slice(to)

function offsetOf(segment: ChordProSegment | undefined, letter: number): number | undefined {
  if (!segment) return undefined
  const { lyric, lyricOffset, chordEnd } = segment
  return lyricOffset === null ? (chordEnd ?? undefined) : lyricOffset + clamp(letter, 0, lyric.length)
}

/** No chord is put into another one; of two at one place, the newer comes second. */
function snapOutOfChordBracket(text: string, offset: number): number {
  const chord = text.matchAll(/\[[^\]]*\]/g).find(({ index, 0: token }) => offset < index + token.length)
  return chord && chord.index <= offset ? chord.index + chord[0].length : offset
}
