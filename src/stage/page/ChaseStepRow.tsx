/*
 * Shows one step of a chase: a numbered handle to drag it by, the scene it plays, and a step and a
 * fade time of its own. The row is drag source and drop target at once, so steps are reordered by
 * dropping one row on another. It stores nothing and reports each change, move or deletion to its
 * parent, which knows the chase.
 */
import GripVertical from 'lucide-react/icons/grip-vertical'
import Trash2 from 'lucide-react/icons/trash-2'
import { useRef } from 'react'
import { useMessages } from '../../l10n/page/useMessages.ts'
import type { EntryRules } from '../../ui/model/entry.ts'
import { wholeNumberEntry } from '../../ui/model/wholeNumber.ts'
import { DragCard } from '../../ui/page/drag/DragCard.tsx'
import { payloadWith } from '../../ui/page/drag/payloadWith.ts'
import { useDragSource } from '../../ui/page/drag/useDragSource.ts'
import { useDropTarget } from '../../ui/page/drag/useDropTarget.ts'
import { EntryField } from '../../ui/page/EntryField.tsx'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { Select } from '../../ui/page/Select.tsx'
import type { Scene } from '../core/storedRig.ts'
import { longestFade } from '../model/dmxOutput.ts'
import type { ChaseStep } from '../model/lightsMessages.ts'
import css from './ChaseStepRow.module.css'

/**
 * Holds just a place and not the chase it belongs to, so it has a meaning only among the rows of
 * one list.
 */
interface DraggedStep {
  readonly stepPlace: number
}
const isDraggedStep = payloadWith<DraggedStep>('stepPlace')

/**
 * Here 0 is allowed, unlike for the step time of a whole chase, which starts at 10.
 */
const time = wholeNumberEntry({ minimum: 0, maximum: longestFade })
/** Emptied, it leaves the time to the chase, or the fade to the scene. */
const ownTimeEntry: EntryRules<number | null> = {
  write: (value) => (value === null ? '' : String(value)),
  // Blank and "0" are different answers: blank becomes null, so the step has no time of its own,
  // while "0" goes on to `time` and counts as a number that was set.
  read: (text) => (text.trim() === '' ? null : time.read(text)),
  rejects: /\D/g,
}

type Props = {
  place: number
  step: ChaseStep
  scenes: readonly Scene[]
  onChange(changes: Partial<ChaseStep>): void
  /** The step from another place comes here. */
  onMove(from: number): void
  onDelete(): void
}

export function ChaseStepRow({ place, step, scenes, onChange, onMove, onDelete }: Props) {
  const t = useMessages()
  const row = useRef<HTMLDivElement>(null)
  const { sceneId, stepMs, fadeMs } = step
  // A step keeps the id of a scene that is not in the list. The select then gets an extra option
  // with that id, so that its value still matches an option and the step is not changed until
  // someone picks another scene.
  const isMissing = !scenes.some(({ id }) => id === sceneId)
  const options = scenes.map(({ id, name }) => ({ value: id, label: name || t('(unnamed)') }))
  useDragSource(row, {
    payload: { stepPlace: place } satisfies DraggedStep,
    preview: () => <DragCard>{options.find(({ value }) => value === sceneId)?.label ?? '—'}</DragCard>,
  })
  useDropTarget(row, {
    accepts: isDraggedStep,
    // A step dropped on its own row is ignored, which spares a write that would change nothing.
    onDrop: ({ stepPlace }) => stepPlace !== place && onMove(stepPlace),
  })
  // The computed key names just the edited time, so committing a fade sends { fadeMs: 200 } and
  // does not mention `stepMs`. Null is sent as a value, not left out, because it is what clears a
  // time.
  const timeField = (label: string, name: 'stepMs' | 'fadeMs', value: number | null) => (
    <EntryField
      label={label}
      placeholder={t('inh')}
      inputMode="numeric"
      value={value}
      rules={ownTimeEntry}
      onCommit={(value) => onChange({ [name]: value })}
    />
  )
  return (
    <div ref={row} className={css.step} data-missing={isMissing || undefined}>
      <span className={css.handle} title={t('Drag to reorder this step')}>
        <GripVertical />
        {place + 1}
      </span>
      <Select
        label={t('Scene')}
        options={isMissing ? [{ value: sceneId, label: t('(scene missing)') }, ...options] : options}
        value={sceneId}
        onChange={(sceneId) => onChange({ sceneId })}
      />
      <IconButton icon={Trash2} label={t('Delete', 'general')} onClick={onDelete} />
      <div className={css.times}>
        {timeField(t('Step ms'), 'stepMs', stepMs)}
        {timeField(t('Fade ms'), 'fadeMs', fadeMs)}
      </div>
    </div>
  )
}
