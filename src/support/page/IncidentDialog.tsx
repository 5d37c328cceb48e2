/*
 * Presents an earlier incident and passes the musician's choice on through onAnswer. It acts on
 * nothing itself: askAboutIncident.tsx opens it and either forgets the incident or starts a
 * report.
 */
import { useRef } from 'react'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from '../../ui/page/Button.tsx'
import { Dialog } from '../../ui/page/Dialog.tsx'
import type { IncidentQuestion } from '../core/incidentQuestion.ts'

type Props = { incident: IncidentQuestion; onAnswer(answer: 'report' | 'dismiss'): void }

/** Asks once about what went wrong before. */
export function IncidentDialog({ incident, onAnswer }: Props) {
  const t = useMessages()
  // Gives the dialog its initial focus, which lands on the button that sends rather than on the
  // one that dismisses.
  const report = useRef<HTMLButtonElement>(null)
  // Without a summary a general sentence fills the details. The text is split at blank lines into
  // paragraphs, so a translation has to keep the blank line.
  const details = incident.summary ?? t('Previous session did not exit normally.')
  return (
    <Dialog
      title={t('Something went wrong')}
      dismissible={false}
      initialFocus={report}
      actions={
        <>
          <Button look="quiet" onClick={() => onAnswer('dismiss')}>
            {t('Dismiss', 'general')}
          </Button>
          <Button ref={report} look="primary" onClick={() => onAnswer('report')}>
            {t('Send report', 'diagnostics')}
          </Button>
        </>
      }
    >
      {t(
        'Details: {details}\n\nSend a diagnostic report to help fix it. (Native OS crashes are not included.)',
        { details },
      )
        .split('\n\n')
        .map((paragraph) => (
          <p key={paragraph}>{paragraph}</p>
        ))}
    </Dialog>
  )
}
