/*
 * Puts a field for the tempo beside a mark for the beat. What is typed reaches `onChange` when the
 * entry is committed, not at each keystroke.
 */
import { useMessages } from '../../l10n/page/useMessages.ts'
import { metronomeTempoEntry } from '../model/tempo.ts'
import { EntryField } from './EntryField.tsx'
import css from './MetronomeBpmField.module.css'

type Props = {
  bpm: number
  onChange(bpm: number): void
  /** The beat that sounds now, from 0; `null` while the metronome rests. */
  beat: number | null
  disabled?: boolean
}

export function MetronomeBpmField({ bpm, onChange, beat, disabled }: Props) {
  const t = useMessages()
  // The mark depends on `beat` alone: 0 gives `first`, 1 or 2 gives `other`, and `null` drops the
  // attribute while the span stays in the row.
  return (
    <div className={css.row}>
      <EntryField
        label={t('Tempo (BPM)')}
        labelHidden
        value={bpm}
        rules={metronomeTempoEntry}
        onCommit={onChange}
        unit={t('BPM')}
        digits={3}
        maxLength={3}
        inputMode="numeric"
        disabled={disabled}
      />
      {/* Keeps its place while the metronome rests. */}
      <span className={css.beat} data-beat={beat === null ? undefined : beat === 0 ? 'first' : 'other'} />
    </div>
  )
}
