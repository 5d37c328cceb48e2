import { fromErrorRecord } from '../model/errorRecord.ts'
import { interrupted } from './connection.ts'
import type { RemoteCore } from './core.ts'

/**
 * Sends something large ahead of a call, and returns the name under which the core finds it. The core gives the name:
 * when another program has taken its address, nothing is sent.
 */
export async function sendBody({ app }: RemoteCore, body: Blob): Promise<string> {
  const name = await app.expectBody()
  const response = await fetch(`/bodies/${name}`, { method: 'POST', body }).catch(() => {
    // The browser's own error would read as trouble with the internet.
    throw fromErrorRecord(interrupted)
  })
  if (response.status === 500) throw fromErrorRecord(await response.json())
  if (!response.ok) throw new Error(`The core did not take it (${response.status})`)
  return name
}
