import { Popover as BasePopover } from '@base-ui/react/popover'
import { type ReactElement, type ReactNode, type RefObject, useRef, useState } from 'react'
import { leaveFocusedField } from './leaveFocusedField.ts'
import css from './Popover.module.css'
import popup from './popup.module.css'
import { useLayer } from './useLayer.ts'

type PanelProps = {
  title?: string
  /** It rather covers its button than what lies above it. */
  staysBelow?: boolean
  children: ReactNode
}

type Props = PanelProps & {
  /** The button that opens the panel. */
  trigger: ReactElement
}

/** A small panel beside the button that opens it. The page around it stays usable. */
export function Popover({ trigger, ...panel }: Props) {
  const [isOpen, setOpen] = useState(false)
  return (
    <PopoverBeside
      {...panel}
      isOpen={isOpen}
      onOpenChange={setOpen}
      trigger={<BasePopover.Trigger render={trigger} />}
    />
  )
}

type BesideProps = PanelProps & {
  isOpen: boolean
  onOpenChange(isOpen: boolean): void
  /** What it stands beside, when that does not open it by a press. */
  anchor?: RefObject<Element | null>
  trigger?: ReactElement
}

/** The same panel for a button that opens it in another way, such as a long press. */
export function PopoverBeside(props: BesideProps) {
  const { isOpen, onOpenChange, anchor, trigger, title, staysBelow, children } = props
  const panel = useRef<HTMLDivElement>(null)
  const change = (open: boolean) => {
    if (!open) leaveFocusedField(panel.current)
    onOpenChange(open)
  }
  const mayClose = useLayer(isOpen, () => change(false))
  return (
    <BasePopover.Root
      open={isOpen}
      onOpenChange={(open, details) => {
        if (open || mayClose(details)) change(open)
      }}
    >
      {trigger}
      <BasePopover.Portal>
        <BasePopover.Positioner
          anchor={anchor}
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
