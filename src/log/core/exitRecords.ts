/*
 * Keeps the last ten records of how runs came down in one JSON file, and finds the one that
 * belongs to a given run. A file that can't be read or parsed counts as empty, so the next note
 * starts the list afresh.
 */
import type { BlockingFolder } from '../../platform/files.ts'
import type { ExitRecord } from '../model/describeExit.ts'
import { timeOfSession } from '../model/sessionId.ts'

const file = 'support/exits.json'
const kept = 10

export function readExitRecords(blocking: BlockingFolder): readonly ExitRecord[] {
  try {
    const records: unknown = JSON.parse(new TextDecoder().decode(blocking.read(file)))
    return Array.isArray(records) ? records.filter(isExitRecord) : []
  } catch {
    return []
  }
}

const isExitRecord = (record: ExitRecord | null): boolean =>
  typeof record?.reason === 'string' && Number.isFinite(record.time)

/**
 * The new record is added before the cut, so it is the oldest that drops out.
 */
export const noteExit = (blocking: BlockingFolder, record: ExitRecord): void =>
  blocking.write(file, JSON.stringify([...readExitRecords(blocking), record].slice(-kept)))

/** The run lasted until the next one began. */
export function findExitOfSession(
  records: readonly ExitRecord[],
  id: string,
  nextStart: number,
): ExitRecord | undefined {
  // An id without a readable time matches nothing. Otherwise the earliest record in the span wins.
  const start = timeOfSession(id)
  if (start === undefined) return undefined
  return records
    .filter(({ time }) => start <= time && time < nextStart)
    .reduce<ExitRecord | undefined>(
      (first, next) => (first && first.time <= next.time ? first : next),
      undefined,
    )
}
