import { workflowStatuses, workflowStatusOf } from '../../song/model/workflowStatus.ts'
import { StatusDot } from '../../song/page/StatusDot.tsx'
import { usePreference } from '../../state/page/usePreference.ts'
import type { SongListRow } from '../model/songListRow.ts'
import { useSongActions } from './useSongActions.ts'

type Props = { song: Pick<SongListRow, 'id' | 'workflowStatus'> }

/** Each press moves a song on: none, red, yellow, green, and none again. For musicians who want it. */
export function CycleWorkflowStatus({ song: { id, workflowStatus } }: Props) {
  const isWanted = usePreference('workflowStatusFeatureEnabled')
  const { writeSongWorkflowStatus } = useSongActions()
  const next = (workflowStatus + 1) % (workflowStatuses.length + 1)
  if (!isWanted) return null
  return (
    <StatusDot status={workflowStatusOf(workflowStatus)} onPress={() => writeSongWorkflowStatus(id, next)} />
  )
}
