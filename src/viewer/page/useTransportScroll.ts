import { computed, effect } from '@preact/signals-core'
import { type RefObject, useEffect } from 'react'
import { clamp } from '../../ui/model/clamp.ts'
import type { SongScroller } from './songScroller.ts'
import { useSongScreen } from './useSongScreen.ts'

/** In milliseconds. */
const wayBack = 600

/** A song that scrolls freely moves with the transport, and the transport with the musician's hand. */
export function useTransportScroll(
  view: RefObject<HTMLElement | null>,
  scroller: RefObject<SongScroller | undefined>,
  isFree: boolean,
): void {
  const { playbackTransport, positionAt, commandTransport, syncTransportToScroll } = useSongScreen()
  useEffect(() => {
    if (!isFree) return
    const screen = view.current!
    const song = scroller.current!
    let range = 0
    const syncToHand = () => {
      if (range > 0) syncTransportToScroll(clamp(song.place() / range, 0, 1))
    }

    const isPlaying = computed(() => playbackTransport.value.phase === 'playing')
    const stopPlaying = effect(() => {
      if (!isPlaying.value) return
      const settle = song.float()
      const followClock = (time: number) => {
        frame = requestAnimationFrame(followClock)
        // A finger holds the song, and its time too.
        if (song.isInHand()) syncToHand()
        else song.jump(positionAt(time) * range)
      }
      let frame = requestAnimationFrame(followClock)
      return () => {
        cancelAnimationFrame(frame)
        settle()
      }
    })

    let before = playbackTransport.peek()
    const stopFollowing = effect(() => {
      const { phase, position, pendingSeek, reachedEnd } = playbackTransport.value
      const wasAway = before.phase !== 'stopped' || before.position > 0
      const hasEnded = reachedEnd && !before.reachedEnd
      before = playbackTransport.peek()
      if (phase === 'stopped' && position === 0 && wasAway) song.glide(0, wayBack)
      else if (pendingSeek !== undefined) song.jump(pendingSeek * range)
      else if (hasEnded) song.jump(range)
      if (pendingSeek !== undefined) commandTransport({ type: 'seekDone' })
    })

    const stopListening = song.onHandScroll(syncToHand)
    const stopMeasuring = song.onLayout(({ offset }) => {
      range = screen.scrollHeight - screen.clientHeight
      // A song that fits now, or whose end shows, keeps its time.
      if (offset > 0 && offset < range && !playbackTransport.peek().reachedEnd)
        syncTransportToScroll(offset / range)
    })

    return () => {
      stopPlaying()
      stopFollowing()
      stopListening()
      stopMeasuring()
    }
  }, [view, scroller, isFree, playbackTransport, positionAt, commandTransport, syncTransportToScroll])
}
