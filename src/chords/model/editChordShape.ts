import { clamp } from '../../ui/model/clamp.ts'
import { type ChordEditorState, unsetPosition } from './chordEditorState.ts'
import { fretOf } from './fingeringPitches.ts'

/** The rows of the diagram on which a shape is drawn. */
export const editorRows = 5

/** A tap above the nut: the string rings open, or it is left out. */
export function toggleOpenMuted(state: ChordEditorState, string: number): ChordEditorState {
  const position = state.positions[string]
  if (position === undefined) return state
  const next = position === 0 || position === unsetPosition ? -1 : 0
  return withString(state, string, next, 0)
}

/** A tap on a fret puts a finger there; a second one takes it away. */
export function setFretOrClear(state: ChordEditorState, string: number, row: number): ChordEditorState {
  const position = state.positions[string]
  if (position === undefined) return state
  const next = clamp(row, 1, editorRows)
  if (position === next) return withString(state, string, unsetPosition, 0)
  const free = [1, 2, 3, 4].find((finger) => !state.fingers.includes(finger)) ?? 4
  return withString(state, string, next, state.selectedFinger ?? free)
}

function withString(
  state: ChordEditorState,
  string: number,
  position: number,
  finger: number,
): ChordEditorState {
  const isOfBarre =
    state.barreStrings?.includes(string) && fretOf(position, state.baseFret) !== state.barreFret
  return {
    ...state,
    positions: state.positions.with(string, position),
    fingers: state.fingers.with(string, finger),
    ...(isOfBarre && { barreStrings: undefined, barreFret: undefined }),
    edited: true,
  }
}

/** One finger across several strings. What is pressed above it stays. */
export function applyBarre(state: ChordEditorState, from: number, to: number, row: number): ChordEditorState {
  const [first, last] = from < to ? [from, to] : [to, from]
  if (first === last || first < 0 || last >= state.positions.length) return state
  const finger = state.selectedFinger ?? 1
  const isBelow = (string: number) => string >= first && string <= last && state.positions[string]! <= row
  return {
    ...state,
    positions: state.positions.map((position, string) => (isBelow(string) ? row : position)),
    fingers: state.fingers.map((other, string) => (isBelow(string) ? finger : other)),
    barreStrings: Array.from({ length: last - first + 1 }, (_, index) => first + index),
    barreFret: fretOf(row, state.baseFret),
    edited: true,
  }
}
