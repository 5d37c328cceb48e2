/*
 * Shows the selected band with its header, banners, live session, members, songs and actions, or
 * an invitation to choose or create one when none is selected or the selected one is deleted.
 * `BandScreen` picks between the two and keeps the chosen tab; `OpenBand` lays out the band and
 * works out which actions its role allows. Members and songs stand side by side where the measured
 * width has room, and otherwise share a set of tabs. Account state comes in separately: it decides
 * on the live panel and on the banner that asks for the password.
 */
import DoorOpen from 'lucide-react/icons/door-open'
import Lock from 'lucide-react/icons/lock'
import LogIn from 'lucide-react/icons/log-in'
import Plus from 'lucide-react/icons/plus'
import Ticket from 'lucide-react/icons/ticket'
import Trash2 from 'lucide-react/icons/trash-2'
import UserPlus from 'lucide-react/icons/user-plus'
import Users from 'lucide-react/icons/users'
import { useRef, useState } from 'react'
import { useAccount } from '../../account/page/useAccount.ts'
import { useCore } from '../../bridge/page/core.ts'
import { useReading, useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { LiveSessionPanel } from '../../live/page/LiveSessionPanel.tsx'
import { useLive } from '../../live/page/useLive.ts'
import { AdaptiveActionBar } from '../../ui/page/AdaptiveActionBar.tsx'
import { Banner } from '../../ui/page/Banner.tsx'
import { Button } from '../../ui/page/Button.tsx'
import { EmptyStatePanel } from '../../ui/page/EmptyStatePanel.tsx'
import { Tabs } from '../../ui/page/Tabs.tsx'
import { useHasRoom } from '../../ui/page/useHasRoom.ts'
import { isManager } from '../model/bandRole.ts'
import type { BandRow } from '../model/bandRow.ts'
import { BandHeader } from './BandHeader.tsx'
import { BandMemberList } from './BandMemberList.tsx'
import css from './BandScreen.module.css'
import { BandSongs } from './BandSongs.tsx'
import { PeoplePicker } from './PeoplePicker.tsx'
import { useBands } from './useBands.ts'

/** Below this, in rem, the members and the songs don't fit beside each other. */
const roomForBoth = 46

/** The selected band: who plays in it, and what can be done with it. */
export function BandScreen() {
  const t = useMessages()
  const { selectedBand, createBand, joinBand } = useBands()
  const band = useValue(selectedBand)
  // Kept here and not in `OpenBand`, which is mounted anew for each band: whoever looks at the
  // songs of one band still sees songs after selecting another.
  const [part, setPart] = useState<Part>('members')
  // The key makes React build a fresh `OpenBand` when the selection moves to another band, so no
  // local state below it is carried over from the band before.
  if (band && !band.isDeleted) return <OpenBand key={band.id} band={band} part={part} onPart={setPart} />
  return (
    <EmptyStatePanel icon={Users} title={t('Select a band from the sidebar, or create one.')}>
      <Button icon={Plus} onClick={createBand}>
        {t('New Band')}
      </Button>
      <Button icon={LogIn} onClick={joinBand}>
        {t('Join a band')}
      </Button>
    </EmptyStatePanel>
  )
}

/**
 * These are also the `value`s of the two tabs in `OpenBand`; a new part needs a tab there as well.
 */
type Part = 'members' | 'songs'

type OpenBandProps = { band: BandRow; part: Part; onPart(part: Part): void }

function OpenBand({ band, part, onPart }: OpenBandProps) {
  const t = useMessages()
  const { editMember, invite, leaveBand, deleteBand } = useBands()
  const { id, role, mayEdit, isLocked } = band
  // Undefined account state counts as no account, so the live panel is held back until a user is
  // known.
  const hasAccount = Boolean(useValue(useCore().account.state)?.user)
  // Nobody leaves a band in the middle of a song.
  const isLive = useReading(
    useLive().status,
    ({ sessions, sessionId }) => sessions.find((session) => session.id === sessionId)?.bandId === id,
  )
  // Managing, leaving and deleting are separate conditions. Leaving needs a role other than
  // 'owner' and deleting needs 'owner', so the two never appear together, and without a role
  // neither does. If no session matches the current `sessionId`, the lookup above yields
  // undefined, `isLive` is false and both remain on offer. In a locked band the actions still show
  // but are disabled where the bar is drawn.
  const actions = [
    ...(isManager(role)
      ? [
          { icon: UserPlus, label: t('Add member'), onPress: () => editMember(id) },
          { icon: Ticket, label: t('Invite code'), onPress: () => invite(band) },
        ]
      : []),
    ...(role && role !== 'owner' && !isLive
      ? [{ icon: DoorOpen, label: t('Leave band …'), onPress: () => leaveBand(band) }]
      : []),
    ...(role === 'owner' && !isLive
      ? [{ icon: Trash2, label: t('Delete band…'), onPress: () => deleteBand(band) }]
      : []),
  ]
  const screen = useRef<HTMLDivElement>(null)
  // Measures the band's own element through the ref and not the window, against the 46 rem of
  // `roomForBoth`.
  const hasRoomForBoth = useHasRoom(screen, roomForBoth)
  // Both parts are built once and placed in either layout below. Crossing the width limit swaps a
  // plain `div` for `Tabs`, so React mounts the parts again and local state inside them starts
  // over.
  const songs = (
    <div className={css.songs}>
      <BandSongs band={band} />
    </div>
  )
  // The picker adds people to the band, so it appears only for those who may edit.
  const members = (
    <div className={css.members}>
      <BandMemberList band={band} />
      {mayEdit && <PeoplePicker bandId={id} />}
    </div>
  )
  return (
    <div ref={screen} className={css.band}>
      <BandHeader band={band} />
      <UnlockBanner />
      {hasAccount && (
        <div className={css.live}>
          <LiveSessionPanel band={band} />
        </div>
      )}
      {isLocked && (
        <Banner tone="plain" icon={Lock}>
          {t(
            'Band setlists and band settings are managed on your sending device — or switch this device to bidirectional.',
          )}
        </Banner>
      )}
      <div className={css.parts}>
        {hasRoomForBoth ? (
          <div className={css.both}>
            <h2 className={css.title}>{t('Members')}</h2>
            <h2 className={css.title}>{t('Band songs')}</h2>
            {members}
            {songs}
          </div>
        ) : (
          <Tabs
            label={band.name}
            tabs={[
              { value: 'members', label: t('Members'), content: members },
              { value: 'songs', label: t('Band songs'), content: songs },
            ]}
            value={part}
            onChange={onPart}
          />
        )}
      </div>
      {actions.length > 0 && (
        <div className={css.actions}>
          <AdaptiveActionBar actions={actions.map((action) => ({ ...action, disabled: isLocked }))} />
        </div>
      )}
    </div>
  )
}

/** Without the account's key, nothing that the band shares can be read. */
function UnlockBanner() {
  const t = useMessages()
  const { unlock } = useAccount()
  const state = useValue(useCore().account.state)
  // Also returns null while the account state is undefined, so the banner doesn't flash up before
  // the state has arrived.
  if (state?.keyAccess !== 'locked') return null
  return (
    <Banner tone="warning" icon={Lock} actions={<Button onClick={unlock}>{t('Unlock')}</Button>}>
      {t('Please enter your password to unlock encrypted cloud data.')}
    </Banner>
  )
}
