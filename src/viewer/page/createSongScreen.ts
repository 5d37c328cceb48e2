import { computed, signal } from '@preact/signals-core'
import { mirrorOf } from '../../bridge/page/remote.ts'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import type { ShownSong } from '../../song/core/shownSongs.ts'
import type { CurrentSetlistEntry, LeaderTransposition } from '../../song/model/shownTransposition.ts'
import { createReadingMark } from './createReadingMark.ts'
import type { SongDrafts } from './createSongDrafts.ts'

type Needs = Pick<PageNeeds, 'core'> & Pick<SongDrafts, 'songEditDrafts'>

/** Which song shows, and what is in it. */
export function createSongScreen({ core, songEditDrafts }: Needs) {
  const selection = signal<{ readonly id: string | undefined }>({ id: undefined })
  const selectedSongId = computed(() => selection.value.id)
  const currentSetlistEntry = signal<CurrentSetlistEntry | undefined>(undefined)
  const selectSong = (id: string | undefined): void => {
    selection.value = { id }
  }

  /** Until another song has arrived, the one before stays, so that nothing flashes or is drawn twice. */
  let last: ShownSong | null | undefined
  let arrivedFor: object | undefined
  let isReadInTrash = false
  const arrivedSong = computed(() => {
    const selected = selection.value
    const song = selected.id === undefined ? null : mirrorOf(core.songs.song, selected.id).value
    if (song === undefined) return last
    // Who opens a song of the trash wants to read it. One that goes there while it is open is closed, unless another
    // device has put it there: she may be playing it.
    const isInTrash = song !== null && song.deletedAt !== null
    const isFromElsewhere = song?.id === last?.id && song?.syncStatus === 'synced'
    isReadInTrash = isInTrash && (isReadInTrash || arrivedFor !== selected || isFromElsewhere)
    arrivedFor = selected
    last = isInTrash && !isReadInTrash ? null : song
    return last
  })

  return {
    selectedSongId,
    hasSelectedSong: computed(() => selectedSongId.value !== undefined),
    selectSong,

    /** The next or the previous one of a list, which does not wrap around. A song from elsewhere leads to the first. */
    selectAdjacentLibrarySong: (songs: readonly { readonly id: string }[], step: 1 | -1): void => {
      const index = songs.findIndex(({ id }) => id === selectedSongId.peek())
      const song = songs[index < 0 ? 0 : index + step]
      if (song) selectSong(song.id)
    },

    readingMark: createReadingMark(),

    /** The entry of a setlist that is being played. Whoever plays a setlist keeps it up to date. */
    currentSetlistEntry,

    /** How the leader plays a song, while this device follows one. It is shown and never stored. */
    leaderTransposition: signal<LeaderTransposition | undefined>(undefined),

    /** The selected song as the library, its trash or a band holds it. */
    storedSong: arrivedSong,

    /** The selected song as its musician left it, edits that wait to be saved included. Undefined before the first. */
    openSong: computed(() => {
      const song = arrivedSong.value
      const draft = song && songEditDrafts.value.get(song.id)
      if (!draft) return song
      const { baseText, ...changes } = draft
      return { ...song, ...changes }
    }),
  }
}

export type SongScreen = ReturnType<typeof createSongScreen>
