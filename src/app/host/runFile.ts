import type { AppFolder } from '../../platform/files.ts'

/** What one run of the core leaves for the next start: how to reach it, and whose pages may come back. */
export interface RunRecord {
  readonly port: number
  /** The process, while it takes new windows; it may have ended without a word. */
  readonly pid?: number
  /** The secrets of this run and a few before it, newest first. */
  readonly comebacks: readonly string[]
}

const fileName = 'run.json'
const keptComebacks = 4

export function readRunRecord(support: AppFolder): RunRecord | undefined {
  try {
    const { port, pid, comebacks } = JSON.parse(new TextDecoder().decode(support.blocking.read(fileName)))
    return Number.isInteger(port)
      ? { port, pid, comebacks: Array.isArray(comebacks) ? comebacks : [] }
      : undefined
  } catch {
    return undefined
  }
}

export function writeRunRecord(support: AppFolder, record: RunRecord): void {
  support.blocking.write(
    fileName,
    JSON.stringify({ ...record, comebacks: record.comebacks.slice(0, keptComebacks) }),
  )
}
