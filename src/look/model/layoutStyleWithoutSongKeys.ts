import { defaultChordTuning } from '../../chords/model/chordTunings.ts'
import {
  copySongDisplayStyle,
  encodeSongStyleJson,
  type SongDisplayStyle,
} from '../../song/model/songDisplayStyle.ts'
import { dropPreservedJsonKeys } from '../../state/model/preservedJsonFields.ts'

const songKeys = [
  'capo',
  'chordFingeringAssignments',
  'chordFingeringAssignmentsScoped',
  'layoutIncludesMusical',
  'theaterLayoutId',
]

/** What a layout keeps of a song's look: nothing that belongs to the song, and its instrument only on request. */
export function layoutStyleWithoutSongKeys(
  style: SongDisplayStyle,
  includesMusical: boolean,
): SongDisplayStyle {
  const bare = copySongDisplayStyle(style, {
    capo: 0,
    chordFingeringAssignments: new Map(),
    chordFingeringAssignmentsScoped: true,
    theaterLayoutId: null,
    layoutIncludesMusical: includesMusical,
    ...(!includesMusical && { instrument: 'guitar', tuningId: defaultChordTuning('guitar').id }),
  })
  const dropped = includesMusical ? songKeys : [...songKeys, 'instrument', 'tuningId']
  return {
    ...bare,
    extraJsonKeys: new Map(),
    preservedJsonFields: dropPreservedJsonKeys(bare.preservedJsonFields, dropped),
  }
}

/** Whether a song looks as the layout says. Capo, chosen shapes and the like never tell them apart. */
export function looksLike(song: SongDisplayStyle, layout: SongDisplayStyle): boolean {
  const { layoutIncludesMusical } = layout
  const json = (style: SongDisplayStyle) =>
    encodeSongStyleJson(layoutStyleWithoutSongKeys(style, layoutIncludesMusical))
  return json(song) === json(layout)
}
