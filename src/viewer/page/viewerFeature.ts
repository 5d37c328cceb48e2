import type { PageFeature, PageNeeds } from '../../shell/page/pageFeature.ts'
import { createSongDrafts } from './createSongDrafts.ts'
import { createSongView } from './createSongView.tsx'
import { keepScreenAwake } from './keepScreenAwake.ts'
import { logParsedSongs } from './logChart.ts'
import { songCommands } from './songCommands.ts'

/** The open song of the window, with the keys that play it. */
export function createViewerFeature(needs: PageNeeds) {
  const drafts = createSongDrafts(needs)
  const songView = createSongView({ ...needs, drafts })
  keepScreenAwake({ ...needs, ...songView.theater })
  needs.onClose(logParsedSongs(needs.core.app))
  return {
    drafts,
    ...songView,
    commands: songCommands({ ...needs, ...songView, drafts }),
  } satisfies PageFeature & Record<string, unknown>
}
