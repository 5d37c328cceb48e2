import IndentDecrease from 'lucide-react/icons/indent-decrease'
import IndentIncrease from 'lucide-react/icons/indent-increase'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { OverlayPill } from './OverlayPill.tsx'
import { OverlayStepper } from './OverlayStepper.tsx'

type Props = {
  /** The left margin in pixels. */
  value: number
  onChange(value: number): void
  open: boolean
  onOpen(): void
}

export function IndentStepper({ value, onChange, open, onOpen }: Props) {
  const t = useMessages()
  const label = t('Left margin: {margin} px — tap for the slider', { margin: Math.round(value) })
  if (!open) return <OverlayPill icon={IndentIncrease} label={label} onPress={onOpen} />
  return (
    <OverlayStepper
      label={label}
      value={value}
      minimum={0}
      maximum={600}
      step={10}
      wording={(pixels) => `${Math.round(pixels)}px`}
      decreaseIcon={IndentDecrease}
      increaseIcon={IndentIncrease}
      decreaseLabel="−10px"
      increaseLabel="+10px"
      onChange={onChange}
    />
  )
}
