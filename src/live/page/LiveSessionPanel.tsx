/*
 * Shows for one band either an offer to start a live session or the running one with its facts,
 * people and buttons. The outer component finds the band's session in the shared live status and
 * hands it down, together with whether the role allows acting. The parts below read that status
 * again for what concerns this user, and core.live.people for who takes part and who asks for the
 * lead. Being in the session and leading it decide which parts appear, and the buttons call the
 * actions of useLive.
 */
import Crown from 'lucide-react/icons/crown'
import Hand from 'lucide-react/icons/hand'
import LocateFixed from 'lucide-react/icons/locate-fixed'
import LogIn from 'lucide-react/icons/log-in'
import LogOut from 'lucide-react/icons/log-out'
import Play from 'lucide-react/icons/play'
import Podcast from 'lucide-react/icons/podcast'
import Square from 'lucide-react/icons/square'
import UserMinus from 'lucide-react/icons/user-minus'
import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from '../../ui/page/Button.tsx'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { ListRow } from '../../ui/page/ListRow.tsx'
import { SwitchRow } from '../../ui/page/SwitchRow.tsx'
import { Tooltip } from '../../ui/page/Tooltip.tsx'
import type { ShownSession } from '../model/liveSession.ts'
import { participantLabel } from '../model/participantLabel.ts'
import css from './LiveSessionPanel.module.css'
import { useLive } from './useLive.ts'

type Props = { band: { readonly id: string; readonly name: string; readonly role: string | null } }

/** Whether a band plays together now, and all that a musician can do about it. */
export function LiveSessionPanel({ band }: Props) {
  const t = useMessages()
  const { status, startSession } = useLive()
  const { sessions } = useValue(status)
  const session = sessions.find(({ bandId }) => bandId === band.id)
  // A null role has no more rights here than a viewer: no start button, and later no button to ask
  // for the lead.
  const mayAct = band.role !== null && band.role !== 'viewer'
  return (
    <section className={css.panel} aria-label={t('Live session')}>
      {session ? (
        <RunningSession key={session.id} session={session} band={band} mayAct={mayAct} />
      ) : (
        <div className={css.line}>
          <Podcast />
          <p className={css.status}>
            {mayAct ? t('No active session') : t('Observer only — viewers cannot start a session.')}
          </p>
          {mayAct && (
            <Tooltip text={t('Start a live session — you become the leader and other members follow you')}>
              <Button icon={Play} onClick={() => startSession(band.id, band.name)}>
                {t('Start live session')}
              </Button>
            </Tooltip>
          )}
        </div>
      )}
    </section>
  )
}

type SessionProps = Props & { session: ShownSession; mayAct: boolean }

function RunningSession({ session, band, mayAct }: SessionProps) {
  const t = useMessages()
  const { status, setFollowing } = useLive()
  const { sessionId, leads, follows, silent, isOnline } = useValue(status)
  const members = useValue(useCore().bands.members, band.id)
  const people = useValue(useCore().live.people, session.id)
  const { id, leaderUserId, phase } = session
  const isIn = sessionId === id
  const leadsHere = isIn && leads
  // The leader herself is not told that she appears offline.
  const isSilent = !leadsHere && silent.includes(id)
  // Counts whoever is present, this user included, and is 0 until the people arrive. That is why
  // peers are visible from 2 on: a count of 1 means being alone.
  const others = people?.participants.filter(({ isAway }) => !isAway).length ?? 0
  // Facts that do not apply are false and drop out before joining, so the separator stands just
  // between those left. A phase other than running or paused adds nothing.
  const facts = [
    leadsHere
      ? t('You are leading.')
      : t('Leader: {name}', { name: participantLabel(members, leaderUserId) }),
    isSilent && t('Leader appears offline'),
    isIn && !isOnline && t('offline · no live connectivity'),
    isIn && isOnline && (others > 1 ? t('online · peers visible') : t('online · no peers visible')),
    phase === 'running' && t('Playing'),
    phase === 'paused' && t('Paused'),
  ]
  // The danger tone of a silent leader wins over the accent of taking part.
  return (
    <>
      <div className={css.line} data-tone={isSilent ? 'danger' : isIn ? 'accent' : undefined}>
        <Podcast />
        <p className={css.status}>{facts.filter(Boolean).join('  ·  ')}</p>
      </div>
      {isIn && !leads && <SwitchRow label={t('Follow leader')} checked={follows} onChange={setFollowing} />}
      {leadsHere && <LeadRequests session={session} />}
      {isIn && <Participants session={session} leadsHere={leadsHere} />}
      <SessionActions session={session} band={band} mayAct={mayAct} />
    </>
  )
}

/**
 * Draws one row per participant in the order received, and an empty list before the people arrive.
 * The buttons to remove someone appear just for the leader, and not on her own row.
 */
