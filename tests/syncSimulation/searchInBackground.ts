import { once } from 'node:events'
import { Worker } from 'node:worker_threads'
import type { earlierRules } from './earlierRules.ts'
import type { BreakingPlay, Search } from './findBreakingPlay.ts'

export interface BackgroundSearch extends Omit<Search, 'openAccount'> {
  /** The one that holds in these plays. */
  readonly earlierRule?: keyof typeof earlierRules
  /** Slow, but the real one. */
  readonly isOnLocalServer?: boolean
}

/** Plays in a thread of its own. */
export async function searchInBackground(search: BackgroundSearch): Promise<BreakingPlay | undefined> {
  const thread = new Worker(new URL('./playInBackground.ts', import.meta.url), { workerData: search })
  const [found] = await once(thread, 'message')
  await thread.terminate()
  return found
}
