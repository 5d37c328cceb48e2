import { signal } from '@preact/signals-core'

/** The song that this window shows and that commands act on. */
export const selectedSongId = signal<string | undefined>(undefined)

export function selectSong(id: string | undefined): void {
  selectedSongId.value = id
}

/** The next or the previous one of a list, which does not wrap around. A song from elsewhere leads to the first. */
export function selectAdjacentLibrarySong(songs: readonly { readonly id: string }[], step: 1 | -1): void {
  const index = songs.findIndex(({ id }) => id === selectedSongId.peek())
  const song = songs[index < 0 ? 0 : index + step]
  if (song) selectSong(song.id)
}
