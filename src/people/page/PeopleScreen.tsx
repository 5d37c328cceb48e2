/*
 * Shows the incoming shares on a screen with a refresh button. PeopleScreen settles whether
 * somebody is signed in and whether the inbox is there; Shares then picks between the list, a
 * problem and two kinds of empty state. Inbox and connections are values watched in the core, so
 * the screen follows them without passing answers around.
 */
import InboxIcon from 'lucide-react/icons/inbox'
import RefreshCw from 'lucide-react/icons/refresh-cw'
import UserPlus from 'lucide-react/icons/user-plus'
import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from '../../ui/page/Button.tsx'
import { EmptyStatePanel } from '../../ui/page/EmptyStatePanel.tsx'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { Spinner } from '../../ui/page/Spinner.tsx'
import { TitledScreen } from '../../ui/page/TitledScreen.tsx'
import { useRunning } from '../../ui/page/useRunning.ts'
import type { Inbox } from '../model/incomingShare.ts'
import { AccountNeeded } from './AccountNeeded.tsx'
import { IncomingShareRow } from './IncomingShareRow.tsx'
import css from './PeopleScreen.module.css'
import { usePeople } from './usePeople.ts'

/** What others have sent. */
export function PeopleScreen() {
  const t = useMessages()
  const core = useCore()
  const { refreshInbox } = usePeople()
  const account = useValue(core.account.state)
  const inbox = useValue(core.people.inbox)
  const [isRefreshing, refresh] = useRunning(refreshInbox)
  // Without an account state it isn't known yet who is signed in, so nothing is drawn; a state
  // without a user gets the way to sign in.
  if (!account) return null
  if (!account.user) return <AccountNeeded />
  return (
    <TitledScreen
      title={t('Incoming shares')}
      tools={
        <IconButton
          icon={RefreshCw}
          label={t('Refresh incoming shares')}
          busy={isRefreshing}
          onClick={refresh}
        />
      }
    >
      {inbox ? <Shares inbox={inbox} /> : <Spinner />}
    </TitledScreen>
  )
}

/**
 * The order of the branches counts: shares win over a problem, and a problem wins over an empty
 * inbox.
 */
function Shares({ inbox: { shares, problem } }: { inbox: Inbox }) {
  const t = useMessages()
  const { connect } = usePeople()
  // Connections that are not there yet count as none.
  const knowsSomebody = Boolean(useValue(useCore().people.connections)?.length)
  // Only 'failed' has its own text; each other problem is told as a server out of reach. Without a
  // problem this stays falsy, which the branches below test for.
  const fault =
    problem === 'failed'
      ? t("Couldn't load your shares. Refresh them, or try again later.")
      : problem && t('Could not reach the server. Check your internet connection.')
  // Shares that are known already stay usable when loading fails: the fault stands above them
  // rather than in their place.
  if (shares.length > 0)
    return (
      <div className={css.shares}>
        {fault && <p role="status">{fault}</p>}
        <ul aria-label={t('Incoming shares')}>
          {shares.map((share) => (
            <IncomingShareRow key={share.id} share={share} />
          ))}
        </ul>
      </div>
    )
  // Must come before the empty states, or a failed loading would read as "No new shares."
  if (fault) return <EmptyStatePanel icon={InboxIcon} title={fault} />
  // With connections there is nothing to do but wait, so this one has no button; the one below
  // leads to connecting first.
  if (knowsSomebody)
    return (
      <EmptyStatePanel
        icon={InboxIcon}
        title={t('No new shares.')}
        message={t('Songs and setlists that other musicians send you appear here.')}
      />
    )
  return (
    <EmptyStatePanel
      icon={InboxIcon}
      title={t('No new shares.')}
      message={t('Connect with a musician by a code. Then you can send each other songs and setlists.')}
    >
      <Button icon={UserPlus} onClick={connect}>
        {t('Connect with a musician')}
      </Button>
    </EmptyStatePanel>
  )
}
