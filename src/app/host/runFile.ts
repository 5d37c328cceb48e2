import type { AppFolder } from '../../platform/files.ts'

/** What one run of the core leaves for the next start: how to reach it, and whose pages it may take over. */
export interface RunRecord {
  readonly pid: number
  readonly port: number
  readonly ownerKey: string
  /** The secrets of this run and a few before it, newest first. */
  readonly secrets: readonly string[]
}

const fileName = 'run.json'
const keptSecrets = 4

export function readRunRecord(support: AppFolder): RunRecord | undefined {
  try {
    const bytes = support.now.read(fileName)
    return bytes && JSON.parse(new TextDecoder().decode(bytes))
  } catch {
    return undefined
  }
}

export function writeRunRecord(support: AppFolder, record: RunRecord): void {
  support.now.write(fileName, JSON.stringify({ ...record, secrets: record.secrets.slice(0, keptSecrets) }), {
    ownerOnly: true,
  })
}

/** Asks the core of an earlier start for an address to enter by; `undefined` when none runs any more. */
export async function askRunningCore(record: RunRecord | undefined): Promise<string | undefined> {
  if (!record || !isAlive(record.pid)) return undefined
  try {
    const response = await fetch(`http://127.0.0.1:${record.port}/tickets`, {
      method: 'POST',
      headers: { authorization: `Bearer ${record.ownerKey}` },
      signal: AbortSignal.timeout(3000),
    })
    return response.ok ? await response.text() : undefined
  } catch {
    return undefined
  }
}

function isAlive(pid: number): boolean {
  try {
    process.kill(pid, 0)
    return true
  } catch (error) {
    return (error as NodeJS.ErrnoException).code === 'EPERM'
  }
}
