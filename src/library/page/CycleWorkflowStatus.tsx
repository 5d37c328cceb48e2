import { workflowStatuses, workflowStatusOf } from '../../song/model/workflowStatus.ts'
import { StatusDot } from '../../song/page/StatusDot.tsx'
import type { SongListRow } from '../model/songListRow.ts'
import { useSongActions } from './useSongActions.ts'

/** Each press moves a song on: none, red, yellow, green, and none again. */
export function CycleWorkflowStatus({ song: { id, workflowStatus } }: { song: SongListRow }) {
  const { writeSongWorkflowStatus } = useSongActions()
  const next = (workflowStatus + 1) % (workflowStatuses.length + 1)
  return (
    <StatusDot status={workflowStatusOf(workflowStatus)} onPress={() => writeSongWorkflowStatus(id, next)} />
  )
}
