import { useEffect, useState } from 'react'
import { useSongScreen } from './useSongScreen.ts'
import { useTheater } from './useTheater.ts'

/** In milliseconds. Long enough to read five signs in the dark. */
const restAfter = 5000

/** What fades shows itself when a song opens, when it comes on stage, and again at each touch. */
export function useAwake(): boolean {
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
    addEventListener('pointerdown', wake)
    return () => {
      for (const stop of stops) stop()
      removeEventListener('pointerdown', wake)
      clearTimeout(timer)
    }
  }, [selectedSongId, theaterMode])
  return isAwake
}
