import { useValue } from '../../bridge/page/useValue.ts'
import { usePreference } from '../../state/page/usePreference.ts'
import { useSongScreen } from './useSongScreen.ts'

/** What a tap on a chord of the open song does; undefined in theater mode, when the musician has locked the chords there. */
export function useFingeringPicker() {
  const { theaterMode, chooseOccurrenceFingering } = useSongScreen()
  const isLocked = usePreference('lockChordsInTheater')
  return useValue(theaterMode) && isLocked ? undefined : chooseOccurrenceFingering
}
