import { effect, type ReadonlySignal, signal } from '@preact/signals-core'
import { mirrorOf, shortMirrorOf } from '../../bridge/page/remote.ts'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import { audioFilter, sheetFilter, withoutTag } from '../model/songFilter.ts'
import type { SongSource } from './createFilteredSongs.ts'
import { createSongList } from './createSongList.ts'
import { createSongSelection } from './createSongSelection.ts'

type Needs = Pick<PageNeeds, 'core' | 'shell' | 'preference' | 'asActions' | 'onClose'> & {
  /** Where the list begins while a large library is still on its way; without it, the list waits for all songs. */
  readonly selectedSongId?: ReadonlySignal<string | undefined>
}

export type LibrarySongList = ReturnType<typeof createLibrarySongList>

export const songSource = ({ library }: PageNeeds['core']): SongSource => ({
  rows: mirrorOf(library.songRows),
  // Each key that is pressed begins another search. The whole list is what one comes back to.
  placesOf: (query) => (query.search === '' ? mirrorOf : shortMirrorOf)(library.songList, query),
})

/** The songs of the library as this window shows them, and what is ticked among them. */
export function createLibrarySongList(
  { core, shell, preference, asActions, onClose, selectedSongId }: Needs,
  { sortOrder, setSortField, flipSortDirection } = core.sortOrders.library,
) {
  const { setSongSortField, toggleSongSortDirection, ...list } = createSongList({
    ...songSource(core),
    storedOrder: mirrorOf(sortOrder),
    setSortField,
    flipSortDirection,
    ...(selectedSongId && {
      firstSongsOf: (query) => mirrorOf(core.library.firstSongs, query, selectedSongId.peek() ?? null),
    }),
  })

  // A filter that can no longer be seen must not go on hiding songs.
  onClose(
    preference('tagsFeatureEnabled').subscribe((enabled) => {
      if (!enabled) list.changeFilter({ tags: {} })
    }),
  )
  // Nor can the filter of a tag that is deleted, here or elsewhere: no chip is left to let go of it.
  onClose(
    effect(() => {
      const { tags } = list.filter.value
      const chosen = Object.keys(tags).filter((key) => key !== audioFilter && key !== sheetFilter)
      const present = chosen.length > 0 && mirrorOf(core.library.tags).value
      const gone = present && chosen.find((key) => !present.some(({ id }) => id === key))
      if (gone) list.changeFilter({ tags: withoutTag(tags, gone) })
    }),
  )
  // Whoever comes back from another area looks for something else.
  onClose(shell.activeMainTab.subscribe(() => list.changeFilter({ search: '' })))

  return {
    ...list,
    ...createSongSelection(),
    ...asActions({ setSongSortField, toggleSongSortDirection }),

    /** Each row can be rated, archived and deleted. Off, so that no thumb does so by accident. */
    songListEditMode: signal(false),
  }
}
