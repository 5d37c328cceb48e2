import type { Web } from '../web.ts'

const longestWait = 60_000

export const nodeWeb: Web = {
  get: async (address, headers = {}) => {
    const answer = await fetch(address, { headers, signal: AbortSignal.timeout(longestWait) })
    return { status: answer.status, body: new Uint8Array(await answer.arrayBuffer()) }
  },
}
