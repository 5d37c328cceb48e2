/*
 * Lets the musician choose an instrument and tuning, set the song's key, and see and pick the
 * fingerings of its chords. The song's text is transposed by the steps in effect before the chords
 * are looked up, so the diagrams match the sounding key rather than the written one. Instrument
 * and tuning are written to the song's style, whereas the diagram size is a preference kept for
 * each instrument. Without any diagrams, a message takes the place of the size slider and the
 * list.
 */
import { useMemo } from 'react'
import { useValue } from '../../bridge/page/useValue.ts'
import { useChordChoices } from '../../chart/page/useChordChoices.ts'
import { chordInstrumentFromKey } from '../../chords/model/chordTunings.ts'
import { InstrumentFields } from '../../chords/page/InstrumentFields.tsx'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { transposeChordProText } from '../../song/model/transposeChordProText.ts'
import { usePagePreferences, usePreference } from '../../state/page/usePreference.ts'
import { SettingRow } from '../../ui/page/SettingRow.tsx'
import { UnitSliderField } from '../../ui/page/UnitSliderField.tsx'
import { KeyFields } from '../../viewer/page/KeyFields.tsx'
import { SongDiagramItems } from '../../viewer/page/SongDiagramItems.tsx'
import { useFingeringPicker } from '../../viewer/page/useFingeringPicker.ts'
import { useSongScreen } from '../../viewer/page/useSongScreen.ts'
import { useSongStyle } from '../../viewer/page/useSongStyle.ts'
import { useTransposition } from '../../viewer/page/useTransposition.ts'
import css from './InstrumentPane.module.css'

/** The instrument that the chords of the open song are shown for, and how each of them is played. */
export function InstrumentPane() {
  const t = useMessages()
  const { settledSongStyle, changeSongStyle } = useSongStyle()
  const style = useValue(settledSongStyle)
  const steps = useValue(useTransposition().effectiveTranspose)
  // May be absent, in which case the key fields are left out. They are keyed by the song's id, so
  // another song gives them fresh state.
  const song = useValue(useSongScreen().openSong)
  const chooseOccurrenceFingering = useFingeringPicker()
  const text = song?.chordproText ?? ''
  const scales = usePreference('chordGridScalesByInstrument')
  const { changePreferences } = usePagePreferences()

  const instrument = chordInstrumentFromKey(style.instrument)
  // An instrument without a stored size counts as 1. The list draws at 1.2 times this value, so
  // 0.5 becomes 0.6. A new size is spread over the other instruments' sizes, which would otherwise
  // be lost.
  const scale = scales[instrument] ?? 1
  // Remembered, so that dragging a slider or another redraw does not transpose the whole text
  // again.
  const shownText = useMemo(() => transposeChordProText(text, steps), [text, steps])
  const choices = useChordChoices(shownText, style, steps)
  return (
    <>
      <InstrumentFields
        instrument={instrument}
        tuningId={style.tuningId}
        onChange={(played) => changeSongStyle(played)}
      />
      {song && <KeyFields key={song.id} song={song} steps={steps} hasCapo={instrument !== 'piano'} />}
      {choices.diagrams.length === 0 ? (
        <p className={css.none}>{t('No song selected or no chords found.')}</p>
      ) : (
        <>
          <SettingRow label={t('Diagram size', 'song view')}>
            <UnitSliderField
              label={t('Diagram size', 'song view')}
              kind="percent"
              minimum={0.4}
              maximum={1.8}
              value={scale}
              onChange={(scale) =>
                void changePreferences({ chordGridScalesByInstrument: { ...scales, [instrument]: scale } })
              }
            />
          </SettingRow>
          <ul className={css.chords}>
            <SongDiagramItems
              choices={choices}
              style={style}
              scale={scale * 1.2}
              nameSize={14 * (1 + style.chordDiagramFontScale)}
              onChoose={chooseOccurrenceFingering}
            />
          </ul>
        </>
      )}
    </>
  )
}
