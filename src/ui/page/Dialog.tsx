import { Dialog as BaseDialog } from '@base-ui/react/dialog'
import type { LucideIcon } from 'lucide-react'
import { createContext, type ReactNode, type RefObject, use } from 'react'
import { Button } from './Button.tsx'
import css from './Dialog.module.css'
import { ensureFocusedFieldVisible } from './ensureFocusedFieldVisible.ts'
import { useLayer } from './useLayer.ts'
import { useWindowSpace } from './useWindowSpace.ts'

/** Opens and closes the dialogs that `dialogs.show` puts on the page. */
type DialogSlot = {
  readonly open: boolean
  readonly dismiss: () => void
  /** Called when the dialog has faded away. */
  readonly gone: () => void
}

export const DialogSlotContext = createContext<DialogSlot | null>(null)

type Props = {
  title: string
  /** Stands over the title of a dialog that interrupts. */
  icon?: LucideIcon
  /** Given by a screen that opens and closes the dialog itself, without `dialogs.show`. */
  open?: boolean
  /** It was opened from a panel, which must not cover it. */
  fromPopover?: boolean
  /** Escape, a press beside the dialog, the back gesture. */
  onDismiss?(): void
  /** "Cancel" or "Close": the first button, which does the same as Escape. */
  leaveLabel?: string
  /** The other buttons; the last one is what the dialog is for. */
  actions?: ReactNode
  /** Makes the dialog a form: Enter in a field presses the button of type "submit". */
  onSubmit?(): void
  /**
   * `wide` for previews. `list` takes all the height there is, for a list that scrolls in itself; `window` takes the
   * width too.
   */
  size?: 'text' | 'wide' | 'list' | 'window'
  /** `escape` where a press beside the dialog would lose what was entered; `false` where a button must answer. */
  dismissible?: boolean | 'escape'
  initialFocus?: RefObject<HTMLElement | null>
  children?: ReactNode
}

/** The frame of every dialog: it stays above the on-screen keyboard, and its text scrolls in a low window. */
export function Dialog(props: Props) {
  const {
    title,
    icon: Icon,
    leaveLabel,
    actions,
    onSubmit,
    size = 'text',
    dismissible = true,
    children,
  } = props
  const shownBy = use(DialogSlotContext)
  // A dialog that its screen opens may stand inside one that `dialogs.show` has opened.
  const slot = props.open === undefined ? shownBy : null
  const { top, availableHeight, compact } = useWindowSpace()
  const dismiss = props.onDismiss ?? slot?.dismiss
  const submit = onSubmit && (
    <form
      noValidate
      onSubmit={(event) => {
        event.preventDefault()
        // A dialog opened from a form lies inside that form for React, though not on the page.
        event.stopPropagation()
        onSubmit()
      }}
    />
  )

  const isOpen = props.open ?? slot?.open ?? true
  const mayClose = useLayer(isOpen, () => {
    if (dismissible) dismiss?.()
  })
  return (
    <BaseDialog.Root
      open={isOpen}
      onOpenChange={(open, details) => {
        if (open || !mayClose(details)) return
        if (dismissible === true || (dismissible && details.reason === 'escape-key')) dismiss?.()
        else details.cancel()
      }}
      onOpenChangeComplete={(open) => !open && slot?.gone()}
      disablePointerDismissal={dismissible !== true}
    >
      <BaseDialog.Portal>
        <BaseDialog.Backdrop
          className={css.backdrop}
          forceRender
          data-from-popover={props.fromPopover || undefined}
        />
        <BaseDialog.Viewport
          className={css.space}
          style={{ top, height: availableHeight }}
          data-dialog=""
          data-compact={compact || undefined}
          data-size={size}
          data-from-popover={props.fromPopover || undefined}
        >
          <BaseDialog.Popup
            className={css.dialog}
            initialFocus={props.initialFocus}
            render={submit || undefined}
          >
            <BaseDialog.Title className={css.title}>
              {Icon && <Icon className={css.icon} />}
              {title}
            </BaseDialog.Title>
            <div ref={ensureFocusedFieldVisible} className={css.content}>
              {children}
            </div>
            {(leaveLabel || actions) && (
              <div className={css.actions}>
                {leaveLabel && (
                  <Button look="quiet" onClick={() => dismiss?.()}>
                    {leaveLabel}
                  </Button>
                )}
                {actions}
              </div>
            )}
          </BaseDialog.Popup>
        </BaseDialog.Viewport>
      </BaseDialog.Portal>
    </BaseDialog.Root>
  )
}
