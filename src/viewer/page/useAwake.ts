import { type RefObject, useEffect, useState } from 'react'
import { useSongScreen } from './useSongScreen.ts'
import { useTheater } from './useTheater.ts'

/** In milliseconds. Long enough to read five signs in the dark. */
const restAfter = 5000

/** In pixels. */
const reach = 80

/**
 * What fades shows itself when a song opens, when it comes on stage, and again at each touch: at one that comes near,
 * where it floats over the words.
 */
export function useAwake(floating?: RefObject<HTMLElement | null>): boolean {
  const { selectedSongId } = useSongScreen()
  const { theaterMode } = useTheater()
  const [isAwake, setAwake] = useState(true)
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined
    const wake = () => {
      setAwake(true)
      clearTimeout(timer)
      timer = setTimeout(() => setAwake(false), restAfter)
    }
    const stops = [selectedSongId.subscribe(wake), theaterMode.subscribe(wake)]
    const hearTouch = ({ clientX, clientY }: PointerEvent) => {
      const box = floating?.current?.getBoundingClientRect()
      if (!box || (clientX > box.left - reach && clientY > box.top - reach && clientY < box.bottom + reach))
        wake()
    }
    addEventListener('pointerdown', hearTouch)
    return () => {
      for (const stop of stops) stop()
      removeEventListener('pointerdown', hearTouch)
      clearTimeout(timer)
    }
  }, [selectedSongId, theaterMode, floating])
  return isAwake
}
