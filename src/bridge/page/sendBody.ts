import { fromErrorRecord } from '../model/errorRecord.ts'
import { interrupted } from './connection.ts'

/** Sends something large ahead of a call; the answer is the name under which the core finds it. */
export async function sendBody(body: Blob): Promise<string> {
  const response = await fetch('/bodies', { method: 'POST', body }).catch(() => {
    // The browser's own error would read as trouble with the internet.
    throw fromErrorRecord(interrupted)
  })
  if (response.status === 500) throw fromErrorRecord(await response.json())
  if (!response.ok) throw new Error(`The core did not take it (${response.status})`)
  return response.text()
}
