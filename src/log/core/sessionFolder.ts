import type { BlockingFolder } from '../../platform/files.ts'

const supportSessionsDirectory = 'support/sessions'

/** What stands beside a run's log: how the run ended, and what of it support has already received. */
const markers = ['clean', 'incident', 'quitting', 'reported', 'pending', 'sent'] as const
type SessionMarker = (typeof markers)[number]

export const sessionFile = (id: string, kind: 'log' | SessionMarker): string =>
  `${supportSessionsDirectory}/${id}.${kind}`

/** The runs that left a log, oldest first: their names begin with the time. */
export const listSessionLogs = (blocking: BlockingFolder): readonly string[] =>
  blocking
    .names(supportSessionsDirectory)
    .filter((name) => name.endsWith('.log'))
    .map((name) => name.slice(0, -'.log'.length))
    .sort()

/** How much of a log has gone out in a report: bytes from its start, and how many of them are the header. */
interface SupportIncidentRecord {
  readonly offset: number
  readonly header: number
  readonly report?: string
}

export function readReportedRecord(blocking: BlockingFolder, id: string): SupportIncidentRecord | undefined {
  try {
    const { offset, header, report } = JSON.parse(
      new TextDecoder().decode(blocking.read(sessionFile(id, 'reported'))),
    )
    if (!Number.isInteger(offset)) return undefined
    return {
      offset,
      header: Number.isInteger(header) ? header : 0,
      ...(report && typeof report === 'string' && { report }),
    }
  } catch {
    return undefined
  }
}

export const writeReportedRecord = (
  blocking: BlockingFolder,
  id: string,
  record: SupportIncidentRecord,
): void => blocking.write(sessionFile(id, 'reported'), JSON.stringify(record))

const isFullyReported = (blocking: BlockingFolder, id: string): boolean =>
  (readReportedRecord(blocking, id)?.offset ?? -1) >= blocking.size(sessionFile(id, 'log'))

/** Keeps the newest runs. The logs that support could still need are the last to go. */
export function pruneSessions(blocking: BlockingFolder, kept: number): void {
  const ids = listSessionLogs(blocking)
  const isDone = (id: string) =>
    blocking.has(sessionFile(id, 'sent')) ||
    blocking.has(sessionFile(id, 'clean')) ||
    isFullyReported(blocking, id)
  const [done, needed] = [ids.filter(isDone), ids.filter((id) => !isDone(id))]
  for (const id of [...done, ...needed].slice(0, Math.max(0, ids.length - kept))) removeSession(blocking, id)
}

export function removeSession(blocking: BlockingFolder, id: string): void {
  for (const kind of ['log', ...markers] as const) blocking.remove(sessionFile(id, kind))
}
