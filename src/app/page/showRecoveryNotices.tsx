import { effect } from '@preact/signals-core'
import type { AppWindow } from './window.ts'

/**
 * Tells what became of a damaged library: at the start, and when the core had to mend it while the window was open.
 * Nothing covers a song in theater mode.
 */
export function showRecoveryNotices({ core, dialogs, connectionState, theater, onClose }: AppWindow): void {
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
      show().catch(() => {})
    }),
  )
}
