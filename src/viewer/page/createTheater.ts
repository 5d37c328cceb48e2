import { computed, type ReadonlySignal, signal } from '@preact/signals-core'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import { songHasContent } from '../../song/model/songHasContent.ts'
import type { SongScreen } from './createSongScreen.ts'

type TheaterPageCommand = 'next' | 'previous' | 'rewind'

export type Theater = ReturnType<typeof createTheater>

type Needs = Pick<PageNeeds, 'core' | 'shell' | 'layers' | 'onClose'> & Pick<SongScreen, 'openSong'>

/** Theater mode gives the window to the song, for the stage. */
export function createTheater({ core, shell, layers, onClose, openSong }: Needs) {
  const theaterMode = signal(false)
  const stickyNotesHiddenInTheater = signal(false)
  const theaterPageRequest = signal<{ readonly count: number; readonly command?: TheaterPageCommand }>({
    count: 0,
  })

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

    /** The latest wish of keys, taps, pedals and remote controls. The count tells two equal wishes apart. */
    theaterPageRequest: theaterPageRequest as ReadonlySignal<{
      readonly count: number
      readonly command?: TheaterPageCommand
    }>,
    /** A song without pages moves by a screen. */
    requestTheaterPage: (command: TheaterPageCommand): void => {
      theaterPageRequest.value = { count: theaterPageRequest.peek().count + 1, command }
    },

    /** Where the chart is, as it tells itself. */
    theaterPagePosition: signal({ page: 0, pageCount: 1 }),
  }
}
