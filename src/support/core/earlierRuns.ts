/*
 * Finds the logs of earlier runs that support still needs and turns each into a report. Small
 * files beside a log carry the state between starts: `clean` or `sent` rules a run out, `quitting`
 * and `incident` shape its category, and `pending` keeps the report id. A caller lists the runs,
 * reserves an id before sending and calls `markSent` once the report has arrived. Without that
 * mark the run is listed again.
 */
import { findExitOfSession, readExitRecords } from '../../log/core/exitRecords.ts'
import { listSessionLogs, readReportedRecord, sessionFile } from '../../log/core/sessionFolder.ts'
import { describeExit } from '../../log/model/describeExit.ts'
import { timeOfSession } from '../../log/model/sessionId.ts'
import type { BlockingFolder } from '../../platform/files.ts'

/** The log of a run that ended badly, as support will read it. */
export interface EarlierRun {
  readonly session: string
  readonly category: string
  readonly comment: string
  readonly payload: string
}

interface Needs {
  readonly blocking: BlockingFolder
  readonly currentSession: string
}

/**
 * A missing file reads as empty text, just like an empty one.
 */
const decode = (bytes: Uint8Array | undefined) => new TextDecoder().decode(bytes)

/** Which runs support has not heard of: those that ended badly, and have written something since their last report. */
export function createEarlierRuns({ blocking, currentSession }: Needs) {
  const read = (session: string, kind: Parameters<typeof sessionFile>[1]): string =>
    decode(blocking.read(sessionFile(session, kind))).trim()

  /** Undefined where support has it all. */
  const readLog = (session: string) => {
    const bytes = blocking.read(sessionFile(session, 'log')) ?? new Uint8Array()
    const reported = readReportedRecord(blocking, session)
    if (!reported) return { text: decode(bytes), after: '' }
    const { offset, header, report } = reported
    // An equal offset means that the last report took the log to its end; a larger one counts the
    // same.
    if (offset >= bytes.length) return undefined
    const before = report ? `report ${report}` : 'an earlier report'
    const note = `(Continued after ${before}: the lines before it were sent with that report.)`
    // Offsets count bytes, so the log is cut before it is decoded. With header 7 and offset 16 the
    // text is bytes 0 to 6, the note, then all from byte 16. `Math.min` keeps bytes from appearing
    // twice when the offset lies within the header.
    return {
      text: `${decode(bytes.subarray(0, Math.min(header, offset)))}${note}\n${decode(bytes.subarray(offset))}`,
      after: `, after ${before}`,
    }
  }

  const describeRun = (session: string, nextStart: number): EarlierRun | undefined => {
    const log = readLog(session)
    if (!log) return undefined
    // The next start bounds the search: an exit noted later belongs to a later run.
    const exit = findExitOfSession(readExitRecords(blocking), session, nextStart)
    const hasQuit = blocking.has(sessionFile(session, 'quitting'))
    const parts = [
      log.text,
      ...(exit ? [describeExit(exit), ''] : []),
      ...(hasQuit
        ? [`Quit: began, never finished (recorded by ${read(session, 'quitting') || 'app'})`, '']
        : []),
      '=== End of report ===',
    ]
    // A recorded incident names the category; where it is missing or empty, an unfinished quit
    // gives 'shutdown' and the rest 'crash'.
    return {
      session,
      category: read(session, 'incident') || (hasQuit ? 'shutdown' : 'crash'),
      comment: `Recovered prior-session log (${session}${log.after}${hasQuit ? ', quit did not finish' : ''})`,
      payload: parts.join('\n'),
    }
  }

  const markSent = (session: string): void => {
    // Marked first, released second: if the app ends between the two, the run is still not sent
    // again. The other way round it would go out under a new id and be stored twice.
    blocking.write(sessionFile(session, 'sent'), '')
    blocking.remove(sessionFile(session, 'pending'))
  }

  return {
    /** The oldest first. */
    unsentRuns: (): readonly EarlierRun[] => {
      const sessions = listSessionLogs(blocking)
      return sessions.flatMap((session, index) => {
        if (session === currentSession || blocking.has(sessionFile(session, 'sent'))) return []
        if (blocking.has(sessionFile(session, 'clean'))) return []
        // Runs that are skipped here still bound the one before them. A session whose name gives
        // no time is passed over, and a run with no later start has no bound.
        const nextStart = sessions.slice(index + 1).flatMap((next) => timeOfSession(next) ?? [])[0]
        return describeRun(session, nextStart ?? Number.POSITIVE_INFINITY) ?? []
      })
    },

    /** The same however often it has to be sent, so that it is stored once. */
    reportIdOf: (session: string, newId: () => string): string => {
      const reserved = read(session, 'pending')
      if (reserved) return reserved
      const id = newId()
      // Stored before it is handed out, so that a try after a restart finds the same id.
      blocking.write(sessionFile(session, 'pending'), id)
      return id
    },

    markSent,
  }
}
