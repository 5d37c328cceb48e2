import { signal } from '@preact/signals-core'
import { emptySelection, type SongSelection } from '../model/songSelection.ts'

/** The ticked songs while the list is in multi-select; `undefined` else. */
export const songSelection = signal<SongSelection | undefined>(undefined)

export function toggleSongSelectionMode(): void {
  songSelection.value = songSelection.peek() ? undefined : emptySelection
}

export function clearMultiSelection(): void {
  if (songSelection.peek()) songSelection.value = emptySelection
}
