import type { PlaceMark } from '../../chart/page/readingLine.ts'

interface MarkOfSong {
  readonly songId: string
  readonly mark: PlaceMark
}

/** Takes the line that is being read over into a page that is loaded again. */
export function createReadingMark() {
  let kept: MarkOfSong | undefined
  return {
    /** Whatever draws the open song says here how to ask it. */
    tell: (): PlaceMark | undefined => undefined,
    keep: (mark: MarkOfSong): void => {
      kept = mark
    },
    /** For the song that opens first, once. */
    take: (songId: string): PlaceMark | undefined => {
      const mark = kept?.songId === songId ? kept.mark : undefined
      kept = undefined
      return mark
    },
  }
}
