/*
 * Listens to taps on the song in theater mode and runs the action that belongs to the place of the
 * tap: another song, another page, or play and pause. Depending on the preference, one tap is
 * enough or a second must follow soon. A tap near a chord goes to the chord while the transport
 * does not run. The returned icon shows briefly after playing has started or stopped.
 */
import type { LucideIcon } from 'lucide-react'
import Pause from 'lucide-react/icons/pause'
import Play from 'lucide-react/icons/play'
import { type RefObject, useEffect, useState } from 'react'
import { chordNear } from '../../chart/page/chordNear.ts'
import { usePreference } from '../../state/page/usePreference.ts'
import { stageTap } from '../model/stageTap.ts'
import { answersByItself } from './answersByItself.ts'
import { useSetlistSteps } from './useSetlistSteps.ts'
import { useTheater } from './useTheater.ts'
import { useTransport } from './useTransport.ts'

/** In milliseconds. */
const secondTapWithin = 300
const flashTime = 600

/** A finger on the song plays it, turns its pages and goes on to the next one. Returns the sign that confirms it. */
export function useStageTaps(
  view: RefObject<HTMLElement | null>,
  isTheater: boolean,
  isPaged: boolean,
): LucideIcon | undefined {
  const { requestTheaterPage } = useTheater()
  const { applyTransportCommand, transportIsRunning } = useTransport()
  const { stepSetlistEntry } = useSetlistSteps()
  const oneTapIsEnough = usePreference('theaterSingleTapGestures')
  const [playPauseFlashIcon, setPlayPauseFlashIcon] = useState<LucideIcon>()

  useEffect(() => {
    if (!isTheater) return
    const element = view.current!
    let playPauseFlashTimer: ReturnType<typeof setTimeout> | undefined
    let waiting: ReturnType<typeof setTimeout> | undefined

    const toggleTheaterPlayPause = () => {
      const wasRunning = transportIsRunning.peek()
      applyTransportCommand('playPause')
      const isRunning = transportIsRunning.peek()
      // A command that changed nothing gets no sign.
      if (isRunning === wasRunning) return
      // React calls a function that is given to a setter, so the icon is wrapped in one to be
      // stored as it is.
      setPlayPauseFlashIcon(() => (isRunning ? Play : Pause))
      clearTimeout(playPauseFlashTimer)
      playPauseFlashTimer = setTimeout(() => setPlayPauseFlashIcon(undefined), flashTime)
    }
    const actions = {
      previousSong: () => void stepSetlistEntry(-1),
      nextSong: () => void stepSetlistEntry(1),
      playPause: toggleTheaterPlayPause,
      previousPage: () => requestTheaterPage('previous'),
      nextPage: () => requestTheaterPage('next'),
    }
    const handleTheaterTap = ({ clientX, clientY }: MouseEvent) => {
      const { left, top, width, height } = element.getBoundingClientRect()
      // The place is given as a share of the element, whatever its size: 200 pixels from the left
      // edge of 800 are 0.25 across.
      actions[stageTap({ across: (clientX - left) / width, down: (clientY - top) / height }, isPaged)]()
    }

    // Not every browser says with the click itself what has clicked.
    let pointer = ''
    const hearPointer = ({ pointerType }: PointerEvent) => {
      pointer = pointerType
    }
    const hearTap = (event: MouseEvent) => {
      // A click made by code or by the keyboard has a detail of 0. The chord.click() below comes
      // through here again and must pass, or it would start another wait.
      const isOwnClick = event.detail === 0
      if (isOwnClick || pointer === 'mouse' || answersByItself(event)) return
      const target = event.target as Element
      const chord =
        target.closest('[data-tappable]') && chordNear(target, { x: event.clientX, y: event.clientY })
      // Decided when the finger taps; the timer uses this answer even if the transport has started
      // since.
      const answersTap = chord && !transportIsRunning.peek()
      if (oneTapIsEnough) {
        // Nothing stops the event here, so a tap that the chord answers simply goes on as a normal
        // click.
        if (!answersTap) handleTheaterTap(event)
        return
      }
      // A chord answers only when it is certain that no second tap follows.
      event.stopPropagation()
      // The first tap starts the wait, a second one within it acts. Taps at 0 and 200 milliseconds
      // are a pair; with the second at 400, each stands alone.
      if (waiting === undefined) {
        waiting = setTimeout(() => {
          waiting = undefined
          if (answersTap) chord.click()
        }, secondTapWithin)
      } else {
        clearTimeout(waiting)
        waiting = undefined
        handleTheaterTap(event)
      }
    }
    const listening = new AbortController()
    // Capturing lets the tap be heard before anything inside the element, which is what makes
    // stopPropagation keep it from the chord.
    const options = { signal: listening.signal, capture: true }
    element.addEventListener('pointerdown', hearPointer, options)
    element.addEventListener('click', hearTap, options)
    return () => {
      listening.abort()
      // Otherwise a chord could still be clicked after theater mode has ended.
      clearTimeout(waiting)
      clearTimeout(playPauseFlashTimer)
      setPlayPauseFlashIcon(undefined)
    }
  }, [
    view,
    isTheater,
    isPaged,
    oneTapIsEnough,
    requestTheaterPage,
    applyTransportCommand,
    transportIsRunning,
    stepSetlistEntry,
  ])
  return playPauseFlashIcon
}
