/*
 * Opens a popover in which the song list is narrowed by shelf, rating, workflow status and tags.
 * The current filter comes from `useSongFilter`, and each control sends just the part it changes
 * to `changeFilter`. The status and tag controls follow the preferences. Extra controls from the
 * caller stand above the reset button.
 */
import ListFilter from 'lucide-react/icons/list-filter'
import type { ReactNode } from 'react'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { tourAnchor } from '../../shell/model/tourAnchor.ts'
import { storedWorkflowStatus, workflowStatusOf } from '../../song/model/workflowStatus.ts'
import { WorkflowStatusPicker } from '../../song/page/WorkflowStatusPicker.tsx'
import { usePreference } from '../../state/page/usePreference.ts'
import { Button } from '../../ui/page/Button.tsx'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { Popover } from '../../ui/page/Popover.tsx'
import { SegmentedChoice } from '../../ui/page/SegmentedChoice.tsx'
import { StarRating } from '../../ui/page/StarRating.tsx'
import { noFilter } from '../model/songFilter.ts'
import type { SongShelf } from '../model/songListRow.ts'
import css from './SongFilterButton.module.css'
import { TagFilterChips } from './TagFilterChips.tsx'
import { useSongFilter } from './useSongFilter.ts'
import { useSongList } from './useSongList.ts'

/** `children`: what else narrows this list. */
export function SongFilterButton({ children }: { children?: ReactNode }) {
  const t = useMessages()
  const { changeFilter, clearMultiSelection } = useSongList()
  // In the rating line, pressing the current minimum again removes it: with a minimum of 3,
  // pressing 3 sends 0 and pressing 4 sends 4.
  const { shelf, minimumRating, workflowStatus } = useSongFilter()
  const withStatus = usePreference('workflowStatusFeatureEnabled')
  const withTags = usePreference('tagsFeatureEnabled')
  // The reset button at the end spreads `noFilter` first and `shelf` after it, so the musician
  // stays on the same shelf. The other way round, `noFilter` could overwrite the shelf.
  return (
    <Popover
      title={t('Filters')}
      trigger={
        <IconButton
          icon={ListFilter}
          label={t('Filters')}
          {...tourAnchor('tagFilterChips', 'workflowStatusControl')}
        />
      }
    >
      <SegmentedChoice<SongShelf>
        label={t('Filters')}
        options={[
          { value: 'library', label: t('Songs', 'library') },
          { value: 'archive', label: t('Archived songs', 'heading') },
          { value: 'trash', label: t('Deleted songs') },
        ]}
        value={shelf}
        onChange={(shelf) => {
          // This `shelf` is the newly chosen one and hides the outer variable, which still holds
          // the shelf of this render.
          changeFilter({ shelf })
          // Ticks made on one shelf must not carry over, because the actions for ticked songs
          // differ by shelf: the trash offers restoring, the others do not.
          clearMultiSelection()
        }}
      />
      <div className={css.line}>
        {t('Rating')}
        <StarRating
          rating={minimumRating}
          onChange={(rating) => changeFilter({ minimumRating: rating === minimumRating ? 0 : rating })}
        />
      </div>
      {withStatus && (
        <div className={css.line}>
          {t('Workflow status', 'general')}
          <WorkflowStatusPicker
            status={workflowStatusOf(workflowStatus)}
            onChange={(status) => {
              // The picker speaks in statuses and the filter in numbers, so the choice is
              // translated first. Comparing numbers then lets a second press on the same status
              // switch it off: with 2 active, choosing 2 sends 0 and choosing 3 sends 3.
              const chosen = storedWorkflowStatus(status)!
              changeFilter({ workflowStatus: chosen === workflowStatus ? 0 : chosen })
            }}
          />
        </div>
      )}
      {withTags && <TagFilterChips />}
      {children}
      <Button onClick={() => changeFilter({ ...noFilter, shelf })}>{t('Reset', 'general')}</Button>
    </Popover>
  )
}
