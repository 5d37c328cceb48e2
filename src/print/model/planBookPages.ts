interface BookPlan {
  /** Counted from 1 at the first page after cover and contents; blank pages count. */
  readonly startPages: readonly number[]
  /** Whether an empty page goes before the song. */
  readonly hasBlankBefore: readonly boolean[]
  readonly total: number
}

/**
 * The page on which each song begins. With the even-page rule every song after the first begins at the left of an open
 * book, so the pages before the songs count for that, though they have no numbers.
 */
export function planBookPages(
  pageCounts: readonly number[],
  frontCount: number,
  beginsOnEvenPages: boolean,
): BookPlan {
  let next = frontCount + 1
  const songs = pageCounts.map((count, index) => {
    const blank = beginsOnEvenPages && index > 0 && next % 2 === 1
    const start = next + (blank ? 1 : 0)
    next = start + count
    return { blank, start: start - frontCount }
  })
  return {
    startPages: songs.map(({ start }) => start),
    hasBlankBefore: songs.map(({ blank }) => blank),
    total: next - frontCount - 1,
  }
}
