/*
 * Asks the core for a recovery notice and loads the dialog's code only when there is one to show.
 */
import type { AppWindow } from './window.ts'

/** Tells once what became of a damaged library. */
export async function showDatabaseRecoveryNotice({ core, dialogs }: AppWindow): Promise<void> {
  const notice = await core.app.readRecoveryNotice()
  if (!notice) return
  const { RecoveryDialog } = await import('./RecoveryDialog.tsx')
  await dialogs.showQueuedDialog((answer) => <RecoveryDialog notice={notice} onClose={() => answer(true)} />)
}
