import { core } from '../../bridge/page/core.ts'
import { songList } from '../../library/page/songList.ts'
import { loadFonts } from '../../ui/page/loadFonts.ts'
import type { StartProblem } from '../core/startProblem.ts'
import { followLanguage } from './followLanguage.ts'
import { once } from './once.ts'
import { restorePlace } from './place.ts'

/**
 * Answers when the first screen can be drawn, and why the core could not start if so. What shows then must not change
 * its language, its letters or its place a moment later.
 */
export async function prepareFirstScreen(): Promise<StartProblem | null> {
  const texts = Promise.all([followLanguage(), loadFonts()])
  const place = restorePlace()
  const problem = await askForProblem()
  if (!problem) {
    // The longest part of the screen: asked for now, it is there when the screen is.
    void once(songList.filteredSongs, (found) => found !== undefined)
    await place
  }
  await texts
  return problem
}

/** A core that ends at this very moment leaves the question to the next one. */
const askForProblem = (): Promise<StartProblem | null> => core.app.startProblem().catch(askForProblem)
