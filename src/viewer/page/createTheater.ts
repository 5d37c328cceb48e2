import { computed, type ReadonlySignal, signal } from '@preact/signals-core'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import { songHasContent } from '../../song/model/songHasContent.ts'
import { createPageTurns } from './createPageTurns.ts'
import type { SongScreen } from './createSongScreen.ts'

export type Theater = ReturnType<typeof createTheater>

type Needs = Pick<PageNeeds, 'core' | 'shell' | 'layers' | 'onClose'> &
  Pick<SongScreen, 'selectedSongId' | 'openSong'>

/** Theater mode gives the window to the song, for the stage. */
export function createTheater({ core, shell, layers, onClose, selectedSongId, openSong }: Needs) {
  const theaterMode = signal(false)
  const stickyNotesHiddenInTheater = signal(false)

  /** A device that follows the leader of a live session stays in the area where its musician is. */
  const setTheaterMode = (on: boolean, { followsLeader = false } = {}): void => {
    if (theaterMode.peek() === on) return
    if (on && !followsLeader) shell.showTab('songs')
    if (!on) stickyNotesHiddenInTheater.value = false
    theaterMode.value = on
    core.app.logBasic('ui', 'theater', { on }).catch(() => {})
  }

  onClose(layers.follow(theaterMode, { height: 'stage', close: () => setTheaterMode(false) }))

  /** An empty page is nothing to show in theater mode, but must not keep anybody there. */
  const canToggleTheater = computed(() => theaterMode.value || songHasContent(openSong.value))

  return {
    theaterMode: theaterMode as ReadonlySignal<boolean>,
    setTheaterMode,
    canToggleTheater,
    toggleTheaterMode: (): void => {
      if (canToggleTheater.peek()) setTheaterMode(!theaterMode.peek())
    },

    /** For one time in theater mode: the next one shows the notes again. */
    stickyNotesHiddenInTheater,

    ...createPageTurns({ selectedSongId, openSong, isOnStage: () => theaterMode.peek() }),

    /** Where the chart is, as it tells itself. */
    theaterPagePosition: signal({ page: 0, pageCount: 1 }),
  }
}
