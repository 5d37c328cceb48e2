import { type PageFeature, type PageNeeds, part } from '../../shell/page/pageFeature.ts'
import { createSongDrafts } from './createSongDrafts.ts'
import { createSongScreen } from './createSongScreen.tsx'
import { keepScreenAwake } from './keepScreenAwake.ts'
import { logParsedSongs } from './logChart.ts'
import { songCommands } from './songCommands.ts'
import { SongScreenContext } from './useSongScreen.ts'

/** The open song of the window, with the keys that play it. */
export function createViewerFeature(needs: PageNeeds) {
  const drafts = createSongDrafts(needs)
  const songScreen = createSongScreen({ ...needs, drafts })
  keepScreenAwake({ ...needs, ...songScreen })
  needs.onClose(logParsedSongs(needs.core.app))
  return {
    drafts,
    songScreen,
    parts: [part(SongScreenContext, songScreen)],
    commands: songCommands({ ...needs, songScreen, drafts }),
  } satisfies PageFeature & Record<string, unknown>
}
