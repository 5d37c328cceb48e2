import { mirrorOf } from '../../bridge/page/remote.ts'
import type { PageNeeds } from './pageFeature.ts'

/** What makes no sense on a device that shows the library of others and never changes it. */
export type SendingAction = 'createSong' | 'importSongs' | 'permanentDelete' | 'band'

/** In a live session, only who leads changes songs: the others read along in them. */
const leaderActions: readonly string[] = ['createSong', 'importSongs', 'editSong']

/** Says before it starts what this device would not send. */
export function createReceiveOnlyGuard({
  core,
  dialogs,
  perform,
  messages,
  snackBars,
}: Pick<PageNeeds, 'core' | 'dialogs' | 'perform' | 'messages' | 'snackBars'>) {
  const status = mirrorOf(core.sync.status)
  const liveStatus = mirrorOf(core.live.status)

  const explain = async (action: SendingAction): Promise<void> => {
    const { ReceiveOnlyDialog } = await import('./ReceiveOnlyDialog.tsx')
    const choice = await dialogs.show<'sendToo'>((answer) => (
      <ReceiveOnlyDialog action={action} onAnswer={answer} />
    ))
    if (choice) await core.sync.changeDirection('bidirectional')
  }

  return (action: SendingAction | 'editSong'): boolean => {
    const live = liveStatus.peek()
    if (live?.sessionId && !live.leads && leaderActions.includes(action)) {
      const message = messages.peek()(
        'You can’t create, import, or edit songs while you follow a live session without session lead. Request session lead or leave the session.',
      )
      snackBars.showAppSnackBar({ area: 'band_live', message, replace: true })
      return false
    }
    if (action === 'editSong') return true
    // Whoever has an account has the button that shows it.
    if (!status.peek()?.receivesOnly) return true
    void perform('sync direction', () => explain(action))
    return false
  }
}
