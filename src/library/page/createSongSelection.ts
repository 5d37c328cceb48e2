import { signal } from '@preact/signals-core'
import { emptySelection, type SongSelection } from '../model/songSelection.ts'

/** The songs of a list that are ticked, to do something with all of them. */
export function createSongSelection() {
  const songSelection = signal<SongSelection | undefined>(undefined)
  return {
    /** The ticked songs while the list is in multi-select; `undefined` else. */
    songSelection,

    toggleSongSelectionMode: (): void => {
      songSelection.value = songSelection.peek() ? undefined : emptySelection
    },

    clearMultiSelection: (): void => {
      if (songSelection.peek()) songSelection.value = emptySelection
    },
  }
}
