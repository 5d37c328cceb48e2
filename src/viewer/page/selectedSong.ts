import { signal } from '@preact/signals-core'

/** The song that this window shows and that commands act on. */
export const selectedSongId = signal<string | undefined>(undefined)

export function selectSong(id: string | undefined): void {
  selectedSongId.value = id
}
