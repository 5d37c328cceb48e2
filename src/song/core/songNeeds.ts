import type { ReadonlySignal } from '@preact/signals-core'
import type { SyncedWriteNeeds } from '../../db/core/writeRowWithChangeLog.ts'
import type { Log } from '../../log/core/log.ts'
import type { UiPreferences } from '../../state/model/uiPreferences.ts'
import type { TransposeTargets } from './resolveTransposeWriteTarget.ts'

export interface SongNeeds extends SyncedWriteNeeds {
  readonly log: Pick<Log, 'logBasic'>
  readonly uiPreferences: ReadonlySignal<UiPreferences>
  readonly transposeTargets: TransposeTargets
}
