import { utf8ToBytes } from '@noble/hashes/utils.js'
import type { AppFolder } from '../../platform/files.ts'
import type { SessionLog } from './appLog.ts'
import {
  listSessionLogs,
  pruneSessions,
  readReportedRecord,
  removeSession,
  sessionFile,
  writeReportedRecord,
} from './sessionFolder.ts'

/** How far the log had come when somebody read it. */
export interface LogPosition {
  readonly session: string
  readonly length: number
  readonly trimmed: number
  readonly header: number
}

interface Needs {
  readonly folder: AppFolder
  /** Names this run; later runs have greater names. */
  readonly id: string
  readonly header: string
  /** For what cannot go into the log, because the log is what fails. */
  readonly print: (line: string) => void
}

const keptSessions = 4
const longestLog = 256 * 1024
const keptOfLog = 192 * 1024

/**
 * The log file of this run. Every line is on the disk before the next thing happens, so that the last words before a
 * crash are there. Nothing here fails its caller: without a log the app still plays.
 */
export function beginSupportSession({ folder: { blocking }, id, header, print }: Needs) {
  const file = sessionFile(id, 'log')
  let isOpen = false
  /** What was cut from the start of the log, in bytes. */
  let trimmed = 0
  let headerBytes = utf8ToBytes(header).length

  const attempt = (step: string, action: () => void) => {
    try {
      action()
    } catch (error) {
      print(`support session: ${step} failed: ${(error as Error).stack ?? error}`)
    }
  }

  const shorten = () => {
    const bytes = blocking.read(file)!
    const from = bytes.length - keptOfLog
    const lineEnd = bytes.indexOf(10, from)
    // One line may fill it all.
    const start = lineEnd < 0 || lineEnd === bytes.length - 1 ? from : lineEnd + 1
    blocking.write(file, bytes.subarray(start))
    trimmed += start
    headerBytes = 0
    const reported = readReportedRecord(blocking, id)
    if (reported)
      writeReportedRecord(blocking, id, {
        ...reported,
        offset: Math.max(0, reported.offset - start),
        header: 0,
      })
  }

  attempt('begin', () => {
    pruneSessions(blocking, keptSessions)
    blocking.write(file, header)
    isOpen = true
  })

  const log: SessionLog = {
    append: (line) => {
      if (!isOpen) return
      attempt('append', () => {
        if (blocking.size(file) > longestLog) shorten()
        blocking.append(file, `${line}\n`)
      })
    },
    /** Until the next start, lines then stay in memory. */
    clearAll: async () => {
      isOpen = false
      attempt('clear', () => {
        for (const session of listSessionLogs(blocking)) removeSession(blocking, session)
      })
    },
  }

  return {
    log,

    mark: (kind: 'clean' | 'quitting' | 'incident', text = ''): void => {
      if (isOpen) attempt(`mark ${kind}`, () => blocking.write(sessionFile(id, kind), text))
    },

    unmark: (kind: 'clean' | 'quitting'): void =>
      attempt(`unmark ${kind}`, () => blocking.remove(sessionFile(id, kind))),

    id,

    position: (): LogPosition | undefined =>
      isOpen ? { session: id, length: blocking.size(file), trimmed, header: headerBytes } : undefined,

    /** Support has the log up to there, from a report with this id. The log may have been cut since. */
    markReportedUpTo: (position: LogPosition, report: string): void => {
      if (!isOpen || position.session !== id) return
      const cut = trimmed - position.trimmed
      const offset = Math.max(0, position.length - cut)
      attempt('mark reported', () =>
        writeReportedRecord(blocking, id, {
          offset,
          header: cut ? 0 : Math.min(offset, position.header),
          report,
        }),
      )
    },

    /** The run before this one. */
    previousId: (): string | undefined => listSessionLogs(blocking).findLast((session) => session < id),

    discardPriorSessions: (): number => {
      const prior = listSessionLogs(blocking).filter((session) => session !== id)
      for (const session of prior) attempt('discard', () => removeSession(blocking, session))
      return prior.length
    },
  }
}

export type SupportSession = ReturnType<typeof beginSupportSession>
