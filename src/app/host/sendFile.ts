import { createReadStream } from 'node:fs'
import { stat } from 'node:fs/promises'
import type { IncomingMessage, ServerResponse } from 'node:http'
import { pipeline } from 'node:stream/promises'

/** Sends a file, or the part of it that was asked for: a player jumps. */
export async function sendFile(
  request: IncomingMessage,
  response: ServerResponse,
  location: string,
  headers: Record<string, string>,
): Promise<void> {
  const info = await stat(location).catch(() => undefined)
  if (!info?.isFile()) return void response.writeHead(404, headers).end()
  const range = readRange(request.headers.range, info.size)
  if (range === 'unsatisfiable')
    return void response.writeHead(416, { ...headers, 'Content-Range': `bytes */${info.size}` }).end()
  const { start, end } = range ?? { start: 0, end: info.size - 1 }
  response.writeHead(range ? 206 : 200, {
    ...headers,
    'Accept-Ranges': 'bytes',
    'Content-Length': end - start + 1,
    ...(range && { 'Content-Range': `bytes ${start}-${end}/${info.size}` }),
  })
  if (info.size === 0) return void response.end()
  // A page that leaves in the middle, as a player does when it jumps, is no failure.
  const parts = createReadStream(location, { start, end })
  await pipeline(parts, response).catch(() => {})
  // When it had left before the first part, nobody else closes the file.
  parts.destroy()
}

/** Reads "bytes=first-last", "bytes=first-" and "bytes=-count"; other forms mean the whole file. */
function readRange(
  header: string | undefined,
  size: number,
): { start: number; end: number } | 'unsatisfiable' | undefined {
  const [, first, last] = /^bytes=(\d*)-(\d*)$/.exec(header ?? '') ?? []
  if (first === undefined || last === undefined || (first === '' && last === '')) return undefined
  const start = first === '' ? Math.max(0, size - Number(last)) : Number(first)
  const end = first === '' || last === '' ? size - 1 : Math.min(Number(last), size - 1)
  return start > end ? 'unsatisfiable' : { start, end }
}
