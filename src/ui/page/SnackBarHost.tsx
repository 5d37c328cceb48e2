/*
 * Hands one SnackBars object to the app through context and draws its messages as toasts. The
 * children stand outside Toast.Provider and reach the messages only through useSnackBars, while
 * Shown stands inside it, because the toast manager can be had only there. Shown connects the two
 * by passing the manager's add and close to the object.
 */
import { Toast } from '@base-ui/react/toast'
import X from 'lucide-react/icons/x'
import { createContext, type ReactNode, use, useEffect } from 'react'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from './Button.tsx'
import { IconButton } from './IconButton.tsx'
import css from './SnackBarHost.module.css'
import type { SnackBar, SnackBars } from './snackBars.ts'

const SnackBarsContext = createContext<SnackBars | null>(null)

/** Stands once around the app and shows what `snackBars` says. */
export function SnackBarHost({ snackBars, children }: { snackBars: SnackBars; children: ReactNode }) {
  const t = useMessages()
  return (
    <SnackBarsContext value={snackBars}>
      {children}
      <Toast.Provider>
        <Toast.Portal>
          <Toast.Viewport className={css.place} aria-label={t('Notifications')}>
            <Shown snackBars={snackBars} />
          </Toast.Viewport>
        </Toast.Portal>
      </Toast.Provider>
    </SnackBarsContext>
  )
}

/** What a phone shows beside a button, in two lines. */
const lineLength = 50

function Shown({ snackBars }: { snackBars: SnackBars }) {
  const { toasts, add, close } = Toast.useToastManager<SnackBar>()
  const t = useMessages()
  // What showAt returns becomes the cleanup of the effect, which React runs on unmount and before
  // connecting to another object.
  useEffect(() => snackBars.showAt({ add, close }), [snackBars, add, close])
  return toasts.map((toast) => {
    // Each toast must have been added with its SnackBar as data, or this line throws. A message
    // counts as long only beside an action: 50 characters still do not, 51 do.
    const { action, message, tone } = toast.data!
    const act = () => {
      // The bar closes before the action runs, so it goes away even if the action throws.
      close(toast.id)
      action?.run()
    }
    return (
      <Toast.Root
        key={toast.id}
        toast={toast}
        className={css.bar}
        data-tone={tone}
        swipeDirection={['down', 'left', 'right']}
      >
        <Toast.Content
          className={css.content}
          data-long={(action && message.length > lineLength) || undefined}
        >
          <Toast.Description className={css.message} />
          {action && (
            <Toast.Action render={<Button look="quiet" />} onClick={act}>
              {action.label}
            </Toast.Action>
          )}
          <Toast.Close render={<IconButton icon={X} label={t('Close')} />} />
        </Toast.Content>
      </Toast.Root>
    )
  })
}

export function useSnackBars(): SnackBars {
  const snackBars = use(SnackBarsContext)
  // Outside the host the context holds null, and this fails at the first render rather than when a
  // message is due.
  if (!snackBars) throw new Error('Messages need a SnackBarHost around the app')
  return snackBars
}
