/*
 * Offers three menus that set one property on all ticked songs at once: rating, workflow status or
 * layout. Each opens from an icon button, and choosing an entry passes a fresh array of the ids
 * and the chosen value to `useSongActions`. The menus neither show nor know what the songs have at
 * present.
 */
import CircleDot from 'lucide-react/icons/circle-dot'
import LayoutTemplate from 'lucide-react/icons/layout-template'
import Star from 'lucide-react/icons/star'
import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { workflowStatuses } from '../../song/model/workflowStatus.ts'
import { StatusDot } from '../../song/page/StatusDot.tsx'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { Menu } from '../../ui/page/Menu.tsx'
import { MenuItem } from '../../ui/page/MenuItem.tsx'
import { StarRating } from '../../ui/page/StarRating.tsx'
import { useSongActions } from './useSongActions.ts'

type Props = { ids: ReadonlySet<string>; disabled: boolean }

/**
 * Lists five stars first and one star last. The entry without a rating comes after them and sends
 * 0.
 */
export function RatingMenu({ ids, disabled }: Props) {
  const t = useMessages()
  const { rateTickedSongs } = useSongActions()
  return (
    <Menu trigger={<IconButton icon={Star} label={t('Set rating')} disabled={disabled} />}>
      {[5, 4, 3, 2, 1].map((rating) => (
        <MenuItem key={rating} onSelect={() => rateTickedSongs([...ids], rating)}>
          <StarRating rating={rating} />
        </MenuItem>
      ))}
      <MenuItem onSelect={() => rateTickedSongs([...ids], 0)}>{t('No rating')}</MenuItem>
    </Menu>
  )
}

/**
 * A status is sent as its position counted from 1: the first entry of `workflowStatuses` has index
 * 0 and sends 1, the third sends 3. That leaves 0 free for "Clear status". Reordering the list
 * would change which number each status sends.
 */
export function StatusMenu({ ids, disabled }: Props) {
  const t = useMessages()
  const { setStatusOfTickedSongs } = useSongActions()
  return (
    <Menu trigger={<IconButton icon={CircleDot} label={t('Set workflow status')} disabled={disabled} />}>
      {workflowStatuses.map((status, index) => (
        <MenuItem key={status} onSelect={() => setStatusOfTickedSongs([...ids], index + 1)}>
          <StatusDot status={status} />
        </MenuItem>
      ))}
      <MenuItem onSelect={() => setStatusOfTickedSongs([...ids], 0)}>{t('Clear status')}</MenuItem>
    </Menu>
  )
}

/** Only where a musician has saved layouts. */
export function LayoutMenu({ ids, disabled }: Props) {
  const t = useMessages()
  const { applyLayoutToTickedSongs } = useSongActions()
  const layouts = useValue(useCore().displayLayouts.displayLayouts) ?? []
  // Has to stay below the hooks above, because React needs the same hooks in the same order on
  // each render, also when the first layout is saved.
  if (layouts.length === 0) return null
  return (
    <Menu trigger={<IconButton icon={LayoutTemplate} label={t('Apply layout')} disabled={disabled} />}>
      {layouts.map((layout) => (
        <MenuItem key={layout.id} onSelect={() => applyLayoutToTickedSongs([...ids], layout)}>
          <bdi>{layout.name}</bdi>
        </MenuItem>
      ))}
    </Menu>
  )
}
