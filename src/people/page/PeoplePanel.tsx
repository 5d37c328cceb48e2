/*
 * Draws the panel of connections: nothing while the account state or the connections are missing,
 * a way to sign in when there is no user, else the list with a row for the inbox above it. What it
 * shows comes from values watched in the core; the refreshing calls give back nothing that is used
 * here. Pressing the inbox row calls onChosen.
 */
import Inbox from 'lucide-react/icons/inbox'
import RefreshCw from 'lucide-react/icons/refresh-cw'
import UserPlus from 'lucide-react/icons/user-plus'
import { useEffect } from 'react'
import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from '../../ui/page/Button.tsx'
import { EmptyStatePanel } from '../../ui/page/EmptyStatePanel.tsx'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { ListRow } from '../../ui/page/ListRow.tsx'
import { useRunning } from '../../ui/page/useRunning.ts'
import { accountLabel } from '../model/accountLabel.ts'
import { AccountNeeded } from './AccountNeeded.tsx'
import { PeopleList } from './PeopleList.tsx'
import css from './PeoplePanel.module.css'
import { SafetyMenu } from './SafetyMenu.tsx'
import { usePeople } from './usePeople.ts'

/** The musicians whom the signed-in one is connected with. */
export function PeoplePanel({ onChosen }: { onChosen: () => void }) {
  const t = useMessages()
  const core = useCore()
  const { connect, refreshConnections } = usePeople()
  const account = useValue(core.account.state)
  const people = useValue(core.people.connections)
  const [isRefreshing, refresh] = useRunning(refreshConnections)
  // Only the id goes into the effect's dependencies, so a new account object for the same user
  // doesn't refresh again.
  const userId = account?.user?.id
  // Refreshes on first showing and whenever another user signs in while the panel is open. It
  // calls refreshConnections directly, so the busy state of the refresh button is left to
  // refreshes by hand.
  useEffect(() => {
    if (userId) void refreshConnections()
  }, [userId, refreshConnections])

  // Has to stay below the hooks, which React needs called in the same order at each render.
  if (!account || !people) return null
  // The account state is there but holds no user, so nobody is signed in. A missing state has
  // returned above, which keeps the sign-in hint from flashing up too early.
  if (!userId)
    return (
      <div className={css.panel}>
        <div className={`${css.alone} ${css.rest}`}>
          <AccountNeeded />
        </div>
        <div className={`${css.beside} ${css.rest}`}>
          <EmptyStatePanel title={t('No connections yet.')} />
        </div>
      </div>
    )
  return (
    <div className={css.panel}>
      <div className={css.head}>
        <h2 className={css.title}>{t('Known musicians')}</h2>
        <IconButton icon={RefreshCw} label={t('Refresh connections')} busy={isRefreshing} onClick={refresh} />
        <IconButton icon={UserPlus} label={t('Connect with a musician')} onClick={connect} />
      </div>
      <InboxRow onOpen={onChosen} />
      {people.length > 0 ? (
        <PeopleList people={people}>
          {({ userId, name, email }) => (
            <SafetyMenu target={{ context: 'connection', userId, label: accountLabel(name, email) }} />
          )}
        </PeopleList>
      ) : (
        <EmptyStatePanel title={t('No connections yet. Tap Connect to add a musician.')}>
          <Button look="primary" icon={UserPlus} onClick={connect}>
            {t('Connect')}
          </Button>
        </EmptyStatePanel>
      )}
    </div>
  )
}

/**
 * Reads the inbox itself instead of getting a count passed in, so that a new share needs only this
 * row drawn again.
 */
function InboxRow({ onOpen }: { onOpen: () => void }) {
  const t = useMessages()
  // An inbox that is not there yet counts as zero, and zero shows no badge.
  const count = useValue(useCore().people.inbox)?.shares.length ?? 0
  return (
    <div className={`${css.alone} ${css.inbox}`}>
      <ListRow
        icon={Inbox}
        title={t('Incoming shares')}
        trailing={count > 0 && <span className={css.count}>{count}</span>}
        onPress={onOpen}
      />
    </div>
  )
}
