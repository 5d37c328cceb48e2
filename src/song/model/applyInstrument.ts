import { fingeringScopePrefix, hasTransposeScope, segmentIdPrefix } from './fingeringKeys.ts'
import { copySongDisplayStyle, type SongDisplayStyle } from './songDisplayStyle.ts'

/**
 * The look of a song on another instrument or in another tuning; undefined when it has them already. The shapes that
 * were chosen wait for the old ones.
 */
export function applyInstrument(
  style: SongDisplayStyle,
  { instrument, tuningId }: Pick<SongDisplayStyle, 'instrument' | 'tuningId'>,
  transposeSteps: number,
): SongDisplayStyle | undefined {
  if (style.instrument === instrument && style.tuningId === tuningId) return undefined
  return copySongDisplayStyle(style, { ...parkFingeringChoices(style, transposeSteps), instrument, tuningId })
}

function parkFingeringChoices(style: SongDisplayStyle, transposeSteps: number) {
  const choices = [...style.chordFingeringAssignments]
  const isParked = ([key]: readonly [string, string]) => key.startsWith('tu/') || key.startsWith('seg:')
  if (choices.every(isParked)) return {}
  const steps = style.chordFingeringAssignmentsScoped ? '' : segmentIdPrefix(transposeSteps)
  const parked = new Map(choices.filter(isParked))
  for (const [key, id] of choices.filter((choice) => !isParked(choice))) {
    const place = fingeringScopePrefix(style) + (hasTransposeScope(key) ? key : steps + key)
    if (!parked.has(place)) parked.set(place, id)
  }
  return { chordFingeringAssignments: parked, chordFingeringAssignmentsScoped: true }
}
