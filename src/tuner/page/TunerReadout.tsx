/*
 * Shows the current reading as a note name with its frequency, a display of the deviation, the
 * strings and a short hint. The height and settings go through tunerLayout, which decides the
 * display and which of the lower parts appear. Everything is derived anew from the tuner's shared
 * values, so nothing is kept here between readings.
 */
import { useValue } from '../../bridge/page/useValue.ts'
import { nearestChromaticNote } from '../../chords/model/tunerNotes.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { tunerLayout } from '../model/tunerLayout.ts'
import { isInTune } from '../model/tunerReading.ts'
import { TunerLeds } from './TunerLeds.tsx'
import { TunerNeedle } from './TunerNeedle.tsx'
import css from './TunerReadout.module.css'
import { TunerStrobe } from './TunerStrobe.tsx'
import { useTuner } from './useTuner.ts'

/**
 * All of them take the same cents and level, so they can stand in for one another.
 */
const displays = { classicNeedle: TunerNeedle, ledStripe: TunerLeds, strobe: TunerStrobe }

/** The note that is heard, how far it is off, and the string that it belongs to. It changes 20 times a second. */
export function TunerReadout({ height }: { readonly height: number }) {
  const t = useMessages()
  const tuner = useTuner()
  const settings = useValue(tuner.tunerSettings)
  const tuning = useValue(tuner.tunerTuning)
  const reading = useValue(tuner.tunerReading)
  // The mode may differ from the chosen one: for a guitar at a height of 300, a needle has 300 -
  // 114 - 52 - 34 = 100 pixels, less than 130, and becomes the LED stripe.
  const { mode, showsStrings, showsHint } = tunerLayout(height, settings)
  const Display = displays[mode]
  const { frequency, cents, level } = reading
  // The cents are also 0 when no string is near enough, so they cannot tell this alone; isInTune
  // asks for a note and for steadiness too.
  const isRight = isInTune(reading)
  // The large name is the nearest chromatic note, which need not be a string of the tuning. The
  // active string is found by identity, which works because nearestTuningString returns the very
  // object from the tuning's list.
  return (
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
            <li key={String(index)} className={css.string} data-active={string === reading.note || undefined}>
              {string.name}
            </li>
          ))}
        </ul>
      )}
      <p role="status" className={css.hint} data-hidden={!showsHint || undefined}>
        {frequency === null ? t('Play a note') : isRight && t('In tune')}
      </p>
    </>
  )
}
