import { createPart } from '../../bridge/page/createPart.ts'
import type { EntryDetail, SetlistTool } from '../../shell/page/pageFeature.ts'

/** What features offer to do with the open setlist. */
export const [SetlistToolsContext, useSetlistTools] = createPart<{
  readonly setlistTools: readonly SetlistTool[]
  readonly entryDetails: readonly EntryDetail[]
}>('setlist tools')
