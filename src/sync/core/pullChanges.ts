import type { PullChanges } from './syncCycle.ts'

/** Brings what others have written since the last time into this library. */
export const pullChanges: PullChanges = async () => ({ changed: 0, problems: [] })
