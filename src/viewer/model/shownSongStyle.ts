import type { DisplayLayout } from '../../db/model/tables/displayLayouts.ts'
import type { Song } from '../../db/model/tables/songs.ts'
import { parseSongDisplayStyle } from '../../song/model/parseSongDisplayStyle.ts'
import {
  copySongDisplayStyle,
  defaultSongDisplayStyle,
  type SongDisplayStyle,
} from '../../song/model/songDisplayStyle.ts'
import type { UiPreferences } from '../../state/model/uiPreferences.ts'
import { applyDisplayStyleKeepingSongKeys } from './applyDisplayStyleKeepingSongKeys.ts'

export interface StyleSources {
  readonly song: Pick<Song, 'displaySettings' | 'capo'> | null | undefined
  /** The musician's default look; null when there is none. */
  readonly defaultDisplayStyle: string | null
  readonly layouts: readonly Pick<DisplayLayout, 'id' | 'settingsJson'>[]
  readonly preferences: Pick<
    UiPreferences,
    'defaultSongInstrument' | 'defaultSongTuningId' | 'useTheaterLayout' | 'theaterLayoutId'
  >
  readonly isTheater: boolean
  /** What the musician has changed in theater mode, where a layout would cover it. */
  readonly changes: StyleChanges | undefined
}

export type StyleChanges = Parameters<typeof copySongDisplayStyle>[1]

/** The look that belongs to the song, in theater mode or not: changes are stored in this one. */
export function ownSongStyle({
  song,
  defaultDisplayStyle,
  preferences,
}: Pick<StyleSources, 'song' | 'defaultDisplayStyle' | 'preferences'>): SongDisplayStyle {
  if (song?.displaySettings) return withCapo(parseSongDisplayStyle(song.displaySettings), song)
  const layout = parseSongDisplayStyle(defaultDisplayStyle)
  const bare = copySongDisplayStyle(defaultSongDisplayStyle, {
    capo: song?.capo ?? 0,
    instrument: preferences.defaultSongInstrument,
    tuningId: preferences.defaultSongTuningId,
  })
  return applyDisplayStyleKeepingSongKeys(layout, bare)
}

/** The look in which the open song is drawn. */
export function shownSongStyle(sources: StyleSources): SongDisplayStyle {
  const own = ownSongStyle(sources)
  const layout = sources.isTheater && theaterLayout(own, sources)
  const style = layout ? applyDisplayStyleKeepingSongKeys(layout, own) : own
  const changed = sources.changes ? copySongDisplayStyle(style, sources.changes) : style
  return withCapo(changed, sources.song)
}

function theaterLayout(own: SongDisplayStyle, { layouts, preferences }: StyleSources) {
  const id = own.theaterLayoutId ?? (preferences.useTheaterLayout ? preferences.theaterLayoutId : null)
  const layout = layouts.find((layout) => layout.id === id)
  return layout && parseSongDisplayStyle(layout.settingsJson)
}

/** The song's own capo decides, whatever an older style says. */
function withCapo(style: SongDisplayStyle, song: StyleSources['song']): SongDisplayStyle {
  const capo = song?.capo ?? 0
  return style.capo === capo ? style : copySongDisplayStyle(style, { capo })
}
