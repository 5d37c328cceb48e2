/*
 * Sets one tempo in two ways, through a typed entry or through repeated presses of a button.
 * Presses gather in a ref, a tempo is worked out from them, and both ways report through the same
 * `onChange`.
 */
import Pointer from 'lucide-react/icons/pointer'
import { useRef } from 'react'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { recordTempoTap, tempoFromTaps } from '../model/tapTempo.ts'
import { songTempoEntry } from '../model/tempo.ts'
import { Button } from './Button.tsx'
import css from './CountInTempoRow.module.css'
import { EntryField } from './EntryField.tsx'
import { SettingRow } from './SettingRow.tsx'

type Props = {
  /** `null` as long as nobody has set or detected one. */
  tempo: number | null
  onChange(tempo: number | null): void
}

/** The tempo of the count-in clicks: typed, or tapped. */
export function CountInTempoRow({ tempo, onChange }: Props) {
  const t = useMessages()
  // A ref, because the taps are never drawn, yet must outlast the renders that a new tempo causes.
  const taps = useRef<readonly number[]>([])
  return (
    <SettingRow
      label={t('BPM')}
      help={t('Tempo for the count-in clicks. Detected from the audio — tap or type to set it yourself.')}
    >
      <div className={css.controls}>
        <EntryField
          label={t('BPM')}
          labelHidden
          value={tempo}
          rules={songTempoEntry}
          placeholder="—"
          digits={3}
          inputMode="numeric"
          onCommit={(typed) => {
            // A typed tempo ends the series, so the next tap starts afresh instead of counting
            // from old ones.
            taps.current = []
            onChange(typed)
          }}
        />
        <Button
          icon={Pointer}
          onClick={({ timeStamp }) => {
            taps.current = recordTempoTap(taps.current, timeStamp)
            const tapped = tempoFromTaps(taps.current)
            // While the taps give no tempo yet, the present one stays.
            if (tapped !== null) onChange(tapped)
          }}
        >
          {t('Tap', 'count-in')}
        </Button>
      </div>
    </SettingRow>
  )
}
