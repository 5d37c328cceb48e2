import {
  type ChordPlace,
  type FingeringAssignments,
  fingeringAssignmentFor,
  fingeringOccurrenceKey,
  occurrenceKeyPrefix,
} from '../../chords/model/fingeringChoices.ts'
import { fingeringScopePrefix, hasTransposeScope, segmentIdPrefix } from '../../song/model/fingeringKeys.ts'
import { copySongDisplayStyle, type SongDisplayStyle } from '../../song/model/songDisplayStyle.ts'

// A song keeps the chosen shapes apart for each instrument and tuning, and for each transposition. Songs from before
// choices belonged to a tuning have keys without one: they hold for all tunings, and stay for the others.

/** The choices that hold now, by occurrence or by chord. */
export function fingeringAssignmentsForSong(style: SongDisplayStyle, steps: number): FingeringAssignments {
  const scope = fingeringScopePrefix(style)
  const ofTuning = new Map<string, string>()
  const ofAnyTuning = new Map<string, string>()
  for (const [key, id] of style.chordFingeringAssignments) {
    const isScoped = key.startsWith(scope)
    if (!isScoped && key.startsWith('tu/')) continue
    const choice = withinTransposition(isScoped ? key.slice(scope.length) : key, steps)
    if (choice !== undefined) (isScoped ? ofTuning : ofAnyTuning).set(choice, id)
  }
  return new Map([...ofAnyTuning, ...ofTuning])
}

/**
 * Gives a chord another shape, or its usual one without an id; so do those of the other places that showed the same
 * shape so far.
 */
export function chooseFingering(
  style: SongDisplayStyle,
  steps: number,
  place: ChordPlace,
  id: string | undefined,
  alike: readonly ChordPlace[] = [],
): SongDisplayStyle {
  const assignments = new Map(fingeringAssignmentsForSong(style, steps))
  const before = fingeringAssignmentFor(assignments, place)
  const dropped = new Set<string>()
  const choose = (key: string) => {
    if (id !== undefined) assignments.set(key, id)
    // An older choice for all tunings would come back in its place.
    else if (assignments.delete(key)) dropped.add(segmentIdPrefix(steps) + key)
  }

  if (alike.length === 0) choose(fingeringOccurrenceKey(place))
  const own = alike.map(fingeringOccurrenceKey).filter((key) => assignments.has(key))
  const followsChord = own.length < alike.length && (assignments.get(place.chord) || undefined) === before
  for (const key of own) if (assignments.get(key) === before) choose(key)
  if (followsChord) choose(place.chord)

  const scope = fingeringScopePrefix(style)
  const isOfNow = (key: string) =>
    key.startsWith(scope) && withinTransposition(key.slice(scope.length), steps) !== undefined
  const others = [...style.chordFingeringAssignments].filter(([key]) => !isOfNow(key) && !dropped.has(key))
  const chosen = [...assignments].map(([key, id]) => [scope + segmentIdPrefix(steps) + key, id] as const)
  return withChoices(style, [...others, ...chosen])
}

/** The one shape for a chord everywhere in the song. */
export function assignFingeringToAllOccurrences(
  style: SongDisplayStyle,
  steps: number,
  chord: string,
  id: string,
): SongDisplayStyle {
  const ofChord = segmentIdPrefix(steps) + occurrenceKeyPrefix(chord)
  const scope = fingeringScopePrefix(style)
  const others = [...style.chordFingeringAssignments].filter(
    ([key]) => !key.startsWith(scope + ofChord) && !key.startsWith(ofChord),
  )
  return withChoices(style, [...others, [scope + segmentIdPrefix(steps) + chord, id]])
}

const withChoices = (style: SongDisplayStyle, choices: readonly (readonly [key: string, id: string])[]) =>
  copySongDisplayStyle(style, {
    chordFingeringAssignments: new Map(choices),
    chordFingeringAssignmentsScoped: true,
  })

/** The choice without its transposition; undefined when it belongs to another one. */
function withinTransposition(key: string, steps: number): string | undefined {
  const prefix = segmentIdPrefix(steps)
  if (steps === 0) return hasTransposeScope(key) ? undefined : key
  return key.startsWith(prefix) ? key.slice(prefix.length) : undefined
}
