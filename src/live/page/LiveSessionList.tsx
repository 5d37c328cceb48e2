/*
 * Lists the bands that have a live session now and offers a button to start another. The sessions
 * in the shared live status are matched against the bands handed in, and each match becomes a row
 * that reads the same status to tell whether this user is in it, can join it or has to leave
 * another one first. Starting and joining go through the actions of useLive, while choosing a band
 * is left to the caller through onSelect.
 */
import Check from 'lucide-react/icons/check'
import LogIn from 'lucide-react/icons/log-in'
import Plus from 'lucide-react/icons/plus'
import Podcast from 'lucide-react/icons/podcast'
import Users from 'lucide-react/icons/users'
import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { ListRow } from '../../ui/page/ListRow.tsx'
import { Menu } from '../../ui/page/Menu.tsx'
import { MenuItem } from '../../ui/page/MenuItem.tsx'
import type { ShownSession } from '../model/liveSession.ts'
import { participantLabel } from '../model/participantLabel.ts'
import css from './LiveSessionList.module.css'
import { useLive } from './useLive.ts'

interface Band {
  readonly id: string
  readonly name: string
  readonly role: string | null
  readonly isDeleted: boolean
}

type Props = { bands: readonly Band[]; selected: Band | undefined; onSelect(bandId: string): void }

/** Which bands play together now. */
export function LiveSessionList({ bands, selected, onSelect }: Props) {
  const t = useMessages()
  const { status, startSession } = useLive()
  const { sessions, sessionId } = useValue(status)
  // Rows keep the order of the bands, not of the sessions. A session whose band is deleted or not
  // among the given ones gets no row.
  const playing = bands.flatMap((band) => {
    const session = sessions.find(({ bandId }) => bandId === band.id)
    return session && !band.isDeleted ? [{ band, session }] : []
  })
  // A role of null gives no right to lead, just like that of a viewer.
  const mayLead = bands.filter(({ role, isDeleted }) => !isDeleted && role !== null && role !== 'viewer')
  const chosen = mayLead.find(({ id }) => id === selected?.id)
  // Whoever is in a session gets no start button, nor does anyone whose selected band already
  // plays. With no band selected, just the first test matters.
  const mayStart = !sessionId && !sessions.some(({ bandId }) => bandId === selected?.id)
  // Selecting waits for the start action to finish. Declining its offer to join a running session
  // ends the action normally, so the band is selected then too.
  const start = async (band: Band) => {
    await startSession(band.id, band.name)
    onSelect(band.id)
  }
  const label = chosen
    ? t('Create new live session for {band}', { band: chosen.name })
    : t('Create new live session')
  return (
    <section className={css.sessions} aria-label={t('Active Live sessions')}>
      <div className={css.head}>
        <h2 className={css.title}>{t('Active Live sessions')}</h2>
        {mayStart && chosen && <IconButton icon={Plus} label={label} onClick={() => start(chosen)} />}
        {mayStart && !chosen && mayLead.length > 0 && (
          <Menu trigger={<IconButton icon={Plus} label={label} />}>
            {mayLead.map((band) => (
              <MenuItem key={band.id} icon={Users} onSelect={() => start(band)}>
                {band.name}
              </MenuItem>
            ))}
          </Menu>
        )}
      </div>
      {playing.length === 0 && <p className={css.none}>{t('No active session')}</p>}
      <ul className={css.list}>
        {playing.map(({ band, session }) => (
          <li key={session.id}>
            <SessionRow
              band={band}
              session={session}
              selected={band.id === selected?.id}
              onSelect={() => onSelect(band.id)}
            />
          </li>
        ))}
      </ul>
    </section>
  )
}

type RowProps = { band: Band; session: ShownSession; selected: boolean; onSelect(): void }

function SessionRow({ band, session, selected, onSelect }: RowProps) {
  const t = useMessages()
  const { status, joinSession } = useLive()
  const { sessionId } = useValue(status)
  const members = useValue(useCore().bands.members, band.id)
  // Joining is blocked while in another session: with sessionId A, the row of B has a disabled
  // button whose label gives the reason. With null the button is enabled.
  const isElsewhere = sessionId !== null && sessionId !== session.id
  return (
    <ListRow
      icon={Podcast}
      title={<bdi>{band.name}</bdi>}
      detail={t('Leader: {name}', { name: participantLabel(members, session.leaderUserId) })}
      selected={selected}
      onPress={onSelect}
      trailing={
        sessionId === session.id ? (
          <Check aria-label={t('Live session')} />
        ) : (
          band.role !== 'viewer' && (
            <IconButton
              icon={LogIn}
              label={
                isElsewhere
                  ? t('Leave or end your current live session before joining another.')
                  : t('Join session')
              }
              disabled={isElsewhere}
              onClick={() => joinSession(session.id)}
            />
          )
        )
      }
    />
  )
}
