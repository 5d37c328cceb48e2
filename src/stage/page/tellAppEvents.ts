/*
 * Watches the selected song, the setlist entry and the playback phase, and passes a change on to
 * tell as an app event, unless another window was last in front.
 */
import { computed, type ReadonlySignal } from '@preact/signals-core'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import type { SongScreen } from '../../viewer/page/createSongScreen.ts'
import type { Transport } from '../../viewer/page/createTransport.ts'
import type { AppEvent } from '../model/appAction.ts'

export interface EventNeeds extends Pick<PageNeeds, 'browser' | 'onClose'> {
  readonly songScreen: Pick<SongScreen, 'selectedSongId' | 'currentSetlistEntry'>
  readonly transport: Pick<Transport, 'playbackTransport'>
}

/** Tells what other devices may want to follow. Of several windows, one speaks. */
export function tellAppEvents(needs: EventNeeds, tell: (event: AppEvent) => void): void {
  const { browser, songScreen, transport, onClose } = needs
  const speak = (event: AppEvent) => browser.isLastInFront.peek() && tell(event)

  const follow = <Value>(value: ReadonlySignal<Value>, changed: (now: Value, before: Value) => void) => {
    let before = value.peek()
    // subscribe calls back at once with the present value. As before already holds it, the two are
    // equal and nothing is told at the start.
    onClose(
      value.subscribe((now) => {
        const last = before
        before = now
        if (now !== last) changed(now, last)
      }),
    )
  }
  follow(songScreen.selectedSongId, (id) => id !== undefined && speak('songSelected'))
  // Compares ids, so an entry replaced by a new object with the same id tells nothing.
  follow(
    computed(() => songScreen.currentSetlistEntry.value?.id),
    (id) => id !== undefined && speak('setlistEntryChanged'),
  )
  follow(
    computed(() => transport.playbackTransport.value.phase),
    (phase) => {
      // Other phases pass in silence; coming back from one to playing tells playbackStarted again.
      if (phase === 'playing') speak('playbackStarted')
      if (phase === 'stopped') speak('playbackStopped')
    },
  )
}
