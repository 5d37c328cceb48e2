import { copySongDisplayStyle, type SongDisplayStyle } from '../../song/model/songDisplayStyle.ts'
import { dropPreservedJsonKeys, filterMapByKeys } from '../../state/model/preservedJsonFields.ts'

const songKeys = ['capo', 'chordFingeringAssignments', 'chordFingeringAssignmentsScoped', 'theaterLayoutId']
const musicalKeys = ['instrument', 'tuningId']

/**
 * Gives a song the look of a layout. What describes the song and not its look stays with the song, its own layout for
 * the stage included; a layout may bring its instrument and tuning.
 */
export function applyDisplayStyleKeepingSongKeys(
  layout: SongDisplayStyle,
  song: SongDisplayStyle,
): SongDisplayStyle {
  const kept = layout.layoutIncludesMusical ? songKeys : [...songKeys, ...musicalKeys]
  const { instrument, tuningId } = layout.layoutIncludesMusical ? layout : song
  const style = copySongDisplayStyle(layout, {
    instrument,
    tuningId,
    capo: song.capo,
    chordFingeringAssignments: song.chordFingeringAssignments,
    chordFingeringAssignmentsScoped: song.chordFingeringAssignmentsScoped,
    theaterLayoutId: song.theaterLayoutId ?? layout.theaterLayoutId,
  })
  return {
    ...style,
    extraJsonKeys: new Map([...song.extraJsonKeys, ...layout.extraJsonKeys]),
    preservedJsonFields: new Map([
      ...dropPreservedJsonKeys(layout.preservedJsonFields, kept),
      ...filterMapByKeys(song.preservedJsonFields, kept),
    ]),
  }
}
