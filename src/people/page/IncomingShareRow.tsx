/*
 * Shows one received song or setlist with its sender and the ways to deal with it: declining,
 * accepting, or the safety menu about the sender. Accepting and declining go through a single
 * attempt, so one busy state and one failure text serve both. The row never removes itself; it
 * stays until the list around it no longer holds the share.
 */
import ListMusic from 'lucide-react/icons/list-music'
import Music from 'lucide-react/icons/music'
import { useState } from 'react'
import { useAttempt } from '../../account/page/useAttempt.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from '../../ui/page/Button.tsx'
import { accountLabel } from '../model/accountLabel.ts'
import type { IncomingShare } from '../model/incomingShare.ts'
import css from './IncomingShareRow.module.css'
import { SafetyMenu } from './SafetyMenu.tsx'
import { usePeople } from './usePeople.ts'

/** What somebody has sent, until it is taken or declined. */
export function IncomingShareRow({ share }: { share: IncomingShare }) {
  const t = useMessages()
  const { receiveShare, declineShare } = usePeople()
  const { isBusy, failure, attempt } = useAttempt()
  // Remembers which button started the attempt, as isBusy alone doesn't tell. Accept shows busy
  // only when it was the one pressed, while both are disabled either way.
  const [isTaking, setTaking] = useState(false)
  // Title and song count serve twice: for the row, and as the preview that the safety menu passes
  // on with a report.
  const { id, kind, title, songCount, senderId, senderName, senderEmail } = share
  const isSetlist = kind === 'setlist'
  const Icon = isSetlist ? ListMusic : Music
  // A setlist gets its song count in front of this, as in "12 songs · From Ann"; a song shows the
  // sender alone.
  const from = t('From {senderName}', { senderName })
  const start = (taking: boolean) => {
    setTaking(taking)
    void attempt(() => (taking ? receiveShare(id) : declineShare(id)))
  }
  return (
    <li className={css.row}>
      <div className={css.about}>
        <Icon />
        <div className={css.text}>
          <div>{title ?? '?'}</div>
          <div className={css.sender}>
            {isSetlist ? `${t('{count} songs', 'incoming shares', { count: songCount })} · ${from}` : from}
          </div>
        </div>
      </div>
      <div className={css.actions}>
        <Button look="quiet" disabled={isBusy} onClick={() => start(false)}>
          {t('Decline')}
        </Button>
        <Button look="primary" busy={isBusy && isTaking} disabled={isBusy} onClick={() => start(true)}>
          {t('Accept')}
        </Button>
        <SafetyMenu
          target={{
            context: 'share',
            userId: senderId,
            label: accountLabel(senderName, senderEmail),
            shareId: id,
            shareKind: kind,
          }}
          preview={JSON.stringify({ title, song_count: songCount }, null, 2)}
        />
      </div>
      {failure && (
        <p role="alert" className={css.failure}>
          {failure}
        </p>
      )}
    </li>
  )
}
