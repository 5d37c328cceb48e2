import type { LibrarySongList } from '../../library/page/createLibrarySongList.ts'
import { type PageFeature, type PageNeeds, part } from '../../shell/page/pageFeature.ts'
import type { SongScreen } from '../../viewer/page/createSongScreen.ts'
import type { Theater } from '../../viewer/page/createTheater.ts'
import { createTour } from './createTour.ts'
import { findControl } from './findControl.ts'
import { TourOverlay } from './TourOverlay.tsx'
import { TourContext } from './useTour.ts'

type Needs = PageNeeds & {
  readonly songScreen: SongScreen
  readonly songList: LibrarySongList
  readonly theater: Theater
}

/** Shows a newcomer around. What she sees of it loads when it is needed. */
export function createTourFeature(needs: Needs) {
  const tour = createTour({ ...needs, findControl })
  return {
    tour,
    parts: [part(TourContext, tour)],
    Overlay: TourOverlay,
  } satisfies PageFeature & Record<string, unknown>
}
