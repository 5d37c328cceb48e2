import { signal } from '@preact/signals-core'

/** Each row of the list can be rated, archived and deleted. Off, so that no thumb does so by accident. */
export const songListEditMode = signal(false)
