import Settings from 'lucide-react/icons/settings'
import X from 'lucide-react/icons/x'
import { type ComponentProps, useState } from 'react'
import { useValue } from '../../bridge/page/useValue.ts'
import { tunerInstrumentLabel } from '../../chords/model/tunerInstrumentLabel.ts'
import { nearestChromaticNote } from '../../chords/model/tunerNotes.ts'
import { localizeTuningNameText } from '../../chords/model/tuningNames.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { tunerLayout } from '../model/tunerLayout.ts'
import { isInTune } from '../model/tunerReading.ts'
import { MicrophoneHelp } from './MicrophoneHelp.tsx'
import css from './TunerCard.module.css'
import { TunerLeds } from './TunerLeds.tsx'
import { TunerModeMenu } from './TunerModeMenu.tsx'
import { TunerNeedle } from './TunerNeedle.tsx'
import { TunerSettingsDialog } from './TunerSettingsDialog.tsx'
import { TunerStrobe } from './TunerStrobe.tsx'
import { useTuner } from './useTuner.ts'

const displays = { classicNeedle: TunerNeedle, ledStripe: TunerLeds, strobe: TunerStrobe }

type Props = {
  /** In pixels. */
  readonly height: number
  /** They make the window follow the hand. */
  readonly headerProps: ComponentProps<'header'>
  onClose(): void
}

/** The note that is heard, how far it is off, and the string that it belongs to. */
export function TunerCard({ height, headerProps, onClose }: Props) {
  const t = useMessages()
  const tuner = useTuner()
  const settings = useValue(tuner.tunerSettings)
  const tuning = useValue(tuner.tunerTuning)
  const reading = useValue(tuner.tunerReading)
  const problem = useValue(tuner.microphoneProblem)
  const [showsSettings, setShowsSettings] = useState(false)
  const { mode, showsStrings, showsHint } = tunerLayout(height, settings)
  const Display = displays[mode]
  const { frequency, cents, level } = reading
  const isRight = isInTune(reading)
  const instrument = tunerInstrumentLabel(t, settings.instrument)
  const isChromatic = settings.instrument === 'allNotes'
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
        <>
          <p
            className={css.heard}
            data-in-tune={isRight || undefined}
            style={{ opacity: frequency === null ? undefined : 0.4 + 0.6 * level }}
          >
            <strong className={css.note}>
              {frequency === null ? '–' : nearestChromaticNote(frequency, settings.referenceA4).name}
            </strong>
            <span className={css.frequency}>{frequency !== null && `${frequency.toFixed(1)} Hz`}</span>
          </p>
          <div className={css.display}>
            <Display cents={cents} level={level} />
          </div>
          {showsStrings && (
            <ul className={css.strings}>
              {tuning.strings.map((string, index) => (
                <li
                  key={String(index)}
                  className={css.string}
                  data-active={string === reading.note || undefined}
                >
                  {string.name}
                </li>
              ))}
            </ul>
          )}
          <p role="status" className={css.hint} data-hidden={!showsHint || undefined}>
            {frequency === null ? t('Play a note') : isRight && t('In tune')}
          </p>
        </>
      )}
      <TunerSettingsDialog open={showsSettings} onClose={() => setShowsSettings(false)} />
    </div>
  )
}
