/** Where the line that is being read stands now: in the song, and the offset that keeps its distance from the edge. */
export interface ReadingPlace {
  readonly lineTop: number
  readonly offset: number
}

/** Knows which place of a song is being read, and finds it again. */
export interface SongPlaceKeeper {
  /** Called when the musician, or time, has moved the song to an offset. */
  find(offset: number): void
  /** Called after each new layout. Undefined for a song at its start, and for a line that has been deleted. */
  placeInNewLayout(): ReadingPlace | undefined
}

/**
 * The first line below the upper edge of the screen is the one that is being read. It is found again when larger text
 * or a turned device has moved it.
 */
export function createReadingLine(song: HTMLElement): SongPlaceKeeper {
  let lines: readonly Element[] | undefined
  let line: Element | undefined
  let distance = 0

  const topOf = (element: Element) => element.getBoundingClientRect().top - song.getBoundingClientRect().top

  return {
    find: (offset) => {
      lines ??= [...song.querySelectorAll('[data-line]')]
      let [low, high] = [0, lines.length - 1]
      while (low < high) {
        const middle = (low + high) >> 1
        if (topOf(lines[middle]!) < offset - 0.5) low = middle + 1
        else high = middle
      }
      // A song at its start shows what is above its first line too.
      line = offset > 0 ? lines[low] : undefined
      if (line) distance = topOf(line) - offset
    },

    placeInNewLayout: () => {
      lines = undefined
      if (!line?.isConnected) return undefined
      const lineTop = topOf(line)
      return { lineTop, offset: Math.max(0, lineTop - distance) }
    },
  }
}
