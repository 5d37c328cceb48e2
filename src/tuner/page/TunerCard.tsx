/*
 * Puts together the inside of the tuner window: a header with the title and controls, below it
 * either the readout or the help for a microphone problem, and the settings dialog. Settings,
 * tuning and problem are read from the shared tuner and changed through its methods; only whether
 * the settings are open is kept here. The height is passed down for the readout to choose its
 * layout by.
 */
import Settings from 'lucide-react/icons/settings'
import X from 'lucide-react/icons/x'
import { type ComponentProps, useState } from 'react'
import { useValue } from '../../bridge/page/useValue.ts'
import { tunerInstrumentLabel } from '../../chords/model/tunerInstrumentLabel.ts'
import { localizeTuningNameText } from '../../chords/model/tuningNames.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { MicrophoneHelp } from './MicrophoneHelp.tsx'
import css from './TunerCard.module.css'
import { TunerModeMenu } from './TunerModeMenu.tsx'
import { TunerReadout } from './TunerReadout.tsx'
import { TunerSettingsDialog } from './TunerSettingsDialog.tsx'
import { useTuner } from './useTuner.ts'

type Props = {
  /** In pixels. */
  readonly height: number
  /** They make the window follow the hand. */
  readonly headerProps: ComponentProps<'header'>
  onClose(): void
}

/** What is tuned, what is heard, and the ways to change that. */
export function TunerCard({ height, headerProps, onClose }: Props) {
  const t = useMessages()
  const tuner = useTuner()
  const settings = useValue(tuner.tunerSettings)
  const tuning = useValue(tuner.tunerTuning)
  const problem = useValue(tuner.microphoneProblem)
  const [showsSettings, setShowsSettings] = useState(false)
  const instrument = tunerInstrumentLabel(t, settings.instrument)
  // Without an instrument there is no tuning worth naming, so the title is the instrument's label
  // alone.
  const isChromatic = settings.instrument === 'allNotes'
  // In the header, className comes after the spread headerProps and so wins over a class given
  // there. The mode menu shows the mode that was chosen, even when the readout falls back to
  // another for lack of height.
  return (
    <div className={css.card}>
      <header {...headerProps} className={css.header}>
        <h2 className={css.title}>
          {isChromatic ? instrument : `${instrument} · ${localizeTuningNameText(t, tuning.name)}`}
        </h2>
        <TunerModeMenu mode={settings.mode} onChoose={tuner.setTunerMode} />
        <IconButton icon={Settings} label={t('Tuner settings')} onClick={() => setShowsSettings(true)} />
        <IconButton icon={X} label={t('Close')} onClick={onClose} />
      </header>
      {problem ? (
        <MicrophoneHelp problem={problem} onRetry={tuner.listenAgain} />
      ) : (
        <TunerReadout height={height} />
      )}
      <TunerSettingsDialog open={showsSettings} onClose={() => setShowsSettings(false)} />
    </div>
  )
}
