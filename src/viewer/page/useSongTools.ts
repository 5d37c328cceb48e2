import type { ComponentType } from 'react'
import { createPart } from '../../bridge/page/createPart.ts'

/** The buttons that features add above the open song. */
export const [SongToolsContext, useSongTools] = createPart<{
  readonly songTools: readonly ComponentType[]
}>('song tools')
