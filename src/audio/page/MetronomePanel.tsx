/*
 * Gathers the metronome's settings: on and off, tempo, time signature, accent and volume. The
 * values come from the metronome, the transport's playback settings and a preference, and each
 * control hands its change to the metronome, which is the only writer here. Nothing is kept in the
 * panel itself, so it shows the same wherever it is mounted. The tempo reaches the song only by
 * the save button.
 */
import Pointer from 'lucide-react/icons/pointer'
import Save from 'lucide-react/icons/save'
import { useReading, useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { usePreference } from '../../state/page/usePreference.ts'
import { Button } from '../../ui/page/Button.tsx'
import { MetronomeBpmField } from '../../ui/page/MetronomeBpmField.tsx'
import { Select } from '../../ui/page/Select.tsx'
import { SettingRow } from '../../ui/page/SettingRow.tsx'
import { Slider } from '../../ui/page/Slider.tsx'
import { SwitchRow } from '../../ui/page/SwitchRow.tsx'
import { useSongScreen } from '../../viewer/page/useSongScreen.ts'
import { useTransport } from '../../viewer/page/useTransport.ts'
import { timeSignatureChoices } from '../model/timeSignatureChoices.ts'
import css from './MetronomePanel.module.css'
import { useMetronome } from './useMetronome.ts'

/** Everything that can be set of the metronome. */
export function MetronomePanel() {
  const t = useMessages()
  const metronome = useMetronome()
  // This is the metronome's current tempo, which may differ from the song's. Typing and tapping
  // change it; a tap passes on the time stamp of its event, so the moment of the press counts and
  // not that of the handling.
  const tempo = useValue(metronome.metronomeTempo)
  // Saving is disabled without an open song, and also when the song already has this tempo and
  // there would be nothing to save.
  const song = useValue(useSongScreen().openSong)
  const settings = useReading(useTransport().playbackTransport, ({ settings }) => settings)
  const { metronomeTimeSignatureNumerator: beats, metronomeTimeSignatureDenominator: noteValue } = settings
  // Has the same form as the choices, because the select finds its value by this text. A song in
  // 7/8 gives '7/8', which `timeSignatureChoices` appends to the usual ones, so the select can
  // still show it.
  const signature = `${beats}/${noteValue}`
  return (
    <div className={css.panel}>
      <SwitchRow
        label={t('Metronome')}
        checked={useValue(metronome.metronomeOn)}
        onChange={metronome.setMetronomeOn}
      />
      <SettingRow label={t('Tempo')}>
        <div className={css.tempo}>
          <MetronomeBpmField
            bpm={tempo}
            beat={useValue(metronome.metronomeBeat)}
            onChange={metronome.setMetronomeTempo}
          />
          <Button icon={Pointer} onClick={({ timeStamp }) => metronome.tapMetronomeTempo(timeStamp)}>
            {t('Tap', 'tempo')}
          </Button>
        </div>
      </SettingRow>
      <Button
        look="quiet"
        icon={Save}
        disabled={!song || song.tempo === tempo}
        onClick={metronome.saveMetronomeTempo}
      >
        {t('Save tempo to song')}
      </Button>
      <SettingRow label={t('Time signature')}>
        <Select
          label={t('Time signature')}
          options={timeSignatureChoices(signature).map((value) => ({ value, label: value }))}
          value={signature}
          onChange={(chosen) => {
            // '6/8' becomes 6 and 8. The defaults stand in only for a part that is absent, and
            // they also give both names a plain number type.
            const [beats = 4, noteValue = 4] = chosen.split('/').map(Number)
            void metronome.setMetronomeTimeSignature(beats, noteValue)
          }}
        />
      </SettingRow>
      <SwitchRow
        label={t('Accent on 1')}
        checked={settings.metronomeAccentEnabled}
        onChange={metronome.setMetronomeAccent}
      />
      <SettingRow label={t('Volume')}>
        <Slider
          label={t('Volume')}
          value={usePreference('metronomeVolume')}
          minimum={0}
          maximum={1}
          step={0.01}
          wording={(volume) => `${Math.round(100 * volume)} %`}
          onDrag={metronome.previewMetronomeVolume}
          onChange={metronome.setMetronomeVolume}
        />
      </SettingRow>
    </div>
  )
}
