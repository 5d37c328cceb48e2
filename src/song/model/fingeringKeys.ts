import { fingeringOccurrenceKey } from '../../chords/model/fingeringChoices.ts'
import type { ChordOccurrence } from './chordOccurrences.ts'
import { copySongDisplayStyle, type SongDisplayStyle } from './songDisplayStyle.ts'

// Songs store the fingering chosen for a chord under keys such as "occ:G:1", the second G of the song, or "G", all of
// them. A choice belongs to one transposition: "t2::occ:G:1" holds while the song is shown two steps higher. A prefix
// such as "tu/guitar/guitar_standard/::" may stand before all this and names the instrument and its tuning.

export const segmentIdPrefix = (steps: number) => (steps === 0 ? '' : `t${steps}::`)

/** Choices of one instrument in one tuning. */
export const fingeringScopePrefix = ({
  instrument,
  tuningId,
}: Pick<SongDisplayStyle, 'instrument' | 'tuningId'>) => `tu/${instrument}/${tuningId}/::`

export const hasTransposeScope = (key: string) => /^t-?\d+::/.test(key)

/** Gives choices from before they belonged to a transposition the one that the song has now; done once for a song. */
export function scopeFingeringChoices(style: SongDisplayStyle, steps: number): SongDisplayStyle {
  if (style.chordFingeringAssignmentsScoped || style.chordFingeringAssignments.size === 0) return style
  return withFingeringKeys(style, (key) =>
    key.startsWith('tu/') || hasTransposeScope(key) ? key : segmentIdPrefix(steps) + key,
  )
}

/** Keeps choices with the chords that they were made for when the song's text itself moves by some steps. */
export function applyTransposeToDisplayStyle(style: SongDisplayStyle, steps: number): SongDisplayStyle {
  if (steps === 0) return style
  return withFingeringKeys(style, (key) => {
    const [, tuning = '', level = '0', choice] = /^(tu\/.*?\/::)?(?:t(-?\d+)::)?(.*)$/s.exec(key)!
    if (!tuning && key.startsWith('tu/')) return key
    return tuning + segmentIdPrefix(Number(level) - steps) + choice
  })
}

function withFingeringKeys(style: SongDisplayStyle, rename: (key: string) => string): SongDisplayStyle {
  const choices = [...style.chordFingeringAssignments].map(([key, id]) => [rename(key), id] as const)
  return copySongDisplayStyle(style, {
    chordFingeringAssignments: new Map(choices),
    chordFingeringAssignmentsScoped: true,
  })
}

/**
 * Older versions stored choices under the number of a segment, "seg:12", which changes with every edit of the text.
 * Undefined when there are none. Choices whose chord is gone are dropped; newer choices win.
 */
export function migrateSegmentKeys(
  style: SongDisplayStyle,
  occurrences: readonly ChordOccurrence[],
): SongDisplayStyle | undefined {
  const [old, current] = [true, false].map((isOld) =>
    [...style.chordFingeringAssignments].filter(([key]) => key.startsWith('seg:') === isOld),
  )
  if (old!.length === 0) return undefined

  const keys = new Map(occurrences.map((place) => [`seg:${place.position}`, fingeringOccurrenceKey(place)]))
  const choices = new Map(current)
  for (const [oldKey, id] of old!) {
    const key = keys.get(oldKey)
    if (key !== undefined && !choices.has(key)) choices.set(key, id)
  }
  return copySongDisplayStyle(style, { chordFingeringAssignments: choices })
}
