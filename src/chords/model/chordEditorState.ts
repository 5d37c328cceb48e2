import { clamp } from '../../ui/model/clamp.ts'
import type { ChordFingering } from './chordFingering.ts'
import type { ChordInstrument, ChordTuning } from './chordTunings.ts'

/** The position of a string that the user has not decided yet. */
export const unsetPosition = -2

export const highestBaseFret = 20

/** The shape that is being drawn. Every edit gives a new state; one that changes nothing gives the same. */
export type ChordEditorState = {
  readonly mode: 'create' | 'edit' | 'copy'
  readonly chordId: string
  /** As the song writes it. */
  readonly chordName: string
  readonly instrument: ChordInstrument
  readonly tuningId: string
  /** One for each string: `unsetPosition`, -1 muted, 0 open, n the n-th row of the diagram. */
  readonly positions: readonly number[]
  readonly fingers: readonly number[]
  readonly baseFret: number
  /** Both or neither; the fret is counted on the neck. */
  readonly barreStrings?: readonly number[]
  readonly barreFret?: number
  /** The fingering that is being changed or copied. */
  readonly fingeringId?: string
  /** The finger that the next notes get, 1 to 4; without one it is chosen for the user. */
  readonly selectedFinger?: number
  readonly edited: boolean
}

export function newChordEditorState(
  chordId: string,
  chordName: string,
  tuning: ChordTuning,
): ChordEditorState {
  return {
    mode: 'create',
    chordId,
    chordName,
    instrument: tuning.instrument,
    tuningId: tuning.id,
    positions: tuning.openNotes.map(() => unsetPosition),
    fingers: tuning.openNotes.map(() => 0),
    baseFret: 1,
    edited: false,
  }
}

export function chordEditorStateFromFingering(
  fingering: ChordFingering,
  mode: 'edit' | 'copy',
  chordName: string,
): ChordEditorState {
  const { id, chordId, instrument, tuningId, positions, fingers, baseFret, barreStrings, barreFret } =
    fingering
  return {
    mode,
    chordId,
    chordName,
    instrument,
    tuningId,
    positions,
    baseFret,
    barreStrings,
    barreFret,
    fingers: positions.map((_, string) => fingers[string] ?? 0),
    fingeringId: id,
    edited: false,
  }
}

export function hasAnyPosition({ positions }: ChordEditorState): boolean {
  return positions.some((position) => position !== unsetPosition)
}

export function clearChordShape(state: ChordEditorState): ChordEditorState {
  if (!hasAnyPosition(state) && !state.barreStrings) return state
  return {
    ...state,
    positions: state.positions.map(() => unsetPosition),
    fingers: state.positions.map(() => 0),
    barreStrings: undefined,
    barreFret: undefined,
    edited: true,
  }
}

export function selectEditorFinger(state: ChordEditorState, finger: number | undefined): ChordEditorState {
  if (finger === state.selectedFinger || (finger !== undefined && (finger < 1 || finger > 4))) return state
  return { ...state, selectedFinger: finger }
}

/** Moves the whole shape along the neck, its barre too. */
export function shiftEditorBaseFret(state: ChordEditorState, delta: number): ChordEditorState {
  const baseFret = clamp(state.baseFret + delta, 1, highestBaseFret)
  if (baseFret === state.baseFret) return state
  const barreFret = state.barreFret && state.barreFret + baseFret - state.baseFret
  return { ...state, baseFret, barreFret, edited: true }
}

/** What is saved or played: strings that were never decided sound open. */
export function fingeringFromEditorState(state: ChordEditorState, id: string): ChordFingering {
  const { chordId, instrument, tuningId, positions, fingers, baseFret, barreStrings, barreFret } = state
  return {
    id,
    chordId,
    instrument,
    tuningId,
    fingers,
    baseFret,
    barreStrings,
    barreFret,
    positions: positions.map((position) => (position === unsetPosition ? 0 : position)),
    isFavorite: false,
    isUserCreated: true,
    sortOrder: 999,
  }
}
