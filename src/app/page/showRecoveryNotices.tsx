import { effect } from '@preact/signals-core'
import type { AppWindow } from './window.ts'

/**
 * Tells what became of a damaged library: at the start, and when the core had to mend it while the window was open. Only
 * then she may be asked whether to report what went wrong. Nothing covers a song in theater mode.
 */
export function showRecoveryNotices(appWindow: AppWindow): void {
  const { core, dialogs, connectionState, theater, settleIncidents, onClose } = appWindow
  const show = async () => {
    const notice = await core.app.readRecoveryNotice()
    if (!notice) return
    const { RecoveryDialog } = await import('./RecoveryDialog.tsx')
    await dialogs.showQueuedDialog((answer) => (
      <RecoveryDialog notice={notice} onClose={() => answer(true)} />
    ))
  }
  onClose(
    effect(() => {
      if (connectionState.value !== 'open' || theater.theaterMode.value) return
      // A core that ends at this moment leaves the notice to the next one.
      show()
        .then(settleIncidents)
        .catch(() => {})
    }),
  )
}
