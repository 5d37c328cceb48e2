import { effect, type ReadonlySignal } from '@preact/signals-core'
import { withScreenOfTab } from './screenOfTab.ts'
import type { AppWindow } from './window.ts'

/**
 * A window can stay open while the app is closed, updated and started again. It then goes on at the new address: its old
 * screens don't understand a new core, and at the old address somebody else may have been. What a musician has on stage
 * or has not saved stays until she is done with it.
 */
export function followCore(appWindow: AppWindow, movedTo: ReadonlySignal<string | undefined>): void {
  const { core, connectionState, theater, drafts, dialogs, onClose } = appWindow
  const goTo = (address: string) => location.replace(withScreenOfTab(address, appWindow))
  onClose(
    effect(() => {
      const isOnStage = theater.theaterMode.value
      if (connectionState.value !== 'open' || (isOnStage && !isOverheard())) return
      const address = movedTo.value
      if (address && (drafts.songEditDrafts.value.size > 0 || dialogs.shown.value.length > 0)) return
      core.app.about().then(
        // By now the core has all that was asked of it while it was away.
        () => address && goTo(address),
        // What stands in for a core that could not start says no more than why: the new page shows it.
        ({ code }) => code === 'not_offered' && (address ? goTo(address) : location.reload()),
      )
    }),
  )
}

/** The app has no worker between its page and the network. Whoever had the old address may have left one there. */
const isOverheard = () => Boolean(navigator.serviceWorker?.controller)
