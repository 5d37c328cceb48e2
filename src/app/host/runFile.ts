import type { AppFolder } from '../../platform/files.ts'

/** How pages reach one run of the core, and what proves later that they were its pages. */
export interface Run {
  /** Stands before ".localhost" in the address. */
  readonly name: string
  /** The same in the app's own window, whose browser nobody uses for anything else. */
  readonly windowName: string
  /** A secret that only the memory of its pages holds. */
  readonly comeback: string
}

/** What one run leaves for the next start. */
export interface RunRecord {
  readonly port: number
  /** The process, while it takes new windows; it may have ended without a word. */
  readonly pid?: number
  /** This run and a few before it, newest first. */
  readonly runs: readonly [Run, ...Run[]]
  /** The app's own window had closed before anybody else could listen at its address. */
  readonly isWindowClosed?: boolean
}

const fileName = 'run.json'
const keptRuns = 4

export function readRunRecord(support: AppFolder): RunRecord | undefined {
  try {
    const record: RunRecord = JSON.parse(new TextDecoder().decode(support.blocking.read(fileName)))
    return Number.isInteger(record.port) && record.runs[0].windowName ? record : undefined
  } catch {
    return undefined
  }
}

export function writeRunRecord(support: AppFolder, record: RunRecord): void {
  support.blocking.write(fileName, JSON.stringify({ ...record, runs: record.runs.slice(0, keptRuns) }))
}
