import { Tooltip as BaseTooltip } from '@base-ui/react/tooltip'
import { type ReactElement, useRef, useState } from 'react'
import popup from './popup.module.css'
import css from './Tooltip.module.css'

type Props = {
  /** Without a text there is no tooltip. Blank lines part paragraphs. */
  text: string | undefined
  /** Shows as soon as there is a text, without being asked. */
  urgent?: boolean
  /** The control that is explained. */
  children: ReactElement
}

/** Shows on hover and keyboard focus, and for a finger that rests on the control. */
export function Tooltip({ text, urgent, children }: Props) {
  const [open, setOpen] = useState(false)
  const [said, setSaid] = useState(text)
  const resting = useRef<ReturnType<typeof setTimeout>>(undefined)
  if (said !== text) {
    setSaid(text)
    setOpen(urgent === true && text !== undefined)
  }
  return (
    <BaseTooltip.Root open={open && text !== undefined} onOpenChange={setOpen}>
      <BaseTooltip.Trigger
        render={children}
        onPointerDown={(event) => {
          if (event.pointerType === 'touch') resting.current = setTimeout(() => setOpen(true), 500)
        }}
        onPointerUp={() => clearTimeout(resting.current)}
        onPointerCancel={() => clearTimeout(resting.current)}
      />
      <BaseTooltip.Portal>
        <BaseTooltip.Positioner className={popup.place} sideOffset={6} collisionPadding={8}>
          <BaseTooltip.Popup className={css.text}>{text}</BaseTooltip.Popup>
        </BaseTooltip.Positioner>
      </BaseTooltip.Portal>
    </BaseTooltip.Root>
  )
}
