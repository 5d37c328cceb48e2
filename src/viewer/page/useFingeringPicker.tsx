import { useValue } from '../../bridge/page/useValue.ts'
import type { ChordPlace } from '../../chords/model/fingeringChoices.ts'
import { usePreference } from '../../state/page/preferences.ts'
import { useDialogs } from '../../ui/page/DialogHost.tsx'
import { FingeringPicker } from './FingeringPicker.tsx'
import { theaterMode } from './theaterMode.ts'

/**
 * What a tap on a chord of the open song does; undefined on stage, when the musician has locked the chords there. The
 * places that are named along with the chord change together.
 */
export function useFingeringPicker() {
  const dialogs = useDialogs()
  const isLocked = usePreference('lockChordsInTheater')
  if (useValue(theaterMode) && isLocked) return undefined
  return (place: ChordPlace, alike: readonly ChordPlace[] = []): void =>
    void dialogs.show<void>((close) => (
      <FingeringPicker place={place} alike={alike} onClose={() => close()} />
    ))
}
