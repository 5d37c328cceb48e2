/*
 * Asks before a setlist is shared with a band and lists the songs that will not go along, each
 * with its reason. Confirming calls the parent's handler, which does the sharing.
 */
import type { Messages } from '../../l10n/model/messages.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from '../../ui/page/Button.tsx'
import { Dialog } from '../../ui/page/Dialog.tsx'
import { ListRow } from '../../ui/page/ListRow.tsx'
import type { LeftBehind } from '../model/bandChoice.ts'

type Props = {
  title: string
  bandName: string
  leftBehind: readonly LeftBehind[]
  /**
   * The type admits no false, so a caller cannot wait here for a refusal.
   */
  onAnswer(shares: true): void
}

/** What the other musicians will miss, before they stand in front of it. */
export function LeftBehindDialog({ title, bandName, leftBehind, onAnswer }: Props) {
  const t = useMessages()
  return (
    <Dialog
      title={t('Share “{title}” with {bandName}?', { title, bandName })}
      leaveLabel={t('Cancel')}
      actions={
        <Button look="primary" onClick={() => onAnswer(true)}>
          {t('Share', 'general')}
        </Button>
      }
    >
      <p>{t('The band gets the setlist with its songs, but not these:')}</p>
      <ul>
        {leftBehind.map(({ songId, title, reason }) => (
          <li key={songId}>
            <ListRow title={<bdi>{title || '—'}</bdi>} detail={reasons[reason](t)} />
          </li>
        ))}
      </ul>
    </Dialog>
  )
}

/**
 * These are functions because the translator is only at hand while a component draws. The record
 * type demands a wording for each reason, so a new one does not compile until it has its text
 * here.
 */
const reasons: Readonly<Record<LeftBehind['reason'], (t: Messages) => string>> = {
  otherBand: (t) => t('It is a song of another band'),
  sheet: (t) => t('The pages of the sheet stay with you'),
}
