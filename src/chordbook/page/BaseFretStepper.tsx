/*
 * Steps the base fret of the chord diagram being edited by one, holding no state itself: each
 * press passes a shifted copy of the editor state to the caller.
 */
import {
  type ChordEditorState,
  highestBaseFret,
  shiftEditorBaseFret,
} from '../../chords/model/chordEditorState.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Stepper } from '../../ui/page/Stepper.tsx'
import css from './BaseFretStepper.module.css'

type Props = { readonly state: ChordEditorState; readonly onChange: (state: ChordEditorState) => void }

/** Moves what is drawn along the neck. */
export function BaseFretStepper({ state, onChange }: Props) {
  const t = useMessages()
  const { baseFret } = state
  const stepBy = (step: number) => () => onChange(shiftEditorBaseFret(state, step))
  // A missing handler marks the end of the range: at base fret 1 there is no way down, at
  // highestBaseFret none up.
  return (
    <div className={css.row}>
      <span role="status">
        {t('Base fret')}: {baseFret}
      </span>
      <Stepper
        decreaseLabel={`${t('Base fret')} −`}
        increaseLabel={`${t('Base fret')} +`}
        onDecrease={baseFret > 1 ? stepBy(-1) : undefined}
        onIncrease={baseFret < highestBaseFret ? stepBy(1) : undefined}
      />
    </div>
  )
}
