/*
 * Makes HTTP requests with `fetch`. `open` streams the body and limits the time between its parts,
 * so a stream may last for hours; `get` collects a whole answer within a limit of time and size;
 * `put` sends content and returns the status.
 */
import type { Web } from '../web.ts'

/** In milliseconds. A server that says nothing for so long has gone. */
const silence = 20_000

export const nodeWeb: Web = {
  open: async (address, { method = 'GET', headers = {}, followsRedirects = true } = {}) => {
    const ending = new AbortController()
    let timer: ReturnType<typeof setTimeout>
    // Every call starts the 20 seconds anew, so only a pause ends the request, not its total
    // length.
    const wait = () => {
      clearTimeout(timer)
      timer = setTimeout(() => ending.abort(new Error('The server says nothing any more')), silence)
    }
    const close = () => {
      clearTimeout(timer)
      ending.abort()
    }
    wait()
    const redirect = followsRedirects ? 'follow' : 'manual'
    const answer = await fetch(address, { method, headers, redirect, signal: ending.signal }).finally(() =>
      clearTimeout(timer),
    )
    // A generator runs nothing before its first part is asked for, so a caller who never reads
    // must call `close`. Once reading has begun, leaving the loop early also ends the request.
    async function* read() {
      wait()
      try {
        for await (const part of answer.body ?? []) {
          wait()
          yield part
        }
      } finally {
        close()
      }
    }
    return {
      status: answer.status,
      address: answer.url,
      header: (name) => answer.headers.get(name),
      body: read(),
      close,
    }
  },

  get: async (address, headers = {}, { milliseconds = 60_000, bytes = 256 * 2 ** 20 } = {}) => {
    const answer = await fetch(address, { headers, signal: AbortSignal.timeout(milliseconds) })
    const parts: Uint8Array[] = []
    let length = 0
    for await (const part of answer.body ?? []) {
      length += part.length
      if (length > bytes) throw new Error('The answer is too long')
      parts.push(part)
    }
    return {
      status: answer.status,
      type: answer.headers.get('content-type') ?? '',
      body: new Uint8Array(Buffer.concat(parts)),
    }
  },

  put: async (address, content, type, { milliseconds = 60_000 } = {}) => {
    const answer = await fetch(address, {
      method: 'PUT',
      headers: { 'content-type': type },
      body: new Uint8Array(content),
      signal: AbortSignal.timeout(milliseconds),
    })
    // Nobody reads this body, and cancelling it releases the connection.
    await answer.body?.cancel()
    return answer.status
  },
}
