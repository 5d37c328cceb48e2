import type { Clock } from '../../platform/clock.ts'
import {
  type LogCategory,
  type LogTier,
  logCategories,
  logCategoryForArea,
  type SyncDebugLogLevel,
} from '../model/logCategories.ts'
import { formatLogLine, type LogData } from '../model/logLine.ts'
import { redactLogLine } from '../model/redactLogLine.ts'
import { createLogRing } from './logRing.ts'

/** Where lines stay beyond this run. It returns at once and keeps its failures to itself. */
export interface SessionLog {
  append(line: string): void
  clearAll(): Promise<void>
}

const essentialAreas = new Set(['lifecycle', 'auth'])

export interface AppLogNeeds {
  readonly clock: Pick<Clock, 'now'>
  /** Of the musician on this computer: its name is no business of the log. */
  readonly homeFolder?: string
}

/** The one channel in which every feature records what happened. A log call never fails its caller. */
export function createAppLog({ clock, homeFolder }: AppLogNeeds) {
  const ring = createLogRing()
  let session: SessionLog | undefined
  let currentLogLevel: SyncDebugLogLevel = 'none'
  let enabledAdvancedCategories: ReadonlySet<LogCategory> = new Set(logCategories)

  const isLogCategoryEnabled = (category: LogCategory, tier: LogTier): boolean => {
    if (tier === 'essential') return true
    if (currentLogLevel === 'advanced') return enabledAdvancedCategories.has(category)
    return currentLogLevel === 'basic' && tier === 'basic'
  }

  const redact = (line: string): string => redactLogLine(line, homeFolder)

  const appendLogLine = (area: string, line: string): void => {
    const clean = redact(line)
    ring.append(area, clean)
    if (!staysInMemory(area, clean)) session?.append(clean)
  }

  const logEventUngated = (
    area: string,
    message: string,
    error?: unknown,
    data?: LogData,
    stack?: string,
  ): void => appendLogLine(area, formatLogLine(clock.now(), { area, message, error, data, stack }))

  return {
    isLogCategoryEnabled,
    appendLogLine,
    logEventUngated,

    /** For what is kept beside the log. */
    redact,

    logEvent: ((area, message, error, data, stack) => {
      const tier = essentialAreas.has(area) ? 'essential' : 'basic'
      if (isLogCategoryEnabled(logCategoryForArea(area), tier))
        logEventUngated(area, message, error, data, stack)
    }) as typeof logEventUngated,

    /** The newest lines as one text. */
    logTail: ring.tail,

    logSettings: () => ({ currentLogLevel, enabledAdvancedCategories }),

    changeLogSettings: (change: {
      currentLogLevel?: SyncDebugLogLevel
      enabledAdvancedCategories?: ReadonlySet<LogCategory>
    }): void => {
      currentLogLevel = change.currentLogLevel ?? currentLogLevel
      enabledAdvancedCategories = change.enabledAdvancedCategories ?? enabledAdvancedCategories
    },

    /** From now on lines also go there; what came before stays in memory only. */
    connectSessionLog: (log: SessionLog): void => {
      session = log
    },

    clearDiagnosticsLogs: async (): Promise<void> => {
      ring.clear()
      await session?.clearAll()
    },
  }
}

export type AppLog = ReturnType<typeof createAppLog>

// These write so much that they would fill the disk.
function staysInMemory(area: string, line: string): boolean {
  return (
    area === 'chordpro_parser' ||
    area === 'chordpro_renderer' ||
    (area === 'dmx' && line.includes('] tx frame'))
  )
}
