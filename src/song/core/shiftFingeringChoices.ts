import type { Song } from '../../db/model/tables/songs.ts'
import { applyTransposeToDisplayStyle } from '../model/fingeringKeys.ts'
import { parseSongDisplayStyle } from '../model/parseSongDisplayStyle.ts'
import { encodeSongStyleJson } from '../model/songDisplayStyle.ts'

/** Undefined when nothing was chosen: a song without a style of its own must not get one by the way. */
export function shiftFingeringChoices(
  { displaySettings }: Pick<Song, 'displaySettings'>,
  steps: number,
): string | undefined {
  const style = parseSongDisplayStyle(displaySettings)
  if (steps === 0 || style.chordFingeringAssignments.size === 0) return undefined
  return encodeSongStyleJson(applyTransposeToDisplayStyle(style, steps))
}
