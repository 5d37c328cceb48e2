import { computed, effect } from '@preact/signals-core'
import { type RefObject, useEffect, useRef } from 'react'
import type { SongWay } from '../../chart/model/sheetWay.ts'
import type { PageSpace } from '../../chart/model/songPages.ts'
import type { SongScroller } from '../../chart/page/songScroller.ts'
import { useTransport } from './useTransport.ts'

/** In milliseconds. */
const wayBack = 600

/** A song that scrolls freely moves with the transport, and the transport with the musician's hand. */
export function useTransportScroll(
  view: RefObject<HTMLElement | null>,
  scroller: RefObject<SongScroller | undefined>,
  isFree: boolean,
  way: SongWay,
): void {
  const { playbackTransport, positionAt, commandTransport, syncTransportFromScroll } = useTransport()
  /** Also from before the pages took over: a song that stops among them goes back to its start as well. */
  const seen = useRef(playbackTransport.peek())
  useEffect(() => {
    if (!isFree) return
    const screen = view.current!
    const song = scroller.current!
    let known: PageSpace | undefined
    const space = () => {
      known ??= { viewportHeight: screen.clientHeight, contentHeight: screen.scrollHeight }
      return known
    }
    const range = () => space().contentHeight - space().viewportHeight
    const syncToHand = () => {
      if (range() > 0) syncTransportFromScroll(way.timeAt(song.place(), space()))
    }

    const isPlaying = computed(() => playbackTransport.value.phase === 'playing')
    const stopPlaying = effect(() => {
      if (!isPlaying.value) return
      const settle = song.float()
      const followClock = (time: number) => {
        frame = requestAnimationFrame(followClock)
        // A finger holds the song, and its time too.
        if (song.isInHand()) syncToHand()
        else song.jump(way.offsetAt(positionAt(time), space()))
      }
      let frame = requestAnimationFrame(followClock)
      return () => {
        cancelAnimationFrame(frame)
        settle()
      }
    })

    const stopFollowing = effect(() => {
      const { phase, position, pendingSeek, reachedEnd } = playbackTransport.value
      const before = seen.current
      seen.current = playbackTransport.peek()
      const wasAway = before.phase !== 'stopped' || before.position > 0
      const hasEnded = reachedEnd && !before.reachedEnd
      if (phase === 'stopped' && position === 0 && wasAway) song.glide(0, wayBack)
      else if (pendingSeek !== undefined) song.jump(way.offsetAt(pendingSeek, space()))
      else if (hasEnded) song.jump(range())
      if (pendingSeek !== undefined) commandTransport({ type: 'seekDone' })
    })

    const stopListening = song.onHandScroll(syncToHand)
    const stopMeasuring = song.onLayout(({ offset }) => {
      known = undefined
      // A song that fits now, or whose end shows, keeps its time; so does one on its way back to the start.
      const keepsTime = playbackTransport.peek().reachedEnd || song.isGliding()
      if (!keepsTime && offset > 0 && offset < range()) syncTransportFromScroll(way.timeAt(offset, space()))
    })

    return () => {
      stopPlaying()
      stopFollowing()
      stopListening()
      stopMeasuring()
    }
  }, [view, scroller, isFree, way, playbackTransport, positionAt, commandTransport, syncTransportFromScroll])
}
