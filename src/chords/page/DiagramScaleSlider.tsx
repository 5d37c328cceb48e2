/*
 * Lets the musician set the size of chord diagrams, kept apart for each instrument in one shared
 * preference. The slider shows the stored scale and writes the whole record back with one entry
 * replaced, so the other instruments keep theirs.
 */
import { useMessages } from '../../l10n/page/useMessages.ts'
import { usePagePreferences, usePreference } from '../../state/page/usePreference.ts'
import { clamp } from '../../ui/model/clamp.ts'
import { Slider } from '../../ui/page/Slider.tsx'
import type { ChordInstrument } from '../model/chordTunings.ts'

/** How large the shapes of an instrument are where a musician chooses among them. */
export function DiagramScaleSlider({ instrument }: { readonly instrument: ChordInstrument }) {
  const t = useMessages()
  const { changePreferences } = usePagePreferences()
  const scales = usePreference('chordGridScalesByInstrument')
  // A stored scale beyond the limit is only clamped for display: 2 on a guitar reads as 130 % and
  // stays stored until the slider is moved.
  const largest = instrument === 'piano' ? 2.6 : 1.3
  return (
    <Slider
      label={t('Diagram size', 'display style')}
      value={clamp(scales[instrument] ?? 1, 0.6, largest)}
      minimum={0.6}
      maximum={largest}
      step={0.1}
      wording={(scale) => `${Math.round(100 * scale)} %`}
      onChange={(scale) =>
        void changePreferences({ chordGridScalesByInstrument: { ...scales, [instrument]: scale } })
      }
    />
  )
}
