/*
 * Draws the app and, after it, the dialogs listed in `dialogs.shown`, each in its own slot context
 * and its own error boundary, so one that fails to draw leaves the app and the other dialogs
 * standing.
 */
import { type ReactNode, useCallback, useSyncExternalStore } from 'react'
import { DialogSlotContext } from './Dialog.tsx'
import { DialogFallback } from './DialogFallback.tsx'
import type { Dialogs } from './dialogs.ts'

/** Stands once around the app and shows what `dialogs` opens. */
export function DialogHost({ dialogs, children }: { dialogs: Dialogs; children: ReactNode }) {
  // Stays the same function for the same `dialogs`, since React subscribes anew whenever it is
  // handed a different one.
  const subscribe = useCallback((changed: () => void) => dialogs.shown.subscribe(changed), [dialogs])
  const shown = useSyncExternalStore(subscribe, () => dialogs.shown.peek())
  return (
    <>
      {children}
      {shown.map(({ id, content, open, dismiss }) => (
        <DialogSlotContext key={id} value={{ open, dismiss, gone: () => dialogs.remove(id) }}>
          <DialogFallback>{content}</DialogFallback>
        </DialogSlotContext>
      ))}
    </>
  )
}
