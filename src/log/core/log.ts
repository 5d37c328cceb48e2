import { type AppLogNeeds, createAppLog } from './appLog.ts'
import { createDebugEvents } from './debugEvents.ts'

/** The app's log: `logEvent` for what happened, `logEssential`, `logBasic` and `logAdvanced` for the machinery. */
export function createLog(needs: AppLogNeeds & { readonly print: (line: string) => void }) {
  const appLog = createAppLog(needs)
  return { ...appLog, ...createDebugEvents({ ...needs, appLog }) }
}

export type Log = ReturnType<typeof createLog>
