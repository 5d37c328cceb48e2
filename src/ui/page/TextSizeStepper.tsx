import AArrowDown from 'lucide-react/icons/a-arrow-down'
import AArrowUp from 'lucide-react/icons/a-arrow-up'
import ALargeSmall from 'lucide-react/icons/a-large-small'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from './Button.tsx'
import { OverlayStepper } from './OverlayStepper.tsx'

const icons = { open: ALargeSmall, less: AArrowDown, more: AArrowUp }
const percentOf = (scale: number) => Math.round(scale * 100)

type Props = {
  value: number
  onChange(value: number): void
  onDrag(value: number): void
  /** Absent where all songs have this size already. */
  onUseForAll?: (() => void) | undefined
}

/** The text scale of a song: 1 is the usual size. */
export function TextSizeStepper({ value, onChange, onDrag, onUseForAll }: Props) {
  const t = useMessages()
  return (
    <OverlayStepper
      icons={icons}
      label={t('Text size: {percent}% — tap for the slider', { percent: percentOf(value) })}
      range={{ value, minimum: 0.5, maximum: 4, step: 0.1 }}
      wording={(scale) => `${percentOf(scale)}%`}
      onChange={onChange}
      onDrag={onDrag}
      action={
        onUseForAll && (
          <Button look="quiet" onClick={onUseForAll}>
            {t('For all songs')}
          </Button>
        )
      }
    />
  )
}
