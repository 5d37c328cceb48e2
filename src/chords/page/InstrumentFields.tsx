/*
 * Draws the choice of an instrument and, except for the piano, of its tuning. The component keeps
 * no choice of its own: the caller passes instrument and tuning in and gets the pair back through
 * onChange, always both together, so that a tuning never stays behind with an instrument it
 * doesn't belong to.
 */
import type { ReactNode } from 'react'
import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Select } from '../../ui/page/Select.tsx'
import { SettingRow } from '../../ui/page/SettingRow.tsx'
import { chordInstrumentLabel } from '../model/chordInstrumentLabel.ts'
import {
  chordInstruments,
  chordTuningsForInstrument,
  defaultChordTuning,
  type TunedInstrument,
} from '../model/chordTunings.ts'
import { localizedTuningName } from '../model/tuningNames.ts'

type Props = TunedInstrument & {
  /**
   * Replaces the word "Instrument" both on the row and on its select; the tuning row keeps its own
   * label.
   */
  readonly label?: string
  readonly help?: ReactNode
  /** Another instrument comes in its usual tuning. */
  onChange(played: TunedInstrument): void
}

/** What songs are played on. */
export function InstrumentFields({ instrument, tuningId, label, help, onChange }: Props) {
  const t = useMessages()
  // Read as a live value, so a tuning that the musician adds elsewhere appears in the list at
  // once.
  const customTunings = useValue(useCore().chords.customChordTunings)
  const tunings = chordTuningsForInstrument(instrument, customTunings)
  // An id that isn't in the list, such as that of a deleted custom tuning, is shown as the
  // default. onChange isn't called for this, so the caller still holds the old id until something
  // is chosen.
  const tuning = tunings.find(({ id }) => id === tuningId) ?? defaultChordTuning(instrument)
  const name = label ?? t('Instrument', 'general')
  return (
    <>
      <SettingRow label={name} help={help}>
        <Select
          label={name}
          options={chordInstruments.map((value) => ({ value, label: chordInstrumentLabel(t, value) }))}
          value={instrument}
          onChange={(instrument) => onChange({ instrument, tuningId: defaultChordTuning(instrument).id })}
        />
      </SettingRow>
      {instrument !== 'piano' && (
        <SettingRow label={t('Tuning')}>
          <Select
            label={t('Tuning')}
            options={tunings.map((tuning) => ({ value: tuning.id, label: localizedTuningName(t, tuning) }))}
            value={tuning.id}
            onChange={(tuningId) => onChange({ instrument, tuningId })}
          />
        </SettingRow>
      )}
    </>
  )
}
