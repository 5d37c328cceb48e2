/*
 * Runs createTour in a test window and checks which step shows, which place is stored and which
 * status remains. openTour swaps the search for controls in the page for a list of missing
 * anchors, so a missing control is known at once, and shown() sums up the run as anchor and place.
 * The tests drive the tour through its own actions and read back the preferences that it wrote.
 */
import { expect, test } from 'vitest'
import { openTestWindow } from '../../../tests/openTestWindow.ts'
import { once } from '../../bridge/page/once.ts'
import type { TourAnchorId } from '../../shell/model/tourAnchor.ts'
import { createTour } from './createTour.ts'

/** A window whose controls can all be seen, except these. */
async function openTour({ missing = [] as readonly TourAnchorId[], withSong = true } = {}) {
  const appWindow = openTestWindow()
  if (withSong) await appWindow.openNewSong()
  const tour = createTour({
    ...appWindow,
    findControl: async (anchor) =>
      missing.includes(anchor) ? undefined : ({ anchor } as unknown as Element),
  })
  const shown = () => {
    const run = tour.shownTour.peek()
    return run && `${run.steps[run.at]!.anchor ?? 'middle'} ${run.at + 1}/${run.steps.length}`
  }
  return { ...appWindow, ...tour, shown }
}

test('a control that is missing is passed over in the direction of travel', async () => {
  const tour = await openTour({ missing: ['tabBar', 'songSearchField', 'settingsGear'] })
  await tour.startGuidedTour('beginner')
  await tour.nextTourStep()
  // Steps 2 and 3 are missing, so going on from 1 lands on 4, and going back from 4 lands on 1.
  expect(tour.shown()).toBe('importButton 4/12')
  await tour.previousTourStep()
  expect(tour.shown()).toBe('middle 1/12')
  expect(tour.uiPreferences.peek()).toMatchObject({ tourBeginnerStatus: 'inProgress', tourBeginnerStep: 0 })

  // The last one and the first one that there are.
  const pro = await openTour({ missing: ['tabSetlists', 'settingsGear'] })
  await pro.startGuidedTour('pro')
  expect(pro.shown()).toBe('tagFilterChips 2/7')
  // Nothing stands before step 1, so it shows without its control. Going forward, a missing last
  // step finishes the tour instead.
  await pro.previousTourStep()
  expect(pro.shown()).toBe('tabSetlists 1/7')
  while (pro.shown()) await pro.nextTourStep()
  expect(pro.uiPreferences.peek()).toMatchObject({ tourProStatus: 'completed', onboardingDone: false })
})

test('a tour goes on where it was stopped, and behind its end with the last step', async () => {
  const tour = await openTour({ withSong: false })
  await tour.startGuidedTour('beginner')
  // goTo sets tourRun before its first await, so the second call already starts from step 2 and
  // the first one gives up without showing it.
  await Promise.all([tour.nextTourStep(), tour.nextTourStep()])
  expect(tour.shown()).toBe('songSearchField 3/9')
  await tour.pauseGuidedTour()
  expect(tour.shown()).toBeUndefined()

  // With a song there are more steps, and the stored place means the same one.
  await tour.openNewSong()
  // The stored step counts from 0 among all steps of the tour, not among those that apply: 7 is
  // the eighth.
  await tour.changePreferences({ tourBeginnerStep: 7 })
  await tour.resumeGuidedTour('beginner')
  expect(tour.shown()).toBe('tabChords 8/12')
  await tour.changePreferences({ tourBeginnerStep: 90 })
  await tour.resumeGuidedTour('beginner')
  expect(tour.shown()).toBe('middle 12/12')
  await tour.nextTourStep()
  expect(tour.uiPreferences.peek()).toMatchObject({ tourBeginnerStatus: 'completed', onboardingDone: true })
})

test('what appears by itself waits until the tour is over', async () => {
  const tour = await openTour()
  await tour.startGuidedTour('beginner')
  // The tour holds the dialog gate until tourRun is undefined, so the notice stays queued while
  // steps change.
  void tour.dialogs.showQueuedDialog(() => 'A notice')
  await tour.nextTourStep()
  expect(tour.dialogs.shown.peek()).toEqual([])
  await tour.pauseGuidedTour()
  await once(tour.dialogs.shown, (shown) => shown.length === 1)
})
