import { createPart } from '../../bridge/page/createPart.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import type { ChordPlace } from '../../chords/model/fingeringChoices.ts'
import { usePreference } from '../../state/page/usePreference.ts'
import type { Actions } from '../../ui/page/notices.ts'
import { useTheater } from './useTheater.ts'

type FingeringPicking = Actions<{
  chooseOccurrenceFingering(place: ChordPlace, alike?: readonly ChordPlace[]): Promise<void>
}>

export const [FingeringPickerContext, usePicking] = createPart<FingeringPicking>('fingering picker')

/** What a tap on a chord of the open song does; undefined in theater mode, when the musician has locked the chords there. */
export function useFingeringPicker() {
  const { theaterMode } = useTheater()
  const { chooseOccurrenceFingering } = usePicking()
  const isLocked = usePreference('lockChordsInTheater')
  return useValue(theaterMode) && isLocked ? undefined : chooseOccurrenceFingering
}
