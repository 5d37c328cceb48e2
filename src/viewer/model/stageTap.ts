/** Where a finger touched the song on stage, as parts of its width and height. */
export interface TapPlace {
  readonly across: number
  readonly down: number
}

type StageTap = 'previousSong' | 'nextSong' | 'playPause' | 'previousPage' | 'nextPage'

/** The sides lead to other songs. The middle turns the pages, or plays a song that has none. */
export function stageTap({ across, down }: TapPlace, isPaged: boolean): StageTap {
  if (across < 1 / 3) return 'previousSong'
  if (across > 2 / 3) return 'nextSong'
  if (!isPaged) return 'playPause'
  return down < 0.5 ? 'previousPage' : 'nextPage'
}
