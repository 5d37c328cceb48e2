import { computed, effect } from '@preact/signals-core'
import { type RefObject, useEffect } from 'react'
import type { SongWay } from '../model/sheetWay.ts'
import type { PageSpace } from '../model/songPages.ts'
import type { SongScroller } from './songScroller.ts'
import { useSongScreen } from './useSongScreen.ts'

/** In milliseconds. */
const wayBack = 600

/** A song that scrolls freely moves with the transport, and the transport with the musician's hand. */
export function useTransportScroll(
  view: RefObject<HTMLElement | null>,
  scroller: RefObject<SongScroller | undefined>,
  isFree: boolean,
  way: SongWay,
): void {
  const { playbackTransport, positionAt, commandTransport, syncTransportToScroll } = useSongScreen()
  useEffect(() => {
    if (!isFree) return
    const screen = view.current!
    const song = scroller.current!
    let space: PageSpace = { viewportHeight: 0, contentHeight: 0 }
    let range = 0
    const syncToHand = () => {
      if (range > 0) syncTransportToScroll(way.timeAt(song.place(), space))
    }

    const isPlaying = computed(() => playbackTransport.value.phase === 'playing')
    const stopPlaying = effect(() => {
      if (!isPlaying.value) return
      const settle = song.float()
      const followClock = (time: number) => {
        frame = requestAnimationFrame(followClock)
        // A finger holds the song, and its time too.
        if (song.isInHand()) syncToHand()
        else song.jump(way.offsetAt(positionAt(time), space))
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
      else if (pendingSeek !== undefined) song.jump(way.offsetAt(pendingSeek, space))
      else if (hasEnded) song.jump(range)
      if (pendingSeek !== undefined) commandTransport({ type: 'seekDone' })
    })

    const stopListening = song.onHandScroll(syncToHand)
    const stopMeasuring = song.onLayout(({ offset }) => {
      space = { viewportHeight: screen.clientHeight, contentHeight: screen.scrollHeight }
      range = space.contentHeight - space.viewportHeight
      // A song that fits now, or whose end shows, keeps its time.
      if (offset > 0 && offset < range && !playbackTransport.peek().reachedEnd)
        syncTransportToScroll(way.timeAt(offset, space))
    })

    return () => {
      stopPlaying()
      stopFollowing()
      stopListening()
      stopMeasuring()
    }
  }, [view, scroller, isFree, way, playbackTransport, positionAt, commandTransport, syncTransportToScroll])
}
