/*
 * Sets up an `OverlayStepper` for a margin from 0 to 600 in steps of 10; the value itself stays
 * with the caller, which hears of changes through `onChange` and `onDrag`.
 */
import ListIndentDecrease from 'lucide-react/icons/list-indent-decrease'
import ListIndentIncrease from 'lucide-react/icons/list-indent-increase'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { OverlayStepper } from './OverlayStepper.tsx'

const icons = { open: ListIndentIncrease, less: ListIndentDecrease, more: ListIndentIncrease }

type Props = { value: number; onChange(value: number): void; onDrag(value: number): void }

/** The left margin of a song in pixels. */
export function IndentStepper({ value, onChange, onDrag }: Props) {
  const t = useMessages()
  // Rounding touches only the words: a margin of 12.4 reads as 12px, while the stepper still
  // counts from 12.4.
  return (
    <OverlayStepper
      icons={icons}
      label={t('Left margin: {margin} px — tap for the slider', { margin: Math.round(value) })}
      range={{ value, minimum: 0, maximum: 600, step: 10 }}
      wording={(margin) => `${Math.round(margin)}px`}
      onChange={onChange}
      onDrag={onDrag}
    />
  )
}
