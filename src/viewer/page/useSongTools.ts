import type { ReadonlySignal } from '@preact/signals-core'
import { createPart } from '../../bridge/page/createPart.ts'
import type { SongTool } from '../../shell/page/pageFeature.ts'

/** What features offer to do with the open song. */
export const [SongToolsContext, useSongTools] = createPart<{
  readonly songTools: ReadonlySignal<readonly SongTool[]>
}>('song tools')
