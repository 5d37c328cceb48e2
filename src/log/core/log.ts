import type { Clock } from '../../platform/clock.ts'
import { createAppLog } from './appLog.ts'
import { createDebugEvents } from './debugEvents.ts'

/** The app's log: `logEvent` for what happened, `logEssential`, `logBasic` and `logAdvanced` for the machinery. */
export function createLog({ clock, print }: { clock: Pick<Clock, 'now'>; print: (line: string) => void }) {
  const appLog = createAppLog({ clock })
  return { ...appLog, ...createDebugEvents({ clock, appLog, print }) }
}

export type Log = ReturnType<typeof createLog>
