/*
 * Edits one loop region: its name, start and end, and buttons to loop or remove it. It keeps no
 * state of its own; each committed entry becomes a changed copy of the region that goes out
 * through `onChange`. An emptied name is stored as null, which brings the numbered placeholder
 * back. An emptied time is ignored, because a region needs both ends.
 */
import CircleStop from 'lucide-react/icons/circle-stop'
import Repeat from 'lucide-react/icons/repeat'
import X from 'lucide-react/icons/x'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { type AudioRegion, copyAudioRegionWith } from '../../song/model/mediaLink.ts'
import { textEntry } from '../../ui/model/textEntry.ts'
import { timeWithTenthsEntry } from '../../ui/model/timeWithTenths.ts'
import { EntryField } from '../../ui/page/EntryField.tsx'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { moveRegionEnd, moveRegionStart } from '../model/loopRegions.ts'
import css from './LoopRegionRow.module.css'

type Props = {
  /**
   * Counted from 1 and taken from the place in the list, so it shifts when an earlier region is
   * removed.
   */
  readonly number: number
  readonly region: AudioRegion
  /** How long the recording is, in milliseconds. */
  readonly longest: number | null
  readonly isLooped: boolean
  /**
   * Receives the whole region, not just the changed field. For times it is the result of
   * `moveRegionStart` or `moveRegionEnd`, which get the old region along with the new time.
   */
  onChange(region: AudioRegion): void
  onRemove(): void
  onToggleLoop(): void
}

export function LoopRegionRow(props: Props) {
  const { number, region, longest, isLooped, onChange, onRemove, onToggleLoop } = props
  const t = useMessages()
  // Stands in wherever the region has no label, as the placeholder and as the accessible name of
  // the row.
  const name = t('Region {number}', { number })
  // Start and end share these rules, so both are held to the same recording length.
  const rules = timeWithTenthsEntry(longest)
  return (
    <fieldset className={css.row} aria-label={region.label ?? name}>
      <div className={css.name}>
        <EntryField
          label={t('Name')}
          labelHidden
          placeholder={name}
          value={region.label ?? ''}
          rules={textEntry}
          onCommit={(label) => onChange(copyAudioRegionWith(region, { label: label || null }))}
        />
      </div>
      <IconButton
        icon={isLooped ? CircleStop : Repeat}
        label={isLooped ? t('Stop loop') : t('Loop this region')}
        selected={isLooped}
        onClick={onToggleLoop}
      />
      <IconButton icon={X} label={t('Remove', 'loop region')} onClick={onRemove} />
      <div className={css.times}>
        <EntryField
          label={t('Start')}
          value={region.start}
          rules={rules}
          onCommit={(start: number | null) => start !== null && onChange(moveRegionStart(region, start))}
        />
        <EntryField
          label={t('End')}
          value={region.end}
          rules={rules}
          onCommit={(end: number | null) => end !== null && onChange(moveRegionEnd(region, end))}
        />
      </div>
    </fieldset>
  )
}
