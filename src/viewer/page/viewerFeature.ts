import { computed } from '@preact/signals-core'
import type { PageFeature, PageNeeds } from '../../shell/page/pageFeature.ts'
import { createSongDrafts } from './createSongDrafts.ts'
import { createSongView } from './createSongView.tsx'
import { keepScreenAwake } from './keepScreenAwake.ts'
import { logParsedSongs } from './logChart.ts'
import { songCommands } from './songCommands.ts'
import { songViewActions } from './songViewActions.ts'

/** The open song of the window, with the keys that play it. */
export function createViewerFeature(needs: PageNeeds) {
  const drafts = createSongDrafts(needs)
  const songView = createSongView({ ...needs, drafts })
  const { theater, transport } = songView
  keepScreenAwake({ ...needs, ...theater })
  needs.onClose(logParsedSongs(needs.core.app))
  const actions = songViewActions(songView)
  return {
    drafts,
    ...songView,
    /** A song plays, or has the window to itself: nothing may speak over it that nobody asked. */
    isOnStage: computed(() => theater.theaterMode.value || transport.transportIsRunning.value),
    actions,
    commands: songCommands({ ...needs, ...songView, drafts, actions }),
  } satisfies PageFeature & Record<string, unknown>
}
