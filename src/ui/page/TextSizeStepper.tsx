import AArrowDown from 'lucide-react/icons/a-arrow-down'
import AArrowUp from 'lucide-react/icons/a-arrow-up'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { OverlayPill } from './OverlayPill.tsx'
import { OverlayStepper } from './OverlayStepper.tsx'

type Props = {
  /** The text scale: 1 is the usual size. */
  value: number
  onChange(value: number): void
  open: boolean
  onOpen(): void
}

export function TextSizeStepper({ value, onChange, open, onOpen }: Props) {
  const t = useMessages()
  const percent = Math.round(value * 100)
  const label = t('Text size: {percent}% — tap for the slider', { percent })
  if (!open) return <OverlayPill icon={AArrowUp} label={label} onPress={onOpen} />
  return (
    <OverlayStepper
      label={label}
      value={value}
      minimum={0.5}
      maximum={4}
      step={0.1}
      wording={(scale) => `${Math.round(scale * 100)}%`}
      decreaseIcon={AArrowDown}
      increaseIcon={AArrowUp}
      decreaseLabel="−"
      increaseLabel="+"
      onChange={onChange}
    />
  )
}
