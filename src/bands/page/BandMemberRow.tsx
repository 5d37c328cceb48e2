/*
 * Draws one member of a band as a list row that can be dragged, dropped upon and opened for a
 * menu. The band decides what is possible: `mayEdit` turns on dragging, dropping and editing, and
 * its `role` opens the choice of roles. Whatever is done ends in a call to `useBands`; the row
 * keeps no state of its own, only the ref that both drag hooks share. Members with a membership
 * and members who are only in the roster are removed by different calls, and the menu picks
 * between them.
 */
import Pencil from 'lucide-react/icons/pencil'
import UserMinus from 'lucide-react/icons/user-minus'
import { useRef } from 'react'
import { useMessages } from '../../l10n/page/useMessages.ts'
import type { SafetyTarget } from '../../people/model/abuseReport.ts'
import { SafetyMenu } from '../../people/page/SafetyMenu.tsx'
import { DragCard } from '../../ui/page/drag/DragCard.tsx'
import { useDragSource } from '../../ui/page/drag/useDragSource.ts'
import { useDropTarget } from '../../ui/page/drag/useDropTarget.ts'
import { ListRow } from '../../ui/page/ListRow.tsx'
import { MenuChoice } from '../../ui/page/MenuChoice.tsx'
import { MenuGroup } from '../../ui/page/MenuGroup.tsx'
import { MenuItem } from '../../ui/page/MenuItem.tsx'
import { givenRoles } from '../model/bandRole.ts'
import type { BandRow, BandMemberRow as Member } from '../model/bandRow.ts'
import css from './BandMemberList.module.css'
import { type DraggedMember, isDraggedMember } from './draggedMember.ts'
import { InstrumentIcons } from './InstrumentIcons.tsx'
import { roleLabels } from './roleTexts.ts'
import { useBands } from './useBands.ts'

type Props = { band: BandRow; member: Member; index: number }

export function BandMemberRow({ band, member, index }: Props) {
  const t = useMessages()
  const { moveMember, removeMember } = useBands()
  const { id, name, plays, role, isMe } = member
  const { mayEdit } = band
  const row = useRef<HTMLLIElement>(null)
  // Without the right to edit, the source is null and the row can't be picked up. The payload
  // holds ids only, and `bandId` travels along so that a target can tell its own band's members
  // from others.
  useDragSource(
    row,
    mayEdit
      ? {
          payload: { memberId: id, bandId: band.id } satisfies DraggedMember,
          preview: () => <DragCard>{name || '—'}</DragCard>,
          // A drag that ends as 'refused' removes the member, though only one who is just in the
          // roster. For somebody with a membership, and for the owner, such a drag changes
          // nothing.
          onEnd: (end) => end === 'refused' && isOnlyInRoster(member) && removeMember(member),
        }
      : null,
  )
  useDropTarget(row, {
    // The band is compared because `moveMember` gets a member and an index but no band: a member
    // of another band must be turned away here.
    accepts: (payload): payload is DraggedMember =>
      mayEdit && isDraggedMember(payload) && payload.bandId === band.id,
    // The dropped member takes the index of this row: dropped on the row with index 2, it goes to
    // `moveMember(memberId, 2)`. Dropped on itself, it stays where it is.
    onDrop: ({ memberId }) => memberId !== id && moveMember(memberId, index),
  })
  return (
    <li ref={row} className={css.member}>
      <ListRow
        leading={<InstrumentIcons member={member} />}
        title={
          <>
            <bdi>{name || '—'}</bdi> {isMe && <span className={css.you}>{t('(you)')}</span>}
          </>
        }
        detail={plays && <bdi>{plays}</bdi>}
        trailing={
          <>
            {role && <span className={css.role}>{roleLabels[role](t)}</span>}
            <MemberMenu band={band} member={member} />
          </>
        }
      />
    </li>
  )
}

/** Who has an account in the band leaves by way of the server. */
const isOnlyInRoster = ({ membershipId, role }: Member) => membershipId === null && role !== 'owner'

function MemberMenu({ band, member }: Omit<Props, 'index'>) {
  const t = useMessages()
  const { editMember, removeMember, removeAccount, changeRole } = useBands()
  const { userId, name, role, membershipId, isMe } = member
  const { mayEdit } = band
  // Excludes `isOnlyInRoster`, since one needs a membership and the other needs none, so at most
  // one 'Remove member' is shown. The owner gets neither, nor does one's own membership.
  const isOther = membershipId !== null && !isMe && role !== 'owner'
  // Only somebody else with an account can be a target; one's own row and members without a
  // `userId` have none.
  const target: SafetyTarget | undefined =
    userId && !isMe ? { context: 'band_member', userId, label: name, bandId: band.id } : undefined
  // Without the right to edit, the menu holds nothing but what `SafetyMenu` offers for the target,
  // so with no target either there is no menu at all.
  if (!mayEdit && !target) return null
  if (!mayEdit) return <SafetyMenu target={target} />
  return (
    <SafetyMenu target={target}>
      <MenuItem icon={Pencil} onSelect={() => editMember(band.id, member)}>
        {t('Edit member')}
      </MenuItem>
      {isOther && (
        <MenuItem icon={UserMinus} destructive onSelect={() => removeAccount(band.id, member)}>
          {t('Remove member')}
        </MenuItem>
      )}
      {isOnlyInRoster(member) && (
        <MenuItem icon={UserMinus} destructive onSelect={() => removeMember(member)}>
          {t('Remove member')}
        </MenuItem>
      )}
      {isOther && band.role === 'owner' && (
        <MenuGroup label={t('Change role')}>
          <MenuChoice
            options={givenRoles.map((value) => ({ value, label: roleLabels[value](t) }))}
            value={role}
            onChoose={(next) => changeRole(band.id, member, next)}
          />
        </MenuGroup>
      )}
    </SafetyMenu>
  )
}
