/*
 * Edits the tuner's settings in a dialog: instrument, tuning, microphone and reference pitch. Each
 * control shows a value from the shared tuner and calls its setter at once, so there is nothing to
 * confirm and closing discards nothing. The instrument decides which tunings are listed.
 */
import { useValue } from '../../bridge/page/useValue.ts'
import { tunerInstrumentLabel } from '../../chords/model/tunerInstrumentLabel.ts'
import { tunerInstruments, tunerPresetTunings } from '../../chords/model/tunerTunings.ts'
import { localizeTuningNameText } from '../../chords/model/tuningNames.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from '../../ui/page/Button.tsx'
import { Dialog } from '../../ui/page/Dialog.tsx'
import { Select } from '../../ui/page/Select.tsx'
import { SettingRow } from '../../ui/page/SettingRow.tsx'
import { Stepper } from '../../ui/page/Stepper.tsx'
import { MicrophoneSetting } from './MicrophoneSetting.tsx'
import css from './TunerSettingsDialog.module.css'
import { useTuner } from './useTuner.ts'

/**
 * The caller owns whether it is open; onClose only asks for a change.
 */
type Props = { readonly open: boolean; onClose(): void }

export function TunerSettingsDialog({ open, onClose }: Props) {
  const t = useMessages()
  const tuner = useTuner()
  const { instrument, referenceA4 } = useValue(tuner.tunerSettings)
  const tuning = useValue(tuner.tunerTuning)
  // Returns a handler, bound to the pitch of this render. It steps from the exact value, not from
  // the rounded one on display.
  const stepPitch = (step: number) => () => tuner.setTunerReferencePitch(referenceA4 + step)
  // The tuning row is left out for allNotes, where there are no strings to choose. The microphone
  // row is mounted only while the dialog is open, so its devices are listed afresh at each
  // opening. At 415 and 466 Hz the stepper gets no handler for the direction that would lead out
  // of the range. Reset compares the exact pitch: 440.4 is shown as 440 but can still be reset.
  return (
    <Dialog title={t('Tuner settings')} open={open} onDismiss={onClose} leaveLabel={t('Close')}>
      <SettingRow label={t('Instrument', 'tuner')}>
        <Select
          label={t('Instrument', 'tuner')}
          options={tunerInstruments.map((value) => ({ value, label: tunerInstrumentLabel(t, value) }))}
          value={instrument}
          onChange={tuner.setTunerInstrument}
        />
      </SettingRow>
      {instrument !== 'allNotes' && (
        <SettingRow label={t('Tuning')}>
          <Select
            label={t('Tuning')}
            options={tunerPresetTunings(instrument).map(({ id, name }) => ({
              value: id,
              label: localizeTuningNameText(t, name),
            }))}
            value={tuning.id}
            onChange={tuner.setTunerTuning}
          />
        </SettingRow>
      )}
      {open && <MicrophoneSetting />}
      <SettingRow label={t('Reference pitch')}>
        <div className={css.pitch}>
          <span>
            {t('A4 =')} {Math.round(referenceA4)} Hz
          </span>
          <Stepper
            decreaseLabel={t('-1 Hz')}
            increaseLabel={t('+1 Hz')}
            onDecrease={referenceA4 > 415 ? stepPitch(-1) : undefined}
            onIncrease={referenceA4 < 466 ? stepPitch(1) : undefined}
          />
          <Button
            look="quiet"
            disabled={referenceA4 === 440}
            onClick={() => tuner.setTunerReferencePitch(440)}
          >
            {t('Reset', 'tuner')}
          </Button>
        </div>
      </SettingRow>
    </Dialog>
  )
}
