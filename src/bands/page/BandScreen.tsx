import DoorOpen from 'lucide-react/icons/door-open'
import LogIn from 'lucide-react/icons/log-in'
import Plus from 'lucide-react/icons/plus'
import Ticket from 'lucide-react/icons/ticket'
import Trash2 from 'lucide-react/icons/trash-2'
import UserPlus from 'lucide-react/icons/user-plus'
import Users from 'lucide-react/icons/users'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { AdaptiveActionBar } from '../../ui/page/AdaptiveActionBar.tsx'
import { Button } from '../../ui/page/Button.tsx'
import { EmptyStatePanel } from '../../ui/page/EmptyStatePanel.tsx'
import { isManager } from '../model/bandRole.ts'
import type { BandRow } from '../model/bandRow.ts'
import { BandHeader } from './BandHeader.tsx'
import { BandMemberList } from './BandMemberList.tsx'
import css from './BandScreen.module.css'
import { PeoplePicker } from './PeoplePicker.tsx'
import { useBands } from './useBands.ts'

/** The selected band: who plays in it, and what can be done with it. */
export function BandScreen() {
  const t = useMessages()
  const { selectedBand, createBand, joinBand } = useBands()
  const band = useValue(selectedBand)
  if (band && !band.isDeleted) return <OpenBand key={band.id} band={band} />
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

function OpenBand({ band }: { band: BandRow }) {
  const t = useMessages()
  const { editMember, invite, leaveBand, deleteBand } = useBands()
  const { id, role } = band
  const actions = [
    ...(isManager(role)
      ? [
          { icon: UserPlus, label: t('Add member'), onPress: () => editMember(id) },
          { icon: Ticket, label: t('Invite code'), onPress: () => invite(band) },
        ]
      : []),
    ...(role && role !== 'owner'
      ? [{ icon: DoorOpen, label: t('Leave band …'), onPress: () => leaveBand(band) }]
      : []),
    ...(role === 'owner'
      ? [{ icon: Trash2, label: t('Delete band…'), onPress: () => deleteBand(band) }]
      : []),
  ]
  return (
    <div className={css.band}>
      <BandHeader band={band} />
      <BandMemberList band={band} />
      {isManager(role) && <PeoplePicker bandId={id} />}
      {actions.length > 0 && (
        <div className={css.actions}>
          <AdaptiveActionBar actions={actions} />
        </div>
      )}
    </div>
  )
}
