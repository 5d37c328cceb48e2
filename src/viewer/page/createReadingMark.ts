import type { PlaceMark, PlaceToGoOn } from '../../chart/page/readingLine.ts'

interface MarkOfSong {
  readonly songId: string
  readonly mark: PlaceToGoOn
}

/** Where a song goes on that opens: at the line that was being read before the page was loaded again, or at its end. */
export function createReadingMark() {
  let kept: MarkOfSong | undefined
  return {
    /** Whatever draws the open song says here how to ask it. */
    tell: (): PlaceMark | undefined => undefined,
    keep: (mark: MarkOfSong): void => {
      kept = mark
    },
    /** For the song that opens first, once. */
    take: (songId: string): PlaceToGoOn | undefined => {
      const mark = kept?.songId === songId ? kept.mark : undefined
      kept = undefined
      return mark
    },
  }
}
