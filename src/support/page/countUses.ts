/*
 * Turns changes of page state into usage counts kept by the core. Each followed signal gets its
 * own effect, which also runs once at the start, so a song or setlist already selected is counted
 * too. Values that are empty or off count nothing.
 */
import { computed, effect, type ReadonlySignal } from '@preact/signals-core'
import type { Metronome } from '../../audio/page/createMetronome.ts'
import { mirrorOf } from '../../bridge/page/remote.ts'
import type { Setlists } from '../../setlists/page/createSetlists.ts'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import type { SongScreen } from '../../viewer/page/createSongScreen.ts'

export type CountedParts = Pick<PageNeeds, 'core' | 'browser' | 'onClose'> & {
  readonly metronome: Pick<Metronome, 'metronomeOn'>
  readonly setlists: Pick<Setlists, 'selectedSetlistId'>
  readonly songScreen: Pick<SongScreen, 'selectedSongId'>
}

/** Counts what the musician does in this window. Printing and importing count themselves. */
export function countUses({ core, browser, metronome, setlists, songScreen, onClose }: CountedParts): void {
  const { usage } = core
  const follow = <Value>(value: ReadonlySignal<Value>, turned: (next: Value) => Promise<void> | undefined) =>
    onClose(
      effect(() => {
        // Counting is incidental: a rejected call is swallowed so that it does not surface as an
        // unhandled rejection.
        turned(value.value)?.catch(() => {})
      }),
    )
  const live = mirrorOf(core.live.status)
  // Narrowed to the id, so that other changes in the live status do not count the same session
  // again.
  const sessionId = computed(() => live.value?.sessionId)

  follow(browser.isVisible, usage.windowTurned)
  follow(songScreen.selectedSongId, (id) => (id ? usage.countSongRendered() : undefined))
  follow(setlists.selectedSetlistId, (id) => (id ? usage.countFeature('setlist') : undefined))
  follow(sessionId, (id) => (id ? usage.countFeature('band_live') : undefined))
  follow(metronome.metronomeOn, (isOn) => (isOn ? usage.countFeature('metronome') : undefined))
}
