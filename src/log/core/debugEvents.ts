/*
 * Turns events with fields into text lines, prints them and, once connected, passes them to the
 * app log too. Equal lines form a run, of which the first three are written and the rest only
 * counted. No timer ends a run: its summary comes with the next such line after a pause, with a
 * line from another area, or when a caller flushes.
 */
import type { Clock } from '../../platform/clock.ts'
import { type DebugFields, redactLogFields } from '../model/debugFields.ts'
import { logCategoryForArea } from '../model/logCategories.ts'
import { logTimestamp } from '../model/logLine.ts'
import type { AppLog } from './appLog.ts'

interface LineRun {
  readonly level: string
  readonly area: string
  readonly event: string
  last: number
  count: number
}

/**
 * Milliseconds since the last occurrence, not the first: a line that comes every second stays one
 * run until another area writes.
 */
const sameRunWithin = 2000
const linesPerRun = 3

/** Structured events for following the machinery closely. A line that repeats quickly is counted, not written. */
export function createDebugEvents({
  clock,
  appLog,
  print,
}: {
  clock: Pick<Clock, 'now'>
  appLog: AppLog
  print: (line: string) => void
}) {
  const runs = new Map<string, LineRun>()
  let lastDebugArea: string | undefined
  let intoAppLog = false

  const output = (level: string, area: string, event: string, fields?: DebugFields) => {
    const text = Object.entries(fields ?? {})
      .map(([key, value]) => ` ${key}=${value}`)
      .join('')
    print(`[AppDebug][${level}][${area}] ${event}${text}`)
    if (intoAppLog) appLog.appendLogLine(area, `${logTimestamp(clock.now())}Z [${area}] ${event}${text}`)
  }

  // A run of five gives three lines and then a summary with `same_line_for_n_more=2`. Three or
  // fewer give no summary.
  const summarise = ({ level, area, event, count }: LineRun) => {
    if (count > linesPerRun)
      output(level, area, `${event} - suppressed`, { same_line_for_n_more: count - linesPerRun })
  }

  const flushSuppressedDebugLines = (): void => {
    // Copied first, because the map is emptied before the summaries are written.
    const ended = [...runs.values()]
    runs.clear()
    lastDebugArea = undefined
    ended.forEach(summarise)
  }

  const writeDebugEventLine = (level: string, area: string, event: string, fields?: DebugFields): void => {
    if (lastDebugArea !== undefined && lastDebugArea !== area) flushSuppressedDebugLines()
    lastDebugArea = area
    // The fields are not part of the key: the same event with other values counts as a repeat, and
    // its values go unwritten after the third line.
    const key = `${level} ${area} ${event}`
    const now = clock.now()
    let run = runs.get(key)
    if (run && now - run.last > sameRunWithin) {
      runs.delete(key)
      summarise(run)
      run = undefined
    }
    if (!run) {
      run = { level, area, event, last: now, count: 0 }
      runs.set(key, run)
    }
    run.last = now
    run.count++
    if (run.count <= linesPerRun) output(level, area, event, fields)
  }

  const write = (level: string, area: string, event: string, fields?: DebugFields) =>
    writeDebugEventLine(level, area, event, fields && redactLogFields(fields))

  return {
    writeDebugEventLine,
    flushSuppressedDebugLines,

    logEssential: (area: string, event: string, fields?: DebugFields): void =>
      write('ESS', area, event, fields),

    logBasic: (area: string, event: string, fields?: DebugFields): void => {
      // The essential tier passes at level `none` too, so `auth` events are written at any level.
      const tier = area === 'auth' ? 'essential' : 'basic'
      if (appLog.isLogCategoryEnabled(logCategoryForArea(area), tier)) write('BASIC', area, event, fields)
    },

    logAdvanced: (area: string, event: string, fields?: DebugFields): void => {
      if (appLog.isLogCategoryEnabled(logCategoryForArea(area), 'advanced')) write('ADV', area, event, fields)
    },

    /** From now on every line also goes to the app log. */
    connectAppLog: (): void => {
      intoAppLog = true
    },
  }
}