function Participants({ session, leadsHere }: { session: ShownSession; leadsHere: boolean }) {
  const t = useMessages()
  const { removeParticipant, status } = useLive()
  // For the user's own row following is read from the status, so it need not wait for the
  // participant record to catch up.
  const isFollowing = useValue(status).follows
  const { id, bandId, leaderUserId } = session
  const members = useValue(useCore().bands.members, bandId)
  const people = useValue(useCore().live.people, id)
  const me = useValue(useCore().account.state)?.user?.id
  return (
    <ul className={css.people} aria-label={t('Members')}>
      {people?.participants.map(({ userId, isAway, follows }) => {
        const name = participantLabel(members, userId)
        // Leading is tested first, then following. "Not following" needs the record to say false:
        // with follows undefined the row has no detail, and neither has one's own while the status
        // says no but the record still says true.
        const part =
          userId === leaderUserId
            ? t('Leader')
            : (userId === me ? isFollowing : follows)
              ? t('Following the leader')
              : follows === false && t('Not following')
        return (
          <li key={userId}>
            <ListRow
              icon={userId === leaderUserId ? Crown : Podcast}
              title={
                <>
                  <bdi>{name}</bdi> {userId === me && t('(you)')}
                  {isAway && t(' - offline')}
                </>
              }
              detail={part}
              trailing={
                leadsHere &&
                userId !== me && (
                  <IconButton
                    icon={UserMinus}
                    label={t('Remove session member')}
                    onClick={() => removeParticipant(id, userId, name)}
                  />
                )
              }
            />
          </li>
        )
      })}
    </ul>
  )
}

/**
 * Draws one line per open request, whose buttons answer it by the request's id and not the user's.
 * Nothing is drawn until the people arrive.
 */
function LeadRequests({ session }: { session: ShownSession }) {
  const t = useMessages()
  const { resolveLeadRequest } = useLive()
  const members = useValue(useCore().bands.members, session.bandId)
  const people = useValue(useCore().live.people, session.id)
  return people?.requests.map(({ id, userId }) => (
    <div key={id} className={css.request}>
      <p className={css.status}>
        {t('{name} wants to lead the session', { name: participantLabel(members, userId) })}
      </p>
      <Button onClick={() => resolveLeadRequest(id, 'reject')}>{t('Reject')}</Button>
      <Button look="primary" onClick={() => resolveLeadRequest(id, 'approve')}>
        {t('Approve')}
      </Button>
    </div>
  ))
}

/**
 * Picks the buttons from three cases, tested in this order: leading this session, not being in it,
 * and taking part without the lead. The last case relies on the early returns to have ruled out
 * the other two.
 */
function SessionActions({ session, band, mayAct }: SessionProps) {
  const t = useMessages()
  const live = useLive()
  const { sessionId, leads, follows, silent, left } = useValue(live.status)
  const people = useValue(useCore().live.people, session.id)
  const me = useValue(useCore().account.state)?.user?.id
  const { id } = session
  // The user's own pending request replaces the button to ask for the lead with a note and a way
  // to cancel, which needs the request's id.
  const mine = people?.requests.find(({ userId }) => userId === me)
  const isManager = band.role === 'owner' || band.role === 'admin'
  // Taking over needs a manager and a silent leader at once. While the leader is not listed as
  // silent, even an owner has to ask for the lead.
  const mayTakeOver = isManager && silent.includes(id)
  if (sessionId === id && leads)
    return (
      <div className={css.actions}>
        <Tooltip text={t('End the live session for everyone')}>
          <Button icon={Square} onClick={() => live.endSession(id)}>
            {t('End session')}
          </Button>
        </Tooltip>
      </div>
    )
  // Made once for both cases below, as a manager can take over from inside the session or from
  // outside it.
  const takeOver = mayTakeOver && (
    <Tooltip text={t('Take over leadership — only available when the leader looks offline')}>
      <Button icon={Crown} onClick={() => live.takeOverSession(id)}>
        {t('Take over')}
      </Button>
    </Tooltip>
  )
  // Declining uses the same action as leaving, and its button goes once the id is in left. Joining
  // stays possible after that.
  if (sessionId !== id)
    return (
      <div className={css.actions}>
        {takeOver}
        {!left.includes(id) && (
          <Button look="quiet" onClick={() => live.leaveSession(id)}>
            {t('Decline')}
          </Button>
        )}
        <Tooltip text={t("Join the leader's live session — your app follows their song and transport")}>
          <Button look="primary" icon={LogIn} onClick={() => live.joinSession(id)}>
            {t('Join session')}
          </Button>
        </Tooltip>
      </div>
    )
  // Snapping back is offered just to those who have stopped following.
  return (
    <div className={css.actions}>
      {mine && <p className={css.status}>{t('Waiting for the current leader to respond…')}</p>}
      {mine && (
        <Button onClick={() => live.resolveLeadRequest(mine.id, 'cancel')}>{t('Cancel request')}</Button>
      )}
      {mayAct && !mine && (
        <Tooltip text={t('Ask the current leader to hand leadership over to you')}>
          <Button icon={Hand} onClick={() => live.requestLead(id)}>
            {t('Request session lead')}
          </Button>
        </Tooltip>
      )}
      {takeOver}
      {!follows && (
        <Tooltip text={t('Jump back to the song the leader is currently on')}>
          <Button look="primary" icon={LocateFixed} onClick={() => live.snapToLeader()}>
            {t('Snap to leader')}
          </Button>
        </Tooltip>
      )}
      <Tooltip text={t('Leave the live session — you stop following the leader, the session continues')}>
        <Button icon={LogOut} onClick={() => live.leaveSession(id)}>
          {t('Leave session')}
        </Button>
      </Tooltip>
    </div>
  )
}
