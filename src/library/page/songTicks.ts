import { signal } from '@preact/signals-core'
import { emptySelection, type SongSelection } from '../model/songSelection.ts'

/** The ticked songs while the list is in multi-select; `undefined` else. */
export const songTicks = signal<SongSelection | undefined>(undefined)

export function toggleMultiSelect(): void {
  songTicks.value = songTicks.peek() ? undefined : emptySelection
}

export function untickSongs(): void {
  if (songTicks.peek()) songTicks.value = emptySelection
}
