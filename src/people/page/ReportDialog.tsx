/*
 * Collects a reason, an optional description and the wish to block, and files them as one report.
 * Sending goes through attempt, which gives the busy state and the failure, and onSent is called
 * only after success. An account that lives on this computer gets another explanation, and no note
 * about included content.
 */
import { useState } from 'react'
import { useAttempt } from '../../account/page/useAttempt.ts'
import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { maker } from '../../l10n/model/maker.ts'
import type { Messages } from '../../l10n/model/messages.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from '../../ui/page/Button.tsx'
import { CheckboxRow } from '../../ui/page/CheckboxRow.tsx'
import { Dialog } from '../../ui/page/Dialog.tsx'
import { OptionList } from '../../ui/page/OptionList.tsx'
import { TextField } from '../../ui/page/TextField.tsx'
import { type AbuseReason, abuseReasons, type SafetyTarget } from '../model/abuseReport.ts'
import css from './ConnectDialog.module.css'
import { usePeople } from './usePeople.ts'

type Props = {
  target: SafetyTarget
  /**
   * Passed to fileAbuseReport beside the report, and not shown in the dialog. It is undefined
   * where there is no share to show, as for a connection.
   */
  preview: string | undefined
  onSent(outcome: { readonly alsoBlocks: boolean }): void
}

const longestDescription = 2000

/** Tells the makers of the app what is wrong with an account, or with what it has sent. */
export function ReportDialog({ target, preview, onSent }: Props) {
  const t = useMessages()
  const { fileAbuseReport } = usePeople()
  const isLocal = useValue(useCore().account.state)?.isLocal
  const { isBusy, failure, attempt } = useAttempt()
  // Made once for each opened dialog and kept across renders, so that another try after a failure
  // carries the same id as the first. An id made in send would turn each try into a report of its
  // own.
  const [id] = useState(() => crypto.randomUUID())
  // Starts without a choice, so that no reason goes out that the musician didn't pick; until then
  // the send button is disabled.
  const [reason, setReason] = useState<AbuseReason | null>(null)
  const [description, setDescription] = useState('')
  // The block isn't asked for by a call of its own here: it travels as a field of the report.
  const [alsoBlocks, setAlsoBlocks] = useState(false)
  const name = target.label

  const send = async () => {
    // Repeats the check of the button for a submit that comes another way, and narrows the type,
    // so that the report can't hold a null reason.
    if (!reason) return
    const report = { id, target, reason, description, alsoBlocks }
    // After a failure the dialog stays open with all entries kept. The alert then shows a fixed
    // sentence; failure only decides whether it appears.
    if (await attempt(() => fileAbuseReport(report, preview))) onSent({ alsoBlocks })
  }
  return (
    <Dialog
      title={t('Report {name}', { name })}
      dismissible={isBusy ? false : 'escape'}
      onSubmit={send}
      leaveLabel={isBusy ? undefined : t('Cancel')}
      actions={
        <Button look="primary" type="submit" busy={isBusy} disabled={!reason}>
          {t('Send report', 'member')}
        </Button>
      }
    >
      <p>
        {isLocal
          ? t(
              'Your account lives on this computer, and so does this report: nobody reviews it. To reach us, write to {supportEmail}.',
              maker,
            )
          : t(
              'Tell us what is wrong. We review every report within 24 hours. {name} is not told who reported them.',
              { name },
            )}
      </p>
      <fieldset disabled={isBusy}>
        <OptionList
          label={t('Report {name}', { name })}
          options={abuseReasons.map((id) => ({ id, label: reasonLabels[id](t) }))}
          selected={reason}
          onSelect={setReason}
        />
        <TextField
          label={t('What happened? (optional)')}
          multiline
          maxLength={longestDescription}
          value={description}
          onChange={setDescription}
        />
        <CheckboxRow
          label={
            <>
              {t('Also block this account')}
              <span className={css.detail}>
                {t(
                  'Blocks the account in the same step: it can no longer connect with you, send you shares or add you to a band',
                )}
              </span>
            </>
          }
          checked={alsoBlocks}
          onChange={setAlsoBlocks}
        />
      </fieldset>
      {target.shareId && !isLocal && (
        <p className={css.note}>{t('The report includes the shared content, so we can see what you saw.')}</p>
      )}
      {failure && (
        <p role="alert" className={css.failure}>
          {t('The report could not be sent. Check your connection and try again.')}
        </p>
      )}
    </Dialog>
  )
}

/**
 * Functions and not finished texts, since the words depend on the language at the time of drawing.
 * The Record type makes a reason without a label fail to compile. Standing below the component
 * does no harm, as it is read only when that renders.
 */
const reasonLabels: Readonly<Record<AbuseReason, (t: Messages) => string>> = {
  spam: (t) => t('Spam or unwanted contact'),
  harassment: (t) => t('Harassment or hate'),
  sexualOrViolent: (t) => t('Sexual or violent content'),
  illegalOrInfringing: (t) => t('Illegal content or copyright infringement'),
  other: (t) => t('Something else'),
}
