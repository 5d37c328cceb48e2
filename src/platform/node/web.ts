import type { Web } from '../web.ts'

export const nodeWeb: Web = {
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
    await answer.body?.cancel()
    return answer.status
  },
}
