import { computed, type ReadonlySignal, signal } from '@preact/signals-core'
import { once } from '../../bridge/page/once.ts'
import { songsOf } from '../../library/page/createFilteredSongs.ts'
import type { LibrarySongList } from '../../library/page/createLibrarySongList.ts'
import type { TourAnchorId } from '../../shell/model/tourAnchor.ts'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import type { PreferenceChange } from '../../state/model/uiPreferences.ts'
import type { SongScreen } from '../../viewer/page/createSongScreen.ts'
import type { Theater } from '../../viewer/page/createTheater.ts'
import type { TourStep } from '../model/tourSteps.ts'
import type { TourId, TourStatus } from '../model/tours.ts'

type Needs = Pick<PageNeeds, 'asActions' | 'changePreferences' | 'dialogs' | 'shell' | 'uiPreferences'> & {
  readonly songScreen: Pick<SongScreen, 'selectedSongId' | 'selectSong'>
  readonly songList: Pick<LibrarySongList, 'filteredSongs'>
  readonly theater: Pick<Theater, 'theaterMode'>
  /** Waits until the control can be seen, for as long as `isWanted` holds. */
  readonly findControl: (anchor: TourAnchorId, isWanted: () => boolean) => Promise<Element | undefined>
}

export interface TourRun {
  readonly tour: TourId
  /** Those that apply to this musician, in their order among all steps of the tour. */
  readonly steps: readonly (TourStep & { readonly index: number })[]
  /** A place in `steps`. */
  readonly at: number
  /** Undefined for a step in the middle of the window, and while the window still goes where the step is. */
  readonly control?: Element
}

export type Tour = ReturnType<typeof createTour>

const keys = {
  beginner: { step: 'tourBeginnerStep', status: 'tourBeginnerStatus' },
  pro: { step: 'tourProStep', status: 'tourProStatus' },
} as const

/** Walks a musician through the app, one control at a time. Where she stops, she can go on another day. */
export function createTour(needs: Needs) {
  const { changePreferences, dialogs, shell, songList, songScreen, theater, uiPreferences } = needs
  /** Where the tour is going. What shows follows when its control is there. */
  const tourRun = signal<TourRun | undefined>(undefined)
  const shownRun = signal<TourRun | undefined>(undefined)
  const remember = (tour: TourId, status: TourStatus, more: PreferenceChange = {}) =>
    changePreferences({ [keys[tour].status]: status, ...more })

  const librarySongs = async () => {
    const found = await once(songList.filteredSongs, (found) => found !== undefined)
    return { all: found!.all.filter(({ shelf }) => shelf === 'library'), listed: songsOf(found) }
  }

  const stepsOf = async (tour: TourId): Promise<TourRun['steps']> => {
    const { tourSteps } = await import('../model/tourSteps.ts')
    const hasSongs = (await librarySongs()).all.length > 0
    const flags = uiPreferences.peek()
    return tourSteps[tour]
      .map((step, index) => ({ ...step, index }))
      .filter(({ side }) => hasSongs || side !== 'song')
      .filter(({ features }) => !features || features.some((feature) => flags[feature]))
  }

  /** Brings the step's side of the window to the front. */
  const prepare = async ({ side }: TourStep): Promise<void> => {
    if (!side) return
    shell.showTab('songs')
    if (side === 'list') return shell.showSidebar()
    if (!songScreen.selectedSongId.peek()) {
      const { listed, all } = await librarySongs()
      songScreen.selectSong((listed[0] ?? all[0])?.id)
    }
    shell.bringCentreToFront()
  }

  const goTo = async (
    tour: TourId,
    steps: TourRun['steps'],
    at: number,
    direction: 1 | -1,
  ): Promise<void> => {
    const step = steps[at]!
    const run: TourRun = { tour, steps, at }
    const isWanted = () => tourRun.peek() === run
    tourRun.value = run
    await changePreferences({ [keys[tour].step]: step.index })
    if (isWanted()) await prepare(step)
    const control = step.anchor && isWanted() ? await needs.findControl(step.anchor, isWanted) : undefined
    if (!isWanted()) return
    const next = steps[at + direction]
    if (step.anchor && !control && next) return goTo(tour, steps, at + direction, direction)
    if (step.anchor && !control && direction === 1) return finish()
    shownRun.value = control ? { ...run, control } : run
  }

  const begin = async (tour: TourId, from: number, more?: PreferenceChange): Promise<void> => {
    const steps = await stepsOf(tour)
    if (steps.length === 0) return void (await remember(tour, 'completed'))
    await remember(tour, 'inProgress', more)
    const at = steps.findIndex(({ index }) => index >= from)
    const start = goTo(tour, steps, at < 0 ? steps.length - 1 : at, 1)
    // What wants to ask or to tell something by itself has its turn afterwards.
    void dialogs.runUnderDialogGate(() => once(tourRun, (run) => run === undefined))
    await start
  }

  const end = async (status: 'completed' | 'paused'): Promise<void> => {
    const run = tourRun.peek()
    if (!run) return
    tourRun.value = undefined
    shownRun.value = undefined
    const isThrough = run.tour === 'beginner' && status === 'completed'
    await remember(run.tour, status, isThrough ? { onboardingDone: true } : {})
  }
  const finish = () => end('completed')

  const move = (direction: 1 | -1) => async (): Promise<void> => {
    const run = tourRun.peek()
    if (!run) return
    if (run.steps[run.at + direction]) await goTo(run.tour, run.steps, run.at + direction, direction)
    else if (direction === 1) await finish()
  }

  return {
    /** Undefined while nobody is shown around. It waits for the stage, and for the user guide that it has opened. */
    shownTour: computed(() =>
      theater.theaterMode.value || dialogs.shown.value.length > 0 ? undefined : shownRun.value,
    ),
    isTouring: computed(() => tourRun.value !== undefined) as ReadonlySignal<boolean>,

    ...needs.asActions({
      startGuidedTour: (tour: TourId, options?: { readonly showsTipsAgain: boolean }) =>
        begin(tour, 0, options?.showsTipsAgain ? { tipsSeen: [] } : {}),
      resumeGuidedTour: (tour: TourId) => begin(tour, uiPreferences.peek()[keys[tour].step]),
      nextTourStep: move(1),
      previousTourStep: move(-1),
      finishGuidedTour: finish,
      /** The control has left the screen, as when a tablet is turned. */
      findTourStepAgain: async (): Promise<void> => {
        const run = tourRun.peek()
        if (run && run.at === shownRun.peek()?.at) await goTo(run.tour, run.steps, run.at, 1)
      },
      pauseGuidedTour: () => end('paused'),
    }),
  }
}
