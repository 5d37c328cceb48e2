import { once } from '../../bridge/page/once.ts'
import { mirrorOf } from '../../bridge/page/remote.ts'
import { loadFonts, textFaces } from '../../ui/page/loadFonts.ts'
import type { StartProblem } from '../core/startProblem.ts'
import { restoreLastScreen } from './restoreLastScreen.ts'
import type { AppWindow } from './window.ts'

/** In milliseconds. */
const longestWait = 300

/**
 * Ends when the first screen can be drawn, and says why the core could not start if so. What shows then must not change
 * its language, its letters or its song a moment later.
 */
export async function prepareFirstScreen(appWindow: AppWindow): Promise<StartProblem | null> {
  const { core, shell, songList, songScreen, gettingStarted, textsArrived } = appWindow
  const texts = Promise.all([textsArrived, loadFonts()])
  const order = once(mirrorOf(core.sortOrders.library.sortOrder), (order) => order !== undefined)
  // What cannot be read is told of in the window, so the window must come.
  const lastScreen = Promise.allSettled([restoreLastScreen(appWindow), order])
  // A core that ends at this very moment leaves the question to the next one.
  const askForProblem = (): Promise<StartProblem | null> => core.app.startProblem().catch(askForProblem)
  const problem = await askForProblem()
  if (!problem) {
    await lastScreen
    const songFonts = songScreen.selectedSongId.peek() && loadFonts(textFaces('Noto Sans'))
    const songs = once(songList.filteredSongs, (found) => found !== undefined)
    // The list comes with the screen that stands around it. One that takes its time must not keep the rest away.
    const list = [
      shell.activeMainTab.peek() === 'songs' && songs,
      once(gettingStarted.checklistArrived, (arrived) => arrived),
    ]
    await Promise.race([Promise.all(list), new Promise((resolve) => setTimeout(resolve, longestWait))])
    await songFonts
  }
  await texts
  return problem
}
