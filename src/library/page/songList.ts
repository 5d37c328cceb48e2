import { computed } from '@preact/signals-core'
import { core, mirrorOf } from '../../bridge/page/core.ts'
import { activeMainTab } from '../../state/page/activeMainTab.ts'
import { uiPreferences } from '../../state/page/preferences.ts'
import { createSongList } from './createSongList.ts'

const { songRows, songListChanges, filterAndSortSongs } = core.library
const { sortOrder, setSortField, flipSortDirection } = core.sortOrders.library

/** The songs of the library as this window shows them. */
export const songList = createSongList({
  rows: mirrorOf(songRows),
  changes: mirrorOf(songListChanges),
  storedOrder: mirrorOf(sortOrder),
  setSortField,
  flipSortDirection,
  filterAndSortSongs,
})

const withTags = computed(() => uiPreferences.value.tagsFeatureEnabled)

// A filter that can no longer be seen must not go on hiding songs.
withTags.subscribe((enabled) => {
  if (!enabled) songList.changeFilter({ tags: {} })
})

// Whoever comes back from another area looks for something else.
activeMainTab.subscribe(() => songList.changeFilter({ search: '' }))
