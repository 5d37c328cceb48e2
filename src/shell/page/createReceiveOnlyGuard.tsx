import { mirrorOf } from '../../bridge/page/remote.ts'
import type { PageNeeds } from './pageFeature.ts'

/** What makes no sense on a device that shows the library of others and never changes it. */
export type SendingAction = 'createSong' | 'importSongs' | 'permanentDelete' | 'band'

/** Says before it starts what this device would not send. */
export function createReceiveOnlyGuard({
  core,
  dialogs,
  perform,
}: Pick<PageNeeds, 'core' | 'dialogs' | 'perform'>) {
  const status = mirrorOf(core.sync.status)

  const explain = async (action: SendingAction): Promise<void> => {
    const { ReceiveOnlyDialog } = await import('./ReceiveOnlyDialog.tsx')
    const choice = await dialogs.show<'sendToo'>((answer) => (
      <ReceiveOnlyDialog action={action} onAnswer={answer} />
    ))
    if (choice) await core.sync.changeDirection('bidirectional')
  }

  return (action: SendingAction): boolean => {
    // Whoever has an account has the button that shows it.
    if (!status.peek()?.receivesOnly) return true
    void perform('sync direction', () => explain(action))
    return false
  }
}
