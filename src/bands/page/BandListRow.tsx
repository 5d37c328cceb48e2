/*
 * Draws one band as a list row, marked while it is the selected one. Names and descriptions sit in
 * `bdi`, so text written from right to left does not disturb its surroundings.
 */
import ArchiveRestore from 'lucide-react/icons/archive-restore'
import Users from 'lucide-react/icons/users'
import { useReading } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { ListRow } from '../../ui/page/ListRow.tsx'
import type { BandRow } from '../model/bandRow.ts'
import { useBands } from './useBands.ts'

export function BandListRow({ band }: { band: BandRow }) {
  const t = useMessages()
  const { selectedBand, selectBand, restoreBand } = useBands()
  // Two fields decide what the row can do: a band that is not deleted can be selected, a deleted
  // one offers restoring to its owner, and for others it is only shown.
  const { id, name, description, isDeleted, role } = band
  return (
    <li>
      <ListRow
        icon={Users}
        title={<bdi>{name}</bdi>}
        detail={description && <bdi>{description}</bdi>}
        selected={useReading(selectedBand, (selected) => selected?.id === id)}
        {...(!isDeleted && { onPress: () => selectBand(id) })}
        trailing={
          isDeleted &&
          role === 'owner' && (
            <IconButton
              icon={ArchiveRestore}
              label={t('Restore this archived band to the active list')}
              onClick={() => restoreBand(band)}
            />
          )
        }
      />
    </li>
  )
}
