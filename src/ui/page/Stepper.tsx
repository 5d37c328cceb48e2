import Minus from 'lucide-react/icons/minus'
import Plus from 'lucide-react/icons/plus'
import { IconButton } from './IconButton.tsx'
import css from './Stepper.module.css'

type Props = {
  /** What the buttons do: "Decrease font size by 1pt". */
  decreaseLabel?: string
  increaseLabel?: string
  /** Absent at the end of the range. */
  onDecrease?: (() => void) | undefined
  onIncrease?: (() => void) | undefined
}

export function Stepper(props: Props) {
  const { decreaseLabel = '−', increaseLabel = '+', onDecrease, onIncrease } = props
  return (
    <div className={css.stepper}>
      <IconButton icon={Minus} label={decreaseLabel} onClick={onDecrease} disabled={!onDecrease} />
      <IconButton icon={Plus} label={increaseLabel} onClick={onIncrease} disabled={!onIncrease} />
    </div>
  )
}
