import type { ComponentProps, ReactNode } from 'react'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { highestTransposition } from '../../song/model/shownTransposition.ts'
import { appendShortcutHint, type Shortcut } from '../../ui/model/shortcutLabel.ts'
import { Button } from '../../ui/page/Button.tsx'
import { Tooltip } from '../../ui/page/Tooltip.tsx'
import css from './TransposeStepper.module.css'

type Props = {
  steps: number
  /** Where it holds, when not wherever the song is played. */
  holdsFor?: string | undefined
  disabled?: boolean
  downLabel: string
  upLabel: string
  /** The keys that do the same. */
  downShortcut?: Shortcut
  upShortcut?: Shortcut
  onStep(delta: 1 | -1): void
  onReset(): void
  /** For a second action, on a long press or the right mouse button. */
  onContextMenu?: ComponentProps<'div'>['onContextMenu']
}

/** ♭ and ♯ around the number of semitones; a press on the number goes back to 0. */
export function TransposeStepper(props: Props) {
  const { steps, holdsFor, disabled, downLabel, upLabel, downShortcut, upShortcut } = props
  const { onStep, onReset, onContextMenu } = props
  const t = useMessages()
  return (
    // biome-ignore lint/a11y/useSemanticElements: a fieldset is for forms
    <div role="group" aria-label={t('Transpose')} className={css.steps} onContextMenu={onContextMenu}>
      <StepButton
        label={downLabel}
        shortcut={downShortcut}
        disabled={disabled || steps <= -highestTransposition}
        onClick={() => onStep(-1)}
      >
        ♭
      </StepButton>
      <StepButton
        shown={signedSteps(steps)}
        label={steps === 0 ? t('No transposition') : t('Reset transpose to original key')}
        disabled={disabled || steps === 0}
        onClick={onReset}
      >
        <span className={css.number}>
          {signedSteps(steps)}
          {holdsFor && <small>{holdsFor}</small>}
        </span>
      </StepButton>
      <StepButton
        label={upLabel}
        shortcut={upShortcut}
        disabled={disabled || steps >= highestTransposition}
        onClick={() => onStep(1)}
      >
        ♯
      </StepButton>
    </div>
  )
}

type StepButtonProps = Pick<ComponentProps<typeof Button>, 'disabled' | 'onClick'> & {
  readonly label: string
  /** Read aloud before the label, where the button shows more than a sign. */
  readonly shown?: string
  readonly shortcut?: Shortcut | undefined
  readonly children: ReactNode
}

function StepButton({ label, shown, shortcut, children, ...button }: StepButtonProps) {
  return (
    <Tooltip text={appendShortcutHint(label, shortcut)}>
      <Button look="quiet" aria-label={shown ? `${shown}: ${label}` : label} {...button}>
        {children}
      </Button>
    </Tooltip>
  )
}

export const signedSteps = (steps: number) => (steps > 0 ? `+${steps}` : String(steps).replace('-', '−'))
