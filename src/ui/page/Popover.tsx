import { Popover as BasePopover } from '@base-ui/react/popover'
import { type ReactElement, type ReactNode, useRef, useState } from 'react'
import { leaveFocusedField } from './leaveFocusedField.ts'
import css from './Popover.module.css'
import popup from './popup.module.css'
import { useLayer } from './useLayer.ts'

type Props = {
  /** The button that opens the panel. */
  trigger: ReactElement
  title?: string
  /** It rather covers its button than what lies above it. */
  staysBelow?: boolean
  children: ReactNode
}

/** A small panel beside the button that opens it. The page around it stays usable. */
export function Popover({ trigger, title, staysBelow, children }: Props) {
  const panel = useRef<HTMLDivElement>(null)
  const [isOpen, setOpen] = useState(false)
  const change = (open: boolean) => {
    if (!open) leaveFocusedField(panel.current)
    setOpen(open)
  }
  const mayClose = useLayer(isOpen, () => change(false))
  return (
    <BasePopover.Root
      open={isOpen}
      onOpenChange={(open, details) => {
        if (open || mayClose(details)) change(open)
      }}
    >
      <BasePopover.Trigger render={trigger} />
      <BasePopover.Portal>
        <BasePopover.Positioner
          className={popup.place}
          sideOffset={4}
          collisionPadding={8}
          collisionAvoidance={staysBelow ? { side: 'shift', align: 'shift' } : undefined}
        >
          <BasePopover.Popup ref={panel} className={css.panel}>
            {title && <BasePopover.Title className={css.title}>{title}</BasePopover.Title>}
            {children}
          </BasePopover.Popup>
        </BasePopover.Positioner>
      </BasePopover.Portal>
    </BasePopover.Root>
  )
}

/** Around a button in the panel that leads elsewhere: to a dialog, which would stand below the panel. */
export const ClosesPopover = ({ children }: { children: ReactElement }) => (
  <BasePopover.Close render={children} />
)
