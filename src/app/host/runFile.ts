import type { AppFolder } from '../../platform/files.ts'

/** What one run of the core leaves for the next start: how to reach it, and whose pages it may take over. */
interface RunRecord {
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

/** Asks the running core for an address to enter by. It may only just have started, so this waits for it. */
export async function askRunningCore(support: AppFolder): Promise<string> {
  for (let attempt = 0; attempt < 50; attempt++) {
    const address = await askForTicket(readRunRecord(support)).catch(() => undefined)
    if (address) return address
    await new Promise((resolve) => setTimeout(resolve, 200))
  }
  throw new Error('Versaloom is running already but does not answer. End it and start again.')
}

async function askForTicket(record: RunRecord | undefined): Promise<string | undefined> {
  if (!record) return undefined
  const response = await fetch(`http://127.0.0.1:${record.port}/tickets`, {
    method: 'POST',
    headers: { authorization: `Bearer ${record.ownerKey}` },
    signal: AbortSignal.timeout(3000),
  })
  return response.ok ? response.text() : undefined
}
