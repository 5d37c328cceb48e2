import { effect } from '@preact/signals-core'
import { type RefObject, useEffect } from 'react'
import { clamp } from '../../ui/model/clamp.ts'
import type { SongScroller } from './songScroller.ts'
import { useSongScreen } from './useSongScreen.ts'

/** A song that scrolls freely moves with the transport, and the transport with the musician's hand. */
export function useTransportScroll(
  view: RefObject<HTMLElement | null>,
  content: RefObject<HTMLElement | null>,
  scroller: RefObject<SongScroller | undefined>,
  isFree: boolean,
): void {
  const { playbackTransport, commandTransport, syncTransportToScroll } = useSongScreen()
  useEffect(() => {
    if (!isFree) return
    const screen = view.current!
    const song = scroller.current!
    const range = () => screen.scrollHeight - screen.clientHeight
    const follow = () => {
      const { position, phase } = playbackTransport.peek()
      if (phase !== 'stopped' && !song.isInHand()) song.jump(position * range())
    }

    let before = playbackTransport.peek()
    const stopFollowing = effect(() => {
      const now = playbackTransport.value
      const wasPlaying = before.phase !== 'stopped'
      before = now
      if (now.pendingSeek !== undefined) {
        song.jump(now.pendingSeek * range())
        commandTransport({ type: 'seekDone' })
      } else if (now.phase === 'playing') follow()
      else if (now.phase === 'stopped' && wasPlaying && !now.reachedEnd) song.glide(0, () => {})
    })
    const stopListening = song.onHandScroll(() => {
      if (range() > 0) syncTransportToScroll(clamp(screen.scrollTop / range(), 0, 1))
    })
    // Larger text makes the song longer: the line that is being sung stays in sight.
    const resizes = new ResizeObserver(follow)
    resizes.observe(content.current!)

    return () => {
      stopFollowing()
      stopListening()
      resizes.disconnect()
    }
  }, [view, content, scroller, isFree, playbackTransport, commandTransport, syncTransportToScroll])
}
