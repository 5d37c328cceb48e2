import type { ChordFingering } from './chordFingering.ts'
import { chordIdAliases } from './chordRecord.ts'

/** One place in a song where a chord stands: the text as written, and how many equal ones stand before it. */
export type ChordPlace = { readonly chord: string; readonly occurrence: number }

/** Fingering ids by occurrence key, or by chord for all places that have none of their own. */
export type FingeringAssignments = ReadonlyMap<string, string>

export const occurrenceKeyPrefix = (chord: string) => `occ:${chord}:`

/** Stored in songs. */
export function fingeringOccurrenceKey({ chord, occurrence }: ChordPlace): string {
  return occurrenceKeyPrefix(chord) + occurrence
}

export function fingeringAssignmentFor(
  assignments: FingeringAssignments,
  place: ChordPlace,
): string | undefined {
  return assignments.get(fingeringOccurrenceKey(place)) || assignments.get(place.chord) || undefined
}

/** Equal for fingerings that look the same in a diagram. */
function fingeringSignature(fingering: ChordFingering): string {
  const { positions, baseFret, barreStrings, barreFret, bassNote } = fingering
  const barre = barreStrings?.length ? `${barreFret}:${barreStrings.toSorted((a, b) => a - b)}` : ''
  return [positions, baseFret, barre, bassNote ?? ''].join(';')
}

/** What tells the choices of a song apart: one label for each place, in order; equal ones draw the same diagram. */
export function fingeringChoiceLabels(
  places: readonly ChordPlace[],
  assignments: FingeringAssignments,
  storedFingering: (id: string) => ChordFingering | undefined,
  defaultFingering: (chord: string) => ChordFingering | undefined,
): string[] {
  const chosen = places.map((place) => fingeringAssignmentFor(assignments, place))
  if (chosen.every((id) => id === undefined)) return places.map(() => 'default')

  const defaults = new Map<string, string>()
  const defaultLabel = (chord: string) => {
    const fingering = defaultFingering(chord)
    return fingering ? fingeringSignature(fingering) : `default:${chord}`
  }
  return places.map(({ chord }, index) => {
    const id = chosen[index]
    if (id !== undefined) {
      const fingering = storedFingering(id)
      return fingering ? fingeringSignature(fingering) : `id:${id}`
    }
    const label = defaults.get(chord) ?? defaultLabel(chord)
    defaults.set(chord, label)
    return label
  })
}

/**
 * The number that a chord carries where it is played with another shape than at first: 2 for its second shape.
 * By occurrence key; the first shape has none.
 */
export function voicingSubscripts(
  places: readonly ChordPlace[],
  labels: readonly string[],
): Map<string, number> {
  const shapes = new Map<string, string[]>()
  const subscripts = new Map<string, number>()
  places.forEach((place, index) => {
    const label = labels[index]!
    const known = shapes.get(place.chord) ?? []
    if (!known.includes(label)) known.push(label)
    shapes.set(place.chord, known)
    const number = known.indexOf(label) + 1
    if (number > 1) subscripts.set(fingeringOccurrenceKey(place), number)
  })
  return subscripts
}

/** The places whose diagrams a song needs: each chord once for every shape, all shapes of a chord together. */
export function distinctDiagramChords<Place extends ChordPlace>(
  places: readonly Place[],
  labels: readonly string[],
): Place[] {
  const byChord = new Map<string, Map<string, Place>>()
  places.forEach((place, index) => {
    const shapes = byChord.get(place.chord) ?? new Map<string, Place>()
    if (!shapes.has(labels[index]!)) shapes.set(labels[index]!, place)
    byChord.set(place.chord, shapes)
  })
  return [...byChord.values()].flatMap((shapes) => [...shapes.values()])
}

/**
 * The fingering to show: the chosen one, unless it is gone or belongs to another instrument, tuning or chord. A new capo
 * asks the hand for another chord.
 */
export function pickFingering(
  candidates: readonly ChordFingering[],
  chosenId: string | undefined,
  { instrument, tuningId }: Pick<ChordFingering, 'instrument' | 'tuningId'>,
  storedFingering: (id: string) => ChordFingering | undefined,
): ChordFingering | undefined {
  const candidate = candidates.find(({ id }) => id === chosenId)
  if (candidate || !chosenId) return candidate ?? candidates[0]
  const stored = storedFingering(chosenId)
  const isOfChord =
    stored && (!candidates[0] || chordIdAliases(stored.chordId).includes(candidates[0].chordId))
  return isOfChord && stored.instrument === instrument && stored.tuningId === tuningId
    ? stored
    : candidates[0]
}
