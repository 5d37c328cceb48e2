/*
 * Swaps pieces of source text while modules load, then runs one search with the data given to its
 * worker and posts the result to the parent thread. The load hook has to stand before the dynamic
 * imports, since a module that is already loaded keeps its text.
 */
import { registerHooks } from 'node:module'
import { parentPort, workerData } from 'node:worker_threads'
import { type Change, earlierRules } from './earlierRules.ts'
import type { BackgroundSearch } from './searchInBackground.ts'

// The thread of one search. What it plays with is loaded after an earlier rule has taken its place.

const { earlierRule, isOnLocalServer, ...search } = workerData as BackgroundSearch
const left = new Set(earlierRule === undefined ? [] : earlierRules[earlierRule]!)
registerHooks({
  load: (url, context, next) => {
    const loaded = next(url, context)
    const changes = [...left].filter(({ file }) => url.endsWith(file))
    for (const change of changes) left.delete(change)
    return changes.length ? { ...loaded, source: changes.reduce(putBack, String(loaded.source)) } : loaded
  },
})

function putBack(source: string, { file, now, earlier }: Change): string {
  const parts = source.split(now)
  // Two parts mean that the text occurs once: a missing one would give one part, a repeated one
  // three or more.
  if (parts.length !== 2) throw new Error(`${file} should hold once: ${now}`)
  return parts.join(earlier)
}

await import('../../src/app/model/features.ts')
const { findBreakingPlay } = await import('./findBreakingPlay.ts')
// A change left here matched no loaded file, so the plays would run without it.
for (const { file } of left) throw new Error(`Nobody has loaded ${file}`)

const local = isOnLocalServer ? await (await import('./localAccounts.ts')).startLocalAccounts() : undefined
const found = await findBreakingPlay({ ...search, openAccount: local?.openAccount })
await local?.close()
parentPort!.postMessage(found)
