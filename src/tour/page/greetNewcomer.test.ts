/*
 * Checks when greetNewcomer starts the beginner tour, using a fresh test window for each kind of
 * user. Either a changed preference or a song in the library is enough to count as earlier use.
 */
import { expect, test } from 'vitest'
import { openTestWindow } from '../../../tests/openTestWindow.ts'
import { greetNewcomer } from './greetNewcomer.ts'

type TestWindow = ReturnType<typeof openTestWindow>

test('only who has never used the app is shown around by herself, and only once', async () => {
  const newcomer = openTestWindow()
  await greetNewcomer(newcomer)
  expect(newcomer.tour.isTouring.peek()).toBe(true)
  await newcomer.tour.pauseGuidedTour()
  // Pausing has stored a tourBeginnerStatus, and greetNewcomer returns early on any status, so the
  // second call starts nothing.
  await greetNewcomer(newcomer)
  expect(newcomer.tour.isTouring.peek()).toBe(false)

  const traces: readonly ((used: TestWindow) => unknown)[] = [
    ({ changePreferences }) => changePreferences({ themeMode: 'system' }),
    ({ core }) => core.library.createSongFromText({ title: 'Amber Road', text: '' }),
  ]
  for (const leaveTrace of traces) {
    const used = openTestWindow()
    await leaveTrace(used)
    await greetNewcomer(used)
    expect(used.tour.isTouring.peek()).toBe(false)
    expect(used.uiPreferences.peek()).toMatchObject({
      tourBeginnerStatus: 'dismissed',
      gettingStartedDismissed: true,
    })
  }
})
