import { type ReadonlySignal, signal } from '@preact/signals-core'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'

type TheaterPageCommand = 'next' | 'previous' | 'rewind'

export type Theater = ReturnType<typeof createTheater>

/** Theater mode gives the window to the song, for the stage. */
export function createTheater({ core, shell }: Pick<PageNeeds, 'core' | 'shell'>) {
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

  return {
    theaterMode: theaterMode as ReadonlySignal<boolean>,
    setTheaterMode,
    toggleTheaterMode: (): void => setTheaterMode(!theaterMode.peek()),

    /** For one time in theater mode: the next one shows the notes again. */
    stickyNotesHiddenInTheater,

    /** The latest wish of keys, pedals and remote controls. The count tells two equal wishes apart. */
    theaterPageRequest: theaterPageRequest as ReadonlySignal<{
      readonly count: number
      readonly command?: TheaterPageCommand
    }>,
    requestTheaterPage: (command: TheaterPageCommand): void => {
      theaterPageRequest.value = { count: theaterPageRequest.peek().count + 1, command }
    },

    /** Where the chart is, as it tells itself. */
    theaterPagePosition: signal({ page: 0, pageCount: 1 }),
  }
}
