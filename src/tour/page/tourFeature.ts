/*
 * Wires the tour, the tips and the getting-started checklist together and hands them to the page
 * as one feature. Each is built from the page's needs, and what one returns is spread into the
 * needs of the next. The results go out twice: as contexts for components to read, and as plain
 * values for code that holds the feature. The sidebar notice and the overlay are passed as
 * components for the shell to place.
 */
import type { SongEditor } from '../../editor/page/createSongEditor.ts'
import type { Help } from '../../help/page/createHelp.tsx'
import { TourEntriesContext } from '../../help/page/TourEntriesContext.ts'
import type { LibrarySongList } from '../../library/page/createLibrarySongList.ts'
import { FirstStepsContext } from '../../library/page/useFirstSteps.ts'
import type { Setlists } from '../../setlists/page/createSetlists.ts'
import { lazyScreen } from '../../shell/page/lazyScreen.tsx'
import { type PageFeature, type PageNeeds, part } from '../../shell/page/pageFeature.ts'
import type { SongScreen } from '../../viewer/page/createSongScreen.ts'
import type { Theater } from '../../viewer/page/createTheater.ts'
import type { Transport } from '../../viewer/page/createTransport.ts'
import type { Transposition } from '../../viewer/page/createTransposition.tsx'
import { createGettingStarted } from './createGettingStarted.ts'
import { createTips } from './createTips.ts'
import { createTour } from './createTour.ts'
import { findControl } from './findControl.ts'
import { ChecklistAboveList, ShownChecklist } from './ShownChecklist.tsx'
import { TourOverlay } from './TourOverlay.tsx'
import { GettingStartedContext } from './useGettingStarted.ts'
import { TipsContext } from './useTips.ts'
import { TourContext } from './useTour.ts'

const TourEntries = lazyScreen(async () => (await import('./TourEntries.tsx')).TourEntries)

/**
 * The whole screens are asked for here, while createTour narrows its own needs to the few members
 * it uses.
 */
type Needs = PageNeeds &
  Pick<Help, 'openHelpBrowser'> & {
    readonly songScreen: SongScreen
    readonly songList: LibrarySongList
    readonly theater: Theater
    readonly editor: SongEditor
    readonly setlists: Setlists
    readonly transposition: Transposition
    readonly transport: Transport
  }

/** Shows a newcomer around. What she sees of it loads when it is needed. */
export function createTourFeature(needs: Needs) {
  // findControl searches the real document. It is passed in rather than imported by createTour, so
  // that tests can put their own in its place.
  const tour = createTour({ ...needs, findControl })
  // The order matters: tips take the signals and actions of the tour, and the checklist below
  // takes those of the tips. In each spread the later object wins where names meet.
  const tips = createTips({ ...needs, ...tour })
  const gettingStarted = createGettingStarted({ ...needs, ...tips })
  return {
    tour,
    gettingStarted,
    parts: [
      part(TourContext, tour),
      part(TipsContext, tips),
      part(GettingStartedContext, gettingStarted),
      part(TourEntriesContext, { TourEntries }),
      part(FirstStepsContext, { FirstSteps: ShownChecklist }),
    ],
    SidebarNotice: ChecklistAboveList,
    Overlay: TourOverlay,
  } satisfies PageFeature & Record<string, unknown>
}
