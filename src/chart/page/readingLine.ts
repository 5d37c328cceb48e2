/** Where the line that is being read stands now: in the song, and the offset that keeps its distance from the edge. */
export interface ReadingPlace {
  readonly lineTop: number
  readonly offset: number
}

/** A place that another page can find again: the number of its line, or a part of a sheet. */
export interface PlaceMark {
  readonly line: number
  /** In pixels, from the upper edge of the screen. */
  readonly distance: number
}

/** Where a song begins that was left through its end, or is come back to. */
export type PlaceToGoOn = PlaceMark | 'end'

/** Knows which place of a song is being read, and finds it again. */
export interface SongPlaceKeeper {
  /** Called when the musician, or time, has moved the song to an offset. */
  find(offset: number): void
  /** Called after each new layout. Undefined for a song at its start, and for a line that has been deleted. */
  placeInNewLayout(): ReadingPlace | undefined
  /** Undefined for a song at its start. */
  mark(): PlaceMark | undefined
  /** The song goes on from there as soon as that much of it is laid out. */
  goOnFrom(place: PlaceToGoOn): void
}

/** In pixels: the letters of a line that is cut off by less are all there. */
const unseen = 1

/**
 * The first line below the upper edge of the screen is the one that is being read. It is found again when larger text
 * or a turned device has moved it.
 */
export function createReadingLine(song: HTMLElement): SongPlaceKeeper {
  let lines: readonly Element[] | undefined
  let line: Element | undefined
  let distance = 0
  let wanted: PlaceToGoOn | undefined

  const topOf = (element: Element) => element.getBoundingClientRect().top - song.getBoundingClientRect().top

  return {
    find: (offset) => {
      wanted = undefined
      lines ??= linesOf(song)
      let [low, high] = [0, lines.length - 1]
      while (low < high) {
        const middle = (low + high) >> 1
        if (topOf(lines[middle]!) <= offset - unseen) low = middle + 1
        else high = middle
      }
      // A song at its start shows what is above its first line too.
      line = offset > 0 ? lines[low] : undefined
      if (line) distance = topOf(line) - offset
    },

    placeInNewLayout: () => {
      lines = undefined
      if (wanted === 'end') {
        // The rest of a long song follows its first screen: the end moves on until the musician does.
        line = linesOf(song).at(-1)
        return line && { lineTop: topOf(line), offset: song.offsetHeight }
      }
      const found = wanted && linesOf(song)[wanted.line]
      if (found) {
        line = found
        distance = wanted!.distance
        wanted = undefined
      }
      if (!line?.isConnected) return undefined
      const lineTop = topOf(line)
      return { lineTop, offset: Math.max(0, lineTop - distance) }
    },

    mark: () => (line?.isConnected ? { line: linesOf(song).indexOf(line), distance } : undefined),
    goOnFrom: (place) => {
      wanted = place
    },
  }
}

const linesOf = (song: HTMLElement): Element[] => [...song.querySelectorAll('[data-line]')]
