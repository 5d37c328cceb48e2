/*
 * Shows one button for the live session that concerns this device, and what a click does depends
 * on her part in it. Outside the session it joins; inside it opens the panel; when her screen has
 * parted from the leader's, it snaps back and a long press opens the panel instead. The state
 * comes from `useLive`, the transport and the band data, and only the open panel is kept here.
 */
import LocateFixed from 'lucide-react/icons/locate-fixed'
import Podcast from 'lucide-react/icons/podcast'
import { useRef, useState } from 'react'
import { useCore } from '../../bridge/page/core.ts'
import { useReading, useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { PopoverBeside } from '../../ui/page/Popover.tsx'
import { useTransport } from '../../viewer/page/useTransport.ts'
import { participantLabel } from '../model/participantLabel.ts'
import css from './LiveBadge.module.css'
import { LiveSessionPanel } from './LiveSessionPanel.tsx'
import { useLive } from './useLive.ts'

/** Stands beside the open song while a band plays together, and says whom this device follows. */
export function LiveBadge() {
  const t = useMessages()
  const place = useRef<HTMLDivElement>(null)
  const [isOpen, setOpen] = useState(false)
  const { status, joinSession, snapToLeader } = useLive()
  const { sessions, sessionId, leads, follows, left, silent } = useValue(status)
  const bands = useValue(useCore().bands.bands)
  const isDetached = useReading(
    useTransport().playbackTransport,
    ({ detachedFromLeader }) => detachedFromLeader,
  )
  // The session she is in goes first, then the first one that she has not left.
  const session = sessions.find(({ id }) => id === sessionId) ?? sessions.find(({ id }) => !left.includes(id))
  // Hooks must run in the same order on each render, so this one is called with an empty id before
  // the early return below.
  const members = useValue(useCore().bands.members, session?.bandId ?? '')
  const band = bands?.find(({ id }) => id === session?.bandId)
  if (!session || !band) return null

  const isIn = session.id === sessionId
  const name = participantLabel(members, session.leaderUserId)
  // A leader is never away from herself. Others are when they do not follow, or follow while their
  // playback is detached.
  const isAway = isIn && !leads && (!follows || isDetached)
  const label = leads
    ? t('You are leading.')
    : isIn
      ? t('Live: {name} is leading', { name })
      : `${band.name}: ${t('Join session')}`
  return (
    <div ref={place} className={css.badge} data-tone={silent.includes(session.id) ? 'danger' : undefined}>
      {isAway ? (
        <IconButton
          icon={LocateFixed}
          label={t('Snap to leader')}
          onClick={() => snapToLeader()}
          onLongPress={() => setOpen(true)}
        />
      ) : (
        <span className={css.icon} data-calls={!isIn || undefined}>
          <IconButton
            icon={Podcast}
            label={label}
            selected={isIn}
            onClick={() => (isIn ? setOpen(true) : joinSession(session.id))}
          />
        </span>
      )}
      {follows && <span className={css.name}>{name}</span>}
      <PopoverBeside anchor={place} isOpen={isOpen} onOpenChange={setOpen}>
        <LiveSessionPanel band={band} />
      </PopoverBeside>
    </div>
  )
}
