/*
 * Tells the musician why an action does not happen on a device that only receives, and offers two
 * ways on. The dialog changes no setting itself: it reports through `onAnswer`, and
 * `createReceiveOnlyGuard` switches the direction when the answer is "sendToo".
 */
import type { Messages } from '../../l10n/model/messages.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from '../../ui/page/Button.tsx'
import { Dialog } from '../../ui/page/Dialog.tsx'
import type { SendingAction } from './createReceiveOnlyGuard.tsx'
import { useSettings } from './useSettings.ts'

const createElsewhere = (t: Messages) =>
  t('Create and import songs on your sending device — or switch this device to bidirectional.')

/**
 * Keyed by every `SendingAction`, so a new action does not compile until it has its reason here.
 */
const reasons: Readonly<Record<SendingAction, (t: Messages) => string>> = {
  createSong: createElsewhere,
  importSongs: createElsewhere,
  permanentDelete: (t) =>
    t(
      'Delete permanently on your sending device — this device mirrors the server and would get the song back. Or switch this device to bidirectional.',
    ),
  band: (t) =>
    t(
      'Band setlists and band settings are managed on your sending device — or switch this device to bidirectional.',
    ),
}

/**
 * An answer without a choice leaves the direction as it is.
 */
type Props = { action: SendingAction; onAnswer(choice?: 'sendToo'): void }

/** Why it does not happen here, and the ways out. */
export function ReceiveOnlyDialog({ action, onAnswer }: Props) {
  const t = useMessages()
  const { openSettingsPanel } = useSettings()
  // The empty answer comes first, so that the waiting guard ends without switching before the
  // settings open.
  const openSettings = () => {
    onAnswer()
    openSettingsPanel('account')
  }
  return (
    <Dialog
      title={t('Receive only — a mirror of your library')}
      leaveLabel={t('Close')}
      actions={
        <>
          <Button look="quiet" onClick={openSettings}>
            {t('Sync settings')}
          </Button>
          <Button look="primary" onClick={() => onAnswer('sendToo')}>
            {t('Switch to bidirectional')}
          </Button>
        </>
      }
    >
      {reasons[action](t)}
    </Dialog>
  )
}
