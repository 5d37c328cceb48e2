/*
 * Lists the mails it is given, each with its subject, receiver and local time, and passes the link
 * of a pressed one to onOpen. Without mails it explains when one will appear. It neither fetches
 * mails nor follows links; both are up to the caller.
 */
import Mail from 'lucide-react/icons/mail'
import { languageTag } from '../../l10n/model/locales.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Dialog } from '../../ui/page/Dialog.tsx'
import { ListRow } from '../../ui/page/ListRow.tsx'

/**
 * Sent is in milliseconds since 1970. Together with the link it makes up a row's key, so two mails
 * sent at the same moment stay apart if their links differ.
 */
type Props = {
  mails: readonly {
    readonly to: string
    readonly subject: string
    readonly link: string
    readonly sent: number
  }[]
  onOpen(link: string): void
}

/** The server of this computer sends no mail: what it would have sent is opened here. */
export function LocalMailsDialog({ mails, onOpen }: Props) {
  const t = useMessages()
  return (
    <Dialog title={t('Mails of this computer')} leaveLabel={t('Close')}>
      <p>
        {mails.length > 0
          ? t('The server of this computer sends no mails. Press one to open its link.')
          : t('No mails yet. A link to choose a new password appears here once you have asked for it.')}
      </p>
      {mails.map((mail) => (
        <ListRow
          key={`${mail.sent} ${mail.link}`}
          icon={Mail}
          title={mail.subject}
          detail={`${mail.to} · ${new Date(mail.sent).toLocaleString(languageTag(t.locale))}`}
          onPress={() => onOpen(mail.link)}
        />
      ))}
    </Dialog>
  )
}
