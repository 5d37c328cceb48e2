import { signal } from '@preact/signals-core'

/** On stage: the song has the window to itself. */
export const theaterMode = signal(false)
