/*
 * Lets the musician fill in a report, read it and pass it on by upload, clipboard or mail. The
 * draft is fixed when the sheet opens; the fields are local state, and the report text is built
 * from both on each render. Sending moves the sheet from 'open' through 'sending' to the outcome,
 * and only 'sent' replaces the form with a closing message. After any other outcome the form stays
 * filled in for another try.
 */
import type { ReadonlySignal } from '@preact/signals-core'
import Copy from 'lucide-react/icons/copy'
import Mail from 'lucide-react/icons/mail'
import { useState } from 'react'
import { useValue } from '../../bridge/page/useValue.ts'
import { languageTag } from '../../l10n/model/locales.ts'
import { maker } from '../../l10n/model/maker.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from '../../ui/page/Button.tsx'
import { Dialog } from '../../ui/page/Dialog.tsx'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { Select } from '../../ui/page/Select.tsx'
import { SettingRow } from '../../ui/page/SettingRow.tsx'
import { TextField } from '../../ui/page/TextField.tsx'
import type { ReportDraft, ReportOutcome } from '../core/support.ts'
import { buildDiagnosticReport } from '../model/diagnosticReport.ts'
import { type SupportCategory, supportCategories } from '../model/supportCategories.ts'
import { AttachmentList } from './AttachmentList.tsx'
import type { ChosenFile } from './createSupportActions.tsx'
import { ReportPreview } from './ReportPreview.tsx'
import css from './SupportRequestSheet.module.css'
import { useSupport } from './useSupport.ts'

type Props = {
  draft: ReportDraft
  /**
   * Goes along with sending and mailing; after mailing, it decides whether the incident is
   * forgotten.
   */
  isAboutIncident: boolean
  firstCategory: SupportCategory
  firstEmail: string
  /**
   * Handed over as a signal, so the sheet follows the connection while it is open.
   */
  isOnline: ReadonlySignal<boolean>
}

/** Tells those who can help what went wrong. What they receive can be read here, word for word. */
export function SupportRequestSheet({ draft, isAboutIncident, firstCategory, firstEmail, ...props }: Props) {
  const t = useMessages()
  const { sendReport, copyReport, mailReport } = useSupport()
  const isOnline = useValue(props.isOnline)
  const [category, setCategory] = useState<SupportCategory>(firstCategory)
  // The fields only take their first values from the props; later changes of the props do not
  // overwrite what was typed.
  const [comment, setComment] = useState('')
  const [email, setEmail] = useState(firstEmail)
  const [files, setFiles] = useState<readonly ChosenFile[]>([])
  // The results of sendReport share this state with the two stages before them, so a try can never
  // be both under way and finished.
  const [state, setState] = useState<'open' | 'sending' | ReportOutcome['result']>('open')
  // How many attachments the last try could not upload; shown only once the report is sent.
  const [lostFiles, setLostFiles] = useState(0)

  const locale = languageTag(t.locale)
  // Preview, copy, mail and upload all use this one text, so what is read here is what goes out.
  // Earlier runs are not part of it: the preview appends them.
  const payload = buildDiagnosticReport(draft.facts, { category, email, comment, locale })
  /** A server of this computer has nobody who reads what it receives. */
  const isReceived = draft.facts.sync.server !== null
  const isSending = state === 'sending'
  // Decides which way is offered: without a receiving server or a connection, the mail button
  // becomes the primary one and Send is gone.
  const maySend = isReceived && isOnline

  const send = async () => {
    // The dialog gets onSubmit in every state, so a submit can arrive while a try is running or
    // when nothing may be sent.
    if (isSending || !maySend) return
    setState('sending')
    // Takes the values as they stand at this moment; the fields are disabled while sending, so
    // they still match when the outcome arrives.
    const report = { draft, isAboutIncident, category, payload, locale, comment, reporterEmail: email, files }
    const outcome = await sendReport(report)
    if (outcome) {
      // Paths are matched to files by position. With files A and B and the paths ['x', null], A
      // keeps 'x' and B has none: the next try sends only the path for A but the content of B
      // again. lostFiles becomes 1.
      setFiles(files.map((file, index) => ({ ...file, path: outcome.paths[index] ?? undefined })))
      setLostFiles(outcome.paths.filter((path) => path === null).length)
    }
    // A call that yields no outcome counts as failed, which leaves 'sending', frees the form and
    // offers mail beside Send.
    setState(outcome?.result ?? 'failed')
  }

  // Stands after all hooks, since React needs the same hooks in the same order on every render.
  if (state === 'sent')
    return (
      <Dialog title={t('Report sent')} leaveLabel={t('Close')}>
        <p>{t("Thank you — your report was uploaded. We'll use it to investigate the problem.")}</p>
        {lostFiles > 0 && (
          <p>{t('Report sent — {count} attachments could not be uploaded.', { count: lostFiles })}</p>
        )}
      </Dialog>
    )
  return (
    <Dialog
      title={t('Report a bug')}
      size="wide"
      dismissible={isSending ? false : 'escape'}
      onSubmit={send}
      leaveLabel={t('Close')}
      actions={
        <>
          <IconButton
            icon={Copy}
            label={t('Copy diagnostics to clipboard')}
            disabled={isSending}
            onClick={() => copyReport(payload)}
          />
          {(!maySend || state === 'failed') && (
            <Button
              look={maySend ? 'plain' : 'primary'}
              icon={Mail}
              disabled={isSending}
              onClick={() => mailReport(payload, email, isAboutIncident)}
            >
              {t('Open email…')}
            </Button>
          )}
          {maySend && (
            <Button look="primary" type="submit" busy={isSending}>
              {isSending ? t('Sending…') : t('Send', 'support')}
            </Button>
          )}
        </>
      }
    >
      <SettingRow label={t('Category')}>
        <Select
          label={t('Category')}
          options={Object.entries(supportCategories).map(([value, label]) => ({
            value: value as SupportCategory,
            label: label(t),
          }))}
          value={category}
          onChange={setCategory}
          disabled={isSending}
        />
      </SettingRow>
      <TextField
        label={t('What happened?')}
        placeholder={t('Optional — steps to reproduce, what you expected, etc.')}
        multiline
        value={comment}
        onChange={setComment}
        disabled={isSending}
      />
      <TextField
        label={t('Your email (optional)')}
        placeholder={t('So we can reply')}
        type="email"
        autoComplete="email"
        value={email}
        onChange={setEmail}
        disabled={isSending}
      />
      {isReceived && <AttachmentList files={files} onChange={setFiles} disabled={isSending} />}
      <p className={css.note}>
        {isReceived
          ? t(
              'Diagnostics may include app version, device info, file paths, and recent log lines. Song lyrics are not included automatically.',
            )
          : t('Nothing is sent from here by itself: mail the report to {supportEmail}.', maker)}
      </p>
      {draft.earlierRuns.length > 0 && (
        <p className={css.note}>
          {t('The logs of earlier runs that ended badly go along. You can read them below.')}
        </p>
      )}
      <ReportPreview text={[payload, ...draft.earlierRuns].join('\n\n')} />
    </Dialog>
  )
}
