import type { ReadonlySignal } from '@preact/signals-core'
import {
  changeManySongs,
  type ManySongsChanged,
  type ManySongsNeeds,
} from '../../song/core/changeManySongs.ts'
import { parseSongDisplayStyle } from '../../song/model/parseSongDisplayStyle.ts'
import { encodeSongStyleJson } from '../../song/model/songDisplayStyle.ts'
import type { UiPreferences } from '../../state/model/uiPreferences.ts'
import { applyDisplayStyleKeepingSongKeys } from '../../viewer/model/applyDisplayStyleKeepingSongKeys.ts'
import { ownSongStyle } from '../../viewer/model/shownSongStyle.ts'

interface Needs extends ManySongsNeeds {
  readonly uiPreferences: ReadonlySignal<UiPreferences>
}

export interface DressOptions {
  /** The look of songs without one of their own. */
  readonly defaultDisplayStyle: string | null
  /** Leaves songs alone that have no look of their own: they change with the default. */
  readonly onlyDressed?: boolean
  readonly operation?: `bulk_${string}`
}

/** Gives many songs the look of a layout, all but what describes the song itself. */
export function dressSongs(
  needs: Needs,
  ids: readonly string[],
  /** A display style as JSON. */
  layout: string | null,
  { defaultDisplayStyle, onlyDressed = false, operation }: DressOptions,
): Promise<ManySongsChanged> {
  const style = parseSongDisplayStyle(layout)
  const preferences = needs.uiPreferences.peek()
  return changeManySongs(needs, ids, {
    fact: 'displaySettings',
    operation,
    next: (song) => {
      if (song.deletedAt !== null || (onlyDressed && !song.displaySettings)) return undefined
      const own = ownSongStyle({ song, defaultDisplayStyle, preferences })
      return encodeSongStyleJson(applyDisplayStyleKeepingSongKeys(style, own))
    },
  })
}
