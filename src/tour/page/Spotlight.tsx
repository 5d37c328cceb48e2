import { ControlFrame } from './ControlFrame.tsx'
import css from './Spotlight.module.css'

type Props = {
  control: Element | undefined
  onLost(): void
}

/** Darkens the window around a control, and takes every press: what lies below is only looked at. */
export const Spotlight = ({ control, onLost }: Props) => (
  // A press here must not take the keyboard's place away from the card.
  <div className={css.window} onPointerDown={(event) => event.preventDefault()}>
    {control && <ControlFrame control={control} isLit onLost={onLost} />}
  </div>
)
