/*
 * Asks for leave to sync when she has set it to manual. The kind of request picks the question,
 * and each of the four buttons reports its own choice through onAnswer. The dialog does not sync
 * or store anything itself; that is left to whoever asked.
 */
import { useRef } from 'react'
import type { Messages } from '../../l10n/model/messages.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { useSettings } from '../../shell/page/useSettings.ts'
import { Button } from '../../ui/page/Button.tsx'
import { Dialog } from '../../ui/page/Dialog.tsx'
import type { SyncPermissionChoice, SyncRequestKind } from '../model/syncPermission.ts'

/**
 * Serves the kinds for which there is nothing more exact to say.
 */
const general = (t: Messages) =>
  t('Sync is set to manual only. The app needs to sync with the cloud. Sync now?')

/**
 * Every kind needs an entry, so a new one must either get its own question or be given the general
 * one on purpose.
 */
const questions: Readonly<Record<SyncRequestKind, (t: Messages) => string>> = {
  localChanges: (t) => t('Sync is set to manual only. You have local changes ready to upload. Sync now?'),
  backOnline: (t) => t('Sync is set to manual only. You are back online and have pending changes. Sync now?'),
  unlocked: (t) =>
    t('Sync is set to manual only. Unlocking encryption requires a sync with the cloud. Sync now?'),
  action: (t) => t('Sync is set to manual only. This action needs a sync with the cloud first. Sync now?'),
  start: general,
  other: general,
}

type Props = { kind: SyncRequestKind; onAnswer(choice: SyncPermissionChoice): void }

/** She has chosen to decide herself when the library syncs. */
export function SyncPermissionDialog({ kind, onAnswer }: Props) {
  const t = useMessages()
  // Points at the main button, which gets the focus when the dialog opens although it stands last
  // in the row.
  const syncNow = useRef<HTMLButtonElement>(null)
  const { openSettingsPanel } = useSettings()
  // Going to the settings is an answer as well. It is given before the panel opens; without it,
  // whoever asked would not learn of this choice.
  const openSettings = () => {
    onAnswer('openSettings')
    openSettingsPanel('account')
  }
  return (
    <Dialog
      title={t('Cloud sync needed')}
      initialFocus={syncNow}
      actions={
        <>
          <Button look="quiet" onClick={openSettings}>
            {t('Sync settings')}
          </Button>
          <Button look="quiet" onClick={() => onAnswer('neverAsk')}>
            {t('Never ask')}
          </Button>
          <Button look="quiet" onClick={() => onAnswer('notNow')}>
            {t('Not now', 'sync')}
          </Button>
          <Button ref={syncNow} look="primary" onClick={() => onAnswer('syncNow')}>
            {t('Sync now')}
          </Button>
        </>
      }
    >
      {questions[kind](t)}
    </Dialog>
  )
}
