/*
 * Bundles what song operations work with: the needs of a saved edit, a basic log, the live
 * preferences and the writer for transpositions kept outside the song.
 */
import type { ReadonlySignal } from '@preact/signals-core'
import type { Log } from '../../log/core/log.ts'
import type { UiPreferences } from '../../state/model/uiPreferences.ts'
import type { TransposeTargets } from './resolveTransposeWriteTarget.ts'
import type { SongEditNeeds } from './saveSongEdits.ts'

export interface SongNeeds extends SongEditNeeds {
  readonly log: Pick<Log, 'logBasic'>
  readonly uiPreferences: ReadonlySignal<UiPreferences>
  readonly transposeTargets: TransposeTargets
}
