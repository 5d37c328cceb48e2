/*
 * Lists the accounts that the musician has blocked and lets each be unblocked. The list is read
 * when the dialog opens; after that, a successful unblocking takes its row out of the local copy
 * without reading again. One failure text serves both the reading and the unblocking.
 */
import { useEffect, useState } from 'react'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from '../../ui/page/Button.tsx'
import { Dialog } from '../../ui/page/Dialog.tsx'
import { ListRow } from '../../ui/page/ListRow.tsx'
import { Spinner } from '../../ui/page/Spinner.tsx'
import type { BlockedAccount } from '../core/safety.ts'
import css from './ConnectDialog.module.css'
import { usePeople } from './usePeople.ts'

/** Whom the musician keeps away, and the way back. */
export function BlockedAccountsDialog() {
  const t = useMessages()
  const { readBlockedAccounts, unblockUser } = usePeople()
  // Undefined until the list has been read, which is what the spinner goes by; an empty list means
  // that nobody is blocked.
  const [blocked, setBlocked] = useState<readonly BlockedAccount[]>()
  // Id of the account whose unblocking is under way. Its own button shows busy, and the buttons of
  // all rows are disabled meanwhile.
  const [unblocking, setUnblocking] = useState<string>()
  const [failure, setFailure] = useState<string>()

  useEffect(() => {
    void readBlockedAccounts().then((answer) => {
      if (answer?.failure === undefined) setBlocked(answer?.result)
      else setFailure(answer.failure)
    })
  }, [readBlockedAccounts])

  const unblock = async (userId: string) => {
    setUnblocking(userId)
    setFailure(undefined)
    const answer = await unblockUser(userId)
    setUnblocking(undefined)
    // Filters the list as it was when the button was pressed. That holds because no second
    // unblocking can start in between.
    if (answer?.failure === undefined) setBlocked(blocked?.filter((account) => account.userId !== userId))
    else setFailure(t('Unblocking failed. Check your connection and try again.'))
  }
  return (
    <Dialog title={t('Blocked accounts')} leaveLabel={t('Close')}>
      {!blocked && !failure && <Spinner />}
      {blocked?.length === 0 && <p>{t('You have not blocked anyone.')}</p>}
      {blocked?.map(({ userId, label }) => (
        <ListRow
          key={userId}
          title={label || t('Unknown account')}
          trailing={
            <Button
              busy={unblocking === userId}
              disabled={unblocking !== undefined}
              onClick={() => unblock(userId)}
            >
              {t('Unblock')}
            </Button>
          }
        />
      ))}
      {failure && (
        <p role="alert" className={css.failure}>
          {failure}
        </p>
      )}
    </Dialog>
  )
}
