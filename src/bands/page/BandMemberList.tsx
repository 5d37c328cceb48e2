/*
 * Lists a band's members and takes dragged ones that are dropped beside the rows. The whole area
 * is the drop target, and it accepts only members of this same band, and only when the band may be
 * edited.
 */
import Users from 'lucide-react/icons/users'
import { useRef } from 'react'
import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { useDropTarget } from '../../ui/page/drag/useDropTarget.ts'
import { EmptyStatePanel } from '../../ui/page/EmptyStatePanel.tsx'
import type { BandRow } from '../model/bandRow.ts'
import css from './BandMemberList.module.css'
import { BandMemberRow } from './BandMemberRow.tsx'
import { type DraggedMember, isDraggedMember } from './draggedMember.ts'
import { useBands } from './useBands.ts'

/** Who plays in a band, in its own order. */
export function BandMemberList({ band }: { band: BandRow }) {
  const t = useMessages()
  const { moveMember } = useBands()
  // May be undefined, in which case neither rows nor the empty notice appear; the notice needs a
  // list that is really empty. With 4 members, a drop beside the rows asks for index 4.
  const members = useValue(useCore().bands.members, band.id)
  const area = useRef<HTMLDivElement>(null)
  useDropTarget(area, {
    accepts: (payload): payload is DraggedMember =>
      isDraggedMember(payload) && payload.bandId === band.id && band.mayEdit,
    // Beside the rows it falls to the end.
    onDrop: ({ memberId }) => moveMember(memberId, members?.length ?? 0),
  })
  return (
    <div ref={area} className={css.members}>
      {members?.length === 0 && <EmptyStatePanel icon={Users} title={t('No members yet.')} />}
      <ul aria-label={t('Members')}>
        {members?.map((member, index) => (
          <BandMemberRow key={member.id} band={band} member={member} index={index} />
        ))}
      </ul>
    </div>
  )
}
