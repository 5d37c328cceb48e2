/*
 * Asks for the terms of use to be accepted. Accepting runs acceptTerms through attempt, and
 * onAccepted is called only once that has succeeded; until then the dialog stays, for another try
 * or for cancelling. Reading the full terms goes its own way through readTerms and accepts
 * nothing.
 */
import { useAttempt } from '../../account/page/useAttempt.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from '../../ui/page/Button.tsx'
import { Dialog } from '../../ui/page/Dialog.tsx'
import css from './ConnectDialog.module.css'
import { usePeople } from './usePeople.ts'

/** Asked once of each account, before it reaches others. */
export function TermsDialog({ onAccepted }: { onAccepted(): void }) {
  const t = useMessages()
  const { acceptTerms, readTerms } = usePeople()
  const { isBusy, failure, attempt } = useAttempt()
  const accept = async () => {
    // Whatever waits for onAccepted must not go on before the acceptance is saved, hence the
    // await. If saving fails, the dialog shows its own fixed sentence and not the text held in
    // failure.
    if (await attempt(acceptTerms)) onAccepted()
  }
  return (
    <Dialog
      title={t('Before you share')}
      dismissible={isBusy ? false : 'escape'}
      leaveLabel={isBusy ? undefined : t('Cancel')}
      actions={
        <Button look="primary" busy={isBusy} onClick={accept}>
          {t('Accept and continue')}
        </Button>
      }
    >
      <p>
        {t(
          "Sharing, connecting and bands let you exchange songs, setlists and notes with other people. By continuing you accept the Versaloom terms of use. In short: share only what you may share — nothing illegal, sexual, hateful or violent — and don't contact people who don't want it. You can report content and block accounts at any time; we review reports within 24 hours.",
        )}
      </p>
      <Button look="quiet" disabled={isBusy} onClick={readTerms}>
        {t('Read the full terms')}
      </Button>
      {failure && (
        <p role="alert" className={css.failure}>
          {t('Your acceptance could not be saved. Check your connection and try again.')}
        </p>
      )}
    </Dialog>
  )
}
