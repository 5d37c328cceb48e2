import { computed } from '@preact/signals-core'
import { core, mirrorOf } from '../../bridge/page/core.ts'
import type { Song } from '../../db/model/tables/songs.ts'
import { selectedSongId } from './selectedSong.ts'
import { songEditDrafts } from './songEditDrafts.ts'

let last: Song | null | undefined

/** Until another song has arrived, the one before stays, so that nothing flashes or is drawn twice. */
const arrivedSong = computed(() => {
  const id = selectedSongId.value
  const song = id === undefined ? null : mirrorOf(core.songs.song, id).value
  if (song !== undefined) last = song
  return last
})

/** The selected song as its musician left it, edits that wait to be saved included. Undefined before the first. */
export const openSong = computed(() => {
  const song = arrivedSong.value
  const draft = song && songEditDrafts.value.get(song.id)
  return draft ? { ...song, ...draft } : song
})
