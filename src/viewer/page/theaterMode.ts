import { signal } from '@preact/signals-core'
import { core } from '../../bridge/page/core.ts'
import { activeMainTab } from '../../state/page/activeMainTab.ts'

/** On stage: the song has the window to itself. Changed by `setTheaterMode`. */
export const theaterMode = signal(false)

/** For one time on stage: the next one shows the notes again. */
export const stickyNotesHiddenInTheater = signal(false)

/** A device that follows the leader of a live session stays in the area where its musician is. */
export function setTheaterMode(on: boolean, { followsLeader = false } = {}): void {
  if (theaterMode.peek() === on) return
  if (on && !followsLeader) activeMainTab.value = 'songs'
  if (!on) stickyNotesHiddenInTheater.value = false
  theaterMode.value = on
  core.app.logBasic('ui', 'theater', { on }).catch(() => {})
}

export function toggleTheaterMode(): void {
  setTheaterMode(!theaterMode.peek())
}
