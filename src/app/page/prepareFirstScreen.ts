import { once } from '../../bridge/page/once.ts'
import { loadFonts } from '../../ui/page/loadFonts.ts'
import type { StartProblem } from '../core/startProblem.ts'
import { restoreLastScreen } from './restoreLastScreen.ts'
import type { AppWindow } from './window.ts'

/**
 * Ends when the first screen can be drawn, and says why the core could not start if so. What shows then must not change
 * its language, its letters or its song a moment later.
 */
export async function prepareFirstScreen(appWindow: AppWindow): Promise<StartProblem | null> {
  const { core, songList, textsArrived } = appWindow
  const texts = Promise.all([textsArrived, loadFonts()])
  const lastScreen = restoreLastScreen(appWindow)
  // A core that ends at this very moment leaves the question to the next one.
  const askForProblem = (): Promise<StartProblem | null> => core.app.startProblem().catch(askForProblem)
  const problem = await askForProblem()
  if (!problem) {
    await lastScreen
    // The longest part of the screen: asked for now, it is there when the screen is.
    void once(songList.filteredSongs, (found) => found !== undefined)
  }
  await texts
  return problem
}
