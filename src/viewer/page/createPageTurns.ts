import type { SongScreen } from './createSongScreen.ts'

type PageCommand = 'next' | 'previous' | 'rewind' | 'end'

/** Returns false where the song has no more pages in that direction. */
export type TurnPage = (command: PageCommand) => boolean

/** Opens the song after or before the one on the screen, and names it; without one, nothing happens. */
type OpenNeighbour = (direction: 1 | -1) => Promise<string | undefined>

type Needs = Pick<SongScreen, 'selectedSongId' | 'openSong'> & { isOnStage(): boolean }

/** One way through an evening for keys, taps, pedals and remote controls: page after page, and song after song. */
export function createPageTurns({ selectedSongId, openSong, isOnStage }: Needs) {
  let turnPage: TurnPage | undefined
  let openNeighbour: OpenNeighbour = async () => undefined
  let isLeaving = false

  /** A foot that presses twice must not skip the song that is on its way. */
  const awaitsSong = () => {
    const song = openSong.peek()
    return isLeaving || (song !== null && song?.id !== selectedSongId.peek())
  }

  const leaveSong = async (direction: 1 | -1): Promise<void> => {
    const before = selectedSongId.peek()
    isLeaving = true
    try {
      const opened = await openNeighbour(direction)
      // The same song stands twice in a row.
      if (opened !== undefined && opened === before) turnPage?.(direction > 0 ? 'rewind' : 'end')
    } finally {
      isLeaving = false
    }
  }

  return {
    requestTheaterPage: (command: Exclude<PageCommand, 'end'>): void => {
      if (awaitsSong() || !turnPage || turnPage(command)) return
      if (command !== 'rewind' && isOnStage()) void leaveSong(command === 'next' ? 1 : -1)
    },

    /** Whatever draws the open song says here how its pages turn. The returned function ends it. */
    showPages: (turn: TurnPage): (() => void) => {
      turnPage = turn
      return () => {
        if (turnPage === turn) turnPage = undefined
      }
    },

    /** Whoever plays songs in an order says here what follows the last page of one. */
    followPages: (open: OpenNeighbour): void => {
      openNeighbour = open
    },
  }
}
