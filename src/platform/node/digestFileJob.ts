import { createHash } from 'node:crypto'
import { createReadStream } from 'node:fs'
import { pipeline } from 'node:stream/promises'

/** The SHA-256 of a file, by its absolute path. */
export async function run(location: string): Promise<string> {
  const hash = createHash('sha256')
  await pipeline(createReadStream(location, { highWaterMark: 2 ** 20 }), hash)
  return hash.digest('hex')
}
